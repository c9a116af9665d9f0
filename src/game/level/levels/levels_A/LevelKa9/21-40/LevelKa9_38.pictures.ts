import { card, cloud, draw, fill, group, melt, person, place, states, stroke } from '#draw';

export const pictures = {
  hills: card(place('hills', 510, 690, 0.36)),
  /** The tree, with a rope on its branch for the honey pot. */
  tree: group(
    melt(
      fill('M-24 -180H24C22 60 24 130 56 196Q30 186 0 198Q-30 186 -56 196C-24 130 -22 60 -24 -180Z', 'bark', 8),
      stroke('M10 -92Q70 -96 108 -138', 20, 'bark'),
    ).ink(),
    stroke('M86 -120V-50', 7, 'tan').ink(),
    cloud(200, 'leaf').at(12, 204).ink(),
    ...[-58, 66].map((x) => stroke('M-14 -16L-4 4L0 -20L6 4L16 -12', 7, 'leaf').at(x, -196).plain()),
  ),
  bear_honey: draw('🍯', 110),
  ...states({
    /** The big bear whistles as if he hid nobody. */
    bear_1: person('bear', 400, { pose: 'sit', face: 'whistle' }),
    bearWalking: person('bear', 400, { pose: 'walk', face: 'love' }),
    bearEating: person('bear', 400, { pose: 'sit', face: 'happy', hold: '🍯' }),
  }),
  ...states({
    /** The cub. */
    bear_2: person('bear', 130),
    cubFound: person('bear', 130, { pose: 'cheer', face: 'happy' }),
  }),
};
