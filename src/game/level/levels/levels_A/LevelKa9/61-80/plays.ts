import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_61: {
    'tap verb': 'tick won 1.5',
    'tap -64/-205': 'cross lost',
  },
  LevelKa9_69: {
    'drag vegetables.2 -130 0, drag vegetable_4 to mouth': 'tick won 1.5',
    'drag vegetables.0 to mouth': '',
    'tap dinosaur': 'cross lost',
  },
  LevelKa9_71: {
    'drag role 250 0': 'tick won 1.55',
    'drag sun to role': 'cross lost',
    'drag cloud -100 0': 'cross lost',
  },
  LevelKa9_73: {
    'drag real 0 330': 'tick won 1.55',
    'drag real 0 40': 'cross lost',
    'drag fakes.1 0 330': 'cross lost',
  },
  LevelKa9_78: {
    'drag mountain to orang_utans.2': 'tick won 1.55',
    'drag mountain 0 -60': 'cross lost',
    'tap orang_utans.1': 'cross lost',
  },
};
