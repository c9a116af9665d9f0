import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_241: {
    'drag2 135/160 -375 0, see girl thrilled': 'tick won',
    'drag2 poster 220 0, see girl complaining, drag2 130/160 110 0, see girl thrilled': 'tick won',
    'press 130/160, press -130/160, pull -130/160 380 0, lift -130/160, press 30/160, pull 30/160 230 0, lift 30/160, lift 130/160':
      'tick won',
    'drag2 poster 0 200, see girl thrilled': 'tick won',
    'drag2 poster 0 -220, see girl thrilled': 'tick won',
    'drag poster 250 0, see poster at 0/160, see girl tooWeak': '',
    'drag poster 250 0, drag poster 250 0, see girl thrilled': 'tick won',
    'tap poster': 'click cross lost',
    'drag2 20/-240 225 0, see fishTank amazed': '',
    'tap girl, see girl shrugging': 'click cross lost',
  },
  LevelSorn5_243: {
    'pinch nearPlot 100 240, tap nearDoor, see nearDoor open, drag bear to nearDoor, see nearHeart shown':
      'click tick won 1.8',
    'drag 0/300 200 0, drag 0/300 190 0, pinch farPlot 100 240, tap farDoor, drag bear to farDoor, see farHeart shown':
      'click tick won 1.8',
    'drag nearPlot 0 200, tap nearDoor, drag bear to nearDoor, see nearHeart shown': 'click tick won 1.8',
    'drag bear to nearDoor, see tooSmall shown': 'click cross lost',
    'tap nearDoor': 'click cross lost',
    'pinch nearPlot 100 240, drag bear to nearDoor': 'tick won 1.8',
    'pinch nearPlot 100 240, tap nearDoor, drag bear 60 0': 'click click cross lost',
  },
  LevelSorn5_247: {
    'tap directStart, tap girlSpot, tap manSpot, see master overjoyed': 'click click tick won',
    'tap directStart, tap manSpot, tap girlSpot': 'click click tick won',
    'tap directStart, drag manSpot 0 120, drag girlSpot 30 -120': 'click click tick won',
    'tap directStart, tap 142/-50, see girl denying': 'click cross lost',
    'tap directStart, tap master': 'click cross lost',
  },
  LevelSorn5_248: {
    'tap directStart, drag man to inHouse, wait 0.3, see man upstairs, see hisWords shown, wait 0.6, see bill shown':
      'click tick won 2.2',
    'tap directStart, drag man to girl': 'click tick won 2.2',
    'tap directStart, drag girl to man, see invitation shown': '',
    'tap directStart, tap car, see car taken, wait 1.5, see car empty, see man shown': 'click cross lost',
    'tap directStart, tap man, see man hidden': 'click',
    'tap directStart, drag man 30 60, wait 0.2, see man at 165/-180': 'click',
    'tap directStart, tap -100/300': 'click cross lost',
    'tap directStart, drag man to car, see car taken, wait 1.5, see man shown': 'click click',
    'tap directStart, drag man to 98/162, see man upstairs': 'click tick won 2.2',
  },
  LevelSorn5_249: {
    'tap directStart, sweep bear up 60, see bear unmasked, see girl overjoyed': 'tick won',
    'tap directStart, drag bear to girl, see girl wondering, see bear slipping': '',
    'tap directStart, drag iceCream to girl, see girl refusing': 'click cross lost',
    'tap directStart, tap bear': 'click cross lost',
    'tap directStart, drag gloom 250 0, see girl sighing': '',
  },
  LevelSorn5_251: {
    'tap seat 5, see cockroach shown, see man hugging': 'click click click click click tick won',
    'rub seat 12, see man hugging': 'tick won',
    'tap seat 3, wait 0.8, see request shown': 'click click click',
    'drag chair 0 260, see request shown': '',
    'drag woman to man, see man blushing': '',
    'tap heartBalloon': 'click cross lost',
    'tap poster': 'click cross lost',
  },
  LevelSorn5_253: {
    'press leftCandle, press rightCandle, wait 0.2, see crack party': 'tick won 2',
    'tap leftCandle, see leftFlame shown, wait 2.5, see rightTwin jealous, tap rightCandle, see leftFlame hidden':
      'cross lost cross lost',
    'tap leftCandle, wait 0.5, tap rightCandle, see leftFlame shown, see crack party': 'tick won 2',
    'tap cake': 'click cross lost',
    'tap crack 2, see crack mouse': 'click click',
  },
  LevelSorn5_255: {
    'tap 80/-340, see girl thrilled': 'click tick won',
    'drag girl to glasses, see girl thrilled': 'click tick won',
    'drag rightSeat 0 200, tap glasses, see girl thrilled, see shark shown': 'click tick won',
    'drag rightSeat 0 200, drag glasses to girl': 'click tick won',
    'tap 85/-408': 'click tick won',
    'drag sunglasses to girl, see girl inSunglasses': 'click cross lost',
    'tap couplesGlasses, see couple protesting': 'click cross lost',
    'tap projector 5, see darkness shown, see girl scared, tap 85/-408': 'click click click click click click tick won',
    'tap rightSeat': 'click cross lost',
  },
  LevelSorn5_256: {
    'drag umbrella to girl, see umbrella open, see girl dry': 'tick won',
    'drag umbrella -240 -300, see umbrella at rainOnGirl': 'tick won',
    'drag umbrella 0 -60, wait 0.2, see umbrella at 192/430': '',
    'tap umbrella': '',
    'tap couple, see couple clinging': 'click cross lost',
    'drag2 poster to girl, see poster soggy': '',
    'tap poster': 'click cross lost',
    'tap -150/300': 'click cross lost',
  },
  LevelSorn5_258: {
    'rub lineGrip 16, see line hidden, see man across': 'tick won',
    'drag lineGrip 0 -120, see line hidden': 'tick won',
    'rub lineGrip 5': 'tick won',
    'rub lineGrip 3, see chalkDust shown': '',
    'drag man to friend, see man protesting': '',
    'drag2 sentry -260 0, see sentry hidden, see man hidden': 'click cross lost',
    'tap sign': 'click cross lost',
  },
  LevelSorn5_260: {
    'drag coat to wardrobe, drag gloves to wardrobe, drag hat to wardrobe, drag girl -150 0, drag boots to wardrobe, drag scarf to wardrobe, wait 0.4, see coat at -116/118, wait 1, see man stored':
      'tick won 2.8',
    'drag coat 50 0, wait 0.2, see coat at -165/-335': 'click cross lost',
    'tap girl, see girl giggling': 'click cross lost',
    'drag2 0/300 100 0, tap -200/-250, see man surprised': 'click cross lost',
  },
};
