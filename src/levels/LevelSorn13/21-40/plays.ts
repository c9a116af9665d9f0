import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_39: {
    'drag cloud2 to sun, wait 1.2, see boy cool, wait 1, see sun cool, wait 1.2, see boy hotAgain':
      'click tick won 4.4',
    'drag sun to cloud2, wait 1.5, see boy cool': 'click tick won 4.4',
    'drag cloud2 60 0, see boy dizzy': '',
    'drag cloud1 to sun, see cloud1 boiledAway': 'click cross lost',
    'drag sun 0 -200, see sun steaming': '',
    'drag -210/-325 100 100, see boy dizzy': '',
    'drag umbrella to boy': 'click cross lost',
    'tap sun, see boy dizzy': 'click cross lost',
  },
};
