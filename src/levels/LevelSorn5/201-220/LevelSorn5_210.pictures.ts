import {
  beam,
  cloud,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  withFace,
  zzz,
} from '#draw';

const woman = (face: Face, pose: 'walk' | 'coverMouth' | 'cheer' = 'walk') => person('clerk', 400, { face, pose });
const neighbour = (options: PersonOptions) => person('uncle', 420, options);
const thundercloud = (face: Face) => withFace(cloud(210, 'stone'), face, { width: 90 });

export const pictures = {
  street: placeCard('street', { colouring: 'night' }),
  ...states({
    cloud: thundercloud('smug'),
    cloudCharged: thundercloud('shock'),
    cloudAsleep: group(thundercloud('sleep'), zzz(56).at(70, 62)),
    cloudGrumbling: thundercloud('pout'),
  }),
  light: group(beam(330, 480, 'lemon').at(0, -90), draw('⚡', 130).at(45, 20)),
  ...states({
    girl: woman('worry'),
    womanFrightened: woman('scared', 'coverMouth'),
    womanRelieved: woman('happy', 'cheer'),
  }),
  ...states({
    man1: neighbour({ pose: 'give' }).shape('night'),
    man2: neighbour({ pose: 'fall' }).shape('night'),
    /** He has brought the umbrella that she had forgotten. */
    man3: neighbour({ pose: 'give', face: 'shy', hold: '🌂' }),
  }),
};
