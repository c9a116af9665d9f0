import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn1_83: {
    'drag phone 160 0, drag line 0 150, see lamp on': 'click click tick won',
    'drag line 0 150, drag phone 160 0, see lamp on': 'click click tick won',
    'drag phone -110 200, drag line 0 150, see lamp on': 'click click tick won',
    'drag line 0 150, see lamp off, see knocked shown': 'click',
    'drag phone 160 0, drag line 0 150, drag line 0 -140, see lamp on': 'click click tick won',
    'press upperSocket': 'click cross lost',
    'tap phone': 'click cross lost',
  },
};
