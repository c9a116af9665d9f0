import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_39: {
    'drag cloud2 180 0, see boy cool, wait 1.5, see sun cool': 'click tick won 2.8',
    'drag sun to cloud2': '',
    'drag cloud2 60 0, wait 0.5, see cloud2 at -25/180, see boy dizzy': 'click cross lost',
    'drag cloud1 130 0, see cloud1 boiledAway': 'click cross lost',
    'drag -85/-195 0 -100, see boy dizzy': 'click cross lost',
    'drag umbrella to boy': 'click cross lost',
    'tap sun, see boy dizzy': 'click cross lost',
  },
};
