import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_81: {
    'drag swan to flower, wait 1.6, see swan inLove, see swan at 90/-278, see flower kissing': 'tick won 2.2',
    'drag flower to swan, wait 1.6, see flower at -85/-275, see swan at 90/-278': 'tick won 2.2',
    'drag sun to flower, see sun dizzy': 'cross lost',
    'drag house to swan, see grandma shown': 'cross lost',
    'drag swan 30 -90': 'cross lost',
    'drag flower 0 80': 'cross lost',
    'drag swan 0 -150, wait 1.6': 'tick won 2.2',
    // Into the sunshine, over the house.
    'drag flower to 110/200, see swan puzzled': 'cross lost',
    // At the shore behind its neck.
    'drag -20/150 40 0': '',
    'drag -90/150 to -60/60': 'cross lost',
  },
  LevelKa9_82: {
    'shake, see bear snowedIn, tap grab, wait 2.1': 'tick won 2.8',
    'tap grab, tap grab, wait 1.2, see bear teasing': 'cross lost',
    'tap grab, shake, wait 2.2, see bear alert': 'cross lost',
    'rub snowGlobe 6, see bear snowedIn, wait 0.3, tap grab, wait 2.1': 'tick won 2.8',
    'tap 0/-60, see bear teasing': '',
    'tap 0/286, see bear teasing': '',
    'shake, wait 0.3, tap 0/-60, wait 2.1': 'tick won 2.8',
  },
  LevelKa9_83: {
    'press duckling, pull duckling to rocket, wait 0.8, see rocket at -85/212, see audience adoring, wait 2, see audience begging':
      'tick won 3.2',
    'drag duckling to stage, see audience dizzy, see duckling at -145/-330': 'cross lost',
    // Close to the rocket, but not in it.
    'drag duckling to audience': 'cross lost',
    'tap rocket, see duckling startled': 'cross lost',
    // Its tip, and the duck beside it.
    'tap 160/-78': 'cross lost',
    'tap 115/-105': '',
    'tap 85/-120': '',
  },
  LevelKa9_84: {
    'drag balloon to basket, wait 0.6, tap boy, see boy waving': 'tick won 3.2',
    'drag balloon to basket, tap boy, see boy eager': '',
    'drag boat to boy, see gurgle shown': 'cross lost',
    'tap boy, see boy crying': 'cross lost',
    'tap basket': 'cross lost',
    'drag balloon to boy, see slippery shown': 'cross lost',
    // Above his head, beside the basket.
    'drag balloon to -79/-151, see slippery shown': 'cross lost',
  },
  LevelKa9_85: {
    'tap lightSwitch, see bug glowing, see darkness shown, wait 1.2, see reader shown': 'tick won 2.6',
    'tap crown, see bug crowned, wait 1.5, see bug drab': 'cross lost',
    'tap ribbon, see bug wrapped': 'cross lost',
    'tap -135/235': 'cross lost',
    'tap 20/-75': 'cross lost',
  },
  LevelKa9_86: {
    'type tiles 过目不忘, see thought pun': 'click click click click tick won 2.8',
    'type tiles 鸡飞狗跳, see thought noBark': 'click click click click cross lost',
    'tap 狗, tap reset, type tiles 过目不忘': 'click click click click click tick won 2.8',
  },
  LevelKa9_87: {
    'tap ant, wait 0.6, see ant champion': 'tick won 2.2',
    'tap rabbit, tap rabbit, wait 0.7, see rabbit asleep': 'cross lost',
    'tap tortoise, wait 0.7, see tortoise spent, wait 1, see leaf hidden': 'cross lost',
  },
  LevelKa9_88: {
    'tap lower, see prices solved': 'tick won 3',
    'tap agent, see agent gleeful': '',
    'tap same, see agent gleeful': 'cross lost',
    'tap higher': 'cross lost',
  },
  LevelKa9_89: {
    'drag popper to balloons.3, see balloons.0 torn, see dog unaware': 'tick won 2.2',
    'drag candle to balloons.0, wait 0.6, see balloons.0 hidden, see candle at -85/110, wait 0.7, see balloons.0 shown, see candle at -190/-145':
      'cross lost',
    'drag popper 130 60': 'cross lost',
    'tap popper, see remark tooFar': 'cross lost',
    // The lower balloons are under it too.
    'drag feather to 0/265, see balloons.3 hidden, see balloons.0 shown': 'cross lost',
    'drag balloons.0 to feather, see balloons.0 hidden, wait 1.1, see balloons.0 shown, see balloons.0 at -85/110': '',
    // The tablecloth.
    'tap -90/-320': '',
    'drag candle to popper, see sneeze shown, see candle out': 'cross lost',
    'tap balloons.0, see dog startled': '',
    // Behind the tablecloth, above the popper.
    'drag balloons.0 to -85/-230': '',
    'drag balloons.3 to popper, wait 0.3, see dog unaware': 'tick won 2.2',
  },
  LevelKa9_90: {
    'tap sleeper, see sleeper honoured, see tiger asleep, wait 0.6, see crierWindow open': 'tick won 3',
    'tap crier, see crier busy': 'cross lost',
    'tap tiger, see loyal shown': '',
    'tap singer, tap sleeper, wait 1.4, see tiger at 0/-300': 'cross lost tick won 3',
  },
  LevelKa9_91: {
    'drag goldenBall to flatBall, tap player, wait 0.6, see keeper fallen': 'tick won 2.2',
    'drag flatBall to goldenBall, tap player': 'tick won 2.2',
    'drag goldenBall to flatBall, tap goldenBall': '',
    'tap player, wait 0.6, see keeper laughing, see flatBall at 15/-315': 'cross lost',
    // Swapped while the flat one is in the air.
    'tap player, wait 0.1, drag flatBall to goldenBall, wait 1, see flatBall at -175/-220, tap player':
      'cross lost tick won 2.2',
    'drag goldenBall to goal': 'cross lost',
    // Above the flat ball.
    'drag goldenBall to 80/-216': 'cross lost',
    'drag flatBall to goal, see hiss shown': 'cross lost',
  },
  LevelKa9_92: {
    'drag cloud -220 0, wait 2, see rabbit free': 'tick won 2.6',
    'drag 120/325 -220 0, wait 2, see sun at 120/255': 'tick won 2.6',
    'drag 120/325 -40 0': '',
    'tap 120/325': '',
    'drag cloud 30 0, see sun asleep': 'cross lost',
    // Just below the sun's rays, at one side.
    'drag cloud to 0/130': 'tick won 2.6',
    'drag cloud to 20/170': 'cross lost',
    'drag stone to dome, see rabbit dizzy': 'cross lost',
    'drag dome 0 200, see dome at -88/-218, see rabbit pushing': '',
  },
  LevelKa9_93: {
    'drag strayFish to cat, see angler inLove': 'tick won 2.2',
    'tap swimmers.0 2, see angler splashed, see slippery shown': 'cross lost',
    'drag strayFish 0 -250': 'cross lost',
    // Into the river, under the rod.
    'drag strayFish to 40/-240': 'cross lost',
    'drag hook to swimmers.1, see swimmers.1 teasing, see angler splashed': '',
    'tap cat': 'cross lost',
    'tap strayFish': 'cross lost',
  },
  LevelKa9_94: {
    'tap directorWord, see lion begging, see director shown': 'tick won 2.6',
    'tap lion, see lion cowed': 'cross lost',
    'tap lion, wait 3, tap gate, see lookout shown': 'cross lost',
    'drag tiger 0 200, see tiger at 135/-330': 'cross lost',
  },
  LevelKa9_95: {
    'type weaselCount 5, type chickCount 0, see cage revealed': 'click click click click click click tick won 2',
    'type weaselCount 5, type chickCount 5': 'click click click click click click cross lost',
    'type weaselCount 5, tap 清除, type chickCount 0': 'click click click click click click click cross lost',
    'drag cloth 0 -80, see cage grumbling': '',
  },
  LevelKa9_96: {
    'drag helmet to lambHead, wait 0.8, see wolf curly': 'tick won 3.2',
    'drag helmet to lamb': 'tick won 3.2',
    'tap lamb, see wolf laughing': 'cross lost',
    'drag wolf to lamb, see remark noShield': 'cross lost',
    'drag helmet 0 200': 'cross lost',
    // Between the two.
    'drag helmet to 0/-50': 'cross lost',
    'drag helmet -95 -16': 'cross lost',
    'tap thrower, see thrower cheering': '',
  },
  LevelKa9_97: {
    'tilt over, see man upended': 'tick won 3',
    'tilt left, see bat delighted': '',
    'drag 50/0 0 -120, see man straining': 'cross lost',
    'circle man 160': 'cross lost',
  },
  LevelKa9_98: {
    'hold outlet 1.6, wait 0.4, see flower blooming, see hose spraying': 'tick won 2.5',
    'hold outlet 1.4, see hose spurting, wait 1, see hose trickling': 'cross lost',
    'hold pipe 2, see whoWasThat shown, see frog soapy': 'cross lost',
    'press outlet, pull outlet to flower, wait 1.6': 'tick won 2.5',
    'tap valve, see hose blocked, see whoWasThat shown, hold outlet 1.6': 'tick won 2.5',
    'tap flower': 'cross lost',
    'hold outlet 0.8, hold outlet 1': 'cross lost cross lost',
    // The village, above and below the hose.
    'tap -130/-110': '',
    'tap -130/-320': '',
  },
  LevelKa9_99: {
    'drag goSign to stopSign, see stopSign at -102/260, see blueCar happy': 'tick won 2.8',
    'drag stopSign to goSign, see goSign at 102/10': 'tick won 2.8',
    'drag stopSign -90 0': 'cross lost',
    'tap blueCar, see blueCar refusing': 'cross lost',
    'drag goSign 20 0, see redCar woken': 'cross lost',
    'tap trafficLight, see blueCar refusing': '',
  },
  LevelKa9_100: {
    'drag glasses to eyes, see girl shocked, see wolf blurry, wait 1.6, see wolf charmed': 'tick won 2.6',
    'tap wolf, see remark fluffy': 'cross lost',
    // Between the two, and below her chin.
    'drag glasses to 40/-200, see wolfSays longSighted': 'cross lost',
    'drag glasses to -85/-285': 'cross lost',
  },
};
