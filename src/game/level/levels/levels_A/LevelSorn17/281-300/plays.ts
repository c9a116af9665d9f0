import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_282: {
    // The left glass of water, above the poison.
    'tap -190/130': 'click tick won',
    'tap poison': 'click cross lost',
    'drag pee 0 -150': 'click cross lost',
  },
};
