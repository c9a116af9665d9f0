import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_305: {
    'tap girl': 'click tick won',
    'tap pillows': 'click cross lost',
    'tap stand': 'click cross lost',
  },
};
