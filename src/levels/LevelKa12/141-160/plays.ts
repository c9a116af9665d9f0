import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_154: {
    'drag middle to plates.1, drag tallest to plates.0, drag smallest to plates.2': 'tick won',
    'drag middle to plates.0, drag tallest to plates.1, drag smallest to plates.2, see string1 hidden': 'cross lost',
    'drag middle to plates.0, drag middle to plates.1, drag tallest to plates.0, drag smallest to plates.2': 'tick won',
    'drag middle to plates.1, see string1 shown, drag middle 0 -100, see string1 hidden': '',
    'shake, see middle bare, see smallest bare': '',
  },
  LevelKa12_156: {
    'rub brush on tub 14, see smudge hidden, see woman glad': 'tick won 1.5',
    'rub brush on tub 5': '',
    'drag bottles.0 to opening, drag bottles.1 to opening, tap tub, see foamFigure beard': 'click cross',
    'drag bottles.0 to opening, drag bottles.2 to opening, tap tub, see foamFigure hidden': 'click cross',
    'tap bottles.0': 'click cross lost',
  },
};
