import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_100: {
    'type input 11, see gunner cheering, wait 1, see complaint shown': 'click tick won 2.2',
    'type input 10, see gunner startled, see bang shown, see input 10': 'click cross lost',
  },
};
