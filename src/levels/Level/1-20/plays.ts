import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level_13: {
    'tilt over, wait 1.1, see grandma glad, wait 1.6, see family shown': 'won 3',
    'tap pane, see outside shown': 'cross lost',
    'circle blessing 170, see fromBelow shown, tilt over': 'cross lost won 3',
    'tilt 0/0.95/0': '',
    'drag latch 0 -80, see window open': 'cross lost',
    'tap latch, see window open, see grandma freezing, wait 0.6, see nearly shown, tilt over': 'cross lost won 3',
    'tilt over 0.2, tap pane': 'won 3',
    'press latch, tap pane, lift latch': 'cross lost cross lost',
  },
  Level_19: {
    'tap itemButton.1, see confession shown': 'tick won 2.4',
    'tap itemButton.2, see mouse chewing, see verdict noMoon': 'cross lost',
    'press itemButton.0, tap itemButton.1': '',
    'drag itemButton.1 to mouse, see mouse hungry': '',
    'tap mouse, see mouse hungry': '',
  },
};
