import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_182: {
    'shake, tap bottle, see bottle open': 'click tick won 2.2',
    'shake, drag 85/-40 0 100, see bottle open': 'tick won 2.2',
    'drag 85/-40 0 100, see woman straining': '',
    'tap bottle, see woman straining': 'click cross lost',
    'shake, shake, rub bottle 7, see bottle shut': '',
    'drag2 poster 150 0, see remark shown, drag2 poster -150 0, see remark hidden': '',
    'tap poster': 'click cross lost',
    'tap window': 'click cross lost',
    'tap woman, see woman straining': '',
    // The sofa beside her.
    'tap -70/-150': 'click cross lost',
  },
  LevelSorn5_185: {
    'drag plate701 to plate702, wait 0.5, see plate701 at 145/200, see plate702 at -145/200': 'tick won 3.5',
    'drag plate702 to plate701': 'tick won 3.5',
    'drag plate702 0 -200': 'click cross lost',
    'tap clock 5, wait 0.4, drag spareKey to takenDoor, see takenDoor open': 'click click click click click',
    // On the floor beside the door.
    'tap clock 5, wait 0.4, drag spareKey -40 0': 'click click click click click click cross lost',
    'tap takenRoom, see snores shown': 'click cross lost',
    'drag man to freeDoor, see remark only701': '',
    'drag plate701 to freeDoor': 'click cross lost',
    'drag plate701 to clock': 'click cross lost',
    'drag plate701 175 0': 'tick won 3.5',
    'drag plate701 to 145/115': 'tick won 3.5',
  },
  LevelSorn5_188: {
    'drag otherCar 250 0, drag grass 0 -200, wait 0.8, see ourCar together, wait 1, see stolenCar shown':
      'tick won 2.8',
    'drag otherCar 40 0': '',
    'drag otherCar 20 0': 'click cross lost',
    'drag otherCar 0 200, see excuse notHere': 'click cross lost',
    'drag otherCar 250 0, drag grass 135 0, see honk shown, see honk halfBlocked': 'click cross lost',
    'drag otherCar 250 0, drag 66/-343 to 245/-343': 'tick won 2.8',
    'drag mum to ourCar, see tired shown': '',
    'rub shopWindow 11, see shopWindow clean, see catSays shown': '',
    'tap driver, see excuse noHurry': 'click cross lost',
    // His shoes behind the other father's car.
    'tap -60/-218': 'click cross lost',
  },
  LevelSorn5_190: {
    'drag sun 260 0, see hotCar relieved, wait 1, see sledge shown': 'tick won 2.8',
    'drag sun -260 0': 'tick won 2.8',
    'drag sun 0 -300, see sun gloating, see sun at 10/225': '',
    'drag sun 100 0': '',
    'rub rubbedSide 11, see complaint hotter': '',
    'drag 44/-240 0 -60, see complaint hotter': '',
    'tap rubbedSide': 'click cross lost',
    'tap sun, see sun gloating': '',
    'drag iceCream to hotCar, see iceCream melted, see sun gloating': '',
    // The cone before the car, and the ice cream above it.
    'tap -185/-60': 'click cross lost',
    'tap -185/10': '',
  },
  LevelSorn5_193: {
    'pinch halves 340 120, see heart whole': 'tick won 3',
    'press -90/135, pull -90/135 80 0, see heart longing, lift -90/135, see plea shown': '',
    'drag plaster to heart, see heart touching, wait 0.9, see heart broken, wait 0.9, see plea shown, see plaster at 172/-362':
      '',
    'tap halves, see plea shown': 'click cross lost',
    'tap 0/280, see plea shown': '',
    'pinch 0/-40 400 190': '',
    'tap -150/10': '',
    'drag plaster to heart, wait 0.2, tap heart': 'click cross lost',
    'tap woman 5, see woman annoyed':
      'click cross lost click click cross lost click click cross lost click click cross lost click click cross lost click',
  },
  LevelSorn5_197: {
    'drag newspaper 0 250, wait 0.2, drag tablet 0 250, wait 0.2, drag table 0 250, wait 0.2, tap remote, see programme shown, wait 1.9, see dog feasting':
      'lose tick won 3.4',
    'drag newspaper 0 250, wait 0.2, drag tablet 0 250, wait 0.2, drag table 0 250, wait 0.2, drag remote to tv, see pressMe shown':
      '',
    'tap newspaper': 'lose cross lost',
    'drag newspaper 60 0, wait 0.2, see newspaper at -40/-155': '',
    'drag newspaper 0 160, wait 0.2, see newspaper at -40/-155': '',
    'drag table 0 250, see table at -40/-307, see dog hoping': '',
    'tap table, see dog hoping': '',
    'tap 50/200, see noButton shown': 'click cross lost',
    'tap 0/-20, see lockedIn shown, see noButton hidden': 'click cross lost',
    'drag -250/340 500 0, tap boy, wait 0.7, see boy hidden': 'click cross lost',
    'drag 50/150 0 60, see noButton shown': '',
  },
  LevelSorn5_194: {
    'sweep fridge right 90, drag leaf to plate, wait 0.4, see money shown, see window fedCalf': 'tick won 2',
    'tap fridge, see knocked shown, see fridgeDoor shut': 'click cross lost',
    'sweep fridge right 90, drag leaf 0 -150': 'click cross lost',
    'sweep fridge left 90, see fridgeDoor shut': '',
    'tap 200/150, see remark refusal': 'click cross lost',
    // The stand of the plate.
    'tap 70/-250, see remark refusal': 'click cross lost',
    'rub window 11, see window hungryCalf': '',
    'sweep fridge right 90, drag leaf to 250/-250': 'click cross lost',
    // To the far side of its mouth.
    'sweep fridge right 90, drag leaf to 225/-40': 'tick won 2',
    // Below the edge of the plate, and onto it.
    'sweep fridge right 90, drag leaf 145 115': 'click cross lost',
    'sweep fridge right 90, drag leaf 160 150': 'tick won 2',
    // Beside the table's leg.
    'sweep fridge right 90, drag leaf to 60/-260': 'click cross lost',
    'sweep fridge right 90, tap leaf, see remark smells': 'click cross lost',
    'tap -22/-180': '',
  },
  LevelSorn5_196: {
    'sweep cabin up 220, wait 1.8, see onBreak shown, see bear at -148/-18': 'tick won 2.2',
    'sweep cabin up 140': '',
    'pinch cabin 120 300, wait 1, see ghost shown': '',
    'tap cabin': 'click cross lost',
    'drag bear 0 250, see plea shown': '',
    'tap bear, tap balloon': 'click cross lost click cross lost',
    'sweep cabin left 80, wait 1, see ghost hidden': '',
    'tap buttons, see dingDong shown': 'click cross lost',
    'tap dog': '',
    'drag balloon to cabin, wait 0.8, see balloon popped, sweep cabin up 220': 'tick won 2.2',
  },
  LevelSorn5_198: {
    'rub mirror 76, see dog happy, wait 2, see reflection crowded': 'tick won 2.8',
    'rub mirror 15, see dog curious': '',
    'drag shampoo to mirror, see onlyHair shown': 'click cross lost',
    'drag shampoo to tub, see wool washed': '',
    'drag brush to mirror, see messier shown': 'click cross lost',
    'drag dog to mirror, see dog curious': '',
    'tap mirror, see stain ticklish, see dog curious': 'click cross lost',
  },
  LevelSorn5_199: {
    'drag 0/320 240 0, tap frame1, see door1 open': 'tick won 3',
    'drag 0/320 240 0, drag courier to door1, see door1 open': 'tick won 3',
    'drag courier to frame2, see remark knockFirst': '',
    'drag frame2 120 0, see remark letGo': '',
    'tap frame2': 'click cross lost',
    // Through the courier's hair.
    'tap -40/-165': 'click cross lost',
    'tap frame3 5, see door3 open, see courier scared': 'click click click click click',
  },
  LevelSorn5_200: {
    'rub mirror 11, wait 1, see fox startled, see stranger shown': 'tick won 2.4',
    'rub mirror 8': '',
    'tap fox, see denial shown': '',
    'drag bucket to mirror, see empty shown': 'click cross lost',
    'drag candle to mirror, see soot shown': 'click cross lost',
    'tap mirror': 'click cross lost',
    'drag -240/-200 480 0, rub otherMirror 12, wait 0.5, see ghost shown': '',
  },
};
