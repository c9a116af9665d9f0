import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel2_7: {
    'tap middle, see globe delighted, wait 1.2, see moon shown': 'tick won 2.6',
    'tap 美国, see globe dizzy': 'cross lost',
    'tap -85/430': '',
  },
};
