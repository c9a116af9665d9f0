import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_11: {
    'drag hat 240 0, wait 0.5, see hat hidden, see rabbit pleased': 'tick won 1.5',
    'drag hat -240 -100, wait 0.5': 'tick won 1.5',
    'drag hat 80 0, see magician puzzled, drag hat 80 0': 'cross lost cross lost',
    'drag wand to hat, see frog shown': '',
    'tap 0/120, see magician puzzled': 'cross lost',
  },
};
