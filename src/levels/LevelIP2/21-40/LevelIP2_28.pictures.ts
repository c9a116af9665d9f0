import { bubble, draw, type PersonOptions, person, placeCard, smoke, states } from '#draw';

const prince = (options: PersonOptions) => person('prince', 350, options);
const princess = (options: PersonOptions) => person('princess', 250, options);
/** A fox in the gown and the crown of a princess. */
const fox = (options: PersonOptions) => person('fox', 360, { clothes: 'gown', colour: 'pink', hat: '👑', ...options });

export const pictures = {
  meadow: placeCard('pond', { ground: 0.62 }),
  stone: draw('🪨', 150),
  ...states({
    boy1: prince({ pose: 'give', face: 'love' }),
    boy2: prince({ pose: 'cheer', face: 'shock' }),
    princeChewing: prince({ pose: 'give', face: 'chew' }),
  }),
  ...states({
    girl1_1: fox({ skin: 'skin', face: 'shy' }),
    foxGiggling: fox({ skin: 'skin', face: 'happy' }),
    girl1_2: fox({ face: 'sly', pose: 'shrug' }),
  }),
  ...states({ girl2_1: princess({ face: 'pout', pose: 'fold' }), girl2_2: princess({ face: 'happy', pose: 'cheer' }) }),
  /** Face powder, which flies off. */
  powder: smoke(260, { frame: 2 }).fade(0.8),
  candy: draw('🍭', 100),
  cake: draw('🍰', 100),
  /** "How fair she is!" */
  fair: bubble('这位公主真白净！', 'middle'),
};
