import {
  type Art,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  sign,
  states,
  stroke,
  table,
  word,
} from '#draw';

const tag = (weight: string) => sign(word(weight, 26), { colour: 'white' });
const tagged = (product: Art, weight: string) => group(product.ink(), tag(weight).at(0, -72));
const clerk = (face: Face, pose: Pose) =>
  person('monkey', 280, { face, pose, clothes: 'dungarees', second: 'teal', colour: 'white' });
const sack = melt(
  fill('M-32 -44L-42 -66H42L32 -44Q68 -10 56 50H-56Q-68 -10 -32 -44Z', 'paper', 6),
  stroke('M-32 -42H32', 7, 'red'),
  word('米', 48, { colour: 'red' }).at(0, -8),
);

export const pictures = {
  shop: placeCard('shop', 0.45),
  /** "No traffic on my way home!" */
  remark: bubble('下班不堵车！', 'leftSide'),
  counter: table(480, 120),
  ...states({
    clerk: clerk('smile', 'stand'),
    clerkHeaving: clerk('strain', 'lift'),
    clerkLaughing: clerk('happy', 'wave'),
    clerkLeaving: clerk('wow', 'jump'),
  }),
  /** A balloon that is painted like an iron ball. Only its knot and its string give it away. */
  ball: frame(
    240,
    260,
    melt(
      fill('M0 100L-13 124H13Z', 'coal', 3),
      oval(220, 220, 'coal'),
      stroke('M-78 -40Q-66 -76 -30 -86', 12, 'stone'),
      word('铁', 90, { colour: 'white' }),
    ).ink(),
  ),
  ballTag: tag('100斤'),
  string: stroke('M0 0Q-14 24 0 48T-40 70', 3, 'stone').plain(),
  fruit: tagged(draw('🍒', 100), '50克'),
  honey: tagged(draw('🍯', 115), '半斤'),
  rice: tagged(sack, '1千克'),
};
