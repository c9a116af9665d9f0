import { animal, badge, bubble, draw, numbered, type PersonOptions, person, placeCard, states } from '#draw';

const cat = (options: PersonOptions) => person('cat', 280, { hat: 'chef', extra: ['apron'], ...options });

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.58, colouring: 'cream' }),
  mouse: animal('mouse', 100, { face: 'smile' }).flip(),
  mouseHungry: animal('mouse', 100, { face: 'yum' }).flip(),
  ...states({
    cat: cat({ pose: 'think', face: 'puzzled' }),
    catGiggling: cat({ pose: 'coverMouth', face: 'happy' }),
    catAmazed: cat({ pose: 'cheer', face: 'happy' }),
    catServing: cat({ pose: 'give', face: 'shock', hold: draw('🧀', 90) }),
  }),
  counting: bubble('怎么数都不够…', 'left'),
  missing: bubble('差一只呢！', 'left'),
  bravo: bubble('原来躲在那儿！', 'left'),
  /** The mice: "We have our numbers. Serve us!" */
  order: bubble('有号了，上菜！', 'topRight'),
  ...numbered(
    'number_',
    [1, 2, 3, 4, 5].map((number) => badge(46, number)),
  ),
};
