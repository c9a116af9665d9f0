import {
  type Art,
  barbell,
  bubble,
  draw,
  type Face,
  fill,
  group,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/** The monkey, with his right hand at a point: the foot of the banana, unless he is eating. */
function athlete(face: Face, hand: readonly [number, number] = [205, -30], ...held: readonly Art[]) {
  const monkey = person('monkey', 400, {
    face,
    clothes: 'vest',
    colour: 'blue',
    without: ['tail'],
    reach: { right: hand },
  });
  return group(
    monkey,
    rect(196, 24, 'red', 10)
      .at(...monkey.spot('top'))
      .at(0, -56),
    ...held.map((thing) => thing.at(...hand)),
  ).crop(450, 420);
}

const LOWER_HALF = 'M-34 -20Q-30 110 -78 186L-62 204Q74 140 72 -20Z';
const peel = [
  fill(LOWER_HALF, 'yellow', 4).ink(),
  fill('M10 -16Q-90 -70 -104 70Q-60 10 -20 30Z', 'gold', 4).ink(),
  fill('M30 -16Q116 -70 116 74Q86 10 56 30Z', 'gold', 4).ink(),
  fill('M-20 -16Q20 -36 58 -16Q60 60 12 110Q-22 50 -20 -16Z', 'lemon', 4).ink(),
];
const paw = group(oval(84, 66, 'wood'), stroke('M6 -14H36M6 4H38', 4, 'bark'))
  .ink()
  .at(-20, -160);

/** The peeled banana after the first bite. */
const bitten = group(
  fill('M-24 0Q-24 -50 -30 -100Q-14 -66 4 -92Q16 -60 34 -80Q42 -56 58 -56Q62 -30 62 0Z', 'paper').ink(),
  ...peel,
  paw,
);
const whole = group(
  group(
    stroke('M-34 -168L-46 -204', 24, 'leaf'),
    fill('M-50 -166L-22 -180Q72 -130 72 -20Q74 140 -62 204L-78 186Q-30 110 -34 -20Q-34 -100 -50 -166Z', 'yellow', 4),
    stroke('M-32 -166Q26 -100 24 -10Q22 110 -62 190', 5, 'amber'),
  ).ink(),
  paw,
);

/** Full of bananas, he lifts the empty bar, on which only peels are left. */
const lifter = () => {
  const hand = 118;
  const monkey = person('monkey', 350, {
    face: 'happy',
    clothes: 'vest',
    colour: 'blue',
    without: ['tail'],
    reach: { left: [-hand, 186], right: [hand, 186] },
  });
  return group(
    rect(390, 18, 'silver', 6).at(0, 190).ink(),
    monkey.ink(),
    rect(172, 22, 'red', 10)
      .at(...monkey.spot('top'))
      .at(0, -50),
    ...[-176, 176].map((x) =>
      group(...peel)
        .scale(0.6)
        .at(x - 6, 160),
    ),
  );
};

export const pictures = {
  gym: placeCard('gym', 0.36),
  ...states({
    weights: barbell(230),
    /** Its discs were full of bananas. */
    lunchBox: group(
      barbell(230),
      ...[-84, 84].flatMap((x) =>
        [-30, 30].map((turn) =>
          draw('🍌', 74)
            .ink()
            .turn(turn)
            .at(x + turn / 2, 34),
        ),
      ),
    ),
  }),
  ...states({
    athleteHungry: athlete('hot'),
    athleteBiting: athlete('sick', [115, -30]),
    /** His arm is tired, and the banana sinks with it. */
    athleteLimp: athlete('dizzy', [205, -160]),
    athleteDelighted: athlete('love'),
    athleteEating: athlete('chew', [120, -40], bitten.at(20, 160).scale(0.75)),
  }),
  athleteLifts: lifter(),
  ...states({
    banana1: whole,
    /** Somebody has tried it with the peel. */
    bananaBitten: group(whole, fill('M-33 34Q2 40 2 16Q24 2 4 -14Q6 -44 -33 -42Z', 'paper', 4).ink()),
    banana2: group(fill('M-24 0Q-24 -90 -38 -150Q-34 -180 -6 -164Q62 -110 62 0Z', 'paper').ink(), ...peel, paw),
  }),
  /** "Yuck, the skin is so bitter!" */
  bitter: bubble('呸！外面这层好苦！', 'middle'),
  /** "That only opened a crack!" */
  onlyACrack: bubble('才开了一条缝！', 'middle'),
  /** "My arm has no strength left…" */
  noStrength: bubble('手没劲了……', 'middle'),
  /** "That's what I train for!" */
  earned: bubble('健身就为这一口！', 'middle'),
  /** "Eaten up, it's light!" */
  light: bubble('吃空就轻了！', 'middle'),
  /** "There's more in my barbell!" */
  moreInside: bubble('杠铃里还有呢！', 'middle'),
};
