import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_282: {
    // The left glass of water, where it shows above the medicine.
    'tap -128/-135, see fox beaten': 'click tick won',
    'tap medicine, see fox laughing, see tooBitter shown': 'click cross lost',
    'drag footBath -120 0, see tooSmelly shown, tap 150/-185': 'click cross lost click tick won',
  },
};
