import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap iconCheckNode': 'click tick won',
    'drag iconCheckNode 0 200': 'click tick won',
    'tap bt3': 'click cross lost',
  },
  LevelSorn5_140: {
    'press stoneCheckNode, press 0/-350, pull stoneCheckNode 0 -100, pull 0/-350 0 -100, lift stoneCheckNode, lift 0/-350, drag clothes2 to girl':
      'tick won',
    'drag stoneCheckNode 0 -200, tap girl': 'click cross lost',
    'drag 250/-100 200 0, drag fire to girl, drag 250/-100 -200 0': '',
    'drag 250/-100 200 0, drag fire 100 0': 'click cross lost',
  },
};
