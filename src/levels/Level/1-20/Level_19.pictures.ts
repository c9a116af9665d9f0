import {
  type Art,
  animal,
  bubble,
  type Colour,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  poly,
  rect,
  states,
  steps,
  stroke,
} from '#draw';

const LEFT = 'M0 -32Q-6 -48 -24 -46Q-50 -42 -86 0Q-42 56 0 56';
const WHOLE = `${LEFT}Q42 56 86 0Q50 -42 24 -46Q6 -48 0 -32Z`;
/** A corner is missing: somebody has had two mouthfuls. */
const BITTEN = `${LEFT}Q22 56 42 40A15 15 0 0 1 40 14A15 15 0 0 1 42 -12A15 15 0 0 1 46 -40Q34 -48 24 -46Q6 -48 0 -32Z`;

/** A biscuit in the shape of lips, iced in a colour, on its plate. */
const biscuit = (shape: string, colour: Colour, ...icing: readonly Art[]) =>
  group(melt(oval(220, 168, 'smoke'), oval(176, 126, 'white')).ink(), group(fill(shape, colour), ...icing).at(0, 4));
const crease = (colour: Colour) => stroke('M-70 0Q-34 -12 0 2Q34 -12 70 0', 6, colour).plain();

const mouse = (face: Face) => animal('mouse', 170, { face, pose: 'sit' });
const crumbs = group(...[-60, -20, 25, 66].map((x, i) => oval(12, 9, 'rose').at(x, i % 2 ? 4 : -6)));

export const pictures = {
  table: placeCard(
    'restaurant',
    {},
    group(
      melt(rect(490, 446, 'tan', 22), rect(462, 418, 'paper', 12)).ink(),
      ...[68, -142].map((y) => rect(462, 20, 'tan').at(0, y)),
    ).at(0, 153),
  ),
  1: biscuit(WHOLE, 'red', crease('crimson')),
  2: biscuit(
    BITTEN,
    'pink',
    fill('M-52 2Q-26 -26 0 -14Q16 -24 34 -14L30 16Q8 34 0 34Q-30 30 -52 2Z', 'rose').plain(),
    stroke('M-70 0Q-34 -12 0 2Q18 -6 32 -4', 6, 'crimson').plain(),
  ),
  3: biscuit(
    WHOLE,
    'orange',
    fill('M-62 0Q-30 -22 0 -10Q30 -22 62 0Q30 26 0 26Q-30 26 -62 0Z', 'coal').plain(),
    ...steps(-30, 30, 20).map((x) =>
      poly(
        [
          [-8, 0],
          [8, 0],
          [7, -13],
          [-7, -13],
        ],
        'white',
        3,
      )
        .at(x, 12)
        .plain(),
    ),
  ),
  4: biscuit(
    WHOLE,
    'purple',
    crease('plum'),
    ...steps(0, 8).map((i) =>
      oval(7, 7, 'lemon')
        .at(-52 + i * 13, [-10, 16, -22, 32, 20, -20, 30, 12, -6][i]!)
        .plain(),
    ),
  ),
  ...states({ mouse: mouse('chew'), mouseInnocent: mouse('whistle'), mouseShy: mouse('shy') }),
  crumbs,
  /** "That bite was me." */
  confession: bubble('这一口是我咬的…', 'left'),
};
