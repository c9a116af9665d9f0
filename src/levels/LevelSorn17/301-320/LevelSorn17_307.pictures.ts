import {
  animal,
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

/** A square cake, 78 wide, with cherries at these places. */
const cake = (...cherries: readonly (readonly [x: number, y: number])[]) =>
  group(
    melt(
      rect(78, 78, 'lemon', 14),
      fill(
        'M-39 -10V-25Q-39 -39 -25 -39H25Q39 -39 39 -25V-10Q33 0 26 -10Q13 2 0 -10Q-13 2 -26 -10Q-33 0 -39 -10Z',
        'white',
      ),
    ).ink(),
    ...cherries.map(([x, y]) =>
      group(oval(19, 19, 'red'), oval(6, 5, 'white').at(-3, 4))
        .plain()
        .at(x, y),
    ),
  );

export const pictures = {
  table: card(place('restaurant', 510, 620, { ground: 0.36 })),
  ...states({
    fox: fox({ pose: 'give', face: 'smile' }),
    foxLaughing: fox({ pose: 'hips', face: 'happy', tilt: -10 }),
    foxFound: fox({ pose: 'coverMouth', face: 'shock' }),
  }),
  /** The cover of a dish. */
  cup: melt(
    oval(44, 40, 'gold').at(0, 118),
    fill('M-118 106V-20Q-110 -112 0 -112Q110 -112 118 -20V106Z', 'silver'),
    rect(270, 28, 'grey', 12).at(0, -112),
    stroke('M-84 70V-10Q-78 -60 -44 -76', 14, 'white'),
  ),
  dice1: cake([-22, 22], [22, 22], [0, 0], [-22, -22], [22, -22]),
  dice2: cake([0, 0]),
  dice3: cake([-22, 22], [0, 0], [22, -22]),
  /** The chick that dozes before the top cake. */
  ...states({
    chick: animal('chick', 66, { pose: 'sit', face: 'sleep' }),
    chickAwake: animal('chick', 66, { pose: 'sit', face: 'happy' }),
  }),
  forks: draw('🍴', 92),
  /** "Not one is missing!" */
  noneMissing: bubble('一颗都没少！', 'right'),
  /** "Guessing doesn't count!" */
  noGuessing: bubble('瞎猜可不算！', 'left'),
  /** "You miscounted!" */
  miscounted: bubble('数错啦！', 'left'),
};
