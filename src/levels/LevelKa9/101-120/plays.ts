import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_101: {
    'tap halfWord, see worms 半, tap 确定, see eater sick': 'click tick won 3.2',
    'type worms 1, see eater unmoved': 'click cross lost',
    'drag number 60 40, see remark tooHard': '',
    'tap halfWord, tap 清除, see worms 0, tap 确定': 'click click cross lost',
  },
  LevelKa9_102: {
    'tap window, see mirror lit, tap codeLock, type pad 7359, see cabinet open': 'tick won 3',
    'tap codeLock, type pad 1208, type pad 7359': 'cross lost tick won 3',
    'tap codeLock, tap 7, tap 3, tap closeButton, see pad hidden, tap codeLock, tap 5, tap 9, tap 确定': 'tick won 3',
    'tap 135/230, see mirror blank, see tooDark shown': 'cross lost',
  },
  LevelKa9_103: {
    'tap captive, see captive free': 'tick won 3',
    'tap bananas, see demand more': 'cross lost',
    'drag bananas to jailer, see demand more': 'cross lost',
    'wait 1, drag key to bars, see demand painted': '',
    'tap jailer': '',
    'drag snore to jailer, tap captive, see captive free': 'tick won 3',
  },
  LevelKa9_104: {
    'drag dwarfs.6 to dwarfs.5, see call here, drag dwarfs.4 to dwarfs.6, drag dwarfs.3 to dwarfs.6, drag dwarfs.2 to dwarfs.6, drag dwarfs.1 to dwarfs.6, see princess amazed, drag dwarfs.0 to dwarfs.6, see princess amazed':
      'tick won 2.6',
    'tap dwarfs.3, see dwarfs.3 alone': 'cross lost',
    // A nudge, in the crowd and beside the tower.
    'drag dwarfs.5 15 0, see dwarfs.5 alone': 'cross lost',
    'drag dwarfs.6 to dwarfs.5, drag dwarfs.1 15 -5, see dwarfs.1 alone': 'cross lost',
    // At the elbow of the tower.
    'drag dwarfs.5 to dwarfs.6, drag dwarfs.0 to 80/-364, see dwarfs.0 stacked': '',
    // Beside the tower, but not on it.
    'drag dwarfs.0 to dwarfs.1, tap dwarfs.6': 'cross lost',
    // There is only one tower.
    'drag dwarfs.5 to dwarfs.6, drag dwarfs.1 to dwarfs.0, see call here': 'cross lost',
    'drag dwarfs.1 to princess, see reply leaning': 'cross lost',
    'drag dwarfs.1 to 150/20, see reply notOnMe': 'cross lost',
    // Above the others, with nobody under his feet.
    'drag dwarfs.6 to -142/60, see reply climbing': 'cross lost',
    'drag dwarfs.1 to 150/200, see reply climbing': 'cross lost',
  },
};
