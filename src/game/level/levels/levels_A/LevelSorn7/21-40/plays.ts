import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_36: {
    'tap lastCharacter': 'click tick won',
    'tap lastCharacter, wait 0.9, tap sun, wait 0.2, see sun at -66/275': 'click tick won',
    'drag mooncakes.0 to face, drag mooncakes.1 to face, drag mooncakes.2 to face, wait 1, see fairy full': '',
    'drag sun to moon, see moon asleep': 'click cross lost',
    'drag mooncakes.0 0 100': 'click cross lost',
    'drag lastCharacter 0 -100': '',
    'tap fairy': 'click cross lost',
  },
};
