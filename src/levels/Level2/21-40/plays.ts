import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level2_28: {
    'tap stand 4, wait 0.4, tap girl, wait 1.3, see ball at hoop, wait 0.8, see fans cheering':
      'click click tick won 2.6',
    'tap girl, wait 1.3, see girl glum': 'click cross lost',
    'drag girl to hoop, see remark tooHigh': '',
    'drag fans to stand, see fans cheering': '',
    'tap stand 3, tap girl': 'click cross lost',
    // The trees beside the pole.
    'tap 40/0 4, tap girl': 'click cross lost',
    'drag 148/180 to girl, tap 148/180, see remark goOn, tap stand 2, tap girl': 'click cross lost',
    'tap stand 4, wait 0.4, drag girl to hoop, wait 1.3, see ball at hoop': 'click click tick won 2.6',
    'tap stand 4, wait 0.4, drag girl 0 250': 'click',
  },
  Level2_29: {
    'tap plus, see darkness shown, wait 2.6, tap plus 6, see input 6, tap 确定':
      'click click click click click click click tick won',
    'tap plus 3, tap 确定, wait 2.6, see input 0': 'click click click cross lost',
    'hold plus 4, see input 0': 'click',
    'tap 确定': 'cross lost',
    'tap plus, wait 2.6, tap plus 5, tap 确定': 'click click click click click click cross lost',
  },
};
