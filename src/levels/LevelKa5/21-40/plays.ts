import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_30: {
    'drag ufo to 110/-60, wait 0.4, see light shown, see greeting shown': 'tick won 3',
    'drag ufo 100 0, drag planet to alien, tap planet': 'click cross lost',
    'tap alien, see taunt shown': '',
    'tap ufo': 'click cross lost',
    'tap stones.0': 'click cross lost',
    'drag stones.0 0 150, see passingBy shown': '',
    'tap snail, see snail out': '',
    'drag stones.2 0 90, see sun smug': '',
  },
};
