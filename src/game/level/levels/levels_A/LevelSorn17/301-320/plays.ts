import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_305: {
    'tap girl, see bear awake': 'click tick won',
    'tap girlTag': 'click tick won',
    'tap pillows, see bear sneezing, wait 1, see bear asleep': 'click cross lost',
    'tap pillows, tap girl, wait 1, see bear awake, see girl cheering': 'click cross lost click tick won',
    'tap 0/-340': 'click cross lost',
  },
};
