import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_261: {
    'tap man': 'click tick won',
    'tap elephant': 'click cross lost',
    'tap checkNode.1': 'click cross lost',
  },
  LevelSorn17_272: { 'tap wallet': 'click tick won', 'tap girl': 'click cross lost' },
  LevelSorn17_274: {
    'drag cow to ox': 'tick won',
    'drag ox to cow': 'tick won',
    'drag ox -60 0': '',
    'tap cow': 'click cross lost',
  },
};
