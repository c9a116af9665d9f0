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
    'rub girl 90, see girl warm': 'tick won',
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
};
