import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_25: {
    'drag frontMonkey 0 240, tap gorilla, see gorilla caught': 'tick won 2',
    'drag frontMonkey 0 240, tap gorilla, wait 0.3, tap gorilla 3, wait 1.5, see branchMonkeys.1 at 0/160':
      'tick won 2 tick tick tick',
    // Put down close by, the monkey's box still lies over the gorilla's face.
    'drag frontMonkey 0 150, wait 0.5, tap -115/-200': 'tick won 2',
    // Put back, the monkey hides the gorilla again.
    'drag frontMonkey 0 240, drag frontMonkey 0 -240, wait 1, tap frontMonkey, see frontMonkey teasing':
      'cross lost cross lost',
    // The gorilla is in view, but the monkey has not been put down.
    'press frontMonkey, pull frontMonkey 0 240, tap gorilla': 'cross lost',
    'drag sideMonkey 0 150, see sideMonkey at 125/-200': 'cross lost',
    'tap frontMonkey, see frontMonkey teasing': 'cross lost',
  },
};
