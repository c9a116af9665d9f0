import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_137: {
    'drag homework to brat': 'tick won 1.5',
    'drag homework -100 0': 'cross lost',
    'tap homework': 'cross lost',
  },
  LevelKa8_138: {
    'tap tangerine': 'tick won 1.5',
    // The tree.
    'tap -140/95': 'cross lost',
  },
  LevelKa8_140: {
    'tap boy': 'tick won 1.5',
    'tap frog': 'cross lost',
  },
};
