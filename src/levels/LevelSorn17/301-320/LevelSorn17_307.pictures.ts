/*
 * Draws the fox, the cakes, their cover and a ladybird. One cherry drawing serves the cakes and
 * the ladybird's body, so a change to it alters both and keeps them alike. The cakes carry 5, 1
 * and 3 cherries, and the level's answer of 9 depends on that.
 */
import {
  bubble,
  card,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
} from '#draw';

const fox = (options: PersonOptions) => person('fox', 260, { hat: 'chef', ...options });

/**
 * Centred on its origin, so the places given to a cake are the middles of its cherries.
 */
const cherry = group(oval(24, 24, 'red'), oval(8, 6, 'white').at(-4, 5)).plain();

/** A square cake, 92 wide, with cherries at these places. */
const cake = (...cherries: readonly (readonly [x: number, y: number])[]) =>
  group(
    melt(
      rect(92, 92, 'lemon', 16),
      fill(
        'M-46 -12V-30Q-46 -46 -30 -46H30Q46 -46 46 -30V-12Q39 0 31 -12Q15 2 0 -12Q-15 2 -31 -12Q-39 0 -46 -12Z',
        'white',
      ),
    ).ink(),
    ...cherries.map((place) => cherry.at(...place)),
  );

/**
 * The cake with three cherries leaves (-26, -26) empty. The level puts that cake at (148, -155),
 * so the gap falls at (122, -181), exactly where it puts the ladybird. Move one and the other must
 * follow.
 */
export const pictures = {
  table: card(place('restaurant', 510, 620, { ground: 0.36 })),
  ...states({
    fox: fox({ pose: 'give', face: 'smile' }),
    foxLaughing: fox({ pose: 'hips', face: 'happy', tilt: -10 }),
    foxAmazed: fox({ pose: 'coverMouth', face: 'shock' }),
  }),
  /** The cover of a dish. */
  cup: melt(
    oval(44, 40, 'gold').at(0, 118),
    fill('M-118 106V-20Q-110 -112 0 -112Q110 -112 118 -20V106Z', 'silver'),
    rect(270, 28, 'grey', 12).at(0, -112),
    stroke('M-84 70V-10Q-78 -60 -44 -76', 14, 'white'),
  ),
  dice1: cake([-26, 26], [26, 26], [0, 0], [-26, -26], [26, -26]),
  dice2: cake([0, 0]),
  dice3: cake([-26, 26], [26, 26], [26, -26]),
  ladybird: melt(
    oval(13, 12, 'coal').at(0, 9),
    cherry,
    ...[-6, 6].flatMap((x) => [oval(5, 5, 'coal').at(x, 1), oval(4, 4, 'coal').at(0.7 * x, -7)]),
  )
    .plain()
    .pad(18),
  forks: draw('🍴', 92),
  /** "A cherry has flown off!" */
  flownAway: bubble('樱桃飞走啦！', 'left'),
  /** "Guessing doesn't count!" */
  noGuessing: bubble('瞎猜可不算！', 'left'),
  /** "You miscounted!" */
  miscounted: bubble('数错啦！', 'left'),
};
