import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1, see crown shown': 'tick won 1.5',
    'tap giraffe, see giraffe stretching': 'cross lost',
    'tap boy': 'cross lost',
  },
  LevelKa9_38: {
    'tap honey, wait 2.2, see bear eating, tap cub': 'tick won 1.5',
    'tap honey, wait 1.5, tap cub, see bear grumpy': 'tick won 1.5',
    'tap cubEar, see cub found': 'tick won 1.5',
    'tap bear, tap cubEar, wait 3, see bear grumpy': 'cross lost tick won 1.5',
    'tap bush, see bush mouse': '',
    'drag bear -200 0, wait 3, see refusal shown, tap honey, see refusal hidden': 'cross lost',
    'tap honey, wait 2.2, tap bear, see bear eating': 'cross lost',
  },
};
