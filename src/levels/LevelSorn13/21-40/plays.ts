import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_39: {
    'drag cloud2 to sun, wait 0.8, see boy hot, drag cloud2 to sun, see boy cool, wait 1, see sun cool':
      'click click tick won 2.6',
    'drag sun to cloud2, wait 0.8, drag sun to cloud2, wait 0.5, see boy cool': 'click click tick won 2.6',
    'drag cloud2 90 0': 'click cross lost',
    'drag cloud1 to sun': 'click cross lost',
    'drag umbrella to boy': 'click cross lost',
    'tap sun, see boy dizzy': 'click cross lost',
  },
};
