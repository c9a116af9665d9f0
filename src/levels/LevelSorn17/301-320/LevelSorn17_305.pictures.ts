import {
  type Art,
  balance,
  bubble,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  person,
  pillow,
  placeCard,
  rect,
  sign,
  states,
  stroke,
  zzz,
} from '#draw';

/** The paw that sticks out of the heap. */
const paw = melt(
  oval(44, 48, 'wood'),
  oval(22, 18, 'sandDeep').at(0, -9),
  ...[-12, 0, 12].map((x) => oval(9, 10, 'sandDeep').at(x, 10)),
).ink();

/** The bear's head, sunk so deep among the pillows that only the ears look out. */
const sunk = (head: Art) => head.centre().at(0, -28);

/** The tag under a pan: what a load is said to weigh, on two strings. */
const tag = (weight: string) =>
  group(...[-36, 36].map((x) => stroke(`M${x} -56V-20`, 5, 'bark').plain()), sign(weight, { colour: 'white' }));

export const pictures = {
  playground: placeCard('playground'),
  /** The stand of the balance, taller than the kit's: this one weighs people. */
  balance: group(
    groundShadow(260).at(0, -318),
    melt(rect(24, 620, 'amber', 8), rect(60, 22, 'gold', 8).at(0, -250)).ink(),
    fill('M-96 34Q-88 -14 0 -18Q88 -14 96 34Z', 'red', 8).at(0, -284).ink(),
  ),
  beam: balance(390, { only: 'beam' }),
  pan: group(stroke('M0 0V-120', 6, 'ink').plain(), balance(690, { only: 'pan' }).pin('hook')),
  girlTag: tag('30公斤'),
  ...states({ pillowTag: tag('5公斤'), honestTag: tag('5公斤+熊'), familyTag: tag('一窝熊！') }),
  ...states({
    girl: person('girl', 240, { pose: 'sit' }),
    girlGiggling: person('girl', 240, { pose: 'sit', face: 'happy', tilt: -10 }),
    girlCheering: person('girl', 240, { pose: 'cheer', face: 'happy' }),
  }),
  ...states({
    bearAsleep: sunk(person('bear', 290, { only: 'head', face: 'sleep' })),
    bearSneezing: sunk(person('bear', 290, { only: 'head', face: 'sneeze' })).at(0, 34),
    bearAwake: person('bear', 280, { pose: 'sit', face: 'shock', reach: { left: [-88, 96], right: [88, 96] } }).at(
      0,
      -44,
    ),
  }),
  pillows: group(
    pillow(112, { colour: 'cyan' }).turn(7).at(-44, 32),
    pillow(112, { colour: 'pink' }).turn(-6).at(44, 34),
    pillow(112, { colour: 'lime' }).turn(-3).at(-44, -22),
    pillow(112, { colour: 'white' }).turn(4).at(44, -22),
  ),
  paw,
  cubs: group(
    person('bear', 130, { pose: 'sit', face: 'smile' }).at(-42, 0),
    person('bear', 120, { pose: 'sit', face: 'happy' }).at(42, -4),
  ),
  topPillow: pillow(138, { colour: 'lemon' }).turn(-4),
  snore: zzz(56),
  sneeze: bubble('阿嚏！', 'right'),
};
