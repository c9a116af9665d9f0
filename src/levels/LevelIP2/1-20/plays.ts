import type { LevelPlays } from '#plays';
import { plays as twins } from '../../LevelIP1/1-20/plays';

export const plays: LevelPlays = {
  LevelIP2_1: {
    'hold saucepan 1.6, see hand shown, see wolf puzzled, wait 1.1, see wolf salting': 'click tick won 2.4',
    'hold saucepan 1.3, see wolf drooling': 'click cross lost',
    // The table beside the pan.
    'hold 200/-190 1.6, see hand hidden': '',
    'drag saucepan 60 200, see hot shown, see hand hidden': 'click cross lost',
    'drag -104/-250 90 0, see words tugged': '',
    'hold wolf 1.6, see wolf drooling': 'click cross lost',
  },
  LevelIP2_2: {
    'drag 0/200 330 0, tap -70/-180, see treesWords shown, wait 1.5, see treesWords moving': 'click tick won 2.8',
    // The tree beside him.
    'drag 0/200 262 0, tap -200/80': '',
    'tap leftWolf, see leftWolf shrugging': 'click cross lost',
    'tap rightWolf, see rightWolf boxing, see headband shown': 'click cross lost',
    'drag rightWolf 300 0, see dizzyWolf hidden': '',
  },
  LevelIP2_3: {
    'drag zero 0 -150, see sheep flying': 'tick won 2.6',
    // Just below the display.
    'drag zero 0 -105': 'tick won 2.6',
    'drag zero 200 0': 'tick won 2.6',
    'rub zero 6': 'click cross lost',
    'drag zero -140 0': 'click cross lost',
    'tap zero': 'click cross lost',
    'tap sheep, see sheep pulling': 'click cross lost',
    'drag sheep 0 150, see remark shorn': '',
    'tap balloons, see sheep pulling': '',
  },
  LevelIP2_4: {
    'tap greasyPan, see bear scared, wait 1, see ghost scared': 'click click tick won 2.4',
    // What rises from the pan.
    'tap 35/-260': 'click click tick won 2.4',
    'tap -180/-215, see bear fond': 'click cross lost',
    'tap ghost, see bear laughing': 'click cross lost',
    'tap bear, see bearSays ticklish': 'click cross lost',
    'drag greasyPan to bear, see bearSays away': '',
  },
  LevelIP2_5: {
    'hold nose 1.6, see sheep awake, wait 0.8, see counted shown, wait 1.3, see hundredth shown': 'tick won 3',
    'hold nose 1.3, see says stuffed': 'click cross lost',
    // An eye.
    'hold -78/-66 1.6': 'click cross lost',
    'tap snore, see says stuffed': 'click cross lost',
    'hold -60/-35 1.6, see sheep snoring': 'click cross lost',
    'drag speaker to sheep, see sheep snoring, see says quiet': 'click cross lost',
    'drag cake to nose, see sheep dreaming, see says cake': 'click cross lost',
    'tap 150/-60': 'click cross lost',
    'drag zzz 60 0, see says mySnore': '',
    'shake, see says boat': '',
  },
  LevelIP2_16: twins.LevelIP1_16!,
  LevelIP2_17: twins.LevelIP1_17!,
  LevelIP2_18: twins.LevelIP1_18!,
  LevelIP2_19: twins.LevelIP1_19!,
  LevelIP2_20: twins.LevelIP1_20!,
};
