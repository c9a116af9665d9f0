import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_335: {
    'type input 8, see farFireflies shown': 'tick won',
    'type input 6': 'cross lost',
    'pinch grassView 120 300, see farFireflies shown': '',
    'press 250/-140, pull 250/-140 to grass, lift 250/-140, see grass mown': '',
  },
};
