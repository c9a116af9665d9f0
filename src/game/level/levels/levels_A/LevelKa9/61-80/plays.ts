import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_61: {
    'tap heart, see heart shown, see man glad': 'tick won 1.5',
    // The side that he feels himself.
    'tap -100/-120, see man tickled, see heart hidden': 'cross lost',
    // His belly, just below the heart.
    'tap -15/-215': 'cross lost',
  },
  LevelKa9_69: {
    'drag cabbage -130 0, drag meat to mouth, see crocodile weeping': 'tick won 1.5',
    'drag cabbage -130 0, drag meat to bird, see crocodile hungry': '',
    'drag cabbage to mouth, see crocodile disgusted, wait 0.5, drag meat to mouth, wait 1, see crocodile weeping':
      'tick won 1.5',
    'drag onion to mouth, see crocodile shaded': '',
    'drag chilli to mouth, see crocodile fiery, wait 1.2, see crocodile hungry': '',
    'tap crocodile, see crocodile tickled': 'cross lost',
  },
  LevelKa9_71: {
    'drag man 250 0, see man sunbathing': 'tick won 1.55',
    'drag man 60 0': 'cross lost',
    'drag sun to man, see man sneezing': 'cross lost',
  },
  LevelKa9_73: {
    'drag real 0 130, see real wilted': 'tick won 1.55',
    'drag real 0 30, see real fresh': 'cross lost',
    'drag fakes.2 0 160, see fakes.2 laughing': 'cross lost',
  },
  LevelKa9_78: {
    'drag mountain to monkeys.2, see monkeys.2 trapped, see monkeys.1 laughing': 'tick won 1.55',
    // Over two monkeys, the left one is caught.
    'drag mountain to 78/-250, see monkeys.1 trapped': 'tick won 1.55',
    'drag mountain 0 -200': 'cross lost',
    'tap monkeys.1, see monkeys.0 teasing': 'cross lost',
  },
};
