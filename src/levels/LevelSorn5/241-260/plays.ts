import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_241: {
    'drag2 135/160 -375 0, see girl thrilled, wait 1.4, see returned shown, see noLitter shown': 'tick won 2.8',
    'drag2 poster 240 0, see girl complaining, drag2 180/160 150 0, see girl thrilled': 'tick won 2.8',
    'press 130/160, press -130/160, pull -130/160 380 0, lift -130/160, press 30/160, pull 30/160 230 0, lift 30/160, lift 130/160':
      'tick won 2.8',
    'drag2 poster 0 -400, see girl sweeping, wait 1, see poster at 0/160': '',
    'drag2 poster 0 200, see poster at 0/160, see girl complaining': '',
    'drag poster 220 0, see poster at 0/160, see girl tooWeak': '',
    'tap poster, see girl tooWeak': 'click cross lost',
    'drag2 20/-240 300 0, see fishTank amazed': '',
    'tap girl, see girl shrugging': 'click cross lost',
  },
  LevelSorn5_243: {
    'pinch nearPlot 100 240, tap nearDoor, see nearDoor open, drag bear to nearDoor, see nearHeart shown':
      'click tick won 2.8',
    'drag 0/300 200 0, drag 0/300 190 0, pinch farPlot 100 240, tap farDoor, drag bear to farDoor, see farHeart shown':
      'click tick won 2.8',
    'drag nearPlot 0 200, tap nearDoor': 'click cross lost',
    'drag bear to nearDoor, see tooSmall shown': 'click cross lost',
    'tap nearDoor': 'click cross lost',
    'pinch nearPlot 100 240, drag bear to nearDoor': 'click cross lost',
    'pinch nearPlot 100 130, tap nearDoor': 'click cross lost',
    'pinch nearPlot 100 240, tap nearDoor, drag bear 0 200': 'click click cross lost',
  },
  LevelSorn5_247: {
    'tap directStart, tap girlSpot, tap manSpot, see master overjoyed, wait 1, see stowaway shown':
      'click click tick won 2.4',
    'tap directStart, drag manSpot 0 160, tap girlSpot': 'click tick won 2.4',
    'tap directStart, tap girl, see girl denying': 'click cross lost',
    'tap directStart, tap manSpot, tap manSpot, see oneMore shown, drag 142/-50 -80 0': 'click click',
    'tap directStart, tap girlSpot, tap 142/-195, see oneMore shown': 'click click',
    'tap directStart, tap girlSpot, tap 142/-50, see oneMore shown': 'click click cross lost',
    'tap directStart, tap master': 'click cross lost',
    'tap directStart, tap gift, see gift open, see man denying': '',
  },
  LevelSorn5_248: {
    'tap directStart, drag man to door, wait 0.3, see man upstairs, see hisWords shown, wait 0.6, see bill shown':
      'click tick won 2.9',
    'tap directStart, drag man to girl': 'click',
    'tap directStart, drag girl to man, see invitation shown': '',
    'tap directStart, tap car, see car taken, wait 1.5, see car empty, see man shown': 'click cross lost',
    'tap directStart, tap man, see man hidden': 'click cross lost',
    'tap directStart, drag man 30 60, wait 0.2, see man at 165/-180': 'click',
    'tap directStart, tap -100/300': 'click cross lost',
    'tap directStart, drag man to car, see car taken, wait 1.5, see man shown': 'click click',
  },
  LevelSorn5_249: {
    'tap directStart, sweep bear up 60, see bear unmasked, see girl overjoyed': 'tick won 3',
    'tap directStart, drag bear to girl, see girl wondering, see bear slipping': '',
    'tap directStart, drag iceCream to girl, see girl refusing': 'click cross lost',
    'tap directStart, tap bear, see girl wondering': 'click cross lost',
    'tap directStart, drag gloom 250 0, see girl sighing, wait 0.5, see gloom at -145/165': '',
  },
  LevelSorn5_251: {
    'tap seat 5, see cockroach shown, see man hugging': 'click click click click click tick won 2.6',
    'rub seat 12': 'click cross lost',
    'tap seat 3, wait 0.8, see request shown': 'click click click cross lost',
    'drag woman to man, see man blushing': '',
    'tap heartBalloon': 'click cross lost',
    'tap poster': 'click cross lost',
  },
  LevelSorn5_253: {
    'press leftCandle, press rightCandle, wait 0.2, see crack party': 'tick won 2.8',
    'tap leftCandle, see leftFlame shown, wait 2.5, see rightTwin jealous, tap rightCandle, see leftFlame hidden':
      'cross lost cross lost',
    'drag leftCandle to rightCandle': 'cross lost',
    'tap icing': 'click cross lost',
    'tap 146/-128': '',
    'tap crack 5, see crack mouse': 'click click click click click',
    'tap -125/0, see leftTwin jealous': '',
  },
  LevelSorn5_255: {
    'drag rightSeat 0 200, tap glasses, see girl thrilled, see shark shown': 'click tick won 2.8',
    'tap 80/-402': 'click tick won 2.8',
    'drag sunglasses to girl, see girl inSunglasses, see powerCut shown': '',
    'tap couplesGlasses, see couple protesting': 'click cross lost',
    'tap projector 5, see darkness shown, see girl scared, tap 80/-402':
      'click click click click click click tick won 2.8',
    'tap rightSeat': 'click cross lost',
    'tap 110/-372': 'click tick won 2.8',
  },
  LevelSorn5_256: {
    'drag umbrella to girl, see umbrella open, see girl dry, wait 1.5, see couple amazed': 'tick won 2.6',
    'drag umbrella -240 -300, see umbrella at rainOnGirl': 'tick won 2.6',
    'drag umbrella 0 -60, wait 0.2, see umbrella at 192/430': '',
    'tap umbrella': '',
    'tap couple, see couple clinging': 'click cross lost',
    'drag poster to girl, see poster dry, see poster at -150/55': '',
    'drag2 poster to girl, see poster soggy, see remark paper': '',
    'tap poster': 'click cross lost',
    'tap -150/300': 'click cross lost',
    'drag girl to umbrella, see umbrella open, see girl dry': 'tick won 2.6',
    'drag girl to couple, see couple clinging': '',
  },
  LevelSorn5_258: {
    'rub lineGrip 16, see line hidden, see man across, see sentry lookingAway': 'tick won 3',
    'rub lineGrip 9, see chalkDust shown, see refusal goOn': '',
    'drag balloon to lineGrip, see man protesting': '',
    'tap lineGrip, see chalkDust shown': 'click cross lost',
    'drag man to friend, see man protesting': '',
    'drag2 sentry -260 0, see sentry hidden, see man hidden': 'click cross lost',
    'tap sign': 'click cross lost',
    'drag friend to man, see man protesting': '',
    'drag balloon to man, see man flying, see flyingCounts shown, see chalkDust shown': '',
  },
  LevelSorn5_260: {
    'drag coat to wardrobe, drag gloves to wardrobe, drag hat to wardrobe, drag girl -230 0, drag boots to wardrobe, drag scarf to wardrobe, wait 0.4, see coat at -116/118, wait 1, see catInHat shown':
      'tick won 2.8',
    'drag 108/-380 to inWardrobe, wait 0.4, see boots at -130/-48': '',
    'drag coat 50 0, wait 0.2, see coat at -165/-335': 'click cross lost',
    'tap girl, see girl giggling': 'click cross lost',
    'drag2 0/300 100 0, tap -200/-250, see man surprised': 'click cross lost',
    'drag collar to wardrobe, see collar awake, see noCollar shown, wait 3, see collar asleep': '',
  },
};
