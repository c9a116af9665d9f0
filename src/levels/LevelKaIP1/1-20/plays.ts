import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKaIP1_1: {
    'drag 100/280 -250 0, tap culprit, see culprit found, wait 1.6, see excuse shown': 'click tick won 2.8',
    'tap tallFriend, see notMe shown': 'click cross lost',
    'drag smallFriend 60 60': 'click cross lost',
    'drag 100/280 -250 0, drag culprit -150 0, see culprit found': 'click tick won 2.8',
  },
  LevelKaIP1_2: {
    'drag cover -230 0, see hider found, wait 1.2, see cover laughing, wait 1.3, see cover seeking': 'tick won 3',
    'tap cover, see whisper shown': 'click cross lost',
    'tap tree, see tree found': '',
    'tap 80/60, see hider found': 'click tick won 3',
    'drag 100/40 0 90, see hider found': 'tick won 3',
    'drag cover 0 150': 'tick won 3',
    'drag cover 25 0, see whisper shown, wait 0.3, see hider hiding': '',
    'tap tallFriend': 'click cross lost',
  },
  LevelKaIP1_3: {
    'drag leftRider to -165/-300, wait 1.1, drag rightRider to 165/-300, wait 1.1, see guests shown, wait 0.9, see queue shown':
      'won 3 tick',
    'drag thirdRider to leftSeat': '',
    'drag thirdRider to 0/60, see remark noSeat, see thirdRider dizzy': '',
    'tap 0/-40, see remark rooted, wait 1, tilt left, see leftRider dizzy': '',
    'tap rightRider, wait 1.1, tap leftRider, wait 1.1, see guests shown': 'won 3 tick',
    'tap thirdRider': 'cross lost',
  },
  LevelKaIP1_4: {
    'drag box to frontRight, see rascal lockedOut, tap rascal, see rascal caught, wait 2.4, see rascal housed':
      'click tick won 3.2',
    'tap rascal, wait 1.1, drag box to frontLeft, tap rascal': 'click cross click tick won 3.2',
    'drag box to rascal, see rascal laughing': 'click cross lost',
    'drag box to frontRight, drag rascal 0 60, see rascal caught': 'tick won 3.2',
    'tap box': 'click cross lost',
  },
  LevelKaIP1_5: {
    'drag hat -130 60, drag smallHat -130 60, wait 1.6, see second shown': 'tick won 2.9',
    'tap hat, see man tickled, tap smallHat': 'tick won 2.9',
    'drag hat 20 0, wait 0.2, see hat at 80/100': '',
    'tap cabinet, see cabinet open, see notPeeping shown': 'click cross lost',
    'tap man': 'click cross lost',
    'drag man -200 0, see man shrugging': '',
  },
};
