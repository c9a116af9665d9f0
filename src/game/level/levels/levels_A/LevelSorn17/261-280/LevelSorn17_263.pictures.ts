import {
  cloud,
  dizzyStars,
  type Face,
  type PersonOptions,
  person,
  placeCard,
  poly,
  spray,
  states,
  withFace,
} from '#draw';

const lady = (options: PersonOptions) => person('lady', 310, { hold: '👜', ...options }).flip();
const thief = (options: PersonOptions) => person('thief', 290, options).flip();
const stormCloud = (width: number, face: Face) => withFace(cloud(width, 'roadDeep'), face, { width: width * 0.4 });

export const pictures = {
  village: placeCard('village', { colouring: 'evening' }),
  ...states({ cloud: stormCloud(150, 'angry'), cloudFurious: stormCloud(150, 'strain') }),
  light: poly(
    [
      [10, 150],
      [-50, 10],
      [-8, 10],
      [-40, -150],
      [52, 44],
      [8, 44],
      [60, 150],
    ],
    'yellow',
    6,
  ),
  ...states({
    girl: lady({ pose: 'sideWalk', face: 'whistle' }),
    girlAmazed: lady({ face: 'wow' }),
  }),
  ...states({
    theif: thief({ pose: 'sneak', face: 'sly' }),
    thiefInnocent: thief({ pose: 'back', face: 'whistle' }),
    thiefFrizzy: thief({ face: 'dizzy', hair: 'curly', hairColour: 'stone', without: ['hat'] }),
  }),
  stars: dizzyStars(120),
  drizzle: spray(110, 110),
};
