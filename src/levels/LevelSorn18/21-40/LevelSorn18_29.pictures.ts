import {
  type Art,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  plate,
  rect,
  states,
  stroke,
} from '#draw';

const server = (face: Face, pose: Pose, hold?: Art) =>
  person('auntie', 330, { face, pose, ...(hold && { hold }), hat: 'chef', extra: ['apron'] });
/** A large ladle, held upright by its handle. */
const ladle = (...content: readonly Art[]) =>
  group(
    stroke('M0 44V-30', 12, 'silver').ink(),
    ...content.map((piece) => piece.ink()),
    fill('M-46 -64H46Q42 -20 0 -20T-46 -64Z', 'silver').ink(),
  ).withSpots({ grip: [0, -24] });

/** Kitchen tongs with red tips, which open to the lower left. */
const tongs = (...content: readonly Art[]) =>
  group(
    ...[
      [-58, -8, 12],
      [-8, -58, 78],
    ].map(([x, y, turn]) =>
      melt(stroke(`M${x} ${-y!}L58 -58`, 13, 'silver'), rect(46, 20, 'red', 10).turn(-turn!).at(x!, y!)).ink(),
    ),
    oval(26, 26, 'stone').at(58, 58).ink(),
    ...content.map((piece) => piece.ink()),
  );

/** The counter, with some pieces of meat in its tray. */
const counter = (pieces: number) =>
  group(
    rect(500, 160, 'wood').at(0, -70),
    fill('M-225 -150H225L251 24H-251Z', 'tan'),
    rect(504, 24, 'amber', 6).at(0, -36),
    fill('M-208 -118H-20L-10 2H-226Z', 'silver'),
    fill('M-196 -106H-32L-24 -10H-210Z', 'stone'),
    ...[
      [-164, 92],
      [-112, 98],
      [-62, 90],
      [-172, 48],
      [-116, 52],
      [-62, 46],
    ]
      .slice(0, pieces)
      .map(([x, y]) => draw('🍗', 78).at(x!, y!)),
    plate(200, 96).at(125, 62),
  );

export const pictures = {
  /** The tongs hang from a rail on the wall. */
  canteen: placeCard(
    'restaurant',
    { colouring: 'mint' },
    rect(130, 20, 'wood', 6).ink().at(186, 128),
    stroke('M0 -22V14Q0 26 -12 22', 8, 'coal').at(228, 100),
  ),
  ...states({
    /** She offers a ladle full of meat. */
    girl: server('smile', 'give', ladle(draw('🍗', 78).at(4, 72))),
    girlSpilling: server('whistle', 'give', ladle()),
    girlCross: server('angry', 'give', ladle(draw('🍗', 78).at(4, 72))),
    /** She shakes her empty ladle at bare fingers. */
    girlScolding: server('furious', 'give', ladle()),
    /** She takes a piece back. */
    girlSnatching: server('smug', 'give', ladle(draw('🍗', 78).at(-16, 72), draw('🍗', 78).at(22, 72))),
    girlBeaten: server('shock', 'shrug'),
  }),
  /** The counter with a tray of meat and the player's plate. */
  ...states({ table: counter(6), tableServed: counter(4), tableBare: counter(0) }),
  slip: draw('🍗', 78),
  ...states({ folder1: tongs(), folder2: tongs(draw('🍗', 100).at(-46, -46)) }),
  ...states({
    meat: group(draw('🍗', 96).at(-24, 0), draw('🍗', 96).at(26, 6)),
    oneMeat: draw('🍗', 96).at(-24, 0),
    allMeat: group(
      ...[
        [2, 92],
        [-30, 48],
        [34, 48],
        [-64, 0],
        [2, 0],
        [66, 0],
      ].map(([x, y]) => draw('🍗', 84).ink().at(x!, y!)),
    ),
  }),
  shake: bubble('哎呀，手抖了一下', 'middle'),
  /** "No fingers! Take the tongs!" */
  noFingers: bubble('别用手！多不卫生！', 'middle'),
  /** "Let go over the meat first, so that they grip!" */
  gripFirst: bubble('先在肉上松手，\n才夹得住！', 'middle'),
  /** "Oh no, it has all slipped onto your plate!" */
  allGone: bubble('哎呀！全抖给你了！', 'middle'),
};
