import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_141: {
    'tap corners.0, tap corners.1, tap corners.2, tap corners.3, tap corners.4, wait 1, see man at 0/-270':
      'tick won 3',
    'tap corners.0, tap corners.1, tap corners.2, tap corners.3, see net shown': '',
    'tap spiders.0, tap 0/250, wait 1.05, see man wrapped, see corners.0 shown, wait 0.4, see man stuck':
      'click cross lost',
    'tap 58/322, see corners.0 shown': 'click cross lost',
    'drag 0/30 to 0/-200, see sticky shown': '',
    'drag 0/340 via 0/250 181/99 166/-104 0/-250 -166/-104 -181/99, see corners.1 shown': '',
  },
  LevelSorn17_142: {
    'tap man, tap spider, wait 0.4, tap spider, wait 0.4, tap spider, wait 0.4, see spider stuck, wait 1, see feather shown':
      'click click click click tick won 2.4',
    'drag man 0 -200, drag spider 0 -200, see man lying, see spider at -110/130': 'click',
    'tap man, tap spider, wait 0.4, tap spider, wait 0.4, see man lying': 'click click click',
    'tap spider, wait 0.4, tap spider, wait 0.4, tap spider, wait 0.8, see spider at -110/130':
      'click click click cross lost',
    'drag man 200 0, see sleepy shown, tap -130/-350, see sleepy hidden, tap man, see sleepy shown':
      'click click click',
    // Where his head was, and where it is.
    'tap man, tap -110/-80, see man lying, tap -130/-350, see man standing': 'click click',
  },
  LevelSorn17_143: {
    'drag straw to rabbit, see rabbit drinking': 'tick won 2.6',
    'drag straw to eagle': 'cross lost',
    // The straw's lower end, in the glass.
    'drag 188/108 to rabbit': 'tick won 2.6',
    'tap 188/108': 'click cross lost',
    'drag glass to rabbit, see eagle treated, wait 2.3, drag straw to rabbit': 'tick won 2.6',
    'drag glass to eagle, drag straw to rabbit': 'tick won 2.6',
    'tap eagle, see patience shown': 'click cross lost',
    'tap rabbit, see rabbit peeping, wait 0.7, drag straw to rabbit': 'click cross lost tick won 2.6',
    'tap frog, see careful shown': '',
    'drag rabbit 0 200, see patience shown, drag eagle 200 0, see eagle keen': '',
  },
  LevelSorn17_144: {
    'tap eagle, drag egg to man, drag eagle to man, see eagle flying, wait 1.6, see egg dancing':
      'click click tick won 3',
    'tap eagle, drag man to egg, see man at 120/-290, see tooSteep shown': 'click',
    'tap eagle, drag auntie to egg, see remark restless, press egg, see egg cosy, lift egg, see egg cold, see remark hugWanted':
      'click click cross lost',
    'tap eagle, drag eagle to man, see eagle standing, see remark cantLeave': 'click click',
    'tap eagle, drag egg to man, tap eagle, wait 0.3, see eagle at -26/62': 'click click cross lost',
    'tap eagle, drag egg 250 0': 'click cross lost',
    'tap man, see man dizzy': 'click cross lost',
  },
  LevelSorn17_145: {
    'sweep potato up 120, see potato turned': 'tick won 2',
    'sweep potato down 61': 'tick won 2',
    'sweep potato up 59, see potato hot, sweep potato left 200, see potato scorched': '',
    'drag -100/-100 via -80/-60 0/-45 80/-60 100/-100': '',
    'tap potato': 'click cross lost',
    'tap fire, see remark hotter': 'click cross lost',
    'drag fire 200 0, see remark hotter': '',
  },
  LevelSorn17_146: {
    'tap spares.0, tap spares.1, tap spares.2, tap spares.3, tap spares.4, tap spares.5, see cheeses.0 shown':
      'tick won 3',
    'tap sides.0, tap spares.0, tap spares.1, tap spares.2, tap spares.3, tap spares.4, see remark notYet, tap spares.5, see remark tooMany, tap sides.0':
      'tick won 3',
    'tap spares.0, see spares.0 taken, see count 点掉1根, tap reset, see spares.0 lying': 'click',
    'tap -229/-171': 'click cross lost',
  },
  LevelSorn17_147: {
    'tap 196/-85, see light shown, wait 1.2, see worker paid': 'click tick won 2.3',
    'drag plant -90 0, see plant at 88/-136, tap onSwitch': 'click tick won 2.3',
    'drag plant -90 0, drag onSwitch 0 -60': '',
    // By a leaf in front of the switch.
    'drag 200/-90 -90 0, see plant at 88/-136': '',
    'tap plant': '',
    'drag spareBulb to lamp, see remark bulbs': 'cross lost',
    'drag coil to flex, see remark wires': 'cross lost',
    'tap lamp': 'click cross lost',
  },
  LevelSorn17_148: {
    'drag santa to chimney, wait 0.3, see sootySanta shown, wait 1, see dog withKey': 'tick won 3',
    'drag santa to -30/-160, see dog barking': 'cross lost',
    // The attic window.
    'drag santa to 35/20': 'cross lost',
    // High above the chimney.
    'drag santa to 147/330': 'cross lost',
    'tap house': 'click cross lost',
    'tap santa': 'click cross lost',
    // The chimney, and the sky above it.
    'tap 147/110, see liftMe shown': 'click cross lost',
    'tap 147/205': '',
  },
  LevelSorn17_149: {
    'rub puppet 9 up, wait 1.2, see dress dancing': 'click tick won 2.4',
    'rub puppet 6 up, wait 0.9, see puppet limp, see remark tooFew, rub puppet 6 up': '',
    'drag puppet 0 -120': '',
    'rub grip 9 up': 'click tick won 2.4',
    'tap grip': '',
    'rub puppet 10, see remark noSwing': '',
    'shake, see remark phone': '',
    'tap speaker, see remark stiff': 'click cross lost',
    'tap puppet': 'click cross lost',
  },
  LevelSorn17_150: {
    'drag wedged 50 0, see wedged at 120/0, wait 1.3, see closeUp shutIn': 'tick won 2.6',
    'press others.0, pull others.0 100 100, drag wedged 50 0, lift others.0, see others.0 at 0/120': 'tick won 2.6',
    'drag wedged 18 0': 'tick won 2.6',
    'drag wedged 12 0, see remark tooNarrow': 'cross lost',
    'drag wedged 100 0, see remark tooBig': 'cross lost',
    'drag wedged 0 50, see remark tooBig': 'cross lost',
    'drag others.1 -50 0, see remark blocked': 'cross lost',
    'tap wedged': 'click cross lost',
  },
  LevelSorn17_151: {
    'tap p, see ring shown, wait 1.2, see deputy shown': 'click tick won 2.6',
    'see snore hidden, tap letters, see officer lost, see snore shown': 'click cross lost',
    'drag p to officer, rub p 4, see p asleep': '',
    'drag letters 60 0, see letters denying': '',
    'tilt over, see protest upsideDown': '',
  },
  LevelSorn17_152: {
    'tap locks.0, tap locks.1, drag doors.0 130 0, see remark thatsAll, drag doors.1 -130 0, see grandpa crying, wait 1.5, see grandma giving':
      'click click click click tick won 3',
    'tap locks.0, tap locks.1, drag doors.0 130 0, drag doors.1 -60 0': 'click click click click',
    'drag doors.0 130 0, see doors.0 at 60/65, see remark bolted': 'click',
    'tap locks.0, drag doors.0 130 0, drag doors.1 -130 0, see remark bolted': 'click click click',
    'tap locks.0, drag doors.0 40 0, tap locks.0, see doors.0 unbolted': 'click click click',
    'circle locks.0 90, drag locks.1 60 -70, see doors.0 unbolted, see doors.1 unbolted': 'click click',
    'tap locks.0, tap doors.0': 'click click cross lost',
    'tap locks.0, drag doors.0 0 90, see doors.0 at 60/65': 'click click',
    'tap grandpa, see grandpa caught, see remark sweets': '',
  },
  LevelSorn17_153: {
    'shake, wait 0.3, see die six': 'tick won 2',
    'tilt 2/-1/0 0.05': '',
    'rub -160/-280 8, see remark tease': '',
    'tap die 2, wait 1.3, see remark tease': 'click cross lost',
    'drag plane 0 200, see girl pouting': '',
    'tap track, see girl pouting': '',
    'tap -160/-280, see remark tease': '',
    // Jolts during a finger's roll don't start another.
    'tap die, shake': 'click cross lost',
    'drag die 60 0': 'click cross lost',
  },
  LevelSorn17_154: {
    'see working hidden, type result 9, see working shown, wait 1.3, see owl full': 'tick won 3',
    'type result 15, see owl dizzy': 'cross lost',
  },
  LevelSorn17_155: {
    'hold eyes 1.6, see man covering, see woman done, wait 1.4, see remark onBirthday': 'click tick won 3',
    'hold eyes 0.6, wait 0.1, see man peeping, see remark notYet': 'click cross lost',
    'tap eyes, see remark notYet': 'click cross lost',
    'press eyes, pull eyes 0 200, wait 1.6, lift eyes': '',
    'drag curtain to woman, see remark sheer': 'cross lost',
    'hold -135/100 1.6': 'click cross lost',
    // His mouth.
    'hold 85/-285 1.6, see remark dontLook': 'click cross lost',
    'tap -134/-75': 'click cross lost',
  },
  LevelSorn17_156: {
    'tilt over, wait 1.2, drag cellKey to lock, see sheep free, wait 1.8, see wolf trapped': 'tick won 3',
    'drag 140/-345 to lock, see remark nailedDown, see cellKey at 140/-345': '',
    'tilt over, wait 1.2, tilt upright, wait 1, see remark backIn, see cellKey at 140/-345': '',
    'tilt over, wait 1.2, drag cellKey 0 250, wait 0.3, see cellKey at 140/-210, drag cellKey to lock':
      'cross lost tick won 3',
    'tilt left, see remark slides': '',
    'tap lock, see sheep dizzy': 'click cross lost',
    'drag hammer to lock, see remark onlyAToy': 'cross lost',
    'drag waterPistol to bucket, see remark sinks': 'cross lost',
    'shake, see remark slides, tilt over, wait 1.2, drag cellKey to lock': 'tick won 3',
  },
  LevelSorn17_157: {
    'tilt over, wait 0.2, see pet dog': 'tick won 3.3',
    'tilt left, see meow shown': '',
    'circle pet 160, see meow shown, see pet cat': 'click cross lost',
    'drag pet 180 0, see pet cat': 'click cross lost',
    'tap pet, see meow shown, wait 0.6, see meow hidden': 'click cross lost',
    'tap owner, see monkey laughing': '',
    'tap basketFront, see meow shown': 'click cross lost',
  },
  LevelSorn17_158: {
    'tap fingers.0, tap fingers.3, tap fingers.4, see crab inLove': 'click click click tick won',
    'tap fingers.0, see remark four, tap fingers.3, see remark almost': 'click click',
    'drag cup to boy, see crab inLove, see remark likeMe': '',
    'tap fingers.1, tap fingers.2, tap fingers.3, tap fingers.4, see remark praise': 'click click click click',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_159: {
    'drag arrow to gap, tap car, wait 1.7, see car at 121/-152, wait 1.2, see duck cashing': 'click tick won 2.8',
    'tap car, wait 0.7, see splash shown, wait 0.2, see car at -121/-290': 'click cross lost',
    'drag arrow 0 -60, see arrow at 0/280': '',
    'drag car to star, see remark sideways': '',
    'drag arrow to gap, tap arrow, wait 0.3, see arrow at 0/280, tap car': 'click cross lost',
  },
  LevelSorn17_160: {
    'type month 1, see page 1月, wait 1.9, see bear alarmed': 'tick won 3',
    'tap bear, see bear asleep, wait 1.6, see bear yawning, type month 3, see remark alarm': 'cross lost',
    'date 2026-05-15, see page 12月, type month 12, see remark oldPage, type month 5': 'cross lost tick won 3',
    'drag pillow 0 120, see alarmClock shown, see remark hush, wait 1, see pillow at 110/-175': '',
    'tap pillow, see remark hush': '',
  },
};
