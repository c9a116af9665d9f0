import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_233: { 'tap answers.3': 'click tick won', 'tap answers.0': 'click cross lost' },
  LevelSorn17_237: {
    // The hammer, by the handle that sticks out.
    'drag -100/260 0 80': 'won tick',
    'drag phone 0 -200': 'cross lost',
    'tap plug': 'click cross lost',
  },
  LevelSorn17_238: {
    // The toe of the fallen shoe, at the edge of the screen.
    'drag -200/-236 200 0, tap fallenShoe': 'click tick won',
    'drag -200/-236 -40 0, tap -200/-236': 'click tick won',
    'tap -200/-236': 'click cross lost',
    'tap lowShoes.4': 'click cross lost',
  },
};
