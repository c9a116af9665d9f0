import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa3_79: {
    'drag tiles.0 to boxes.0, drag tiles.1 to boxes.1, drag tiles.2 to boxes.2, drag seed to pointPlace, tap ok':
      'click tick won 2.6',
    'drag seed to pointPlace, drag tiles.2 to boxes.0, drag tiles.1 to boxes.1, drag tiles.0 to boxes.2, tap ok, drag tiles.0 to boxes.0, tap ok':
      'click cross lost click tick won 2.6',
    'drag tiles.0 to boxes.0, drag tiles.1 to boxes.1, drag tiles.2 to boxes.2, tap ok, see remark shown':
      'click cross lost',
    'drag seed 60 20, drag tiles.0 0 -60': '',
    'drag tiles.0 to -240/0, see tiles.0 at boxes.0': '',
    // A finger that slides off the button hasn't pressed it.
    'drag ok 0 150': '',
  },
};
