import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_90: {
    'tap 0/-300, see page shown, wait 2, see circles.8 copied': 'click tick won 2.8',
    'drag -200/-250 to circles.4': 'click tick won 2.8',
    'tap circles.0, see remark ball': 'click cross lost',
    'tap -69/109, see remark board': '',
    'tap 62/102, see remark board': '',
  },
};
