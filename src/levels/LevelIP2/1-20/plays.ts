import type { LevelPlays } from '#plays';
import { plays as twins } from '../../LevelIP1/1-20/plays';

export const plays: LevelPlays = {
  LevelIP2_1: {
    'hold saucepan 1.1, see hand shown, see wolf puzzled': 'click tick won',
    'hold eyes 1.1, see hand shown': 'click tick won',
    'tap saucepan, see wolf drooling': 'click',
    'drag saucepan 60 200, see hot shown': 'click',
    'tap wolf, see wolf drooling': 'click cross lost',
    'hold saucepan 0.7, see wolf drooling': 'click',
  },
  LevelIP2_2: {
    'drag 0/200 330 0, tap dizzyWolf, see treesWords shown': 'click tick won 2',
    'tap leftWolf, see leftWolf shrugging': 'click cross lost',
    'drag rightWolf 300 0, see dizzyWolf hidden': '',
  },
  LevelIP2_3: {
    'drag zero 0 -150, see sheep flying': 'tick won',
    'drag zero -140 0, see sheep flying': 'tick won',
    'drag zero 180 0': 'tick won',
    'drag zero 0 -75': 'tick won',
    'rub zero 6, see sheep flying': 'tick won',
    'rub zero 3': '',
    'drag zero 60 0': 'click cross lost',
    'tap sheep, see sheep pulling': 'click cross lost',
    'drag sheep 0 150, see sheep pulling, see shorn shown': '',
    'drag -80/-340 0 200, see nothingLeft shown': '',
  },
  LevelIP2_4: {
    'tap greasyPan, see bear scared': 'click click tick won',
    'tap -180/-215, see bear fond': 'click cross lost',
    'tap ghost, see bear laughing': 'click cross lost',
    'drag greasyPan to bear, see bear scared': 'tick won',
    'drag greasyPan 60 0, wait 0.3, see rabbit at -76/-253': '',
  },
  LevelIP2_5: {
    'hold nose 1.6, see sheep awake, wait 0.8, see counted shown': 'tick won 2.6',
    'tap snore, wait 2, see sheep awake': 'click tick won 2.6',
    'tap -10/-50, see says bubble': 'click cross lost',
    'drag speaker to sheep, see sheep snoring': 'click cross lost',
    'drag cake to nose, see sheep dreaming': 'click cross lost',
    'tap 150/-60': 'click cross lost',
    'tap -80/-75, wait 1, tap 150/-60': 'click tick won 2.6',
    'drag zzz 60 0, see says mySnore': '',
    'shake, see says boat': '',
    'pinch nose 110 30, see sheep awake': 'tick won 2.6 click',
  },
  LevelIP2_16: twins.LevelIP1_16!,
  LevelIP2_17: twins.LevelIP1_17!,
  LevelIP2_18: twins.LevelIP1_18!,
  LevelIP2_19: twins.LevelIP1_19!,
  LevelIP2_20: twins.LevelIP1_20!,
};
