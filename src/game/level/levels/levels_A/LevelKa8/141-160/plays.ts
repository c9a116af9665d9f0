import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_143: {
    'sweep hair up 60': 'tick won 1.5',
    'drag hair 0 -60': '',
    // The man, below his hair.
    'tap 0/-120': 'cross lost',
  },
  LevelKa8_145: {
    // The slide starts between the torches.
    'drag 0/90 -230 0, tap strongTorch': 'tick won 1.55',
    'tap strongTorch': 'cross lost',
    'drag weakTorches.1 -80 0, drag 0/90 -150 0, tap strongTorch': 'cross lost tick won 1.55',
  },
};
