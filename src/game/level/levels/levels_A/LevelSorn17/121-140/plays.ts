import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_121: {
    'drag cone to man, wait 0.5, see man lying': 'won tick',
    'drag cone to bear, see bear laughing, see cone at bear, drag cone to man, wait 2, see bear puzzled': 'won tick',
    'drag cone 0 60': '',
    'tap man, see tooTense shown': 'click cross lost',
    'tap cone': 'click cross lost',
  },
  LevelSorn17_122: {
    'tap brow, wait 0.3, see bowl full, see man glad': 'click tick won',
    'tap man': 'click cross lost',
    'tap 110/60, wait 0.5, see mirage hidden': 'click cross lost',
    'tap cactus, see cactus cross': 'click cross lost',
    'drag brow 30 0': '',
  },
  LevelSorn17_123: {
    'drag hiker -220 0, tap southSign, see southSign read': 'click cross lost click tick won',
    'drag hiker -70 0, tap 208/20, see inTheWay shown': 'click cross lost click',
    'tap northSign, see northSign read': '',
    'tap stump, see rings shown': 'click cross lost',
    'tap hiker': 'click cross lost',
  },
  LevelSorn17_124: {
    'drag log to man, wait 0.7, see man free': 'won tick',
    'drag stone to man, see man gargling, wait 0.6, see stone at 55/0, drag log to man': 'cross lost won tick',
    // Nothing can be moved while the stone is in the pit.
    'drag stone to man, press log, pull log -30 0, see log at 180/-20, lift log': 'cross lost',
    'drag log 0 150': '',
    'tap cloud': 'click cross lost',
  },
  LevelSorn17_125: {
    'drag mushroom to mouse, wait 0.3, see mouse dizzy': 'won tick',
    'drag mushroom to pig, see pig gaping, drag mushroom to mouse, wait 2, see pig warned': 'cross lost won tick',
    'drag mushroom -60 -30': 'cross lost',
    'tap mouse': 'click cross lost',
  },
};
