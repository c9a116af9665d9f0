import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKaIP2_1: {
    'drag 100/280 -250 0, tap culprit, see culprit found, wait 1.6, see excuse shown': 'click tick won 2.8',
  },
  LevelKaIP2_2: {
    'drag 100/-95 -230 0, tap hider, see hider found': 'click tick won 2.6',
    'tap 100/55, see whisper covered': 'click',
    // Its feet are still behind the sofa.
    'drag 100/-95 -80 0, tap 100/0, see whisper covered': 'click',
    'drag 100/-95 120 0, tap 100/0': 'click tick won 2.6',
    'tap 100/-65, see whisper covered': 'click',
    'tap 100/-150, see whisper covered': 'click cross lost',
    'drag 100/-95 -230 0, drag hider 0 100, see whisper pulled': '',
    'tap -44/-26, see tree found': '',
  },
  LevelKaIP2_3: {
    'drag leftRider to -165/-300, wait 1.1, drag rightRider to 165/-300, wait 2, see queue shown': 'tick won 3',
    'wait 1, press leftRider, press rightRider, pull leftRider 0 -450, pull rightRider 0 -450, lift leftRider':
      'tick won 3',
    'wait 1, drag thirdRider to leftSeat, wait 1.2, see thirdRider at -72/146': '',
    'wait 1.1, drag leftRider to -165/-300, drag rightRider 0 -200, see remark patience': '',
  },
  LevelKaIP2_4: {
    'drag box to frontRight, tap rascal, see rascal caught, wait 0.8, see twin shown': 'click tick won 2',
    // It reaches the hat from below.
    'drag box 120 90, tap rascal': 'click tick won 2',
    // It still hovers above the hat.
    'drag box 120 470': 'click cross lost',
  },
  LevelKaIP2_5: {
    'drag hat -200 80, see man surprised, wait 1.6, see second shown': 'tick won 2.9',
    // The brim still covers the chick.
    'drag hat 0 86': 'click cross lost',
  },
};
