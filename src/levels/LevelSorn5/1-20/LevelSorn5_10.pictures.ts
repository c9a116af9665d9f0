import { bubble, draw, group, melt, type PersonOptions, person, placeCard, rect, states, word } from '#draw';

const shopkeeper = (options: PersonOptions) => person('mum', 420, { extra: ['apron'], ...options });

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
    bannerCovered: group(banner.ink(), ...[-150, -50, 50, 150].map((x) => draw('🧦', 130).at(x, -8))),
  }),
  /** "Stockings are sold out!" */
  soldOut: bubble('丝袜卖完啦！'),
  /** "This one is too big!" */
  tooBig: bubble('这条太大啦！'),
};
