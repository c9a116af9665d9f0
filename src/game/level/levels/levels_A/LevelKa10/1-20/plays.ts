import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_11: {
    'drag hat 260 0, wait 0.5': 'tick won 1.5',
    'drag hat -260 -100, wait 0.5': 'tick won 1.5',
    'drag hat 100 0, drag hat 100 0': 'cross lost cross lost',
    'tap magician': 'cross lost',
  },
};
