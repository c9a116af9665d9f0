import {
  type Art,
  bottle,
  bubble,
  card,
  dirt,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  rect,
  ring,
  shade,
  sparkles,
  states,
  steps,
  stroke,
  sweat,
  word,
} from '#draw';

const woman = (options: PersonOptions) =>
  person('lady', 385, { clothes: 'jumper', colour: 'cyan', second: 'navy', ...options });
/** A raincoat with its hood up and nobody in it. */
const coat = group(
  melt(
    fill('M-46 -70Q0 -52 46 -70L84 118Q0 136 -84 118Z', 'yellow', 8),
    ...[-1, 1].map((side) =>
      fill(
        `M${38 * side} 72Q${62 * side} 72 ${70 * side} 48L${108 * side} -44L${70 * side} -58L${46 * side} 0Z`,
        'yellow',
        8,
      ),
    ),
    fill('M-48 -62Q-60 -124 -30 -140Q0 -152 30 -140Q60 -124 48 -62Q0 -44 -48 -62Z', 'yellow', 8),
  ).ink(),
  oval(62, 62, 'bark').ink().at(0, 98),
  stroke('M0 60V-122', 6, 'amber').plain(),
  ...[30, -14, -58].map((y) => oval(15, 15, 'white').ink().at(12, y)),
  ...[-46, 46].map((x) => rect(44, 16, 'amber', 6).at(x, -56).plain()),
);
/** The trousers that belong to the raincoat, with the same stripes. */
const trousers = group(
  fill('M-44 -70H44L52 100H8L0 -20L-8 100H-52Z', 'yellow', 6),
  ...[-29, 29].map((x) => rect(34, 14, 'amber').plain().at(x, -66)),
);
/** The hanger in the coat, which also holds the trousers, so many units lower than their place. */
const hanger = (slip: number) =>
  frame(
    190,
    410,
    stroke('M0 -92V-132Q0 -150 -14 -150T-26 -134', 7, 'stone').ink(),
    stroke('M0 -90L-46 -66H46Z', 9, 'wood').ink(),
    group(trousers, ...[-28, 28].map((x) => rect(12, 22, 'stone', 3).at(x, 70)))
      .ink()
      .at(0, -10 - slip),
  );
const OIL = '#CBA136';
const oil = (size: number) =>
  group(
    fill(
      'M-150 0C-160 -40 -90 -34 -70 -48C-30 -64 20 -40 60 -52C130 -60 170 -20 140 6C160 40 80 46 40 40C0 62 -50 40 -80 44C-140 46 -160 24 -150 0Z',
      OIL,
    ).ink(),
    // It shimmers.
    stroke('M-112 -4Q-90 -24 -56 -26', 8, 'white').plain(),
    ...(['pink', 'cyan', 'lime'] as const).map((colour, i) =>
      stroke('M-70 14Q-10 34 44 16', 6, colour)
        .plain()
        .at(0, -7 * i),
    ),
  ).scale(size);
/** What has wiped the floor. */
const wiped = (garment: Art) => group(garment.ink(), dirt(90, 40).at(0, -20)).scale(0.84).turn(78);

export const pictures = {
  /** A carriage of the underground. */
  metro: card(
    frame(
      510,
      820,
      shade(510, 820, 'wall', 'paper').plain(),
      ...steps(-1, 2).map((i) =>
        rect(150, 190, 'navy', 24)
          .ink()
          .at(i * 166, 175),
      ),
      ...steps(-1, 2).map((i) =>
        rect(26, 190, 'silver')
          .plain()
          .fade(0.25)
          .turn(12)
          .at(i * 166 - 30, 175),
      ),
      rect(490, 84, 'sea', 22).at(0, 6).ink(),
      rect(490, 60, 'blue', 18).at(0, -58).ink(),
      rect(510, 330, 'silver').at(0, -250).plain(),
      rect(510, 8, 'stone').at(0, -86).plain(),
      rect(12, 560, 'yellow', 6).ink().at(226, 130),
    ),
  ),
  straps: frame(
    436,
    110,
    ...steps(-2, 3).flatMap((i) => [rect(8, 60, 'stone').at(i * 95, 25), ring(44, 44, 9, 'amber').at(i * 95, -25)]),
  ),
  ...states({
    girl: woman({ face: 'shock', pose: 'cheeks', look: 'down' }),
    womanHappy: woman({ face: 'happy' }),
  }),
  /** A raincoat, which hangs there to dry. */
  clothes: group(coat, ...[-50, 0, 54].map((x, i) => sweat(24).at(x, -146 - 12 * (i % 2)))),
  // The coat hides the trousers, until it is taken away or they slip down.
  pants: hanger(0),
  pantsSlipped: hanger(72),
  oil1: oil(0.9),
  oil2: oil(1.1),
  bottle: group(
    bottle(110, { level: 0.2, liquid: OIL, open: true }).ink(),
    group(rect(36, 34, 'red', 4), word('油', 28, { colour: 'white' })).at(0, -16),
  ),
  /** The clean floor. */
  shine: sparkles(150),
  duster1: wiped(coat),
  duster2: group(wiped(trousers).at(70, -26), wiped(coat)),
  ...states({
    passenger: person('neighbour', 350, { pose: 'seated', face: 'worry' }),
    passengerHappy: person('neighbour', 350, { pose: 'seated', face: 'happy' }),
    passengerShocked: person('neighbour', 350, { pose: 'seated', face: 'shock' }),
    passengerInCoat: person('neighbour', 350, { pose: 'hips', face: 'happy', clothes: 'coat', colour: 'yellow' }),
  }),
  /** "My hair is no mop!" */
  notMop: bubble('我的头发\n不是拖把！', 'right'),
  /** "With oil on it, it keeps out even more rain!" */
  oilskin: bubble('上了油，\n更防雨！', 'middle'),
  /** "That's my raincoat!" */
  myCoat: bubble('那是我的\n雨衣！', 'right'),
  noCloth: bubble('没带抹布呀！', 'left'),
  /** "It got wet, and hangs here to dry." */
  dripping: bubble('淋湿了，\n晾一晾', 'left'),
  /** "That's not enough rubbing!" */
  rubMore: bubble('这几下，\n擦不干净呀！', 'left'),
};
