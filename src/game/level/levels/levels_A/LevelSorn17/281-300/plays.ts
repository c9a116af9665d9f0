import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_281: {
    'drag props.1 60 0, see house collapsed, see mushroom found': 'tick won',
    'drag props.0 90 0, see house standing': 'cross lost',
    'tap walls, see crow startled': 'click cross lost',
  },
  LevelSorn17_282: {
    // The left glass of water, where it shows above the medicine.
    'tap -128/-135, see fox beaten': 'click tick won',
    'tap medicine, see fox laughing, see tooBitter shown': 'click cross lost',
    'drag footBath -120 0, see tooSmelly shown, tap 150/-185': 'click cross lost click tick won',
  },
  LevelSorn17_283: {
    'tap 两个半小时, see sum shown': 'click tick won',
    'tap 65分钟, see remark tooSlow, tap 无法确定, see remark unsure': 'click cross lost click cross lost',
  },
  LevelSorn17_284: {
    'drag whiteKey to chest, see chest open': 'tick won',
    'drag whiteKey 0 -40': 'cross lost',
    'drag brightKeys.0 to chest, see stuck shown, see chest shut': 'cross lost',
  },
  LevelSorn17_285: {
    'drag glasses 0 160, see paint hazy, see glasses hidden': 'tick won',
    'drag glasses 30 0, see glasses at eyes': 'cross lost',
    'tap lady, see man caught': 'click cross lost',
    'drag man 0 -40': '',
  },
  LevelSorn17_286: {
    'drag leftWing 220 0, see teacher amazed': 'tick won',
    'drag rightWing -330 30, wait 0.75, see butterfly at 0/170': 'tick won',
    'drag leftWing 220 90, see leftWing at 70/80': 'cross lost',
    'tap heart, see fold at heart, see verdict lopsided': 'click cross lost',
  },
  LevelSorn17_287: {
    'tap bulb, see dark shown, see bulb off': 'click tick won',
    'tap 好美, see remark flattery, see lady cross': 'click cross lost',
  },
};
