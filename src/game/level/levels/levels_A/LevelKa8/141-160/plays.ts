import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_143: {
    'sweep hair up 60, see man proud': 'tick won 1.5',
    // Too slow: no step is longer than 8 units.
    'press hair, pull hair 0 8, pull hair 0 8, pull hair 0 8, lift hair, see plea lifted': '',
    'rub hair 8, see plea shown, see plea rubbed': '',
    'drag hair 0 -60': '',
    'drag glasses to face, see man dizzy': '',
    'tap man': 'cross lost',
  },
  LevelKa8_145: {
    // The slide starts between the torches.
    'drag 100/120 -200 0, tap strongTorch, see thief caught': 'tick won 1.55',
    'tap strongTorch, see whisper shown': 'cross lost',
    'drag 100/120 -80 0, tap strongTorch': 'cross lost',
    'tap bigTorch, see cat woken': 'cross lost',
    'drag strongTorch -200 0, tap strongTorch': 'cross lost tick won 1.55',
  },
};
