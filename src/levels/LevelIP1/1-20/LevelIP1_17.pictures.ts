import { type Art, bubble, coin, draw, group, type PersonOptions, person, placeCard, states } from '#draw';

/** What the princess and the prince of a level wear. Default: the kit's own clothes. */
export interface Clothes {
  readonly princess?: PersonOptions;
  readonly prince?: PersonOptions;
}
/** The clothes in LevelIP1 17 to 20. */
export const clothes: Clothes = {
  princess: { colour: 'teal', second: 'lemon', hairColour: 'hair' },
  prince: { colour: 'purple', hairColour: 'wood' },
};

/** The recipes of this level and of its twin, which differ in the place, the clothes, the money and the bag. */
export const walkRecipes = (land: Art, { princess: hers, prince: his }: Clothes, money: Art, bag: '🎒' | '👜') => {
  const princess = (options: PersonOptions) => person('princess', 380, { ...hers, ...options });
  const prince = (options: PersonOptions) => person('prince', 400, { ...his, ...options });
  return {
    land,
    ...states({
      girl1: princess({ pose: 'point' }),
      princessPouting: princess({ pose: 'hips', face: 'pout' }),
      girl2: princess({ pose: 'wave', face: 'happy' }),
    }),
    ...states({
      boy1: prince({ pose: 'fold', face: 'bored' }),
      princeYawning: prince({ pose: 'coverMouth', face: 'yawn' }),
      princeChewing: prince({ pose: 'stand', face: 'chew' }),
      princeShy: prince({ pose: 'shrug', face: 'shy' }),
      boy2: prince({ pose: 'carry', face: 'hot' }),
    }),
    chocolate: draw('🍫', 100),
    ring: draw('💍', 95),
    money,
    ...states({ bag1: draw(bag, 120), bag2: draw(bag, 135) }),
    notGoing: bubble('可我还是懒得出门', 'middle'),
  };
};

export const pictures = walkRecipes(
  placeCard('village', { ground: 0.5, colouring: 'morning' }),
  clothes,
  group(coin(60, 1).at(-28, -14), coin(60, 1).at(28, -14), coin(64, 5).at(0, 18)),
  '🎒',
);
