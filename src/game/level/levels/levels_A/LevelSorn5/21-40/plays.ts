import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_21: {
    'drag men to female, see queue shocked, see wc open': 'click click tick won',
    'drag female to men': 'click click tick won',
    'drag men 0 -150, wait 0.2, see men at 108/113': 'click',
    'drag umbrella to role, see role disguised, wait 1, see umbrella shown': 'click cross lost',
    'drag curtain -100 0': 'click cross lost',
    'tap wc, see role blushing': 'click cross lost',
  },
  LevelSorn5_22: {
    'drag mirror to colliders.2, tap roles.2, see girls turned': 'cross lost tick won 1.55',
    'press mirror, pull mirror to colliders.2, see mirrorChild face3, tap 160/-130': 'tick won 1.55',
    'press mirror, pull mirror to colliders.0, see mirrorChild face1, tap roles.1': 'cross lost',
    'tap roles.2': 'cross lost',
  },
  LevelSorn5_23: {
    'drag boy to girl, see boy hugging, see monkey shown': 'tick won',
    'drag girl to boy, see boy hugging': 'tick won',
    'drag boy 0 60': '',
    'drag coat to girl, see boy sneezing': 'cross lost',
    'drag match to boy, see match out': 'cross lost',
  },
  LevelSorn5_24: {
    'rub girl 180, see girl warm': 'tick won',
    'rub girl 10, see girl freezing': 'click',
    'tap girl, see girl sneezing': 'click cross lost',
    'drag match to girl, see match out': 'click cross lost',
    'drag coat to girl, see coat frozen': 'click cross lost',
  },
  LevelSorn5_25: {
    'drag scissor to bomb, see bomb cut': 'tick won',
    'wait 9.5, drag scissor to bomb': 'tick won',
    'wait 7.3, see girl splashed, drag scissor to bomb, wait 1, see girl scared': 'cross lost',
    'drag helmet to girl, see girl inHelmet': 'cross lost',
    'drag shield to girl, see girl behindShield': 'cross lost',
    'tap girl': 'click cross lost',
  },
  LevelSorn5_28: {
    'drag title1 to girl, wait 0.5, see girl kicking, see title1 hidden': 'tick won',
    'drag title1 0 -150, see title1 at -202/430': '',
    'tap title1': '',
    'drag banana to girl, see girl slipping': 'click cross lost',
    'drag hotdog to girl, see girl chewing': 'click cross lost',
    'tap girl, see girl dizzy': 'click cross lost',
  },
  LevelSorn5_29: {
    'rub girl 70, wait 0.4, see face shown': 'tick won',
    'rub girl 5, see flour hidden': '',
    'tap girl, see girl smug': 'click cross lost',
    'tap farmer, see farmer offended': 'click cross lost',
    'tap baby': 'click cross lost',
  },
  LevelSorn5_30: {
    [`${'tap pulley, wait 0.31, '.repeat(9)}see monkey eating`]: 'tick won 2.5',
    'drag -80/138 160 0, see hand hidden': 'cross lost',
    'drag 60/-300 -60 400': '',
    'tap monkey, see monkey jumping': 'cross lost',
    'tap banana': 'cross lost',
  },
  LevelSorn5_31: {
    'drag clothing3 to girl, drag clothing4 to girl, drag clothing5 to girl, drag titleMain to girl, see conceal shown':
      'tick won',
    'drag titleMain to girl, drag clothing5 to girl, drag clothing3 to girl, drag clothing4 to girl': 'tick won',
    'drag clothing3 to girl, tap clothing1': '',
    'drag clothing3 0 -100, see rain shown, see girl sneezing': 'cross lost',
    'tap titleMain': 'click cross lost',
  },
  LevelSorn5_32: {
    'drag clothe 180 0, see scales right, see girl glad': 'tick won',
    'drag clothe 0 -60': 'cross lost',
    'drag prop1 to girl, see girl chewing': 'click cross lost',
    'drag prop2 to girl, see girl tired': 'click cross lost',
    'tap clothe': 'click cross lost',
  },
  LevelSorn5_35: {
    'wait 1, drag key to door, wait 1, see door open, see girl shown': 'tick won 2.5',
    'wait 1, tap key, wait 1.2, see door open': 'tick won 2.5',
    'drag prop1 to door, see prop1 spoilt': 'click cross lost',
    'drag prop2 to door, see prop2 spoilt': 'click cross lost',
    'tap door, see boy pulling': 'click cross lost',
  },
};
