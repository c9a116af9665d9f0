import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_71: {
    'drag ticks.0 to people.0, drag crosses.0 to people.1, drag crosses.1 to people.2, drag crosses.2 to people.3':
      'tick won',
    'drag crosses.0 to people.0, drag ticks.0 to people.1, drag crosses.1 to people.2, drag crosses.2 to people.3, drag ticks.0 to people.0':
      'cross lost tick won',
    'drag ticks.0 to people.0': '',
    'drag ticks.0 0 -80, see ticks.0 at -156/-320': 'click cross lost',
    'tap people.0': 'click cross lost',
  },
};
