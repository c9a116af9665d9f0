import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel2_7: {
    'tap middle, see globe delighted': 'tick won 2',
    'tap 美国, see globe dizzy': 'cross lost',
    'tap 150/430': '',
  },
};
