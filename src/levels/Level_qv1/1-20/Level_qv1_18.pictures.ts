import { bubble, cloud, draw, markerRing, moon, type PersonOptions, person, placeCard, states } from '#draw';

const prince = (options: PersonOptions) => person('prince', 330, options);
const wolf = (options: PersonOptions) => person('wolf', 330, { clothes: 'suit', colour: 'blue', ...options });

export const pictures = {
  hills: placeCard('hills', { colouring: 'night' }),
  ...states({ moon: moon(130, 'smile'), moonWinking: moon(130, 'wink'), moonPuzzled: moon(130, 'puzzled') }),
  ...states({
    prince: prince({ face: 'worry' }),
    princeItching: prince({ face: 'scared', pose: 'think' }),
    princeSafe: prince({ face: 'happy', pose: 'hips' }),
  }),
  cloud: cloud(185, '#8F8DCB'),
  wolf: wolf({ face: 'happy', pose: 'cheer' }),
  /** A wolf with a cake. */
  guest: person('wolf', 270, { face: 'cry', hold: draw('🎂', 100) }),
  /** "The wolves' party lacks only you!" */
  invitation: bubble('狼人派对就差你了！', 'middle'),
  circle: markerRing(150),
  /** "My ears itch!" */
  itches: bubble('耳朵好痒！', 'middle'),
  /** "It finds me everywhere!" */
  seesMoon: bubble('躲哪儿都照得到！', 'middle'),
  /** "Don't pull, I'm in a hurry!" */
  unmoved: bubble('别拉，我赶路呢！', 'middle'),
  /** "The cloud is too thin!" */
  tooThin: bubble('云太薄，遮不住我！', 'middle'),
  /** "The mountain is too heavy!" */
  tooHeavy: bubble('山太重，搬不动！', 'middle'),
  /** "There's no wind!" */
  noWind: bubble('没有风，转不动！', 'middle'),
};
