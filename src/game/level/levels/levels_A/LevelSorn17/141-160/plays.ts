import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_141: {
    'tap corners.0, tap corners.1, tap corners.2, tap corners.3, tap corners.4, wait 1, see man at 0/-270': 'tick won',
    'tap corners.0, tap corners.1, tap corners.2, tap corners.3, see net shown': '',
    'tap spiders.0, tap 0/250, wait 1.05, see man wrapped, see corners.0 shown, wait 0.4, see man stuck':
      'click cross lost',
    'tap 58/322, see corners.0 shown': 'click cross lost',
    'drag man 0 -200, see sticky shown': '',
  },
  LevelSorn17_142: {
    'tap man, tap spider, wait 0.4, tap spider, wait 0.4, tap spider, wait 0.4, see spider stuck':
      'click click click click tick won',
    'tap spider, wait 0.4, tap spider, wait 0.4, tap spider, wait 0.8, see spider at -125/90':
      'click click click cross lost',
    'tap man 2, see man standing': 'click click',
    'tap man, tap spider 3': 'click click',
  },
  LevelSorn17_143: {
    'drag straw to rabbit, see rabbit breathing': 'tick won',
    'drag straw to eagle': 'cross lost',
    'tap eagle, see patience shown': 'click cross lost',
    'tap rabbit, see rabbit sinking, wait 0.7, drag straw to rabbit': 'click cross lost tick won',
    'tap frog, see careful shown': '',
  },
  LevelSorn17_144: {
    'tap eagle, drag egg to man, drag eagle to man, see eagle flying': 'click click tick won',
    'drag eagle to man, see remark brooding, see egg hidden': '',
    'tap eagle, drag eagle to man, see eagle standing': 'click',
    'tap eagle, drag egg to man, tap eagle, wait 0.3, see eagle at -26/62': 'click click cross lost',
    'tap eagle, drag egg 250 0': 'click cross lost',
    'tap man, see man slipping': 'click cross lost',
  },
  LevelSorn17_145: {
    'sweep aroundPotato up 120, see potato turned': 'tick won',
    'sweep aroundPotato down 61': 'tick won',
    'sweep aroundPotato up 59, sweep aroundPotato left 200, see potato hot': '',
    'tap aroundPotato': 'click cross lost',
    'tap fire, see remark hotter': 'click cross lost',
  },
};
