import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_202: {
    'type pad 869908, wait 0.5, see screen unlocked': 'click click click click click click tick won',
    // The note as it seems to read. No key answers while the ghost is there.
    'type pad 806698, wait 0.5, see screen ghost, tap 0/-200, wait 1.5, see screen hidden':
      'click click click click click click cross lost',
    'type pad 86990*, wait 0.5, type pad 86, tap CE, type pad 869908':
      'click click click click click click cross lost click click click click click click click click click tick won',
    'tap bat': '',
  },
  LevelSorn5_205: {
    'sweep man left 80, wait 1.4, see man glad, see coin hidden': 'won 2.4 tick',
    'tap man, wait 0.1, see man falling, sweep 0/-60 left 80, wait 1.6, see man waiting': 'click cross lost click',
    'drag man 200 0': '',
    'tap box 5, wait 0.6, see ghost shown': 'click click click click click',
  },
};
