import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_81: {
    'sweep hand up 80, see arm raised, drag sweets 0 -530, see face laughing': 'tick won 1.5',
    'sweep hand up 80, drag sweets 0 -250, drag sweets 0 -280': 'tick won 1.5',
    'sweep hand up 80, tap belly, see sweets hidden, see face laughing, wait 1.1, see arm lowered': 'click',
    'sweep hand up 80, drag sweets 0 -400': '',
    'tap belly, sweep hand up 80, wait 1.1, see arm raised, see sweets shown': 'click',
    'tap hand, see tooLow shown': 'click cross lost',
    'drag hand 0 -150, see tooLow shown': '',
    'drag hat 0 100': 'click cross lost',
  },
  LevelKa12_82: {
    'drag2 -30/0 -240 0, see tooLarge hidden, sweep curtain left 130, see boy found': 'tick won 1.5',
    'drag -30/0 -200 0, see tooLarge shown, see curtain hidden': '',
    'drag2 -30/0 -240 0, tap curtain, see nobody shown': 'click cross lost',
    'tap friends': 'click cross lost',
  },
  LevelKa12_83: {
    'press leftFrog, press rightFrog, see leftFrog under, see rightFrog under': 'tick won 1.5',
    'press leftFrog, wait 1, press rightFrog': 'tick won 1.5',
    'tap leftFrog, see leftFrog under, see rightFrog jeering': 'click cross lost',
    'tap 0/30': 'click cross lost',
    'drag feather to pool, see leftFrog laughing, wait 1.2, see laughter hidden': '',
    'drag feather 60 0, see laughter hidden': 'click cross lost',
    'drag stone to pool, see defiance shown': 'click cross lost',
  },
  LevelKa12_84: {
    'rub bell 14, see teacher waving': 'tick won 1.5',
    'rub bell 6, wait 0.6, see remark faint': 'click cross lost',
    'tap bell': 'click cross lost',
    'drag books.1 to teacher, see remark more': 'click cross lost',
    'drag books.1 to teacher, rub bell 14, wait 1, see lecture hidden': 'click cross lost tick won 1.5',
  },
  LevelKa12_85: {
    'drag keys.0 to keyholes.0, drag keys.1 to keyholes.2, drag keys.2 to keyholes.1, tap tallest':
      'click tick won 1.5',
    'drag keys.0 to keyholes.0, drag keys.1 to keyholes.2, drag keys.2 to keyholes.1, tap short': 'click cross',
    'drag keys.2 to keyholes.1, tap tallest': 'click cross',
    'drag keys.0 to keyholes.1': 'click cross lost',
  },
  LevelKa12_86: {
    'tap mouth, see teacher laughing': 'click tick won 1.5',
    'tap chalk, see remark noChalk': 'click cross lost',
    'drag book to teacher': 'click cross lost',
    'tap -60/-130, see remark elsewhere': 'click cross lost',
  },
  LevelKa12_87: {
    'type answerField 王, tap okButton, see sum solved': 'click tick won 1.5',
    'drag hat to man, see hug shown, type answerField 王, tap okButton': 'click tick won 1.5',
    'type answerField 二, tap okButton': 'click cross lost',
    'drag book to man': 'click cross lost',
  },
  LevelKa12_88: {
    'drag brush to palette, see brush dipped, drag brush by tip via spots.0 spots.1 spots.3 spots.2, see cat awake':
      'tick won 1.5',
    'drag candle to fire, wait 0.3, see dim shown': '',
    'drag brush by tip to spots.0, see dry shown': 'click cross lost',
    'drag fire to candle, see dim shown': '',
    'tap candle': 'click cross lost',
  },
  LevelKa12_89: {
    'drag choice to dog, see dog singing': 'tick won 1.5',
    'wait 3.3, see boy standing': 'cross',
    'drag choice to teacher': 'click cross lost cross',
    'tap boy, see boy standing': 'click cross cross',
    'drag dog to boy': 'click cross lost cross',
  },
  LevelKa12_90: {
    'drag boy2 to girl1, see girl1 happy': 'tick won 1.5',
    'drag girl2 to boy1': 'tick won 1.5',
    'drag boy1 to boy2': 'click cross lost',
    'drag 45/150 212 0, wait 0.6, see highFive shown, wait 1.1, see teacher at 80/175': '',
  },
  LevelKa12_91: {
    'drag lady -150 0, see sister thrilled': 'tick won 1.5',
    'drag lady 110 0, see full shown': 'click cross lost',
    'drag boy 150 0, see boy shrugging': 'click cross lost',
    'tap auntie, see kid shown': 'click',
  },
  LevelKa12_92: {
    'drag stock.2 to girl, drag stock.0 to girl, wait 0.2, drag stock.1 to girl, see girl out': 'tick won 1.5',
    'drag sign 150 0, drag stock.2 to girl, see wish higher': '',
    'drag sign 150 0, drag stock.2 to friend, see girl reaching': 'click cross lost',
    'drag stock.2 0 30': 'click cross lost',
    'tap girl, see wish tooHigh': 'click cross lost',
    'drag girl 0 200, see girl reaching': '',
    'drag stock.0 to girl, wait 0.3, see stock.2 at -178/40': '',
  },
  LevelKa12_93: {
    'drag wateringCan to man, see splash shown, tap splash, see woman happy': 'click tick won 1.5',
    'drag wateringCan to man, drag splash to woman': 'click tick won 1.5',
    'drag wateringCan to daisies.3, see hisJob shown': 'click cross lost',
    'drag rose to woman, see withers shown': 'click cross lost',
    'drag sunflower to man, see man at 115/-60, wait 1.1, see man at -165/-60': '',
    'drag hibiscus to woman, see withers shown': '',
  },
  LevelKa12_94: {
    'tap firstGrip, wait 0.5, see teasing shown, drag fish to basket, see grandma happy': 'tick won 1.5',
    'drag basket to 60/-310, wait 0.3, see grandma happy': 'tick won 1.5',
    'drag basket 60 -60, wait 0.3, see basket at -85/-45': '',
    'drag firstGrip to basket, wait 0.5, drag fish 0 60': 'click cross lost',
    'tap rods.1, see teasing shown': 'click cross lost',
    'drag fullBasket to basket, see mine shown': '',
    'drag grandpa -120 0, see hug shown': '',
    'drag grandpa 0 -250, see hug hidden': 'click cross lost',
  },
  LevelKa12_95: {
    'drag sweets to brother, wait 0.2, see sister at 98/-268': 'tick won 1.5',
    'drag brother to sweets, wait 0.3, see brother happy': 'tick won 1.5',
    'drag sweets to cat': 'click cross lost',
    'tap rabbit, see rabbit refusing': 'click cross lost',
  },
  LevelKa12_96: {
    // She finds each stick too small, until it is the longest.
    'drag shortSticks.0 to shortSticks.1, see longerStick shown, drag shortSticks.2 to longerStick, drag longestStick to gourmet, see friend amazed':
      'click cross lost click cross lost tick won 1.5',
    'drag shortSticks.0 to shortSticks.2, drag longerStick to shortSticks.1, see wish thatOne':
      'click cross lost click cross lost',
    'drag shortSticks.0 to gourmet, see wish tooSmall': 'click cross lost',
    'drag snowball to friend, see friend snowy': '',
  },
  LevelKa12_97: {
    'drag singer 0 -60, see man found': 'tick won 1.5',
    'drag singer 0 60': '',
    'drag singer 90 0, see clerk squashed': '',
    'drag teeth to fingers, see man nipped, tap dad, see wonder shown': 'click',
    'tap singer, see singer posing': 'click cross lost',
    'drag camera 0 100, see remark keepStill': 'click cross lost',
  },
  LevelKa12_98: {
    'tap catapult, wait 1.2, see monkey delighted': 'click won 2.5 tick',
    'drag 190/-325 to monkey, wait 1.2, see monkey delighted': 'click won 2.5 tick',
    'tap monkey, see monkey refusing': 'click cross lost',
    'drag loaf 100 0, see remark heavy': 'click cross lost',
    'drag2 loaf 100 0, see remark noBread': 'click cross lost',
  },
  LevelKa12_99: {
    'drag lamps.0 155 0, see leftRobot charged, press leftRobot, press rightRobot, see leftRobot dancing':
      'tick won 1.5',
    'drag lamps.1 -140 0, tap rightRobot, see remark waitForMe': 'click cross lost',
    'press leftRobot, press rightRobot, lift leftRobot': 'click cross lost',
    'drag sweet to rightRobot, see remark noSweets': 'click cross lost',
  },
  LevelKa12_100: {
    'drag tractor to secondHouse, wait 0.6, see kitten shown': 'won 1.5 tick',
    'drag tractor to firstHouse, see teddies shown': 'click cross lost',
    'tap secondHouse': 'click cross lost',
    'drag secondBox 200 0, see mew blocked': '',
  },
};
