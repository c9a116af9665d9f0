import {
  animal,
  bubble,
  type Colour,
  draw,
  frame,
  group,
  melt,
  oval,
  panel,
  person,
  placeCard,
  rect,
  sign,
  sparkles,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const boards = melt(rect(490, 40, 'tan', 8), ...[-150, -50, 50, 150].map((x) => rect(4, 40, 'wood').at(x, 0)));
const mark = (text: string, colour: Colour) =>
  group(
    stroke('M-70 0H70', 7, colour, { dash: [12, 14] }).plain(),
    panel(84, 40, 'white', 12).at(0, 27),
    word(text, 34, { colour }).turn(180).at(0, 27),
  );

export const pictures = {
  gym: placeCard('gym', { colouring: 'mint', ground: 0.2 }),
  /** The ceiling, which is boarded like the floor. */
  line_1: boards,
  line_2: boards,
  ball: draw('🏐', 130),
  /** The boastful ball without its air, upside down like all that the bat sees. */
  ballFlat: frame(
    170,
    138,
    withFace(oval(158, 76, 'silver'), 'cry', { width: 96 })
      .ink()
      .at(0, -27),
  ).turn(180),
  plainLabel: sign('普通球', { colour: 'white' }).scale(0.8),
  boastLabel: group(sign('弹力王').scale(0.8), sparkles(50).at(80, 20)),
  ...states({
    bat: animal('bat', 130, { face: 'sly' }).turn(180),
    batLaughing: animal('bat', 130, { face: 'happy' }).turn(180),
    batStartled: animal('bat', 130, { face: 'shock' }).turn(180),
  }),
  ...states({
    seller: person('fox', 300, { face: 'smug', pose: 'point' }),
    sellerStartled: person('fox', 300, { face: 'shock', pose: 'cheer' }),
  }),
  // "Only a test counts", as the bat says it.
  motto: bubble('试过才算数', 'middle').turn(180),
  /** The seller: "They haven't bounced yet, and you choose?" */
  tooEarly: bubble('还没弹过，就选啦？', 'middle'),
  /** The seller: "Air is sold separately!" */
  noAir: bubble('气要另外买！', 'middle'),
  highMark: mark('150', 'red'),
  lowMark: mark('60', 'navy'),
  crown: draw('👑', 90).turn(180),
};
