import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa1_21: {
    'type input 16, see owl amazed, wait 2, see owl caught': 'click tick won 3.4',
    'type input 12, see owl hooting, see advice hat': 'click cross lost',
  },
};
