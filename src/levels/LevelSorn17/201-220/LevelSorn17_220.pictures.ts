import {
  banknote,
  bubble,
  card,
  desk,
  draw,
  type Face,
  group,
  melt,
  person,
  phone,
  place,
  rect,
  ring,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** A square code to scan, with its three corner marks and a few dots. */
const code = group(
  rect(62, 62, 'white', 4),
  ...(
    [
      [-17, 17],
      [17, 17],
      [-17, -17],
    ] as const
  ).map(([x, y]) => melt(ring(20, 20, 4, 'ink', 1), rect(6, 6, 'ink')).at(x, y)),
  ...(
    [
      [0, 0],
      [10, -10],
      [22, -4],
      [20, -22],
      [4, -22],
      [0, 20],
      [-20, 0],
    ] as const
  ).map(([x, y]) => rect(7, 7, 'ink').at(x, y)),
);

/** What his phone says: paid by code, no change. */
const receipt = phone(180, {
  screen: 'white',
  content: group(
    word('扫码\n支付', 24).at(0, 40),
    word('75元', 30, { colour: 'teal' }).at(0, -12),
    word('找零 0', 20).at(0, -48),
  ),
}).withSpots({ grip: [0, -84] });

const customer = (face: Face, { paid = false, hasNote = true } = {}) =>
  group(
    person('man', 420, {
      face,
      pose: 'walk',
      reach: { right: [92, paid ? -84 : -10] },
      hold: paid ? receipt : phone(76).at(0, 22),
    }).ink(),
    ...(hasNote ? [banknote(76, 100).turn(-20).at(-8, -2)] : []),
    rect(62, 34, 'teal', 6).ink().at(-8, -30),
    draw('🛍️', 96).at(-74, -140),
  );
/** The note with legs, which grumbles. */
const note = (face: Face) =>
  group(
    stroke('M-30 34V66H-44M30 34V66H44', 7, 'ink').plain(),
    withFace(rect(180, 96, 'rose', 8), face, { width: 82 }).ink(),
    ...[-1, 1].map((side) => word('100', 24, { colour: 'white' }).at(side * 62, side * -30)),
  );
const shopkeeper = (face: Face) => person('mum', 380, { face, pose: 'wave', extra: ['apron'] }).flip();

export const pictures = {
  shop: card(place('shop', 510, 590, { ground: 0.26 })),
  ...states({
    icon: customer('whistle'),
    customerSmug: customer('smug'),
    customerPaid: customer('wink', { paid: true }),
    customerStartled: customer('shock', { paid: true, hasNote: false }),
  }),
  ...states({
    shopkeeper: shopkeeper('smile'),
    shopkeeperPuzzled: shopkeeper('puzzled'),
    shopkeeperGlad: shopkeeper('happy'),
  }),
  ...states({
    note: note('pout'),
    /** It is looking for work. */
    noteGrumbling: group(
      note('cry'),
      rect(8, 100, 'wood').at(108, -10).ink(),
      melt(rect(84, 50, 'lemon', 6), word('求职', 32)).at(108, 24),
    ),
  }),
  till: group(
    desk(230, 150),
    melt(rect(78, 86, 'purple', 8), code.at(0, 2)).at(70, 118),
    melt(rect(96, 48, 'lemon', 6), word('75元', 32)).at(0, 10),
  ),
  /** "I'm not that careless!" */
  notThatMuch: bubble('我才没那么粗心！', 'right'),
};
