import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel3_9: {
    'drag hair to titleNinja, wait 2, see heads.2 permed': 'tick won 2.6',
    'drag titleNinja to hair': 'tick won 2.6',
    'drag hair to heads.1, see heads.1 unmasked, see hair at 0/-350': 'cross lost',
    'tap heads.0, see heads.0 unmasked': 'cross lost',
    'drag hair 0 120': '',
  },
};
