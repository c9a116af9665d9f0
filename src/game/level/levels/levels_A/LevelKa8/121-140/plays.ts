import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_137: {
    'drag book to role': 'tick won 1.5',
    'drag book -100 0': 'cross lost',
    'tap book': 'cross lost',
  },
  LevelKa8_138: {
    'tap tangerine': 'tick won 1.5',
    'tap -140/95': 'cross lost',
  },
  LevelKa8_140: {
    'tap role': 'tick won 1.5',
    'tap frog': 'cross lost',
  },
};
