import {
  animal,
  bubble,
  draw,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  speedLines,
  states,
  stroke,
} from '#draw';

/** The snail's one running shoe. */
const shoe = group(
  fill('M-34 -12Q-20 -4 -8 -16Q2 4 26 4Q40 6 38 22H-34Z', 'red', 4),
  rect(80, 11, 'white', 5).at(2, -22),
  ...[4, 14].map((x) => stroke(`M${x} -6L${x - 8} 4`, 5, 'white')),
);

/** A runner who heads for the finish, on the right. */
const runner: typeof animal = (kind, height, options) => animal(kind, height, options).flip();

const BOY = 260;

export const pictures = {
  stadium: placeCard('raceTrack', 0.58),
  ...states({
    ant: runner('ant', 105, { pose: 'walk' }),
    antStriding: runner('ant', 105, { pose: 'walk2' }),
    /** Six legs are easily mixed up. */
    antTripped: runner('ant', 105, { face: 'dizzy' }).turn(160),
    antFeasting: runner('ant', 105, { face: 'yum' }),
    antAmazed: runner('ant', 105, { face: 'shock' }),
  }),
  ...states({
    frog: runner('frog', 105, { face: 'smug' }),
    frogLeaping: runner('frog', 105, { pose: 'jump', face: 'smug' }).at(0, 10),
    /** He stops for a snack. */
    frogSnacking: group(
      stroke('M0 0Q50 14 96 -20', 9, 'pink').ink(),
      runner('frog', 105, { face: 'yum' }),
      animal('mosquito', 46).at(110, 28),
    ),
    frogFeasting: runner('frog', 105, { face: 'yum' }),
    frogAmazed: runner('frog', 105, { face: 'shock' }),
  }),
  ...states({
    tortoise: runner('tortoise', 92, { pose: 'walk' }),
    tortoiseStriding: runner('tortoise', 92, { pose: 'walk2' }),
    tortoiseHiding: runner('tortoise', 92, { pose: 'hide', face: 'worry' }),
    tortoiseFeasting: runner('tortoise', 92, { face: 'yum' }),
    tortoiseAmazed: runner('tortoise', 92, { face: 'shock' }),
  }),
  ...states({
    snail: runner('snail', 105, { pose: 'walk', face: 'strain' }),
    snailStriding: runner('snail', 105, { pose: 'walk2', face: 'strain' }),
    snailNapping: runner('snail', 105, { face: 'sleep' }),
    /** The snail has come as far as its shoelace, and asks everybody to wait. */
    snailTyingShoe: group(
      runner('snail', 105, { face: 'worry' }),
      shoe.ink().at(22, -30),
      bubble('等我系个鞋带！', 'left').ink().at(195, 14),
    ),
  }),
  popcorn: melt(
    ...(
      [
        [-9, 2],
        [8, 5],
        [0, -8],
        [2, 10],
      ] as const
    ).map(([x, y]) => oval(19, 18, 'lemon').at(x, y)),
    oval(9, 8, 'amber').at(0, 1),
  ).ink(),
  /** "Which leg was first?", "Wait, a snack!", "I'm not at home!" and "Wake me up at the finish …" */
  antSays: bubble('先迈哪条腿来着？', 'left'),
  frogSays: bubble('等等，有点心！', 'right'),
  tortoiseSays: bubble('我不在家！', 'left'),
  snailSays: bubble('到终点了叫我……', 'left'),
  /** "The race is off. Dinner!" */
  dinner: bubble('不比了，开饭！', 'middle'),
  reply: bubble('叫我吗？在这儿！', 'left'),
  ...states({
    role: person('boy', BOY, { hold: '🍿' }),
    boyWaving: person('boy', BOY, { pose: 'wave', face: 'happy' }),
    boyRunning: group(speedLines(130, 120).at(-130, -20), person('boy', BOY, { pose: 'sideRun', face: 'happy' })),
    boyWinning: group(person('boy', BOY, { pose: 'cheer', face: 'happy' }).ink(), draw('🥇', 70).at(0, -48).ink()),
  }),
};
