/*
 * Draws a painting whose four things have the outlines of the digits 9, 2, 1 and 2, together with
 * its painter, price tag and bubbles. The painting and the tracing share one size and one row
 * layout, so the navy strokes fall exactly on the things when the scene lays one over the other.
 * Everything is drawn upright here; the scene does the turning.
 */
import {
  type Art,
  bubble,
  button,
  cloud,
  type Face,
  fill,
  frame,
  group,
  lilyPad,
  melt,
  oval,
  person,
  poly,
  rect,
  ring,
  shade,
  states,
  stroke,
  water,
  word,
} from '#draw';

/**
 * The swan and the bulrush are built on TWO and ONE, but the balloon's string repeats the tail of
 * NINE by hand, so a change to NINE must be made there too.
 */
const NINE = 'M36 -52A38 42 0 1 0 36 -48C40 20 20 70 -24 84';
const TWO = 'M-30 -44C-26 -92 40 -88 32 -36C26 0 -34 30 -36 78H44';
const ONE = 'M0 -84V82';

/** The four things of the painting, or their strokes, side by side. */
const inRow = (...things: readonly Art[]) =>
  group(...things.map((thing, i) => thing.at([-165, -48, 55, 155][i]!, -15)));

const balloon = group(
  stroke('M35 -46C40 20 20 70 -24 84', 7, 'rose').ink(),
  melt(oval(82, 90, 'rose').at(-2, 50), oval(16, 26, 'white').turn(25).at(-20, 66)).ink(),
);
/**
 * Paths count y downwards, while points and `at` count it upwards: TWO starts at y -44, and the
 * head covers that end at y 54.
 */
const swan = melt(
  poly(
    [
      [-42, 46],
      [-18, 44],
      [-38, 18],
    ],
    'orange',
    3,
  ),
  stroke(TWO, 19, 'white'),
  fill('M-30 52Q10 66 58 46Q56 88 20 88H-34Z', 'white'),
  oval(34, 32, 'white').at(-26, 54),
  oval(7, 8, 'ink').at(-27, 57),
).ink();
const bulrush = melt(stroke(ONE, 9, 'leaf'), rect(24, 76, 'bark', 12).at(0, 38)).ink();

const painter = (face: Face) => person('grandpa', 215, { face, pose: 'wave', hold: '🖌️' }).ink();

export const pictures = {
  figure: frame(
    460,
    330,
    shade(460, 330, 'sky', 'skyLow').plain(),
    cloud(90).plain().at(60, 125),
    water(460, 85).plain().at(0, -123),
    lilyPad(70, 22).at(-170, -135),
    inRow(balloon, swan, bulrush, swan),
  ),
  box: ring(500, 370, 24, 'gold', 14),
  tracing: frame(460, 330, inRow(...[NINE, TWO, ONE, TWO].map((d) => stroke(d, 11, 'navy').plain()))),
  ...states({
    priceTag: melt(rect(210, 70, 'white', 12), word('售价 8888', 36, { colour: 'red' })),
    /** "Your offer: 9212" */
    priceTagSold: melt(rect(210, 70, 'lemon', 12), word('你出 9212', 36, { colour: 'red' })),
  }),
  ...states({
    painter: painter('smug'),
    painterOnHisHead: painter('dizzy').turn(180),
    painterHurt: painter('pout'),
    painterMoved: painter('love'),
  }),
  // "You understand me!" and "It's a deal!"
  ...states({ thanks: bubble('知音啊！', 'left'), deal: bubble('成交！', 'left') }),
  button: button(156, 90, 'green', '确定'),
};
