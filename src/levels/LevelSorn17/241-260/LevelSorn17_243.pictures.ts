/*
 * Draws an orangutan in three moods, four loose rods, the board behind them and the bananas. The
 * ape is put together from a body, two arms and a head, and the arms are parameters, so a mood is
 * a face plus a pair of arms.
 */
import {
  banana,
  bubble,
  type Colour,
  type Face,
  group,
  line,
  melt,
  oval,
  type Point,
  panel,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

const FUR = '#D9702F';
const HIDE = '#F6CFA4';

/** A loose rod, with a margin for the finger. */
const rod = (colour: Colour) => rect(200, 14, colour, 7).ink().pad(30);

/**
 * Elbow and hand are given for the right side, from a fixed shoulder at (60, 10).
 */
const arm = (elbow: Point, hand: Point) =>
  melt(line([[60, 10], elbow, hand], 38, FUR), oval(46, 44, HIDE).at(...hand)).ink();
const hanging = arm([128, -50], [122, -128]);
/**
 * The hand at (126, 44) ends close to the banana at (134, 62) in the feasting picture; move both
 * together.
 */
const raised = arm([134, -40], [126, 44]);

/**
 * `left` is flipped here, so callers pass positive x for both arms: a left hand at [30, -30] ends
 * up at x -30.
 */
const orangutan = (face: Face, left = hanging, right = hanging) =>
  group(
    melt(
      oval(180, 190, FUR).at(0, -50),
      oval(104, 110, HIDE).at(0, -66),
      oval(74, 42, HIDE).at(-56, -138),
      oval(74, 42, HIDE).at(56, -138),
    ).ink(),
    left.flip(),
    right,
    withFace(
      melt(
        line(
          [
            [-22, 92],
            [0, 60],
            [4, 98],
            [6, 60],
            [28, 90],
          ],
          10,
          FUR,
        ),
        oval(170, 150, FUR),
        oval(146, 112, 'wood').at(0, -8),
        oval(104, 110, HIDE).at(0, -8),
      ),
      face,
      { width: 92, at: [0, -10] },
    )
      .at(0, 78)
      .ink(),
  );

/**
 * The posts of the board reach from y -385 to -125 and the panel down to -135, so they overlap by
 * ten units and leave no gap.
 */
export const pictures = {
  savannah: placeCard('savannah', { colouring: 'morning' }),
  board: group(...[-215, 215].map((x) => rect(18, 260, 'wood', 4).at(x, -255).ink()), panel(470, 270, 'paper')),
  line1: rod('blue'),
  line2: rod('blue'),
  line3: rod('rose'),
  line4: rod('rose'),
  ...states({
    apeHungry: orangutan('bored'),
    apeCross: orangutan('angry', arm([120, -30], [30, -30]), arm([120, -30], [30, -40])),
    apeFeasting: group(
      orangutan('love', raised, raised),
      banana(110).turn(75).at(-134, 62),
      banana(110).turn(75).flip().at(134, 62),
    ),
  }),
  dream: bubble(banana(80), 'left'),
  banana: banana(100),
  /** "Parallel lines? No appetite!" */
  parallel: bubble('平行线？\n没胃口！', 'left'),
  /** "Don't rescue me!" */
  noRescue: bubble('别来救我！', 'middle'),
};
