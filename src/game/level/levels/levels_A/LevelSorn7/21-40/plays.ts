import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_36: {
    'tap title2': 'click tick won',
    'drag cake1 to girlCheckNode, drag cake2 to girlCheckNode, drag cake3 to girlCheckNode': '',
    'drag sun to moon': 'click cross lost',
    'drag cake1 0 100': 'click cross lost',
    'tap girl': 'click cross lost',
  },
};
