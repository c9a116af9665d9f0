import { animal, badge, bubble, numbered, type PersonOptions, person, placeCard, states } from '#draw';

const cat = (options: PersonOptions) => person('cat', 280, { hat: 'chef', extra: ['apron'], ...options });

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.58, colouring: 'cream' }),
  mouse: animal('mouse', 100, { face: 'smile' }).flip(),
  ...states({
    cat: cat({ pose: 'think', face: 'puzzled' }),
    catGiggling: cat({ pose: 'coverMouth', face: 'happy' }),
    catAmazed: cat({ pose: 'cheer', face: 'happy' }),
  }),
  counting: bubble('怎么数都不够…', 'left'),
  missing: bubble('差一只呢！', 'left'),
  bravo: bubble('原来躲在那儿！', 'left'),
  ...numbered(
    'number_',
    [1, 2, 3, 4, 5].map((number) => badge(46, number)),
  ),
};
