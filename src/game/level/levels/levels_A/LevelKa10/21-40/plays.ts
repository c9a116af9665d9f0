import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_25: {
    'drag frontMonkey 0 240, tap gorilla, see gorilla caught': 'tick won 2',
    // The gorilla is in view, but the monkey has not been put down.
    'press frontMonkey, pull frontMonkey 0 240, tap gorilla': 'cross lost',
    'drag sideMonkey 0 150, see sideMonkey at 125/-200': 'cross lost',
    'tap frontMonkey, see frontMonkey teasing': 'cross lost',
  },
};
