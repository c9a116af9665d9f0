import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_28: {
    'drag boyEyes 30 0, drag girlEyes -30 0, see people laughing': 'tick won',
    'drag girlEyes -30 0, drag boyEyes 30 0': 'tick won',
    'drag boyEyes 30 0': '',
    'tap girlEyes': 'click cross lost',
    'drag phoneGrip -120 -30, see people grumbling': 'click',
    'tap -110/230': 'click cross lost',
  },
  LevelSorn7_36: {
    'tap lastCharacter': 'click tick won',
    'tap lastCharacter, wait 0.9, tap sun, wait 0.2, see sun at -66/275': 'click tick won',
    'drag mooncakes.0 to face, drag mooncakes.1 to face, drag mooncakes.2 to face, wait 1, see fairy full': '',
    'drag sun to moon, see moon asleep': 'click cross lost',
    'drag mooncakes.0 0 100': 'click cross lost',
    'drag lastCharacter 0 -100': '',
    'tap fairy': 'click cross lost',
  },
  LevelSorn7_40: {
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, tap bow':
      'won 2.2 tick',
    'drag spareArrows.0 to bow, drag spareArrows.1 to bow, drag spareArrows.2 to bow, drag spareArrows.3 to bow, drag spareArrows.4 to bow, drag spareArrows.5 to bow, drag spareArrows.6 to bow, drag spareArrows.7 to bow, drag fairy to bow, tap bow, wait 0.6, see moon withFairy':
      'won 2.2 tick',
    'tap bow, wait 0.6, see suns.0 hidden, see suns.1 laughing, wait 1, see suns.0 shown': 'cross lost',
    'drag spareArrows.0 to bow, tap -130/-150': 'cross lost cross lost',
    'drag spareArrows.0 to suns.0': 'click cross lost',
    'tap suns.0': 'click cross lost',
  },
};
