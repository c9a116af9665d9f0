import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_119: {
    'drag mask to wornMask, drag gloves to wornGloves, drag shoe to helper, see head glad, wait 1, see order gold, see medal shown':
      'tick won 2.2',
    'drag gloves to wornGloves, drag shoe to helper, see noseStench shown, wait 1.3, see wornGloves hidden, see gloves shown':
      'cross',
    'drag mask to wornMask, drag shoe to helper, see handStench shown, see moan hands': 'cross',
    'drag mask to wornMask, drag gloves to wornGloves, tap shoe': 'click cross lost',
    // Gloves belong on his hands.
    'drag gloves to 100/20': 'click cross lost',
    'drag water to washing, see washing wet': '',
    'drag fan to shoe, see head fainting': 'click cross lost',
    'drag mask to shoe, see order fearless': 'click cross lost',
    'tap helper': 'click cross lost',
    'drag helper to mask, see wornMask hidden': '',
    'tap -178/-212, tap -190/-150': '',
    'tap coach, tap -127/-30': 'click cross lost click cross lost',
    'drag mask to wornMask, drag gloves to wornGloves, drag shoe 3 9': 'click cross lost',
  },
};
