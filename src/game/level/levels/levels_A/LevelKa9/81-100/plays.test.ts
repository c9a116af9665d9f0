import { plays } from '#plays';

plays({
  LevelKa9_83: {
    'press duck, pull duck to fire': 'tick won 1.5',
    'drag duck 0 250': 'cross lost',
    'tap fire': 'cross lost',
  },
});
