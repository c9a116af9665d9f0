import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level2_4: {
    'drag balloons.2 to bear, see reading 45, wait 0.8, see reading 0, wait 1.2, see reading -5': 'tick won 3.4',
    'drag balloons.0 to bear, see reading 45': 'tick won 3.4',
    'drag bear to balloons.3, wait 1, see reading 0': 'tick won 3.4',
    'drag balloons.0 to 60/-330, see reading 55': '',
    'drag balloons.3 0 -50, see reading 55': '',
    'drag balloons.4 -10 -284, tap 125/-45, see refusal shown': '',
    'tap cap, see pullsUp shown, wait 0.5, see reading 55': '',
    'press cap, pull cap 0 120, see reading 56, lift cap, see pullsUp shown, wait 0.5, see reading 55': '',
    'drag dumbbell to bear, see reading 60, wait 1.5, see reading 55': '',
    'tap barbell, see bear lifting': 'cross lost',
    'tap barbell, tap dumbbell': 'cross lost cross lost',
    'tap balloons.1': 'cross lost',
    'tap scales, see groan shown, see reading 58, wait 1.2, see reading 55': '',
    'drag bear 0 -200, see refusal shown, see bear stubborn': '',
  },
  Level2_7: {
    'drag2 mountain 0 230, see monkey free, wait 1.5, see monkey enthroned': 'won 2.4',
    'drag2 mountain -240 0': 'won 2.4',
    'drag2 mountain 0 120, see mountain at 10/-20': '',
    'drag mountain 0 230, see mountain at 10/-20, see remark mocking': '',
    'tap mountain, see remark mocking': 'cross lost',
    'tap monkey, see monkey straining': 'cross lost',
  },
  Level2_10: {
    'drag 确定 0 -110, see piggyBank caught, type input 68, wait 2, see kid blinded': 'click tick won 3',
    'tap 确定, see piggyBank whistling': 'click cross lost',
    'type input 18': 'click cross lost',
    'type input 86': 'click cross lost',
  },
  Level2_13: {
    'tap paper 8, see paper folds8, type input 8, wait 1.5, see boy sprung': 'click tick won 2.4',
    'drag paper 0 -120, see number 1': '',
    'tap paper 9, see boy straining, wait 2, see paper folds0': '',
    'type input 80': 'click cross lost',
    'type input 7': 'click cross lost',
  },
  Level2_16: {
    'type input 15, see mouse proud': 'click tick won 2.8',
    'tap rabbit, see rabbitSays advice': '',
    'type input 5, see mouse collecting, see mouseSays tooFew, wait 1.6, see mouse drinking, see mouseSays traded':
      'click cross lost',
    'type input 51, see rabbitSays tooMany': 'click cross lost',
  },
  Level2_17: {
    'rub mainSpill 8, rub cover 8 up, wait 0.5, see mole shown': 'tick won 2.8',
    'tap cover, see giggle tickled': '',
    'rub mainSpill 3, wait 0.6, see remark urging, wait 1, rub mainSpill 3, see mainSpill shown': '',
    'tap painter, see painter keen': 'cross lost',
    'pinch mainSpill 60 140, see mainSpill shown': '',
    'drag barrel 0 90, see remark offering': '',
    'tap mainSpill 6, see mainSpill shown': '',
  },
};
