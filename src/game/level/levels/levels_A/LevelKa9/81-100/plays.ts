import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_83: {
    'press duckling, pull duckling to fire, wait 0.6, see duckling at stage, see audience adoring': 'tick won 1.5',
    'drag duckling to stage, see audience dizzy, see duckling at -145/-330': 'cross lost',
    'tap fire, see duckling startled': 'cross lost',
  },
  LevelKa9_92: {
    'drag cloud -200 0, wait 2, see rabbit free': 'tick won 1.5',
    // A finger on the sun's rays takes the cloud.
    'drag 120/325 -200 0, wait 2': 'tick won 1.5',
    'drag cloud 30 0, see sun asleep': 'cross lost',
    'drag stone to dome, see rabbit dizzy': 'cross lost',
    'drag dome 0 200, see dome at -88/-218, see rabbit pushing': '',
  },
};
