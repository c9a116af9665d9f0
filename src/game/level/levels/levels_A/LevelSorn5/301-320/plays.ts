import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_319: {
    'drag bottles.0 to bottles.1, drag bottles.3 to bottles.2, tap bottles.1, tap bottles.2, tap synthesise, see girl shown':
      'click click click tick won',
    'tap bottles.0, tap bottles.1, tap synthesise, see boy shown, wait 1.5, see boy hidden': 'click click click',
    'tap bottles.0, see tally 优点 1/4, tap synthesise, wait 0.2, see tally 优点 0/4': 'click click',
    'tap bottles.0, tap bottles.1, tap bottles.2': 'click click click cross lost',
    'drag bottles.0 to bottles.1, drag bottles.2 to bottles.1': 'cross lost',
    'drag bottles.0 to domes.0': 'cross lost',
  },
};
