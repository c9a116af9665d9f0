import {
  animal,
  balloon,
  basket,
  bucket,
  group,
  type PersonOptions,
  panel,
  person,
  place,
  states,
  wateringCan,
  withFace,
} from '#draw';

/** Grandma, the champion of every water fight. */
const grandma = (options: PersonOptions) => person('grandma', 330, { hat: 'cap', second: 'cyan', ...options });

export const pictures = {
  playground: place('playground', 2704, 820, { ground: 0.46 }),
  ...states({
    boy: grandma({ face: 'sly', pose: 'hips' }),
    grandmaSplashed: grandma({ face: 'shock', pose: 'coverEars' }),
    grandmaCheering: grandma({ face: 'happy', pose: 'cheer' }),
  }),
  /** A bathing duck. */
  gun: animal('duck', 130, { colour: 'yellow' }),
  box: group(basket(210), panel(150, 62).at(0, -44)),
  bomb: bucket(120, { level: 1 }),
  oil: wateringCan(140),
  /** A water balloon, with a margin for the finger. */
  bullet: withFace(balloon(78, { colour: 'rose', string: false }), 'smile').pad(10, 4),
};
