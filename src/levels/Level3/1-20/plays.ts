import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level3_7: {
    'drag tapes.0 0 240, drag tapes.1 0 -220, tap freeBay, wait 1.7, see car at freeBay': 'click tick won 3.4',
    'tap tapes.0, see refusal shown': 'cross lost',
    'drag tapes.0 0 240, tap -170/-80': 'cross lost',
    'drag tapes.0 60 0, see tapes.0 at -170/-50': '',
    'tap busBay': 'cross lost',
    'tap wetBay, wait 2.2, see car striped, see wetPaint shown': '',
    'tap wetBay, wait 0.2, tap 130/-20': 'cross lost',
    'drag tapes.0 0 240, drag tapes.1 0 -220, drag car to freeBay, see request shown': '',
    'drag tapes.0 0 240, drag tapes.1 0 -220, tap wetBay, wait 0.4, tap freeBay, wait 1.7, see car at freeBay':
      'click tick won 3.4',
    'tap parked.1, see firstCome shown': '',
  },
  Level3_9: {
    'drag mice.0 60 60, drag mice.1 60 60, drag mice.2 60 60, tap mice.1, wait 1.5, see tastiest shown':
      'click tick won 3.5',
    'tap mice.1, see advice shown': 'click cross lost',
    'drag mice.0 60 60, tap mice.0': 'click cross lost',
  },
  Level3_10: {
    'type pad 91': 'click tick won 3.2',
    'type pad 16, see miaow shown': 'click cross lost',
    'type pad 7, see raceNumber shown': 'click cross lost',
    'tap 0, tap 9, tap 1, tap OK': 'click tick won 3.2',
    'type pad 9100, see pad 910': 'click cross lost',
    'tap car, see miaow shown': '',
  },
};
