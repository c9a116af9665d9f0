import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_261: {
    'tap strongman': 'click tick won',
    'tap elephant': 'click cross lost',
    'tap weights.1': 'click cross lost',
  },
  LevelSorn17_272: { 'tap wallet': 'click tick won', 'tap girl': 'click cross lost' },
  LevelSorn17_274: {
    'drag cow to bull': 'tick won',
    'drag bull to cow': 'tick won',
    'drag bull -60 0': '',
    'tap cow': 'click cross lost',
  },
};
