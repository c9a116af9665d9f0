import {
  bubble,
  type Colour,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  withFace,
  word,
} from '#draw';

const shopkeeper = (options: PersonOptions) => person('mum', 420, { extra: ['apron'], ...options });

/** A fine stocking with a lace top. It hangs limp over the banner. */
const stocking = (colour: Colour) =>
  melt(
    fill('M-21 -66H21L14 56Q16 72 40 80Q52 88 42 98Q10 104 -8 90Q-18 82 -16 60Z', colour, 4),
    stroke('M-9 -44L-5 60', 5, 'white').fade(0.5),
    ...[-18, -6, 6, 18].map((x) => oval(14, 18, 'white').at(x, 58)),
    rect(48, 10, 'white', 4).at(0, 66),
  ).ink('#6E6390');

/** "Big sale" */
const banner = melt(
  rect(440, 110, 'red', 10),
  rect(424, 94, 'crimson', 6),
  word('清仓大减价', 62, { colour: 'lemon' }),
);

export const pictures = {
  shop: placeCard('shop', { ground: 0.35 }),
  ...states({
    girl: shopkeeper({ pose: 'wave', face: 'talk' }),
    shopkeeperSorry: shopkeeper({ pose: 'shrug', face: 'worry' }),
    shopkeeperCheering: shopkeeper({ pose: 'cheer', face: 'happy' }),
  }),
  counter: group(rect(440, 150, 'tan', 12).at(0, -14).ink(), rect(476, 36, 'wood', 10).at(0, 66).ink()),
  /** The banner. */
  ...states({
    skirt: banner,
    bannerCovered: group(
      banner.ink(),
      ...steps(-204, 200, 45).map((x, i) => stocking(i % 2 ? '#D9CBF2' : '#BFB0E6').at(x, -16)),
      // The last one turns its foot inwards, to stay within the card.
      stocking('#D9CBF2').flip().at(201, -16),
    ),
  }),
  /** "Stockings are sold out!" */
  soldOut: bubble('丝袜卖完啦！'),
  /** "Such small writing won't cover that!" */
  tooSmall: bubble('字太小，\n盖不住这么大的！'),
  octopus: withFace(
    melt(
      ...steps(-105, 106, 30).map((x) => stroke(`M${x * 0.5} 20Q${x} 50 ${x} 100`, 24, 'rose')),
      oval(170, 160, 'rose').at(0, 36),
    ),
    'happy',
    { width: 110, at: [0, 30] },
  ),
  /** "One for each foot, please!" */
  allOfThem: bubble('我八只脚，全包！', 'left'),
};
