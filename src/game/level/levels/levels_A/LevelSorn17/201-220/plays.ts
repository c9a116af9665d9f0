import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_201: {
    'drag middleLadder to longLadder, drag shortLadder to middleLadder, see cat happy': 'tick won',
    // A pile is dragged by any of its ladders, and either pile may be brought to the other.
    'drag shortLadder to middleLadder, drag shortLadder to longLadder': 'tick won',
    'drag longLadder to middleLadder, drag longLadder to shortLadder': 'tick won',
    'drag middleLadder to shortLadder, drag longLadder to shortLadder': 'tick won',
    'drag middleLadder to longLadder, drag shortLadder to longLadder': 'tick won',
    'drag middleLadder to longLadder, drag longLadder 0 150': '',
    'drag shortLadder -250 0': 'cross lost',
    'tap longLadder, see cat crying': 'click cross lost',
  },
  LevelSorn17_202: {
    'shake, see cola swollen, tap cola, wait 0.7, see cola hidden': 'click tick won',
    'tap leg, tap 100/-292, wait 1, see cola dizzy': 'click cross lost',
    'tap cola, shake, wait 1.5, see cola swollen, tap leg': 'click cross lost click tick won',
    shake: '',
  },
  LevelSorn17_203: {
    'type weight 15, wait 1, see sum shown': 'tick won 2.5',
    'type weight 8, see tooLight shown': 'cross lost',
    'drag frontWeight 0 150, see frontWeight at 153/62': '',
  },
  LevelSorn17_204: {
    'drag muteCross to mouth, see boyfriend asleep, see song hidden': 'tick won',
    'drag knob 0 -450, see knob at -188/-200, see louder shown': '',
    'drag muteCross to boyfriend': 'cross lost',
    'tap muteCross': 'click cross lost',
    'tap singer, see singer louder': 'click cross lost',
  },
  LevelSorn17_205: {
    'drag cup 0 150, tap 大于9, see grandpa laughing': 'click tick won',
    'tap 大于9, see noGuessing shown': 'click cross lost',
    'drag cup 0 150, tap 小于等于9, see countAgain shown': 'click cross lost',
    'drag cup 0 150, drag cup 0 -200, tap 大于9': 'click cross lost',
    'tap cup': 'click cross lost',
  },
};
