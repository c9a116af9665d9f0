import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_277: {
    'drag 0/200 -300 0, tap dolls.2, see confetti shown': 'click tick won',
    'drag dolls.0 to dolls.1, see dolls.1 middle, drag 0/200 -250 0, drag dolls.1 to dolls.2, wait 0.2, tap dolls.2':
      'click tick won',
    'drag 0/200 -250 0, drag dolls.2 to dolls.1': 'click cross lost',
    'tap dolls.0, see remark shown': 'click click cross lost',
    'drag dolls.0 to dolls.1, wait 0.2, tap dolls.1': 'click click cross lost',
  },
};
