import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_12: {
    'type input cd': 'tick won 2.6',
    'type input CD': 'tick won 2.6',
    'tap letters.2, tap letters.3, see input CD, tap 确定': 'tick won 2.6',
    'type input ok, see karaoke shown, see listener karaoke': 'cross lost',
    'type input AB, see listener deafened, wait 0.4, type input CD, see listener dancing': 'cross lost tick won 2.6',
  },
};
