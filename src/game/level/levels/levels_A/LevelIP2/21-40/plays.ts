import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP2_26: {
    'hold prince 1.6, tap copy, see princeCopy shown': 'click tick won',
    'tap prince, see prince torn': 'click cross lost',
    'tap princess': 'click cross lost',
    'hold prince 1.6, see copy shown': '',
  },
  LevelIP2_27: {
    'drag -150/280 300 0, see prince ashamed': 'tick won',
    'drag -150/280 150 0': '',
    'tap princess, see tears shown': 'click cross lost',
    'tap rabbit': 'click cross lost',
  },
  LevelIP2_28: {
    'rub face 12, see fox unmasked, wait 1.5, see prince admiring': 'won 2.3 tick',
    'rub face 5': '',
    'drag cake to prince, see prince chewing': 'click cross lost',
    'tap princess': 'click cross lost',
  },
  LevelIP2_29: {
    'tap crown 5, tap sceptre 5, wait 0.4, see princess crowned':
      'click click click click click click click click click click tick won 1.8',
    'tap crown 3, see crown cracked, wait 0.3, see crown frozen, see refrozen shown': 'click click click cross lost',
    'tap friend': 'click cross lost',
  },
  LevelIP2_30: {
    'drag grip 0 200, see vase broken, see money shown': 'click won tick',
    'drag grip 0 100, see vase whole': 'click cross lost',
    'tap grip': 'click cross lost',
    'tap princess, see tears shown': 'click cross lost',
    'tap 190/60': 'click cross lost',
  },
};
