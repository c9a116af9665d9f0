import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_42: {
    'tap directStart, drag boy 220 0, see boy out, see girl relieved': 'tick won 1.5',
    'tap directStart, drag boy 60 0': '',
    'tap directStart, tap boy': 'click cross lost',
    'tap directStart, tap girl': 'click cross lost',
  },
  LevelKa12_43: {
    'tap directStart, drag boy to rage, wait 0.6, see girl calm, see rage hidden': 'tick won 1.5',
    'tap directStart, drag boy to girl': 'tick won 1.5',
    'tap directStart, drag boy 60 200': 'click cross lost',
    'tap directStart, drag girl to boy': 'click cross lost',
  },
  LevelKa12_44: {
    'tap directStart, drag 0/250 240 0, drag cannon to friend, wait 1.5, see couple puzzled': 'won 3 tick',
    'tap directStart, drag 0/250 240 0, drag cannon 40 0': 'click cross lost',
    'tap directStart, drag 0/250 240 0, drag friend to cannon, see tooHeavy shown': 'click cross lost',
    'tap directStart, tap couple, see wish shown': 'click cross lost',
  },
  LevelKa12_45: {
    'tap directStart, sweep canAndMan down 150, see man watering, see couple startled': 'tick won 2',
    'tap directStart, sweep canAndMan down 60': '',
    'tap directStart, sweep canAndMan up 150': '',
    'tap directStart, tap canAndMan': 'click cross lost',
    'tap directStart, drag couple -100 0, see again shown': 'click cross lost',
  },
  LevelKa12_46: {
    'tap directStart, drag friend to 165/-235, see herFace laughing': 'tick won 2',
    'tap directStart, drag friend to friendsDate': 'click cross lost',
    'tap directStart, tap couple, see playing shown': 'click cross lost',
  },
};
