import { bubble, cloud, draw, markerRing, moon, type PersonOptions, person, placeCard, states } from '#draw';

const prince = (options: PersonOptions) => person('prince', 330, options);
const wolf = (options: PersonOptions) => person('wolf', 330, { clothes: 'suit', colour: 'blue', ...options });

export const pictures = {
  hills: placeCard('hills', { colouring: 'night' }),
  ...states({ moon: moon(130, 'smile'), moonWinking: moon(130, 'wink'), moonPuzzled: moon(130, 'puzzled') }),
  ...states({
    prince: prince({ face: 'worry' }),
    princeItching: prince({ face: 'scared', pose: 'think' }),
    /** "Me?" */
    princeVolunteering: prince({ face: 'wow', pose: 'wave' }),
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
  /** "It's no use hiding. Who covers it?" */
  seesMoon: bubble('躲不掉，谁挡住它？', 'middle'),
  /** "You can't pull me away. Get somebody to cover me!" */
  unmoved: bubble('拉不走，找个人挡！', 'middle'),
  /** "The cloud is too thin. Get somebody to cover me!" */
  tooThin: bubble('云太薄，找个人挡！', 'middle'),
  /** "The mountain is too heavy. Get somebody to cover me!" */
  tooHeavy: bubble('山太重，找个人挡！', 'middle'),
  /** "There's no wind. Get somebody to cover me!" */
  noWind: bubble('没风，找个人来挡！', 'middle'),
};
