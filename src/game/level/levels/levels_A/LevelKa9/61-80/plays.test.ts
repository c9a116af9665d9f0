import { plays } from '#plays';

plays({
  LevelKa9_61: {
    'tap verb': 'tick won 1.5',
    'tap -64/-205': 'cross lost',
  },
  LevelKa9_73: {
    'drag flower_2_1 0 330': 'tick won 1.55',
    'drag flower_2_1 0 40': 'cross lost',
    'drag flower_3_1 0 330': 'cross lost',
  },
});
