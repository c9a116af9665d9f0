import {
  type Art,
  animal,
  box,
  bubble,
  button,
  cardLayer,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  type Who,
  withFace,
} from '#draw';

/** A figure that stands on y = 0, behind the ball of wool from which her string comes. */
const standing = (who: Who, height: number, options: PersonOptions = {}) =>
  person(who, height, options)
    .ink()
    .at(0, height / 2);
const wool = group(
  oval(38, 34, 'red').ink(),
  stroke('M-12 -6Q0 -14 13 -4M-14 4Q0 -6 14 6M-8 12Q2 4 10 12', 3, 'pink').plain(),
).at(0, -12);
/** All three have the same box, whose lower edge lies just below their feet. */
const inLine = (...parts: readonly Art[]) => group(rect(150, 460, 'white').fade(0).plain().at(0, 200), ...parts);

export const pictures = {
  gym: placeCard('gym', { ground: 0.44 }),
  ...states({
    girl_1: inLine(standing('clerk', 300, { face: 'smug', hat: '🎩' }), wool),
    girl_4: inLine(standing('clerk', 300, { face: 'shy' }), wool),
    /** Without her hat: on her head sits the rabbit that was in it. */
    girlBeaten: inLine(
      standing('clerk', 300, { face: 'shock', look: 'right' }),
      animal('rabbit', 112, { pose: 'sit', face: 'shock' }).ink().at(0, 340),
      wool,
    ),
    girl_6: inLine(
      standing('clerk', 300, { face: 'shy', look: 'up' }),
      animal('rabbit', 112, { pose: 'sit', face: 'smug' }).ink().at(0, 340),
      wool,
    ),
  }),
  ...states({
    girl_2: inLine(standing('jogger', 350), wool),
    girl_7: inLine(standing('jogger', 350, { face: 'wow', pose: 'stand', look: 'left' }), wool),
  }),
  ...states({
    girl_3: inLine(box(130).ink().at(0, 45), standing('auntie', 250, { face: 'smug' }).at(0, 88), wool),
    girl_5: inLine(standing('auntie', 250, { face: 'shy' }), wool),
  }),
  button_1: button(146, 100, 'green', '最高'),
  button_2: button(146, 100, 'amber', '中间'),
  button_3: button(146, 100, 'rose', '最矮'),
  /** It looks in from above. */
  giraffe: cardLayer(
    melt(
      stroke('M300 -560Q236 -420 176 -262', 60, '#FFD166'),
      ...[
        [232, 350],
        [206, 312],
        [256, 392],
      ].map(([x = 0, y = 0]) => oval(22, 26, '#D9883B').at(x, y)),
      ...[-22, 22].map((x) => group(rect(11, 44, '#FFD166', 5), oval(26, 26, '#D9883B').at(0, 24)).at(135 + x, 322)),
      oval(52, 26, '#FFD166').turn(25).at(74, 294),
      withFace(oval(124, 112, '#FFD166'), 'smug', { width: 90 }).at(138, 258),
    ).ink(),
  ),
  /** The giraffe: "Who did you say is the tallest?" */
  whoIsTall: bubble('你说谁最高？', 'right'),
  /** The rabbit: "Then I'm the tallest!" */
  claim: bubble('那我才是最高！', 'left'),
  /** The woman in the hat: "Hands off! There's no rabbit in there!" */
  noRabbit: bubble('别掀！里面没兔子！', 'left'),
  /** The woman in the hat: "Hee hee, fooled you!" */
  fooled: bubble('嘿嘿，上当啦！', 'left'),
  line: rect(220, 14, 'red', 7),
};
