import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP1_16: {
    'drag princess to egg, see princess brooding, wait 1, see egg hatched, see princess glad': 'won 2.2 tick',
    'drag princess 0 100': 'click cross lost',
    'tap egg, see brr shown': 'click cross lost',
    'drag egg to princess, see brr shown': '',
  },
  LevelIP1_17: {
    'drag bag to prince, see prince laden': 'tick won 2',
    'drag ring to prince, see prince shy': 'click cross lost',
    'drag chocolate to prince, see prince chewing': 'click cross lost',
    'tap bag': 'click cross lost',
    'drag bag 0 60, see bag lying': '',
    'drag bag to ring, see bag lying': '',
  },
  LevelIP1_18: {
    'tilt down, see princess giving': 'tick won',
    'drag curtain to princess, see princess scolding, tilt down': 'tick won',
    'drag curtain -60 0, see coverMe shown': 'click cross lost',
    'tap princess': 'click cross lost',
  },
  LevelIP1_19: {
    'drag careful to sign, see princess seated': 'tick won',
    'tap prince, see prince sneezing, drag careful to sign, wait 1, see princess seated': 'cross lost tick won',
    'tap prince, tap prince': 'cross lost',
    'drag careful 0 -80': '',
    'drag careful to prince, see prince sneezing': '',
    'drag princess -150 0, see absorbed shown': '',
    'tap stone': 'click cross lost',
  },
  LevelIP1_20: {
    'drag pear to lamp, see princess glad': 'tick won',
    'drag pear to princess': 'click cross lost',
    'drag water to lamp, see princess pouting': 'click cross lost',
    'tap lamp': '',
  },
};
