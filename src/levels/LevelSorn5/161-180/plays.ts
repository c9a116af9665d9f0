import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_161: {
    'drag hair -20 130, see actress laughing, see actor surprised': 'won 2.8',
    'drag hair 60 0': 'click cross lost',
    // It hides his mouth.
    'drag hair 0 -160': 'click cross lost',
    'tap hair': 'click cross lost',
    'tap actor, wait 0.5, see remark isThatAll, wait 2, see actress ready': 'click cross lost',
    'tap 40/170': 'click cross lost',
    'drag actress 60 0, see remark notTicklish, see actress glancing': '',
    // In front of the mountain, and below it.
    'tap actress, see remark notTicklish': 'click cross lost',
    'tap 115/-170, see remark notTicklish': '',
  },
  LevelSorn5_163: {
    'drag 0/300 -200 0, tap boxes.3, see boxes.3 ring, wait 1, see groom proposing': 'click tick won 3',
    'tap boxes.1, see boxes.1 empty, see bride shocked': 'click cross lost',
    'drag 0/300 -300 0, tap groom': '',
    'drag2 poster 60 150, see bride shocked': '',
    'tap poster': 'click cross lost',
    'tap boxes.0, see counting shown': 'click cross lost',
  },
  LevelSorn5_165: {
    'drag hand 160 -60, see boy caught': 'tick won 2.6',
    // It still hides half of his mouth.
    'drag hand 87 0': 'click cross lost',
    'drag hand 0 -95': 'tick won 2.6',
    'tap hand, see snigger shown': 'click cross lost',
    'tap 0/60': 'click cross lost',
    'drag tissues to 0/-100, see ticklish shown': '',
  },
  LevelSorn5_166: {
    'pinch camera 380 100': 'click tick won 3.3',
    'pinch camera 380 300, see complaint shown': '',
    'drag photographer 0 -100, see photographer dazzled': '',
    'tap 0/65, see photographer dazzled': 'click cross lost',
    'tap 165/268, see photographer dazzled': 'click cross lost',
  },
  LevelSorn5_167: {
    'drag grip 0 -90, hold donkey 1.6, wait 1.6, see donkey munching, see farmer robbed': 'click tick won 1.6',
    'drag grip 0 -90, hold donkey 1.2, wait 1, see excuse tooWeak': 'click cross lost',
    'drag grip 0 -90, drag donkey -230 60': 'click cross lost',
    'drag grip 0 -90, drag grip 0 -90, see excuse flat': '',
    'hold donkey 1.6, wait 1, see excuse tooHigh': 'click cross lost',
    'drag grip 0 -90, drag grip 0 90, hold donkey 1.6, wait 1, see excuse tooHigh': 'click cross lost',
    'drag 10/110 to donkey, see excuse outOfReach': '',
    'tap socket': 'click cross lost',
  },
};
