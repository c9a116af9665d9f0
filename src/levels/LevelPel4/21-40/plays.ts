import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_27: {
    'rub girl.face 14, see girl.face clean, see mum glad': 'tick won',
    'rub girl.face 4, see girl.face painted, see tickles shown': 'cross lost',
    'tap girl.face, see roars shown': 'cross lost',
    'tap mum': '',
    'press girl.face, tap girl': '',
  },
};
