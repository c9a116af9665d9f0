import {
  bush,
  cardLayer,
  dizzyStars,
  draw,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';

const monkey = (options: PersonOptions) => person('monkey', 250, options);
const arms = { left: [-84, 100], right: [84, 100] } as const;

export const pictures = {
  gorge: placeCard('hills', { ground: 0.3 }),
  /** The cliff, and the bough that grows out of it. */
  mountain_1: cardLayer(
    melt(
      line(
        [
          [-210, 190],
          [-120, 200],
          [60, 202],
          [130, 230],
        ],
        24,
        'wood',
        { curve: true },
      ),
      bush(130).at(150, 255),
    ).ink(),
    melt(
      poly(
        [
          [-280, 420],
          [-170, 420],
          [-190, 280],
          [-165, 170],
          [-205, 20],
          [-185, -120],
          [-195, -250],
          [-280, -250],
        ],
        'lilac',
        10,
      ),
      line(
        [
          [-250, 240],
          [-215, 200],
          [-230, 130],
        ],
        6,
        'stone',
      ),
      line(
        [
          [-245, -30],
          [-220, -90],
          [-240, -160],
        ],
        6,
        'stone',
      ),
    ).ink(),
  ),
  mountain_2: melt(
    fill('M-100 88L-96 -20L-58 -76L0 -88L62 -70L98 -10L100 88Z', 'grey', 8),
    fill('M40 88L70 -5L62 -70L98 -10L100 88Z', 'stone', 4),
    stroke('M-60 -30L-36 -56M-30 30L-8 12L4 40', 7, 'silver'),
  ),
  bed: melt(
    ...[-62, 0, 62].map((x) => rect(12, 62, 'navy', 5).at(x, -22)),
    oval(186, 56, 'rose').at(0, 26),
    oval(146, 34, 'plum').at(0, 28),
  ),
  grass: group(bush(130, { leaves: 'lime' }), draw('🌼', 44).at(20, 24)),
  ...states({
    role: monkey({ face: 'worry', reach: arms }),
    monkeyFalling: monkey({ face: 'scared', pose: 'cheer' }),
    monkeyBumped: group(monkey({ face: 'dizzy', reach: arms }).ink(), dizzyStars(130).at(0, 98)),
    monkeyBouncing: monkey({ face: 'happy', pose: 'jump', hold: '🍌' }),
  }),
};
