import {
  bubble,
  cloud,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  spray,
  states,
  stroke,
  withFace,
} from '#draw';

const lady = (options: PersonOptions) => person('lady', 370, options).flip();
const thief = (options: PersonOptions) => person('thief', 325, options).flip();
const stormCloud = (width: number, face: Face) => withFace(cloud(width, 'roadDeep'), face, { width: width * 0.4 });

export const pictures = {
  village: placeCard('village', { colouring: 'evening' }),
  ...states({ cloud: stormCloud(150, 'angry'), cloudFurious: stormCloud(150, 'strain') }),
  light: poly(
    [
      [10, 75],
      [-40, 0],
      [-8, 0],
      [-30, -75],
      [42, 20],
      [8, 20],
      [50, 75],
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
    thiefInnocent: thief({ face: 'whistle', reach: { right: [72, -10] } }),
    thiefFrizzy: thief({ face: 'dizzy', hair: 'curly', hairColour: 'stone', without: ['hat'] }),
  }),
  /** A long metal fishing rod with its line. */
  rod: group(
    stroke('M50 150L-50 -130', 9, 'silver').ink(),
    oval(20, 20, 'gold').at(-50, 132).ink(),
    stroke('M-50 -130V150', 3, 'ink').plain(),
  ),
  bag: draw('👜', 84),
  drizzle: spray(110, 110),
  /** "I'm only fishing!" */
  fishing: bubble('我……我在钓鱼！', 'right'),
  /** "Where did you get that perm?" */
  perm: bubble('哇，这头在哪儿烫的？', 'left'),
};
