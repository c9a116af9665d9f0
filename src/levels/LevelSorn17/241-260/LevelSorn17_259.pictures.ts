import {
  animal,
  bubble,
  card,
  fill,
  group,
  nest,
  oval,
  type PersonOptions,
  type Point,
  person,
  place,
  states,
} from '#draw';

/** An egg as round and as pink as a baby's head. But only eggs have speckles. */
const speckledEgg = (...speckles: readonly Point[]) =>
  group(
    fill('M-64 10C-64 -44 -38 -80 0 -80S64 -44 64 10C64 52 38 80 0 80S-64 52 -64 10Z', 'skin'),
    ...speckles.map((speckle) => oval(7, 7, 'skinShade').at(...speckle)),
  );

const baby = (options: PersonOptions) => person('baby', 230, { hair: 'none', ...options });

export const pictures = {
  farm: card(place('farm', 510, 620, { ground: 0.67, colouring: 'morning' })),
  basketBack: nest(493, 197, { only: 'back' }),
  // It hides the baby's body.
  basketFront: nest(493, 197, { only: 'front' }),
  // An egg of the front row, and one of the back row.
  egg1: speckledEgg([-30, 40], [12, 56], [34, 22], [-8, 14]),
  egg2: speckledEgg([-14, 62], [22, 50], [-20, 4], [16, -26]),
  ...states({
    baby: baby({ face: 'sleep' }),
    babyAwake: baby({ face: 'yawn' }),
    babyCheering: baby({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    henProud: animal('hen', 170, { face: 'smug' }),
    henPuzzled: animal('hen', 170, { face: 'puzzled' }),
    henLaughing: animal('hen', 170, { face: 'happy', open: true }),
    henCheering: animal('hen', 170, { face: 'happy', pose: 'fly', open: true }),
    henShocked: animal('hen', 170, { face: 'shock', pose: 'fly', open: true }),
  }),
  /** "I never laid that many!" */
  protest: bubble('我没下这么多！', 'right'),
  /** "The one in the middle takes after me!" */
  motherly: bubble('中间那个最像我！', 'right'),
};
