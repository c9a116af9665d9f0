import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1': 'tick won 1.5',
    'tap giraffe': 'cross lost',
  },
  LevelKa9_38: {
    'tap honey, wait 2.2, tap cub': 'tick won 1.5',
    'tap cubEar': 'tick won 1.5',
    'tap bear': 'cross lost',
    'tap honey, wait 2.2, tap bear': 'cross lost',
  },
};
