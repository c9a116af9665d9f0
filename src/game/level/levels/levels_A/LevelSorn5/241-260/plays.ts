import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_256: {
    'drag umbrella to girl, see umbrella open, see girl dry': 'tick won',
    'drag umbrella -240 -300, see umbrella at rainOnGirl': 'tick won',
    'drag umbrella 0 -60, wait 0.2, see umbrella at 192/430': '',
    'tap umbrella': '',
    'tap couple, see couple clinging': 'click cross lost',
    'drag2 poster to girl, see poster soggy': '',
    'tap poster': 'click cross lost',
    'tap -150/300': 'click cross lost',
  },
};
