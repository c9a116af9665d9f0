import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa4_5: {
    'drag2 crate 0 150, see farmer happy, wait 2.6, see eggs hatching': 'click click tick won 3.4',
    'press -80/-240, press 230/-240, pull -80/-240 0 100, lift 230/-240': 'click click tick won 3.4',
    'press -80/-240, press 230/-240, pull -80/-240 0 40, lift 230/-240': 'click click cross lost',
    'drag crate 0 200, wait 0.6, see eggs broken': 'click cross lost',
    'tap crate, wait 0.6, see eggs broken': 'click cross lost',
    'drag2 crate 0 15, wait 0.6, see eggs broken': 'click click cross lost',
  },
};
