import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_83: {
    'press duckling, pull duckling to fire': 'tick won 1.5',
    'drag duckling 0 250': 'cross lost',
    'tap fire': 'cross lost',
  },
  LevelKa9_92: {
    'drag cloud -250 0, wait 2': 'tick won 1.5',
    'drag cloud 30 0': 'cross lost',
    'drag stone to dome': 'cross lost',
  },
};
