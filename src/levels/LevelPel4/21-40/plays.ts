import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_27: {
    'rub girl.face 14, see girl.face clean, see mum amazed, wait 1, see mum glad': 'tick won 2.4',
    'rub girl.face 4, wait 0.6, see tickles shown, wait 1.6, see girl.face painted': '',
    'tap girl.face, see roars shown': '',
    'tap mum': '',
    'press girl.face, tap girl': '',
    'drag photo to girl, see roars shown': '',
    'drag girl to mum, see roars shown': '',
  },
};
