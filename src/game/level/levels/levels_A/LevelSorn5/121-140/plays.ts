import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_122: {
    'tap kiss': 'click tick won',
    'drag kiss 0 200': 'click tick won',
    'tap answers.2': 'click cross lost',
  },
  LevelSorn5_140: {
    'drag2 stoneGrip 140 0, drag dress to girl': 'tick won',
    'drag stoneGrip 0 -200, tap girl': 'click cross lost',
    // Sliding the beach to the right brings the fire into view.
    'drag -200/200 300 0, drag fire to girl, drag 200/200 -300 0': '',
    'drag -200/200 300 0, drag fire 100 0': 'click cross lost',
  },
};
