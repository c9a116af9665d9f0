import {
  type Art,
  burst,
  confetti,
  draw,
  type Face,
  fill,
  group,
  line,
  mound,
  oval,
  person,
  place,
  states,
  umbrella,
  warHelmet,
  wearing,
} from '#draw';

const SOLDIERS = [-80, 0, 80];
const soldiers = (soldier: (x: number) => Art) => group(...SOLDIERS.map((x) => soldier(x).ink().at(x, 0)));
const soldier = (face: Face) => wearing(warHelmet('silver', 'blue'))(person('archer', 170, { face, colour: 'navy' }));

/** Mulan's enemies after the avalanche: snowmen with a soldier's head. */
const snowman = (face: Face) =>
  group(
    oval(92, 84, 'white').at(0, -4),
    wearing(warHelmet('silver', 'blue'))(person('archer', 170, { face, only: 'head' })),
  );
/** A rock with a ledge that juts out to the right. */
const rock = group(
  fill('M-165 230L-170 -40H170L160 5Q60 30 -30 45Q-75 60 -80 120L-70 230Z', '#9AA1B8', 12),
  line(
    [
      [-140, 0],
      [-110, -60],
      [-130, -120],
    ],
    6,
    'stone',
  ).plain(),
  line(
    [
      [40, 20],
      [70, 5],
      [60, -12],
    ],
    6,
    'stone',
  ).plain(),
);

export const pictures = {
  field: place('snow', 2556, 820, { ground: 0.5 }),
  hillside: mound(300, 150, 'white'),
  ...states({
    cliff1: group(
      rock,
      fill(
        'M-172 -40Q-200 -140 -95 -150Q-50 -200 30 -165Q120 -185 150 -125Q205 -105 178 -35Q140 -5 110 -35Q70 -5 25 -38Q-30 -5 -70 -38Q-130 -5 -172 -40Z',
        'white',
        8,
      ),
    ),
    cliff2: rock,
  }),
  ...states({
    privates: soldiers(() => soldier('angry')),
    privatesUmbrellas: soldiers(() => group(umbrella(110, 100).at(0, 98), soldier('smug'))),
    privatesBuried: soldiers((x) => snowman(x === 0 ? 'dizzy' : 'happy')),
  }),
  ...states({
    girl: person('heroine', 270, { face: 'smile', pose: 'hips' }),
    girlHappy: person('heroine', 270, { face: 'happy', pose: 'cheer' }),
  }),
  /** A firework shell with stars on it. */
  bomb: group(
    draw('💣️', 110),
    draw('⭐️', 38).turn(-12).at(-12, -14),
    draw('⭐️', 20).at(-34, 12),
    draw('⭐️', 20).at(14, -34),
  ),
  blast: group(burst(260), confetti(300, 260)),
  glove: draw('🧤', 110),
};
