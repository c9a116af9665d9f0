import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_90: {
    'tap 0/-300, see page shown': 'click tick won',
    'drag -200/-250 to circles.4': 'click tick won',
    'tap circles.0, see remark ball': 'click cross lost',
    'tap -69/109, see remark board': '',
    'tap 62/102, see remark board': '',
  },
};
