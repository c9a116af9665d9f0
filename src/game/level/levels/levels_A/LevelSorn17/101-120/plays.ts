import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_101: {
    'drag video 0 330, tap next, see fox caught': 'click tick won',
    'tap video, see says watchMore': '',
    'tap share, see says shareMore': '',
    // The green corner that shows behind the video button.
    'tap -150/-368, see says watchMore': '',
  },
  LevelSorn17_102: {
    'drag hammer to crack, see crack open, see chip shown': 'tick won',
    'drag hammer to door, see says ironDoor': '',
    'drag gun to jailer, see jailer washed': '',
    'drag book to crack, see crack thin': '',
    'tap gun': 'click cross lost',
    'tap -125/0, see says ironDoor': 'click cross lost',
  },
  LevelSorn17_103: {
    'see circle hidden, tap circle, see circle shown, see clown foundOut': 'click tick won',
    'tap -158/85, see clown honking': 'click cross lost',
    'tap hat, see hat rabbit': 'click cross lost',
    'tap 0/-340': 'click cross lost',
  },
  LevelSorn17_104: {
    'drag saw to trunk, see tree felled, wait 1.2, see snail across': 'won tick',
    'drag saw to frog, see tree standing': '',
    'drag rope to trunk, see says noHands': '',
    'tap saw': 'click cross lost',
    'tap 0/-150': 'click cross lost',
  },
};
