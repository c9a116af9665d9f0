/*
 * Draws the hills, animals and speech bubbles for a scene with a tiger, and exports them under the
 * names by which the level picks its states. The kangaroo is assembled by hand from ovals and
 * paths; her paws are passed in, so that both of her states share one body. The goat is a sheep
 * given horns and a beard.
 */
import {
  type Art,
  animal,
  bubble,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/**
 * One coat colour for body, ears and the bare paws passed in below, so that the parts match.
 */
const FUR = '#D9955A';
const ear = group(oval(26, 66, FUR), oval(12, 44, 'blush'));

/** An upright kangaroo with long feet, a thick tail and a joey in her pouch. `paw` is drawn at the end of each arm. */
const kangaroo = (face: Face, paw: Art, joeyPaw: Art) =>
  group(
    group(fill('M30 60Q62 96 96 56Q96 120 20 108Z', FUR, 6), oval(96, 140, FUR).at(4, -40)).ink(),
    oval(70, 22, FUR).at(-42, -110).ink(),
    group(oval(46, 64, FUR).at(34, -84), oval(76, 24, FUR).at(14, -118)).ink(),
    oval(58, 96, 'sand').at(-12, -44).plain(),
    withFace(group(oval(10, 24, FUR).at(-10, 18), oval(10, 24, FUR).at(10, 18), oval(36, 32, FUR)), 'smile', {
      at: [0, 0],
      width: 26,
    })
      .at(-14, -48)
      .ink(),
    fill('M-42 58H16Q14 94 -13 94T-42 58Z', 'sandDeep').ink(),
    ...[-1, 1].map((side) => joeyPaw.at(-14 + 24 * side, -62).ink()),
    paw.at(-50, -6).ink(),
    paw.at(26, -10).ink(),
    group(
      withFace(
        group(ear.turn(-20).at(-28, 52), ear.turn(20).at(28, 52), oval(92, 84, FUR), oval(50, 38, 'sand').at(0, -22)),
        face,
        { at: [0, -6], width: 70 },
      ),
      oval(14, 9, 'ink').at(0, -10),
    )
      .at(-10, 52)
      .ink(),
  );

/** A boxing glove with its thumb and its cuff. */
const glove = melt(
  rect(34, 18, 'white', 5).at(2, -28),
  oval(54, 50, 'red'),
  oval(20, 30, 'crimson').turn(20).at(-20, 4),
);

const sheep = animal('sheep', 160, { face: 'bored', colour: 'smoke' });
/**
 * In a path y grows downwards, in `at` upwards: the tip ends 26 to the right of the root and 40
 * above it.
 */
const horn = stroke('M0 0Q2 -34 26 -40', 13, 'stone');
/**
 * Horns and beard are placed from this spot, so they follow the head if the sheep's size changes.
 */
const [headX, headY] = sheep.spot('head');

/**
 * The joey wears the mother's glove at 0.46, which makes its 54-unit fist about 25 wide.
 */
export const pictures = {
  hills: placeCard('hills', { ground: 0.6 }),
  ...states({
    tiger: animal('tiger', 210, { pose: 'sit', face: 'sly' }),
    tigerScared: animal('tiger', 210, { pose: 'sit', face: 'scared' }),
  }),
  ...states({
    cat: animal('cat', 125, { pose: 'lie', face: 'sleep', colour: 'grey' }),
    catAwake: animal('cat', 125, { pose: 'walk', face: 'shock', colour: 'grey' }),
  }),
  deer: animal('deer', 200, { face: 'worry' }),
  dog: animal('dog', 135, { face: 'angry' }),
  goat: group(
    horn.at(headX + 18, headY + 42),
    horn.flip().at(headX - 18, headY + 42),
    sheep.ink(),
    fill('M-7 0H7L0 24Z', 'grey', 4).at(headX, headY - 46),
  ),
  ...states({
    kangaroo: kangaroo('smile', oval(24, 30, FUR), oval(11, 12, FUR)),
    kangarooBoxing: kangaroo('sly', glove, glove.scale(0.46)),
  }),
  /** "Whoever doesn't want to be eaten, one step back!" */
  order: bubble('不想被吃的，\n后退一步！', 'left'),
  /** "Th-then I'll step back!" */
  retreats: bubble('那、那我后退！', 'left'),
  /** "I can't go backwards!" */
  cannot: bubble('我不会后退！', 'left'),
};
