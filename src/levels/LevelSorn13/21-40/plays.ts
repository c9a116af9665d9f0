import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_39: {
    'drag cloud2 180 0, see boy cool, wait 1.5, see sun cool': 'click tick won 2.8',
    'drag sun to cloud2, see boy cool': 'click tick won 2.8',
    'drag cloud2 60 0, wait 0.5, see cloud2 at -25/180, see boy dizzy': 'click cross lost',
    'drag cloud1 to sun, see cloud1 boiledAway': 'click cross lost',
    'drag sun 0 -200, see sun steaming': 'click cross lost',
    'drag -210/-325 100 100, see boy dizzy': '',
    'drag umbrella to boy': 'click cross lost',
    'tap sun, see boy dizzy': 'click cross lost',
  },
};
