import { animal, bubble, draw, group, type PersonOptions, person, placeCard, sparkles, states } from '#draw';

const prince = (options: PersonOptions) => person('prince', 350, options);
const princess = (options: PersonOptions) => person('princess', 250, options);
/** A fox in the gown and the crown of a princess. */
const fox = (options: PersonOptions) => person('fox', 360, { clothes: 'gown', colour: 'pink', hat: '👑', ...options });

/** What is left of the prince without his make-up. */
const frogPrince = () => {
  const frog = animal('frog', 220, { face: 'shy' });
  const [x, y] = frog.spot('head');
  return group(frog.ink(), draw('👑', 110).at(x, y + 90)).at(0, -65);
};

/** With golden make-up all over her face. */
const gilded = (options: PersonOptions) => fox({ skin: 'lemon', ...options });

export const pictures = {
  meadow: placeCard('pond', { ground: 0.62 }),
  stone: draw('🪨', 150),
  ...states({
    boy1: prince({ pose: 'give', face: 'love' }),
    boy2: prince({ pose: 'cheer', face: 'shock' }),
    princeChewing: prince({ pose: 'give', face: 'chew' }),
    princeFrog: frogPrince(),
  }),
  ...states({
    girl1_1: gilded({ face: 'shy' }),
    /** Her head alone, which lies over the other. */
    foxGiggling: gilded({ face: 'happy', only: 'head' }),
    girl1_2: fox({ face: 'sly', pose: 'shrug' }),
  }),
  ...states({
    girl2_1: princess({ face: 'pout', pose: 'fold' }),
    girl2_2: princess({ face: 'happy', pose: 'cheer' }),
  }),
  /** Golden glitter, on her face and as it flies off. */
  powder: group(sparkles(110).at(-100, 30), sparkles(90).at(0, -40), sparkles(120).at(95, 40)),
  /** "You're one to talk!" */
  likewise: bubble('彼此彼此！', 'right'),
  candy: draw('🍭', 100),
  cake: draw('🍰', 100),
  /** "He only looks at what glitters!" */
  onlyGlitter: bubble('他只看亮闪闪的！', 'right'),
  /** "All that glitters must be a princess!" */
  claim: bubble('金光闪闪，准是公主！', 'middle'),
};
