import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_244: {
    'drag brick to egg': 'won',
    'drag egg to brick': 'click cross lost',
    'drag egg 100 0, drag brick to egg': 'click cross lost won',
  },
  LevelSorn17_257: {
    'drag crowd -220 0': 'tick won',
    'drag crowd -60 0': '',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_258: {
    'drag water2 to water1, drag water1 to man': 'tick won',
    'drag water1 to man, drag water1 to water2, tap water1': '',
    'tap water2': 'click cross lost',
  },
  LevelSorn17_259: {
    'type numLabel 6': 'tick won',
    'type numLabel 7': 'cross lost',
    'drag eggs.2 0 200, tap behind.2': '',
  },
  LevelSorn17_260: {
    'rub mouth 13': 'click tick won',
    'rub mouth 12, rub mouth 12': '',
    'tap mouth': 'click cross lost',
  },
};
