import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_144: {
    'drag trestle 0 170, tap car, wait 0.8, tap car, wait 1.5, tap car, wait 3, see car proud': 'tick won 2.4',
    'tap car, wait 2.1, see car painted': 'cross lost',
    'drag trestle -170 0, tap balloon 3, tap car, wait 2.1, see car painted': 'cross lost',
    'drag trestle -60 400, wait 1, see trestle at 80/-150': '',
    'tap car, wait 0.8, tap car, wait 1.5, see car clean, tap car, wait 3': 'cross lost',
  },
  LevelKa5_147: {
    'tap texts.0, drag milk to thirstyCat, see milk empty, wait 1, tap otherMilk': 'tick won',
    'drag milk to thirstyCat, tap milk, tap texts.1': 'tick won',
    'tap otherMilk, see thirstyCat longing': 'cross lost',
    'tap milk, tap texts.0, tap texts.1': 'cross lost',
    'tap otherCat': 'cross lost',
    'drag milk to texts.0, see milk full': 'cross lost',
    'drag otherMilk to otherCat': 'cross lost',
  },
  LevelKa5_149: {
    'rub sleep 45, see cat awake, wait 1.5, see pupil dozing, see cat scolding': 'tick won 2.4',
    'rub sleep 12, see cat blinking': '',
    'tap cat, see cat grumbling': 'cross lost',
    'rub cat 4, see cat tickled': 'cross lost',
    'shake, see remark shown, see cat tickled': '',
    'tap bell, see pupil deafened': '',
    'drag bell to cat, see cat grumbling': '',
    'tap sleep, see cat grumbling': '',
    // The board between its ear and its tail.
    'tap 140/50': '',
  },
  LevelKa5_150: {
    'tilt over, wait 1.1, see balloon caught, see bear at -10/70, wait 1, see crate right': 'won 3 tick',
    'tap balloon, see balloon teasing': 'cross lost',
    'tap bear, see bear jumping': 'cross lost',
    'tilt left, see balloon teasing': '',
  },
  LevelKa5_160: {
    'wait 1.1, drag rabbit 100 -200, see lion pleased, wait 1.3, see dog breathless': 'tick won 2.4',
    'wait 1.1, drag rabbit 0 95': 'tick won 2.4',
    'wait 1.1, drag pig to rightPan, wait 1.1, drag dog to leftPan, wait 1.1, drag mouse to rightPan': '',
    'wait 1.1, drag pig to rightPan, wait 1.1, drag pig 0 -250, wait 1.1, drag rabbit 100 -200': 'tick won 2.4',
  },
};
