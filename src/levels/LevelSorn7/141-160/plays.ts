import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_148: {
    'drag zipper 0 260, see tent shut, wait 1, see camper left': 'tick won 3',
    'drag zipper 0 19, see bird sneezing, wait 0.2, drag zipper 0 20': 'click cross lost tick won 3',
    // By the end of its tab.
    'drag -75/-295 0 250': 'tick won 3',
    'tap zipper': 'click cross lost',
    'drag peg to tent, see remark tooSmall': 'click cross lost',
    'drag headphones to bird, see remark colder': 'click cross lost',
    'press handle, pull handle by lens to lunch, see lunch shown, lift handle, see lunch hidden': 'click cross lost',
    // By the end of its handle.
    'drag -75/-425 0 150': 'click cross lost',
    'tap -46/-182, see bird sneezing': 'click cross lost',
    'tap tent': 'click cross lost',
    'drag scarf to bird, see remark blown, wait 3, see scarf at 156/-150, see remark draught': '',
    'tap scarf, see bird sneezing': 'click cross lost',
  },
};
