import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_289: {
    'rub ringPig 11, wait 0.9, see ring at -26/-275': 'tick won 2',
    'drag 0/200 -200 0, drag magnifierGrip by lens to ringSpot': 'tick won',
    'tap ringPig, see jingle shown': 'click cross lost',
    'rub ringPig 8, wait 0.2, see ringPig at 128/-90': '',
    'rub coinPig 11, see rattle shown': 'click cross lost',
    'drag 0/200 -200 0, drag magnifierGrip by lens to coinBand': 'click cross lost',
  },
};
