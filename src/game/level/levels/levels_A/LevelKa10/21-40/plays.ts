import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_25: {
    'drag frontMonkey -100 220, tap gorilla': 'tick won 2',
    'drag otherMonkeys.0 60 0': 'cross lost',
    'tap frontMonkey': 'cross lost',
  },
};
