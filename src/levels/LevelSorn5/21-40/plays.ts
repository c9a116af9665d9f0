import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_21: {
    'drag downSign to upSign, see lifts open, wait 1.5, see queue amazed': 'click click tick won 2.8',
    'drag upSign to downSign': 'click click tick won 2.8',
    'drag downSign 0 -150, wait 0.2, see downSign at 108/163': 'click',
    'drag umbrella to grandpa, see grandpa disguised, wait 1, see umbrella shown': 'click cross lost',
    'drag curtain -100 0': 'click cross lost',
    'tap lifts, see grandpa shrugging': 'click cross lost',
    'tap -100/-80, see queue crammed': 'click cross lost',
    'drag -100/-80 0 200': 'click cross lost',
    'tap -100/-240, see queue crammed': 'click',
    'drag grandpa to downSign': 'click cross lost',
  },
  LevelSorn5_22: {
    'drag mirror to faces.2, tap figures.2, see contestants turned, wait 0.9, see cub shown': 'cross lost tick won 2.6',
    'press mirror, pull mirror to faces.2, see reflection face3, tap 160/-130': 'tick won 2.6',
    'drag mirror to faces.2, see remark face3, tap figures.1': 'cross lost cross lost',
    'drag mirror to faces.0': 'cross lost',
    'tap figures.2, see lookFirst shown': 'cross lost',
  },
  LevelSorn5_23: {
    'drag wolf to rabbit, see wolf hugging, see monkey shown': 'tick won 2.4',
    'drag rabbit to wolf, see wolf hugging': 'tick won 2.4',
    'drag wolf 0 60': '',
    'drag coat to rabbit, see wolf sneezing': 'cross lost',
    'drag tea to wolf, see tea frozen': 'cross lost',
  },
  LevelSorn5_24: {
    'rub man 90, see man warm': 'tick won 2.4',
    'rub man 90 up, see man warm': 'tick won 2.4',
    'rub man 40, see man thawing, wait 2, rub man 50, see man warm': 'click tick won 2.4',
    'tap man, see man sneezing': 'click cross lost',
    'drag tea to man, see tea frozen': 'click cross lost',
    'drag coat to man, see coat frozen': 'click cross lost',
    'tap radiator, see man sneezing': '',
    'tap 110/-80, wait 1, tap -130/-72': '', // the radiator and the wall beside his neck
  },
  LevelSorn5_25: {
    'drag scissors to bomb, see bomb cut, wait 1.2, see bomb tidied': 'tick won 2.6',
    'wait 9.5, drag scissors to bomb': 'tick won 2.6',
    'drag scissors to 200/90, see bomb cut': 'tick won 2.6',
    'drag scissors to 187/-230': 'tick won 2.6', // its lower edge
    'drag bomb to scissors, see remark clingy': '',
    'wait 7.3, see lady splashed, drag scissors to bomb, wait 1, see lady scared': 'cross lost',
    'drag helmet to lady, see lady inHelmet': 'cross lost',
    'drag shield to lady, see lady behindShield': 'cross lost',
    'tap lady': 'click cross lost',
  },
  LevelSorn5_28: {
    'drag feetWord to snake, wait 0.5, see snake kicking, see feetWord hidden': 'tick won 2.8',
    'drag snake to feetWord, see snake dizzy': '',
    'drag feetWord to -60/0, see snake dizzy, drag feetWord to -220/-30': '', // its head, and beside it
    'drag feetWord 0 -150, see feetWord at -202/430, drag feetWord to ball': '',
    'tap feetWord': 'click',
    'drag ball to goal, see handball shown, wait 0.6, see ball at 66/-215, drag feetWord to snake': 'tick won 2.8',
    'drag banana to snake, see snake slipping': 'click cross lost',
    'drag hotdog to snake, see snake chewing': 'click cross lost',
    'tap snake, see snake dizzy': 'click cross lost',
  },
  LevelSorn5_29: {
    'rub baker 74, wait 0.4, see patches shown': 'tick won 2.4',
    'rub baker 5, see flour hidden': '',
    'rub baker 40, wait 2, rub baker 30, wait 0.4, see patches shown': 'tick won 2.4',
    'tap baker, see baker smug': 'click cross lost',
    'tap farmer, see farmer offended': 'click cross lost',
    'tap cub': 'click cross lost',
  },
  LevelSorn5_30: {
    [`${'tap pulley, wait 0.31, '.repeat(9)}see monkey eating`]: 'tick won 2.8',
    'hold pulley 5, wait 1.8, see hand cross': 'tick won 2.8',
    [`${'tap pulley, wait 0.31, '.repeat(8)}see monkey hopeful`]: '',
    'drag -80/138 160 0, see hand hidden': 'cross lost',
    'hold pulley 2, wait 0.4, drag -80/20 160 0': 'cross lost', // the rope is longer now
    'drag 60/-300 -60 400': '',
    'tap monkey, see monkey jumping': 'cross lost',
    'drag banana 0 -150': 'cross lost',
  },
  LevelSorn5_31: {
    'drag shirt to auntie, drag dress to auntie, drag trousers to auntie, drag clothesWord to auntie, see monkey shown':
      'tick won 2.2',
    'drag clothesWord to auntie, drag trousers to auntie, drag shirt to auntie, drag dress to auntie': 'tick won 2.2',
    'drag clothesWord to auntie, drag trousers to auntie, drag shirt to auntie, see auntie counting': '',
    'drag shirt 0 -100, see rain shown, see auntie sneezing': 'cross lost',
    'drag auntie to shirt, wait 0.5, drag auntie to dress, wait 0.5, drag auntie to trousers, wait 0.5, drag auntie to clothesWord':
      'tick won 2.2',
    'tap clothesWord': 'click cross lost',
  },
  LevelSorn5_32: {
    'drag jacket 270 0, see scales right, see bear glad, wait 1.2, see bear caught': 'tick won 3',
    'drag jacket 230 0': 'cross lost', // just beside his ear
    'drag jacket 0 -180': 'cross lost',
    'drag salad to bear, see bear chewing': 'click cross lost',
    'drag barbell to bear, see bear tired': 'click cross lost',
    'tap jacket': 'click cross lost',
    'tap scales, see scales pressed, see fingerToo shown': 'click',
  },
  LevelSorn5_35: {
    'wait 1, drag key to door, wait 1, see door open, see bear shown': 'tick won 2.5',
    'wait 1, tap key, wait 1.2, see door open': 'tick won 2.5',
    'wait 1, drag door to key': '',
    'tap keyWord, see knocking disappointed': '',
    'drag biscuitKey to door, see biscuitKey spoilt': 'click cross lost',
    'drag iceKey to door, see iceKey spoilt': 'click cross lost',
    'tap door, see rabbit pulling': 'click cross lost',
    'drag keyWord to door, see knocking disappointed': '',
  },
};
