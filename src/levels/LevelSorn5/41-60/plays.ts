import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_46: {
    'drag suitor 150 550, see suitor inLove, see lady laughing, wait 0.8, see hand blushing': 'tick won 2.2',
    'drag hand to suitor': 'tick won 2.2',
    'tap hand': 'click',
    'drag hand 0 -100': '',
    'drag hand to 20/-380': '', // the sand beside his feet
    'drag hand to -10/-170': 'tick won 2.2',
    'drag suitor to lady, see suitor worried, see remark full, drag suitor -250 0, see suitor shy': 'cross lost',
    'drag suitor -60 300': 'cross lost',
    'drag suitor 150 440': 'cross lost', // just below the word
    'tap lady': 'click cross lost',
    'tap suitor': 'click cross lost',
  },
  LevelSorn5_47: {
    'drag coat to giraffe, see blanket hidden, drag hat to giraffe, drag warmers to giraffe, drag boots to giraffe, drag scarfWord to giraffe, see scarf shown':
      'tick won 2.8',
    'drag scarfWord to giraffe, wait 0.8, see scarfWord hidden, drag boots to giraffe, drag warmers to giraffe, drag hat to giraffe, drag coat to giraffe':
      'tick won 2.8',
    'drag coat to giraffe, drag hat to giraffe, drag warmers to giraffe, drag boots to giraffe': '',
    'drag giraffe to scarfWord, see scarf shown': '',
    'drag hat 0 -60, see giraffe cold': 'cross lost',
    'drag boots 0 18': 'cross lost', // still beside the tail
    'drag coat -18 0': 'cross lost',
    'drag boots to 85/-400, see boots hidden': '', // the hind feet
    'drag coat to -68/212, see coat hidden': '', // the horns
    'drag scarfWord 0 -90': '',
    'tap hat': 'click cross lost',
    'tap scarfWord, see scarf hidden': 'click',
  },
  LevelSorn5_48: {
    'wait 1, drag key to safe, wait 1, see safe open, wait 1, see firstPage shown': 'tick won 3',
    'wait 1, tap key, wait 2.5, see firstPage shown': 'tick won 3',
    'tap pad, type keys 426, see owner sulking, see keys.display 426': 'lose cross lost',
    'tap pad, type keys 0123456, see keys.display 12345': 'lose cross lost',
    'tap pad, tap 0/-260, see overlay hidden': '',
    'tap -100/-60': 'click cross lost',
  },
  LevelSorn5_49: {
    'drag tablet 0 200, drag book 0 200, drag box 0 200, drag table 0 200, tap remote, see screen match, wait 1.8, see screen both':
      'click tick won 2.8',
    'drag tablet 0 160, wait 0.1, see tablet at -85/-60': '',
    'drag tablet 0 180, drag book 0 180, drag box 0 180, drag table 0 180, drag remote to viewer': '',
    'drag -240/-60 300 0, wait 0.1, see tablet hidden': '', // the finger takes it along as it passes
    'tap tablet': 'lose cross lost',
    'drag table 0 -150, see viewer alarmed': '',
    // The edge of the table, beside the viewer's elbow.
    'drag tablet 0 200, drag book 0 200, drag box 0 200, tap 62/-350': 'lose cross lost',
    'tap tv, see broken shown': '',
  },
  LevelSorn5_50: {
    'rub handkerchief on face 9, see handkerchief black, see paint hidden, see keeper amazed': 'tick won 2.8',
    'rub paint 9, see paint shown': '',
    'rub handkerchief on face 4, wait 0.9, see handkerchief clean, see keeperSays goOn': 'click cross lost',
    'drag handkerchief to keeper': 'click cross lost',
    'drag bamboo to face, see paint refusing': '',
    'tap paint, see paint tickled': 'click cross lost',
  },
  LevelSorn5_51: {
    'drag banner 0 -150, tap small, see small caught': 'click tick won 2.4',
    'drag banner 0 480, tap small': 'click tick won 2.4',
    'tap small, see small sly': 'click cross lost',
    'drag banner 0 60, tap small, see remark tallest': 'click cross lost',
    'drag banner 0 -150, tap middling, see middling proud': 'click cross lost',
    'tap banner': 'click cross lost',
  },
  LevelSorn5_52: {
    'drag cloud 400 0, see lady glad, wait 1.6, see lady shocked': 'tick won 2.4',
    'drag cloud 0 410': 'tick won 2.4',
    'drag cloud -230 0, see rain shown, see lady wet, wait 1, see cloud at -230/150': 'click cross lost',
    'drag umbrella to lady, see umbrella torn': '',
    'tap cloud': 'click cross lost',
    'tap lady': 'click cross lost',
    // Her cheek, beside the umbrella.
    'tap 54/-190': 'click cross lost',
  },
  LevelSorn5_53: {
    'rub sheet 75, see washer glad, wait 1.8, see handprint shown': 'tick won 2.6',
    'rub sheet 75 up': 'tick won 2.6',
    'rub sheet 3, see remark paler': '',
    'drag sponge to sheet': 'cross lost',
    'drag scissors to sheet, see sheet hidden, rub sheet 75, see sheet shown': 'cross lost tick won 2.6',
    'tap sheet': 'click cross lost',
  },
  LevelSorn5_54: {
    'drag glasses.0 to mouth, wait 0.6, drag glasses.1 to mouth, wait 0.6, drag glasses.2 to mouth': 'tick won 3',
    'drag glasses.0 to mouth, see cat drinking, drag glasses.1 to mouth, see glasses.1 milk': 'cross lost',
    'drag glasses.0 to glasses.1, see cat puzzled, see uneven shown': 'cross lost',
    'drag glasses.2 0 220': 'cross lost', // beside its head
    'drag glasses.1 0 66': 'cross lost', // under its chin
    'drag glasses.0 to mouth, wait 1, tap glasses.0': 'click cross lost',
    'drag glasses.0 to mouth, wait 1, drag glasses.0 to mouth, wait 1, drag glasses.1 to mouth': '',
    'tap glasses.0': 'click cross lost',
  },
  LevelSorn5_55: {
    'hold girl 1.1, see copyMenu shown, tap copyMenu, see twin shown': 'click tick won 1.8',
    'press girl, pull girl to emptySeat, wait 1, see copyMenu shown, lift girl': '',
    'hold girl 0.8, see copyMenu hidden': 'lose cross lost',
    'tap invite, see remark echo': 'click',
  },
  LevelSorn5_56: {
    'hold home 1.6, see phone open, wait 1.2, see phone telling': 'click tick won 2.4',
    'hold home 1.3, see moon grumbling': 'click cross lost',
    'type pad 123456, see dots.5 taken, see note kidding, wait 0.8, see dots.0 free':
      'lose lose lose lose lose lose cross lost',
    'type pad 666666, wait 0.8, see fan shown, wait 1.6, see fan hidden': 'lose lose lose lose lose lose cross lost',
    'type pad 12, tap CE, see dots.0 free': 'lose lose lose',
    'drag home 0 300, see moon grumbling': '',
  },
  LevelSorn5_57: {
    'rub cloth on face 8, see eyes hidden, see kitten asleep, see sun moon': 'tick won 2.2',
    'rub kitten 9, see remark stroked': '',
    'rub cloth on -90/-100 9': 'click cross lost', // under its chin
    'rub cloth on face 3, wait 0.6, see remark blurred': 'click cross lost',
    'tap sun, see remark notTheSun': 'click cross lost',
    'drag cloth 100 0, see remark blanket': 'click cross lost',
  },
  LevelSorn5_58: {
    'drag2 phone 320 0, type keys 666888#': 'lose tick won 2.6',
    'drag2 phone 0 420, type keys 666888#': 'lose tick won 2.6',
    'drag phone 0 220, see phone smug, see remark tooHeavy, see phone at -70/-185': '',
    'tap note, see remark dialIt': '',
    'drag2 phone 320 0, type keys 666888': 'lose cross lost',
    'drag2 phone 320 0, type keys 13800138000, see phone calling, tap hangUpButton, see phone asleep':
      'lose click cross lost',
    'drag2 phone 320 0, type keys 13800138000, tap answerButton, see phone answered': 'lose click cross lost',
  },
  LevelSorn5_59: {
    'tilt down, see sheep done': 'tick won 2',
    'drag paper to sheep, see sheep staring, wait 0.2, see paper at -160/-355': 'click cross lost',
    'drag curtain 200 0, see fox caught, see sheep pointing, see curtain at 35/60, tilt down, see fox cheering':
      'click cross lost tick won 2',
    'tilt over, see sheep dizzy, tilt down': 'tick won 2',
    'tap sheep': 'click cross lost',
    'drag 115/-180 0 150, see sheep staring': 'click cross lost',
    'tap fox, see fox caught': '',
    'tap 10/-150, see fox caught': '',
  },
};
