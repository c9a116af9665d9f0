import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_304: {
    'drag handkerchief to face, see wonder shown': 'tick won 3',
    'drag handkerchief to coat, wait 0.2, see woman shy': 'click cross lost',
    // One red cheek can still be seen.
    'drag handkerchief to 5/130': 'click cross lost',
    // Her eyes peep out over it.
    'drag handkerchief to -75/90': 'click cross lost',
    'press eraser, pull eraser to face, see woman redder, lift eraser': '',
    'rub eraser on coat 12, wait 0.3, see woman shy': '',
    'tap woman, see woman redder': 'click cross lost',
    'tap monkey, see woman redder': '',
    'drag face to handkerchief, see woman redder': '',
  },
  LevelSorn5_315: {
    'hold eyes 1.6, see dad waiting, wait 1.5, see mum cheering': 'tick won 2.4',
    'hold eyes 0.8, see dad peeking': 'click cross lost',
    'tap 215/60 5, see door shut': 'click click click click click',
    'tap 215/60': 'click cross lost',
    'tap mum': 'click cross lost',
    'drag mum -100 0, see noUse shown': '',
    'press eyes, pull eyes 5 0, see noUse hidden, wait 1.6': 'tick won 2.4',
  },
  LevelSorn5_316: {
    'drag shield to mouseDoor, wait 0.8, see sleeper shown': 'tick won 2.4',
    'drag shield to otherDoor': 'click cross lost',
    'drag man to mouseDoor, see mouse laughing': 'click cross lost',
    'drag scissors to mouseDoor, see mouseWords larger': 'click cross lost',
    'drag2 otherDoor -80 0, see hatch open': '',
    'drag otherDoor -80 0, see hatch shut': '',
    'tap mouseDoor': 'click cross lost',
    'drag mouseDoor 0 60, see mouse laughing': '',
    'drag shield -60 -60': 'click cross lost',
    'tap otherDoor, see snore shown': 'click cross lost',
  },
  LevelSorn5_319: {
    'drag bottles.0 to bottles.1, drag bottles.3 to bottles.2, see bottles.2 聪明乐观, tap bottles.1, tap bottles.2, tap synthesise, see girl shown, wait 0.6, see sidekick shown, wait 1.3, see sidekick flying':
      'click click click tick won 3',
    'tap bottles.0, tap bottles.1, tap synthesise, see boy shown, wait 1.5, see boy hidden': 'click click click',
    'tap bottles.0, see tally 优点 1/4, tap synthesise, wait 0.2, see tally 优点 0/4': 'click click',
    'tap bottles.0, tap bottles.1, tap bottles.2': 'click click click cross lost',
    'drag bottles.0 to bottles.1, drag bottles.2 to bottles.1, wait 0.2, tap bottles.1, see tally 优点 2/4':
      'cross lost click',
    'drag bottles.0 to domes.1': 'cross lost',
  },
};
