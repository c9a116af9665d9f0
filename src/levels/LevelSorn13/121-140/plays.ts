import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_125: {
    'drag hair 0 150, see girl proud, wait 0.9, see frog wigged': 'tick won 2.2',
    'drag hair 150 0': 'tick won 2.2',
    'tap hair, see speech slipping': '',
    'drag hair 0 40, wait 0.3, see hair at 1/74, see speech slipping': '',
    'drag hair 0 -250, see speech tucked, wait 2.3, see frog wigged': 'tick won 3.2',
    'drag girl 150 0, see speech everywhere': '',
    'tap girl, see girl pouting': 'click cross lost',
    'tap -200/200': 'click cross lost',
  },
  LevelSorn13_126: {
    'hold thermometer 1.8, see nurse amazed': 'tick won 3',
    'hold thermometer 0.6, see speech notDone': '',
    'tap answers.1, see speech tooSoon': 'click cross lost',
    'tap nurse, see speech tooSoon': '',
  },
  LevelSorn13_127: {
    'rub pants 11, see pants dry': 'tick won 2.6',
    'rub pants 5, see sun splashed': 'tick won 2.6',
    'shake, see pants dry': 'tick won 2.6',
    'rub pants 3, wait 1.6, see pants crying': '',
    'drag pants 0 -150, see woman startled': '',
    'press pants, pull pants 40 0, pull pants -40 0, pull pants 40 0, see pants dizzy': '',
    'drag cloud 150 0, see slow shown': 'click cross lost',
    'drag pants to sun': '',
    'drag pants via 0/-40 60/-100 0/-160 -60/-100 0/-40, see pants dry': 'tick won 2.6',
  },
  LevelSorn13_128: {
    'tap numberArea, wait 0.8, see calculation solved': 'click tick won 2.2',
    'tap answers.3, see speech again': 'click cross lost',
    'drag numberArea to 128/210, wait 0.8, see calculation solved': 'tick won 2.2',
    'drag numberArea 60 0, see speech point': '',
  },
  LevelSorn13_130: {
    'rub weapon 8, see fire shown, see scorched shown': 'tick won 2',
    'rub weapon 5, see spark shown, wait 1.6, see spark hidden, see man freezing': '',
    'drag weapon 0 200, rub weapon 6, wait 1.6, rub weapon 6': '',
    'drag match to wood, see match lit, wait 1.2, see birthday shown, wait 1.5, tap match, see speech match': '',
    'drag weapon 60 0, see speech warm': '',
    'tap wood': 'click cross lost',
  },
};
