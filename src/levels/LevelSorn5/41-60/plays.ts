import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_46: {
    'drag suitor 150 550, see suitor inLove, see lady laughing': 'tick won',
    'drag hand to -26/-159, see suitor inLove': 'tick won',
    'drag hand 0 -100, see plea shown': '',
    'drag suitor to lady, see suitor worried, see excuse shown, drag suitor -250 0, see suitor shy, see excuse hidden':
      'cross lost',
    'drag suitor -60 300': 'cross lost',
    'tap lady': 'click cross lost',
    'tap suitor': 'click cross lost',
  },
  LevelSorn5_47: {
    'drag coat to giraffe, see blanket hidden, drag hat to giraffe, drag warmers to giraffe, drag boots to giraffe, drag scarfWord to giraffe, see scarf shown':
      'tick won',
    'drag scarfWord to giraffe, wait 0.8, see scarfWord hidden, drag boots to giraffe, drag warmers to giraffe, drag hat to giraffe, drag coat to giraffe':
      'tick won',
    'drag coat to giraffe, drag hat to giraffe, drag warmers to giraffe, drag boots to giraffe': '',
    'drag hat 0 -60, see giraffe cold': 'cross lost',
    'drag coat 0 -60': 'cross lost',
    'drag blanket 0 150, see remark shown, see giraffe cold': '',
    'drag scarfWord 0 -90, tap scarfWord': '',
  },
  LevelSorn5_48: {
    'wait 1, drag key to safe, wait 1, see safe open, see book shown': 'tick won 2.5',
    'wait 1, tap key, wait 2, see book shown': 'tick won 2.5',
    'tap pad, type keys 426, see owner sulking, see keys.display 426': 'lose cross lost',
    'tap pad, type keys 0123456, see keys.display 12345': 'lose cross lost',
    'tap pad, tap 0/-260, see overlay hidden': '',
    'tap -100/-60': 'click cross lost',
  },
  LevelSorn5_49: {
    'drag tablet 0 200, drag book 0 200, drag box 0 200, drag table 0 200, tap remote, see screen shown':
      'click tick won 2.3',
    'drag tablet 0 160, wait 0.1, see tablet at -85/-60': '',
    'tap tablet': 'lose cross lost',
    'drag table 0 -150, see viewer alarmed, see remark loaded': '',
    'tap table, tap tv, see remark knocking': '',
  },
  LevelSorn5_50: {
    'rub handkerchief on face 9, see paint hidden, see keeper amazed': 'tick won 2.2',
    'rub handkerchief on face 4, wait 3, rub handkerchief on face 3, see paint hidden': 'tick won 2.2',
    'rub paint 9': 'tick won 2.2',
    'drag handkerchief to face, see paint tickled': '',
    'drag handkerchief to keeper, see keeper laughing': 'click cross lost',
    'drag bamboo to face, see paint refusing': '',
    'tap paint': 'click cross lost',
  },
  LevelSorn5_51: {
    'drag banner 0 -150, tap small, see small caught': 'click tick won',
    'drag banner 0 480, tap small': 'click tick won',
    'tap small, see small sly': 'click cross lost',
    'drag banner 0 60, tap small, see remark tallest': 'click cross lost',
    'drag banner 0 330, tap 165/-130, see remark behind': 'click cross lost',
    'drag banner 0 -150, tap middling, see middling proud': 'click cross lost',
    'tap banner': 'click cross lost',
  },
  LevelSorn5_52: {
    'drag cloud 240 0, see lady glad': 'tick won',
    'drag cloud 0 250': 'tick won',
    'drag cloud -140 0, see rain shown, see lady wet, wait 1, see cloud at -140/150': 'click cross lost',
    'drag umbrella to lady, see umbrella torn': '',
    'drag umbrella to cloud, see cloud laughing': '',
    'tap lady': 'click cross lost',
  },
  LevelSorn5_53: {
    'rub sheet 100, see washer glad': 'tick won',
    'rub sheet 40': '',
    'drag sponge to sheet, see washer puzzled': 'cross lost',
    'drag scissors to sheet, see sheet hidden, rub sheet 100, see sheet shown': 'cross lost tick won',
    'tap sheet': 'click cross lost',
  },
  LevelSorn5_54: {
    'drag glasses.0 to mouth, wait 0.6, drag glasses.1 to mouth, wait 0.6, drag glasses.2 to mouth': 'tick won',
    'drag glasses.0 to mouth, see cat drinking, drag glasses.1 to mouth, see glasses.1 milk': 'cross lost',
    'drag glasses.0 to glasses.1, see cat puzzled, see remark uneven': 'cross lost',
    'drag glasses.1 0 30, see glasses.1 milk': 'cross lost',
    'tap table': 'click cross lost',
  },
  LevelSorn5_55: {
    'hold girl 1.1, see copyMenu shown, tap copyMenu, see twin shown': 'click tick won',
    'press girl, pull girl to emptySeat, wait 1, see copyMenu shown, lift girl': '',
    'hold girl 0.8, see copyMenu hidden': 'lose cross lost',
    'tap invite, see remark shown': 'click',
  },
  LevelSorn5_56: {
    'hold home 1.6, see phone open': 'click tick won',
    'hold home 1.6, tap home, see glow shown': 'click tick won',
    'hold home 1.2, see unclear shown': 'click cross lost',
    'type pad 123456, see dots.5 taken, see moon grumbling, wait 0.8, see dots.0 free':
      'lose lose lose lose lose lose cross lost',
    'type pad 666666, wait 0.8, see fan shown, wait 1.6, see fan hidden': 'lose lose lose lose lose lose cross lost',
    'type pad 12, tap CE, see dots.0 free': 'lose lose lose',
  },
  LevelSorn5_57: {
    'rub cloth on face 5, see eyes hidden, see kitten asleep': 'tick won 2.2',
    'rub cloth on face 2, wait 3, rub cloth on face 3, see kitten asleep': 'tick won 2.2',
    'rub eyes 9': 'tick won 2.2',
    'drag cloth to face, see eyes drowsy': '',
    'rub -55/0 4, see eyes drowsy, wait 2, see eyes open': '',
    'tilt left, see eyes wide': '',
    'drag cloth to sun, see sun cool': 'click cross lost',
    'tap sun, see sun cool': 'click cross lost',
    'tap cloth': 'click cross lost',
  },
  LevelSorn5_58: {
    'drag2 phone 320 0, type keys 666888#': 'lose tick won',
    'drag2 phone 0 420, type keys 666888#': 'lose tick won',
    'drag phone 320 0, see phone smug, see phone at -70/-185': '',
    'drag2 phone 0 420, type keys 666888': 'lose cross lost',
    'drag2 phone 0 420, type keys 13800138000, see phone calling, tap hangUpButton, see phone asleep':
      'lose click cross lost',
    'drag2 phone 0 420, type keys 13800138000, tap answerButton, see phone answered': 'lose click cross lost',
  },
  LevelSorn5_59: {
    'tilt down, see sheep done': 'tick won',
    'drag paper to sheep, see sheep staring, see paper at -160/-355': 'click cross lost',
    'drag curtain 200 0, see fox caught, see curtain at 35/60, wait 0.7, see fox hidden, tilt down, see fox cheering':
      'click cross lost tick won',
    'drag sheep to curtain, see sheep staring': 'click cross lost',
    'tilt over, see sheep dizzy, tilt down': 'tick won',
    'drag awning 0 -200, see sheep staring': '',
    'tap sheep': 'click cross lost',
  },
};
