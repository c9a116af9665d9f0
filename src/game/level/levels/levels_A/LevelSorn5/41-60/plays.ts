import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_46: {
    'drag boy 150 550, see boy inLove, see girl laughing': 'tick won',
    'drag boy to girl, see boy worried, see remark shown, drag boy -250 0, see boy shy, see remark hidden':
      'cross lost',
    'drag boy -60 300': 'cross lost',
    'tap girl': 'click cross lost',
    'tap boy': 'click cross lost',
  },
  LevelSorn5_47: {
    'drag dress to girl, see towel hidden, drag hat to girl, drag stockings to girl, drag shoes to girl, drag title2 to girl, see scarf shown':
      'tick won',
    'drag title2 to girl, wait 0.8, see title2 hidden, drag shoes to girl, drag stockings to girl, drag hat to girl, drag dress to girl':
      'tick won',
    'drag dress to girl, drag hat to girl, drag stockings to girl, drag shoes to girl': '',
    'drag hat 0 -60, see girl cold': 'cross lost',
    'drag title2 0 -90, tap title2': '',
  },
  LevelSorn5_48: {
    'wait 1, drag key to box, wait 1, see box open, see book shown': 'tick won 2.5',
    'wait 1, tap key, wait 2, see book shown': 'tick won 2.5',
    'tap pad, type keys 426, see owner sulking, see keys.display 426': 'cross lost',
    'tap pad, type keys 0123456, see keys.display 12345': 'cross lost',
    'tap pad, tap 0/-260, see overlay hidden': '',
    'tap -100/-60': 'click cross lost',
  },
  LevelSorn5_49: {
    'drag tablet 0 200, wait 0.1, drag book 0 200, wait 0.1, drag box 0 200, wait 0.1, drag table 0 200, wait 0.1, tap remotecontrol, see screen shown':
      'click tick won 2.3',
    'drag tablet 0 160, wait 0.1, see tablet at -85/-60': '',
    'tap tablet': 'lose cross lost',
    'tap table, tap tv, see remark shown': '',
  },
  LevelSorn5_50: {
    'rub handkerchief on face 6, see paint hidden, see boy amazed': 'tick won 2.2',
    'rub handkerchief on face 4, see paint shown': 'click cross lost',
    'drag bamboo to face, see paint refusing': '',
    'tap paint': 'click cross lost',
  },
  LevelSorn5_51: {
    'drag streamer 0 -150, tap girl3, see girl3 caught': 'click tick won',
    'drag streamer 0 480, tap girl3': 'click tick won',
    'tap girl3, see girl3 sly': 'click cross lost',
    'drag streamer 0 60, tap girl3': 'click cross lost',
    'drag streamer 0 -150, tap girl2, see girl2 proud': 'click cross lost',
    'tap streamer': 'click cross lost',
  },
  LevelSorn5_52: {
    'drag cloud 240 0, see girl glad': 'tick won',
    'drag cloud 0 250': 'tick won',
    'drag cloud -140 0, see rain shown, see girl wet, wait 1, see cloud at -140/150': 'click cross lost',
    'drag umbrella to girl, see umbrella torn': '',
    'tap girl': 'click cross lost',
  },
  LevelSorn5_53: {
    'rub pants 75, see girl glad': 'tick won',
    'rub pants 60': '',
    'drag sponge to pants, see girl puzzled': 'cross lost',
    'drag scissors to pants, see pants hidden, rub pants 75, see pants shown': 'cross lost tick won',
    'tap pants': 'click cross lost',
  },
  LevelSorn5_54: {
    'drag glasses.0 to mouth, wait 0.6, drag glasses.1 to mouth, wait 0.6, drag glasses.2 to mouth': 'tick won',
    'drag glasses.0 to mouth, see girl drinking, drag glasses.1 to mouth, see glasses.1 milk': 'cross lost',
    'drag glasses.0 to glasses.1, see girl puzzled, see remark uneven': 'cross lost',
    'tap table': 'click cross lost',
  },
  LevelSorn5_55: {
    'hold girl 1.1, see copy shown, tap copy, see girlCopy shown': 'click tick won',
    'hold girl 0.8, see copy hidden': 'lose cross lost',
    'tap bt': 'click',
  },
  LevelSorn5_56: {
    'hold home 1.6, see phone open': 'click tick won',
    'hold home 1.2, see unclear shown': 'click cross lost',
    'type pad 123456, see points.5 taken, wait 0.8, see points.0 free': 'lose lose lose lose lose lose cross lost',
    'type pad 666666, wait 0.8, see role shown, wait 1.6, see role hidden': 'lose lose lose lose lose lose cross lost',
    'type pad 12, tap CE, see points.0 free': 'lose lose lose',
  },
  LevelSorn5_57: {
    'rub towel on face 6, see eyes hidden, see girl asleep': 'tick won 2.2',
    'rub towel on face 4, see girl awake': 'click cross lost',
    'tap sun, see sun cool': 'click cross lost',
    'tap towel': 'click cross lost',
  },
  LevelSorn5_58: {
    'drag2 phone 320 0, type keys 666888#': 'lose tick won',
    'drag2 phone 0 420, type keys 666888#': 'lose tick won',
    'drag phone 320 0, see phone smug, see phone at -70/-185': '',
    'drag2 phone 0 420, type keys 666888': 'lose cross lost',
    'drag2 phone 0 420, type keys 13800138000, see phone calling, tap btNo, see phone asleep': 'lose click cross lost',
    'drag2 phone 0 420, type keys 13800138000, tap btYes, see phone answered': 'lose click cross lost',
  },
  LevelSorn5_59: {
    'tilt down, see girl calm': 'tick won',
    'drag quilt to girl, see girl staring, see quilt at -160/-355': 'click cross lost',
    'drag curtain 200 0, see role hidden, see curtain at 35/60': 'click cross lost',
    'tap girl': 'click cross lost',
  },
};
