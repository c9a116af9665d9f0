import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_27: {
    'rub girl.face 14, see girl.face clean, see mum amazed, wait 1, see mum glad': 'tick won 2.4',
    'rub girl.face 4, wait 0.6, see girlSays tickles, wait 1.6, see girl.face painted': 'cross lost',
    'tap girl.face, see girlSays roars': 'cross lost',
    'rub 0/-280 14': 'cross lost',
    'tap mum': '',
    'drag photo to girl.face': 'cross lost',
    'tap photo': '',
    'drag girl to mum, see girlSays roars': '',
  },
};
