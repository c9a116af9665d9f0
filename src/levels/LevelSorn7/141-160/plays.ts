import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_148: {
    'drag zipper 0 150, see backpack shut, see woman relaxed': 'tick won',
    'drag zipper 0 60': 'click cross lost',
    'drag headphones to woman, see remark louder': 'click cross lost',
    'press handle, pull handle by lens to lunch, see lunch shown, lift handle, see lunch hidden': 'click cross lost',
    'tap bird': '',
  },
};
