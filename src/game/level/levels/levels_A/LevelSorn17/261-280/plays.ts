import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_261: {
    'tap strongman': 'click tick won',
    'tap elephant, see elephant lifted, wait 1.5, see elephant at -126/-356': 'click cross lost',
    'tap bus, wait 0.4, tap strongman, wait 0.4, see bus at 145/-362': 'click cross lost click tick won',
    'tap weights.1': 'click cross lost',
  },
  LevelSorn17_272: {
    'tap wallet, see wallet empty': 'click tick won',
    'tap jogger, see protest shown': 'click cross lost',
    'tap gear.1': 'click cross lost',
    'tap gear.1, wait 0.1, tap wallet, wait 1, see banknotes.1 at 20/-212': 'click cross lost click tick won',
  },
  LevelSorn17_274: {
    'drag cow to bull, see cow inLove': 'tick won',
    'drag bull to cow': 'tick won',
    'drag bull -60 0, see bull waiting': '',
    'tap cow, see cow mooing': 'click cross lost',
    'tap haystack, tap box': '',
  },
};
