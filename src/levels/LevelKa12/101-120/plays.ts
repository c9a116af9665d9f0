import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_119: {
    'drag mask to helper, drag gloves to helper, drag shoe to helper, see head glad, wait 1, see order another':
      'tick won 2.9',
    'drag gloves to helper, drag shoe to helper, see noseStench shown, wait 1.3, drag mask to helper, drag shoe to helper':
      'cross tick won 2.9',
    'drag mask to helper, drag shoe to helper, see handStench shown, see moan hands': 'cross',
    'drag mask to helper, drag gloves to helper, tap shoe': 'click cross lost',
    'tap mask, drag mask to helper, see wornMask shown': 'click cross lost',
    'drag water to washing, see washing wet': '',
    'drag fan to shoe': 'click cross lost',
    'tap helper': 'click cross lost',
    'drag helper to mask, drag helper to gloves, see wornGloves shown, drag helper to shoe, see head glad':
      'tick won 2.9',
    'drag shoe to water, see head fainting, wait 1.1, see head calm': 'click cross lost',
  },
};
