import { plays } from '#plays';

plays({
  LevelSorn17_305: {
    'tap girl': 'click tick won',
    'tap pillows': 'click cross lost',
    'tap balance': 'click cross lost',
  },
});
