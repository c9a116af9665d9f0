import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap kiss': 'click tick won',
    'drag kiss 0 200': 'click tick won',
    'tap answers.2': 'click cross lost',
  },
  LevelSorn5_140: {
    // The second finger on the stone is at 0/-350.
    'press stoneGrip, press 0/-350, pull stoneGrip 0 -100, pull 0/-350 0 -100, lift stoneGrip, lift 0/-350, drag dress to girl':
      'tick won',
    'drag stoneGrip 0 -200, tap girl': 'click cross lost',
    // Sliding the beach to the right brings the fire into view.
    'drag 250/-100 200 0, drag fire to girl, drag 250/-100 -200 0': '',
    'drag 250/-100 200 0, drag fire 100 0': 'click cross lost',
  },
};
