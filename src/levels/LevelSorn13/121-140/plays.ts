import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_125: {
    'drag hair 0 150, see girl proud, wait 0.9, see frog wigged': 'tick won 2.2',
    'drag hair to frog': 'tick won 2.2',
    'tap hair, see speech stillOn': 'click cross lost',
    'drag hair 0 40, wait 0.3, see hair at 81/28': 'cross lost',
    'drag hair 0 -250, see speech stillOn': 'cross lost',
    'drag girl 150 0, see speech everywhere': '',
    'tap girl, see girl pouting': 'click cross lost',
    'tap -200/200': 'click cross lost',
  },
  LevelSorn13_126: {
    'hold thermometer 1.8, see nurse amazed': 'tick won 3',
    'hold thermometer 1.5, see speech notDone': 'click cross lost',
    'tap answers.1, see speech tooSoon': 'click cross lost',
    'tap nurse, see speech tooSoon': '',
  },
  LevelSorn13_127: {
    'rub pants 11, see pants dry': 'tick won 2.6',
    'shake, see pants dry': 'tick won 2.6',
    'rub pants 6, wait 1.6, see pants crying': '',
    'drag pants 0 -150, see woman startled': '',
    'press pants, pull pants 40 0, pull pants -40 0, pull pants 40 0, see pants dizzy': '',
    'drag cloud 150 0, see slow shown': 'click cross lost',
    'drag pants to sun': '',
  },
  LevelSorn13_128: {
    'tap number, wait 0.8, see calculation solved, wait 1, see speech gone': 'click tick won 2.8',
    'tap answers.0, see speech again': 'click cross lost',
    'tap answers.3, see speech lifetime': 'click cross lost',
    'tap teacher, see speech face': '',
    'drag number to board, see speech point': '',
  },
  LevelSorn13_130: {
    'rub weapon 12, see fire shown, see scorched shown': 'tick won 2',
    'rub weapon 7, see spark shown, wait 1.6, see spark hidden, see man freezing': '',
    'drag weapon 0 200, rub weapon 9, wait 1.6, rub weapon 9': '',
    'rub weapon on -155/-115 14': '',
    'drag match to wood, see speech match': '',
    'tap match': 'click cross lost',
    'drag weapon 60 0, see speech warm': '',
    'tap wood': 'click cross lost',
  },
};
