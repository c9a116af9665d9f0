import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa1_21: {
    'type input 16, see owl amazed': 'click tick won 1.55',
    'type input 12, see owl hooting, see advice hat': 'click cross lost',
  },
};
