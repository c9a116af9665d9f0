import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_21: {
    'drag gentsSign to ladiesSign, see queue shocked, see washrooms open': 'click click tick won',
    'drag ladiesSign to gentsSign': 'click click tick won',
    'drag gentsSign 0 -150, wait 0.2, see gentsSign at 108/113': 'click',
    'drag umbrella to woman, see woman disguised, wait 1, see umbrella shown': 'click cross lost',
    'drag curtain -100 0': 'click cross lost',
    'tap washrooms, see woman blushing': 'click cross lost',
  },
  LevelSorn5_22: {
    'drag mirror to faces.2, tap figures.2, see contestants turned': 'cross lost tick won 1.55',
    'press mirror, pull mirror to faces.2, see reflection face3, tap 160/-130': 'tick won 1.55',
    'press mirror, pull mirror to faces.0, see reflection face1, tap figures.1': 'cross lost',
    'tap figures.2': 'cross lost',
  },
  LevelSorn5_23: {
    'drag wolf to rabbit, see wolf hugging, see monkey shown': 'tick won',
    'drag rabbit to wolf, see wolf hugging': 'tick won',
    'drag wolf 0 60': '',
    'drag coat to rabbit, see wolf sneezing': 'cross lost',
    'drag match to wolf, see match out': 'cross lost',
  },
  LevelSorn5_24: {
    'rub man 180, see man warm': 'tick won',
    'rub man 10, see man freezing': 'click',
    'tap man, see man sneezing': 'click cross lost',
    'drag match to man, see match out': 'click cross lost',
    'drag coat to man, see coat frozen': 'click cross lost',
  },
  LevelSorn5_25: {
    'drag scissors to bomb, see bomb cut': 'tick won',
    'wait 9.5, drag scissors to bomb': 'tick won',
    'wait 7.3, see lady splashed, drag scissors to bomb, wait 1, see lady scared': 'cross lost',
    'drag helmet to lady, see lady inHelmet': 'cross lost',
    'drag shield to lady, see lady behindShield': 'cross lost',
    'tap lady': 'click cross lost',
  },
  LevelSorn5_28: {
    'drag feetWord to snake, wait 0.5, see snake kicking, see feetWord hidden': 'tick won',
    'drag feetWord 0 -150, see feetWord at -202/430': '',
    'tap feetWord': '',
    'drag banana to snake, see snake slipping': 'click cross lost',
    'drag hotdog to snake, see snake chewing': 'click cross lost',
    'tap snake, see snake dizzy': 'click cross lost',
  },
  LevelSorn5_29: {
    'rub baker 70, wait 0.4, see patches shown': 'tick won',
    'rub baker 5, see flour hidden': '',
    'tap baker, see baker smug': 'click cross lost',
    'tap farmer, see farmer offended': 'click cross lost',
    'tap cub': 'click cross lost',
  },
  LevelSorn5_30: {
    [`${'tap pulley, wait 0.31, '.repeat(9)}see monkey eating`]: 'tick won 2.5',
    'drag -80/138 160 0, see hand hidden': 'cross lost',
    'drag 60/-300 -60 400': '',
    'tap monkey, see monkey jumping': 'cross lost',
    'tap banana': 'cross lost',
  },
  LevelSorn5_31: {
    'drag shirt to auntie, drag dress to auntie, drag trousers to auntie, drag clothesWord to auntie, see monkey shown':
      'tick won',
    'drag clothesWord to auntie, drag trousers to auntie, drag shirt to auntie, drag dress to auntie': 'tick won',
    'drag clothesWord to auntie, drag trousers to auntie, drag shirt to auntie, see auntie hurried': '',
    'drag shirt 0 -100, see rain shown, see auntie sneezing': 'cross lost',
    'tap clothesWord': 'click cross lost',
  },
  LevelSorn5_32: {
    'drag jacket 180 0, see scales right, see bear glad': 'tick won',
    'drag jacket 0 -60': 'cross lost',
    'drag salad to bear, see bear chewing': 'click cross lost',
    'drag barbell to bear, see bear tired': 'click cross lost',
    'tap jacket': 'click cross lost',
  },
  LevelSorn5_35: {
    'wait 1, drag key to door, wait 1, see door open, see bear shown': 'tick won 2.5',
    'wait 1, tap key, wait 1.2, see door open': 'tick won 2.5',
    'drag biscuitKey to door, see biscuitKey spoilt': 'click cross lost',
    'drag iceKey to door, see iceKey spoilt': 'click cross lost',
    'tap door, see rabbit pulling': 'click cross lost',
  },
};
