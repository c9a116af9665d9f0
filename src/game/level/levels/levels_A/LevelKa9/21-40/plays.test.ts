import { plays } from '#plays';

plays({
  LevelKa9_37: {
    'tap balloon, tap giraffe, wait 1': 'tick won 1.5',
    'tap giraffe': 'cross lost',
  },
});
