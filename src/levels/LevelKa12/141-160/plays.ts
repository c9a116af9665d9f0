import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_154: {
    'drag middle to plates.1, drag tallest to plates.0, drag smallest to plates.2, wait 0.4, see claim shown':
      'tick won 2.9',
    'drag plates.1 to middle, drag plates.0 to tallest, drag plates.2 to smallest': 'tick won 2.9',
    'drag middle to plates.0, drag tallest to plates.1, drag smallest to plates.2, see strings.0 hidden, see claim fooled':
      'cross lost',
    'drag middle to plates.0, drag middle to plates.1, drag tallest to plates.0, drag smallest to plates.2':
      'tick won 2.9',
    'drag middle to plates.1, see strings.0 shown, tap middle, see strings.0 hidden': '',
    'drag -165/220 0 100, see claim noRabbit': '',
    'shake, see middle bare, see smallest bare': '',
  },
  LevelKa12_156: {
    'rub brush on smudge 10, see smudge hidden, see woman glad, wait 0.5, see foamFigure culprit': 'tick won 2.8',
    'rub brush on smudge 8, wait 1.6, see suds hidden, see keepScrubbing shown': '',
    'rub brush 12': '',
    'rub 188/-285 on 0/-140 10': 'tick won 2.8', // by the end of its handle
    'drag bottles.0 to opening, drag bottles.1 to opening, tap tub, see foamFigure beard': 'click cross',
    'drag bottles.0 to opening, drag bottles.2 to opening, tap tub, see foamFigure hidden': 'click cross',
    'tap bottles.0': 'click cross lost',
    'rub tub 6, see woman disgusted': '',
  },
};
