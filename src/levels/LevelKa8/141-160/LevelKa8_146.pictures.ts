/*
 * Draws the fire puzzle: the cook, the flames, the extinguisher's cabinet from whole to broken,
 * the foam and the speech bubbles. The cabinet's states come from one frame with different layers
 * in front, and the cook's two bearded pictures from one figure with foam hung on its chin.
 */
import {
  type Art,
  bubble,
  bubbles,
  draw,
  type Face,
  fill,
  flame,
  foam,
  group,
  line,
  person,
  placeCard,
  poly,
  rect,
  row,
  states,
  stool,
  withFace,
  word,
} from '#draw';

const cook = (face: Face, pose: 'coverMouth' | 'jump') => person('cook', 370, { face, pose });
const gladCook = person('cook', 370, { face: 'happy', hold: draw('🧯', 150) });
/**
 * Measured once on the glad cook, but the shocked one gets his beard there too, so both need the
 * same height and hold.
 */
const [chinX, chinY] = gladCook.spot('mouth');
const fire = (face: Face) => withFace(flame(150, { wild: true }), face, { width: 74 });
/**
 * What goes in front must fit the 138 by 172 opening, whose middle lies at y -18.
 */
const cabinet = (...front: Art[]) =>
  group(
    rect(170, 240, 'red', 12).ink(),
    rect(138, 172, 'paper', 6).ink().at(0, -18),
    word('消防', 32, { colour: 'white' }).at(0, 94),
    ...front,
  );
const extinguisher = draw('🧯', 145).at(0, -20);
const pane = group(
  rect(138, 172, 'sky', 6).plain().fade(0.5),
  line(
    [
      [-52, 20],
      [-14, 66],
    ],
    9,
    'white',
  ).plain(),
  line(
    [
      [22, -66],
      [54, -26],
    ],
    9,
    'white',
  ).plain(),
).at(0, -18);
/**
 * Each crack starts at the pane's middle and reaches about 66 units, less than half its width of
 * 69, so it stays on the glass at any angle. The chipped pane takes just the first two.
 */
const cracks = [20, 85, 150, 215, 290].map((angle) =>
  line(
    [
      [0, 0],
      [9, 26],
      [-4, 44],
      [4, 66],
    ],
    4,
    'ink',
  )
    .plain()
    .turn(angle)
    .at(0, -18),
);
/**
 * Drawn in the cabinet's own coordinates: its corner at (-67, 66) lies 2 units inside the opening,
 * whose top is at 68. The second copy is turned about the opening's middle, which brings that
 * corner to (67, -102).
 */
const shard = poly(
  [
    [-67, 66],
    [-20, 66],
    [-45, 44],
    [-67, 10],
  ],
  'sky',
).plain();

/** The cook with a beard of foam. */
const bearded = (figure: Art) =>
  group(
    figure,
    foam(84)
      .turn(180)
      .at(chinX, chinY - 84),
    foam(112)
      .turn(180)
      .at(chinX, chinY - 54),
    foam(130)
      .turn(180)
      .at(chinX, chinY - 26),
  );

export const pictures = {
  bg: placeCard('brickYard', 0.4, stool(80).at(105, -185)),
  ...states({
    cook: cook('scared', 'coverMouth'),
    cookLeaping: cook('shock', 'jump'),
    /** The foam has given him a longer beard. */
    cookGlad: bearded(gladCook),
    cookMistaken: bearded(person('cook', 370, { face: 'shock', hold: draw('🧯', 150) })),
  }),
  ...states({ fire: fire('sly'), fireLaughing: fire('happy') }),
  fan: draw('🪭', 130).turn(-40),
  ...states({
    fire_fighting_1: cabinet(extinguisher, pane),
    paneChipped: cabinet(extinguisher, pane, ...cracks.slice(0, 2)),
    fire_fighting_2: cabinet(extinguisher, pane, ...cracks),
    fire_fighting_3: cabinet(shard, shard.at(0, 18).turn(180).at(0, -18)),
  }),
  /** What the extinguisher leaves of the fires: three heaps of foam, and the jet that ends on them. */
  symbol: group(
    fill('M-95 -132H-75L10 -10H-110Z', 'white', 8).plain().fade(0.85),
    foam(70).at(-42, 66),
    foam(110).at(-22, 34),
    row([foam(165), foam(185), foam(150)], -25).centre(),
    bubbles(120).at(60, 110),
  ),
  child: person('girl', 230, { face: 'wow', pose: 'give', look: 'left' }),
  /** "Santa Claus!" */
  santa: bubble('圣诞老人！', 'middle'),
  /** "Again!" */
  again: bubble('再来！', 'middle'),
  text: bubble('胡子保住了，\n还变长啦！', 'middle'),
};
