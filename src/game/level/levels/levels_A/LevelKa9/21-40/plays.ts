import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1': 'tick won 1.5',
    'tap giraffe': 'cross lost',
  },
  LevelKa9_38: {
    'tap bear_honey, wait 2.2, tap bear_2': 'tick won 1.5',
    'tap ear': 'tick won 1.5',
    'tap bear_1': 'cross lost',
    'tap bear_honey, wait 2.2, tap bear_1': 'cross lost',
  },
};
