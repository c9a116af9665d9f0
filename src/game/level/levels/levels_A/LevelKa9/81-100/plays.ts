import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_83: {
    'press duck, pull duck to fire': 'tick won 1.5',
    'drag duck 0 250': 'cross lost',
    'tap fire': 'cross lost',
  },
  LevelKa9_92: {
    'drag could -250 0, wait 2': 'tick won 1.5',
    'drag could 30 0': 'cross lost',
    'drag stone to glass_2': 'cross lost',
  },
};
