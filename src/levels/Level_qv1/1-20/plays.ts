import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level_qv1_18: {
    'wait 1, drag prince to moon, see prince safe, wait 1.8, see invitation shown': 'tick won 2.4',
    'drag prince 100 0, see seesMoon shown, wait 3': '',
    'drag cloud to moon, see moonSays tooThin': '',
    'tap moon, see moon winking': '',
    'tap windmill, see moonSays noWind': '',
    'drag mountain 0 120, see moonSays tooHeavy': '',
    'wait 10, see wolf shown, see prince hidden, wait 0.5, see prince shown': 'lose lost',
  },
  Level_qv1_20: {
    'wait 1, rub fog 10, wait 2.6, see kid feasting': 'tick won',
    'tap hairdyer, see unplugged shown': 'cross lost',
    'drag hairdyer to kid, see unplugged shown, see hairdyer at 0/-335': '',
    'rub fog 2, rub fog 3, wait 2.6': 'tick won',
    'wait 1, rub fog 2': 'cross',
    'wait 6, tap fog, see kid coughing': 'cross lose lost',
    'rub fog 5, wait 1, tap hairdyer, wait 2.6, see kid coughing': 'cross lost',
  },
};
