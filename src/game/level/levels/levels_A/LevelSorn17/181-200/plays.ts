import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_181: {
    'tap fingers.0, tap fingers.1, see boy cheering': 'click click tick won',
    'tap fingers.2, tap fingers.0, tap fingers.1, see boy puzzled, tap foldedFingers.2':
      'click click click click tick won',
    'tap fingers.0, tap fingers.3, tap fingers.4, see speech guessing': 'click click click',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_182: {
    'drag appleSkin 120 0, drag worm to hook, see fish inLove': 'tick won',
    'drag appleSkin 70 70, see worm hidden': '',
    'drag appleSkin 0 -90, drag worm to cat': 'cross lost',
    'tap appleSkin': 'click cross lost',
    'tap water, see taunt shown': 'click cross lost',
  },
  LevelSorn17_183: {
    'tilt left, see kid startled': 'tick won',
    'tilt -0.58/-0.8/0': 'tick won',
    'tilt -0.57/-0.8/0, tilt right, see balloon shown': '',
    'drag nail to balloon, see rebuke shown': '',
    'tap balloon': 'click cross lost',
  },
  LevelSorn17_184: {
    'tap matchWord, wait 0.7, see lights.3 lit': 'click tick won',
    'tap lights.0, see doubt shown': 'click cross lost',
    'drag matchWord 20 0': '',
  },
  LevelSorn17_185: {
    'type pieceCount 6, see moon cut': 'tick won 3.2',
    'type pieceCount 4, see notRound shown': 'cross lost',
    'type pieceCount 5, see notRound hidden': 'cross lost',
  },
  LevelSorn17_198: {
    'tap fingers.0, tap fingers.1, tap fingers.2, tap fingers.3, see boy cheering': 'click click click click tick won',
    'tap fingers.0, tap fingers.2, tap fingers.3, tap fingers.4, see objection shown': 'click click click click',
    'tap fingers.4, tap fingers.0, tap fingers.1, tap fingers.2, tap fingers.3, see boy puzzled, tap foldedFingers.4':
      'click click click click click click tick won',
    'tap boy': 'click cross lost',
  },
};
