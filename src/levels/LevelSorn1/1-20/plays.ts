import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn1_18: {
    'tap keys.4, tap keys.1, tap keys.1, tap keys.4, see jack waving, wait 1.4, see hello leaked':
      'click click click click tick won 2.8',
    'see places.0 J, tap keys.0, tap keys.5, tap keys.7, tap keys.1, see stranger shown, wait 0.5, see places.0 J':
      'click click click click cross lost',
    'tap keys.7, tap keys.7, tap keys.7, tap keys.7, see wrongNumber takeaway': 'click click click click cross lost',
    'tap keys.9, tap keys.10, tap keys.11, tap keys.9, tap keys.4': 'click click click click cross lost',
  },
};
