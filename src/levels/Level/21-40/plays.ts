import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level_26: {
    'drag elevator 0 250, wait 2, see cat treated': 'won 3',
    'drag elevator 0 80, see elevator at -95/-285, drag elevator 0 250': 'cross won 3',
    'tap elevator': 'cross',
    'drag -95/200 0 -120': 'cross',
    'drag elevator 250 0': 'cross',
    'tap button_up, see ghost shown, wait 1.8, drag elevator 0 250': 'lost',
    'drag elevator 0 250, tap button_up': 'won 3',
    'tap cat, see whereIsIt shown': 'cross',
    'press elevator, tap button_up': 'cross',
    'press button_up, see button_up on, pull button_up 0 -300, lift button_up, see button_up off': '',
  },
  Level_36: {
    'press crocodile_eye, drag chicken_leg 0 -200, see crocodile crying, wait 1.8, see crocodile baffled': 'won 2.8',
    'drag chicken_leg 0 -200, see sees shown': 'lost',
    'press crocodile_eye, drag chicken_leg 0 -130': 'lost',
    'press crocodile_eye, press chicken_leg, pull chicken_leg 0 -200, lift crocodile_eye': 'lost',
  },
};
