import { plays } from '#plays';

plays({
  LevelSorn17_244: {
    'drag brick to egg': 'won',
    'drag egg to brick': 'click cross lost',
    'drag egg 100 0, drag brick to egg': 'click cross lost won',
  },
  LevelSorn17_257: {
    'drag crowd -280 0': 'tick won',
    'drag crowd -120 0': '',
    'tap boy': 'click cross lost',
  },
});
