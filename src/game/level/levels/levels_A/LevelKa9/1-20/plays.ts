import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_3: {
    'drag hole to stars.4, drag hole to stars.0, drag hole to stars.1, drag hole to stars.2, drag hole to stars.3':
      'tick won 1.55',
    'drag hole to stars.4, tap hole': '',
  },
  LevelKa9_5: {
    'drag fruit_1 to fruit_1_pos, drag fruit_3 to fruit_3_pos, drag horse_1 to horsePos, drag fruit_2 to fruit_2_pos':
      'tick won 1.55',
    'drag fruit_1 to fruit_1_pos, tap fruit_1, drag fruit_3 to fruit_3_pos, drag horse_1 to horsePos, drag fruit_2 to fruit_2_pos':
      'cross lost',
    'drag horse_1 to fruit_3_pos': 'cross lost',
  },
  LevelKa9_10: {
    'drag curtain_1 160 0': 'tick won 1.55',
    'drag curtain_1 60 0': '',
    'tap sun': 'cross lost',
    'tap dog': 'cross lost',
  },
  LevelKa9_12: {
    'drag sheep_1 to pen': 'tick won 1.55',
    'drag wolf to pen': '',
    'tap sheep_1': 'cross lost',
  },
  LevelKa9_15: {
    'drag hoop 0 -205, tap role, wait 1.1': 'tick won 1.55',
    'tap role, tap role, wait 1.1': 'cross lost',
    'drag hoop 0 -150, tap role, wait 1.1': 'cross lost',
  },
  LevelKa9_17: {
    'sweep curtain left 60': 'tick won 2',
    'sweep curtain down 60': 'cross lost',
    'tap curtain': 'cross lost',
  },
};
