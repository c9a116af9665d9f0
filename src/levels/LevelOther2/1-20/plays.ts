import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelOther2_6: {
    'tap tortoise, see lines.5 shown': 'click tick won 2',
    'tap dinosaur, see lines.5 hidden, see longAgo shown': 'click cross lost',
    'tap fairy, see onTheMoon shown': 'click cross lost',
    'drag tortoise 20 0': '',
  },
};
