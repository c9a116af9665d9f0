import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_244: {
    'drag brick to egg, wait 0.5, see egg hatched': 'won',
    'drag egg to brick, see egg laughing': 'click cross lost',
    'tap egg, see tickles shown': 'click cross lost',
    'drag brick -200 0': 'click cross lost',
    'drag egg 100 0, drag brick to egg': 'click cross lost won',
  },
  LevelSorn17_257: {
    'drag crowd -220 0, see truth hidden, see emperor waving': 'tick won',
    'drag crowd -100 0, see truth shown': '',
    'tap parrot, see parrot squawking': 'click cross lost',
    'tap emperor, see emperor blushing': 'click cross lost',
    'tap crowd': 'click cross lost',
  },
  LevelSorn17_258: {
    'drag coldMug to hotMug, see hotMug warm, drag hotMug to baby': 'tick won',
    'drag hotMug to coldMug, see coldMug hidden, drag hotMug to baby': 'tick won',
    'drag hotMug to baby, see tooHot shown, see baby hot': '',
    'drag coldMug to baby, see tooCold shown, wait 0.3, see tooCold hidden': '',
    // A second drop shows the complaint for its full time again.
    'drag hotMug to baby, drag hotMug 20 0, see tooHot shown': '',
    'drag coldMug to hotMug, tap hotMug': '',
    'tap coldMug': 'click cross lost',
  },
  LevelSorn17_259: {
    'type eggCount 6, see baby cheering': 'tick won',
    'type eggCount 7, see hen shocked': 'cross lost',
    'tap hen, see hen laughing': '',
    'type eggCount 5, see hen puzzled': 'cross lost',
    'drag frontEggs.2 0 200, drag 0/50 0 150, see baby awake': '',
  },
  LevelSorn17_260: {
    'rub teeth 20, see teeth clean': 'click tick won',
    'rub teeth 13': 'click tick won',
    'rub teeth 12, see tooSoon shown, see stains.0 shown, rub teeth 12': '',
    'press teeth, pull teeth 40 0, pull teeth -60 0, pull teeth 60 0, see stains.0 hidden, see stains.1 shown': '',
    'tap teeth, see man wincing': 'click cross lost',
  },
};
