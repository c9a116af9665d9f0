import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKaIP1_1: {
    'drag 100/280 -250 0, tap man, see man caught': 'click tick won 1.5',
    'tap bigBear, see notMe shown': 'click cross lost',
    'drag smallBear 60 60': 'click cross lost',
  },
  LevelKaIP1_2: {
    'drag stone -230 0, tap man, see man found': 'click tick won 1.5',
    'tap stone, see giggle shown': 'click cross lost',
    'drag stone 230 100': '',
    'tap bigBear': 'click cross lost',
  },
  LevelKaIP1_3: {
    'drag bigBear to -165/-300, wait 1.1, drag smallBear to 165/-300': 'tick won',
    'drag man to leftSeat': '',
    'tap smallBear': 'cross lost',
  },
  LevelKaIP1_4: {
    'drag box to frontRight, tap man, see man caught': 'click tick won 1.5',
    'tap man, wait 1.1, drag box to frontLeft, tap man': 'click cross click tick won 1.5',
    'drag box to man, see man laughing': 'click cross lost',
    'tap box': 'click cross lost',
  },
  LevelKaIP1_5: {
    'drag hat -130 60, see man caught': 'tick won 1.5',
    'tap hat, see man worried': 'click cross lost',
    'drag hat 20 0': 'click cross lost',
    'tap cabinet, see cabinet open': 'click cross lost',
    'tap man': 'click cross lost',
  },
};
