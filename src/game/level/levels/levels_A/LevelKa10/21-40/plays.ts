import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_25: {
    'drag cover -140 120, tap orang_utan': 'tick won 2',
    'drag monkeys.0 60 0': 'cross lost',
    'tap cover': 'cross lost',
  },
};
