import {
  animal,
  bubble,
  type Face,
  fill,
  group,
  hearts,
  line,
  melt,
  oval,
  person,
  placeCard,
  states,
  stroke,
  water,
} from '#draw';

const APPLE = 'M0 -44C30 -72 74 -52 70 0C66 50 34 76 0 62C-34 76 -66 50 -70 0C-74 -52 -30 -72 0 -44Z';
const stalk = stroke('M0 -44Q0 -66 10 -78', 8, 'bark');
/** Half an apple with its cut side to the viewer. */
const half = melt(
  stalk,
  fill(APPLE, 'red'),
  fill(APPLE, 'paper').scale(0.86),
  oval(9, 18, 'bark').at(-11, -4),
  oval(9, 18, 'bark').at(11, -4),
).scale(0.72);

/** The cat on the bank, with its rod. The line is a picture of its own. */
const rod = line(
  [
    [72, -12],
    [150, 150],
    [335, 190],
  ],
  9,
  'wood',
  { curve: true },
)
  .withSpots({ grip: [88, 18] })
  .ink();
const angler = (face: Face) =>
  person('cat', 290, { face, pose: 'sit', hat: 'straw', hold: rod, reach: { right: rod.spot('grip') } });
const fish = (face: Face) => animal('fish', 140, { face }).flip();

export const pictures = {
  bank: placeCard('forest', { ground: 0.58, colouring: 'morning' }),
  water: group(
    water(506, 400).rounded(26).crop(506, 300, 0, -50).plain(),
    stroke('M-248 -100H248', 9, 'white').plain(),
  ),
  ...states({ cat: angler('pout'), catHungry: angler('cry'), catGlad: angler('happy') }),
  fishingLine: group(
    stroke('M0 -260V190', 3, 'ink').plain(),
    melt(oval(30, 38, 'red'), oval(22, 16, 'white').at(0, 10)).at(0, -92),
    stroke('M0 190V238C0 270 -42 270 -42 236L-32 244', 7, 'silver'),
  ),
  ...states({ fish: fish('smug'), fishLaughing: fish('happy'), fishInLove: fish('love') }),
  ...states({
    apple2: melt(
      stalk,
      fill('M8 -62Q34 -92 58 -70Q36 -50 8 -62Z', 'green'),
      fill(APPLE, 'red'),
      stroke('M-50 -8Q-48 -34 -28 -38', 8, 'blush'),
      // It has begun to split down the middle.
      stroke('M0 -42L-7 -24L4 -8L-6 10L3 28L-2 44', 4, 'ink'),
      // Somebody has moved in.
      oval(24, 22, 'tan').at(30, -14),
      oval(15, 14, 'night').at(30, -14),
    ),
    appleHalf: half.turn(-14).at(-26, -16),
  }),
  apple1: half.turn(14).at(18, -10).ink().boxed({ left: -80, right: 80, bottom: -80, top: 80 }),
  ...states({
    worm: animal('worm', 123, { face: 'shock' }).ink().pad(12, 0),
    wormShy: animal('worm', 123, { face: 'shy' }).ink(),
  }),
  hearts: hearts(80),
  /** "Knock all you like, I won't open!" */
  lodger: bubble('敲也没用，不开门！', 'middle'),
  /** "Buy an apple, get the bait for free!" */
  freeBait: bubble('买苹果，还送鱼饵！', 'left'),
  /** "An empty hook? For me?" */
  taunt: bubble('空钩也想钓我？', 'left'),
};
