import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKaIP1_1: {
    'drag 100/280 -250 0, tap culprit, see culprit found, wait 1.6, see excuse shown': 'click tick won 2.8',
    'drag 245/-100 -200 0, see culprit away': '',
    'tap tallFriend, see notMe shown': 'click cross lost',
    'drag smallFriend 60 60': 'click cross lost',
  },
  LevelKaIP1_2: {
    'tap -22/64, see tree found': '',
    'drag cover -230 0, see hider hiding, see whisper shown, tap hider, wait 1.2, see cover laughing':
      'click tick won 2.6',
    'tap cover, see whisper covered': 'click cross lost',
    'tap -40/-80, see tree found': '',
    'drag cover -60 0, tap 138/20': 'click tick won 2.6',
    'drag cover -130 0, tap -46/-22': 'click cross lost',
    'tap tallFriend': 'click cross lost',
  },
  LevelKaIP1_3: {
    'drag leftRider to -165/-300, wait 1.1, drag rightRider to 165/-300, wait 1.1, see guests shown, wait 0.9, see queue shown':
      'tick won 3',
    'tap rightRider, see rightRider dizzy': 'cross lost',
    'tap thirdRider': 'cross lost',
    'wait 1, drag leftRider to rightSeat, wait 1.1, drag thirdRider to rightSeat, wait 1.1, tap thirdRider, wait 1.1, see thirdRider at 37/132':
      'cross lost',
    'drag thirdRider to leftSeat': '',
    'wait 1, drag thirdRider to -80/140, see remark none': '',
    'drag thirdRider to 0/60, see remark noSeat, see thirdRider dizzy': '',
    'tap 0/-40, see remark rooted, wait 1, tilt left, see leftRider dizzy': '',
    // Lifted straight up, off the plank.
    'drag leftRider to -165/-300, wait 1.1, drag rightRider 0 180': 'tick won 3',
    // Its head still touches the seat.
    'wait 1, drag leftRider -4 -197, wait 1.1, drag rightRider 0 -300': '',
  },
  LevelKaIP1_4: {
    'drag box to frontRight, see rascal lockedOut, tap rascal, see rascal caught, wait 2.4, see rascal housed':
      'click tick won 3.2',
    'tap rascal, wait 1.1, drag box to frontLeft, tap rascal': 'click cross click tick won 3.2',
    'drag box to frontRight, drag rascal 0 60, see rascal lockedOut': '',
    'drag box to rascal, see rascal laughing': 'click cross lost',
    'tap box': 'click cross lost',
    'tap backRight, see rascal laughing': '',
    // Below the free hole, and mostly over the mole's own.
    'drag box 120 115, drag box -20 265': 'click cross lost click cross lost',
  },
  LevelKaIP1_5: {
    'drag hat -200 80, see man surprised, wait 1.6, see second shown': 'tick won 2.9',
    'drag hat 20 0, wait 0.2, see hat at 80/100': 'click cross lost',
    'tap hat, see man tickled': 'click cross lost',
    'tap cabinet, see cabinet open, see notPeeping shown': 'click cross lost',
    'tap man': 'click cross lost',
    // It still covers half of the present.
    'drag hat -119 0': 'click cross lost',
  },
};
