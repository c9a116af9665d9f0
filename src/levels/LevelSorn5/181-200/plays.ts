import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_182: {
    'shake, tap bottle, see bottle open': 'click tick won',
    'tap bottle, see woman straining': 'click cross lost',
    'shake, drag bottle 0 200, see bottle open': 'tick won',
    'rub bottle 7, see bottle open': 'tick won',
    'drag bottle 0 200, see woman straining': '',
    'drag2 poster 150 0, see remark shown, drag2 poster -150 0, see remark hidden': '',
    'tap poster': 'click cross lost',
    'tap window': 'click cross lost',
  },
  LevelSorn5_185: {
    'drag plate701 to plate702, wait 0.5, see plate701 at 145/200, see plate702 at -145/200': 'tick won',
    'drag plate702 to plate701': 'tick won',
    'drag plate702 0 -200': 'click cross lost',
    'tap clock 5, wait 0.4, drag spareKey to takenDoor, see takenDoor open': 'click click click click click',
    'tap takenDoor, see snores shown': 'click cross lost',
    'drag man to takenDoor, see refusal shown': '',
    'drag plate701 to clock': 'click cross lost',
    'drag plate701 to 145/115': 'tick won',
  },
  LevelSorn5_188: {
    'drag otherCar 250 0, drag grass 250 0, wait 0.8, see ourCar together': 'tick won',
    'drag otherCar 250 0': '',
    'drag otherCar 250 0, drag grass 60 130, wait 0.8, see grass shown': 'tick won',
    'drag otherCar 0 200, see excuse notHere': 'click cross lost',
    'drag otherCar 250 0, drag grass 100 0': 'click cross lost',
    'drag mum to ourCar, see tired shown': '',
    'rub shopWindow 11, see shopWindow clean': '',
  },
  LevelSorn5_190: {
    'drag sun 260 0, see hotCar relieved, wait 1, see sledge shown': 'tick won 2',
    'drag sun -260 0': 'tick won 2',
    'drag sun 100 0': '',
    'rub rubbedSide 11, see complaint hotter': '',
    'tap rubbedSide': 'click cross lost',
  },
  LevelSorn5_193: {
    'pinch halves 340 120, see heart whole': 'tick won',
    'press halves, see heart longing, pull halves 120 0, lift halves, see plea shown': '',
    'tap halves': 'click cross lost',
    'tap woman 5, see woman annoyed':
      'click cross lost click click cross lost click click cross lost click click cross lost click click cross lost click',
  },
  LevelSorn5_197: {
    'drag newspaper 0 250, wait 0.2, drag tablet 0 250, wait 0.2, drag table 0 250, wait 0.2, tap remote, see programme shown':
      'lose tick won 2',
    'drag newspaper 0 250, wait 0.2, drag tablet 0 250, wait 0.2, drag table 0 250, wait 0.2, drag remote to tv, see pressMe shown':
      '',
    'tap newspaper': 'lose cross lost',
    'drag newspaper 100 0, wait 0.2, see newspaper at -40/-155': '',
    'drag table 0 250, see loaded shown': '',
    'tap tv, see noButton shown': 'click cross lost',
    'drag -250/340 500 0, tap boy, wait 0.7, see boy hidden': 'click cross lost',
  },
  LevelSorn5_194: {
    'sweep fridge right 90, drag leaf to saucer, wait 0.4, see money shown': 'tick won',
    'sweep fridge right 90, drag leaf to mouth': 'tick won',
    'sweep fridge right 90, drag leaf 0 -150': 'click cross lost',
    'tap fridge, see pull shown': 'click cross lost',
    'tap 200/150, see refusal shown': 'click cross lost',
    'rub window 11, see window clean': '',
  },
  LevelSorn5_196: {
    'sweep cabin up 220, wait 0.8, see arrived shown': 'tick won 1.8',
    'sweep cabin up 60': '',
    'pinch cabin 120 300, wait 1, see ghost shown': '',
    'tap cabin': 'click cross lost',
  },
  LevelSorn5_198: {
    'rub mirror 45, see dog happy': 'tick won',
    'rub mirror 15, see dog curious': '',
    'drag shampoo to mirror, see onlyHair shown': 'click cross lost',
    'drag shampoo to tub, see wool washed': '',
    'drag brush to mirror, see messier shown': 'click cross lost',
  },
  LevelSorn5_199: {
    'drag 0/320 240 0, tap frame1, see door1 open': 'tick won',
    'drag 0/320 240 0, drag courier to frame1, see door1 open': 'tick won',
    'drag courier to frame2, see door2 open': '',
    'drag courier to frame3, see courier scared': '',
    'tap frame2': 'click cross lost',
    'tap frame3 5, see door3 open': 'click click click click click',
  },
  LevelSorn5_200: {
    'rub mirror 12, see fox posing': 'tick won',
    'drag bucket to mirror, see empty shown': 'click cross lost',
    'drag candle to mirror, see soot shown': 'click cross lost',
    'tap mirror': 'click cross lost',
    'drag -240/-200 480 0, rub otherMirror 12, wait 0.5, see ghost shown': '',
  },
};
