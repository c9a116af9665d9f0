import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_101: {
    'tap halfWord, see worms 半, tap 确定, see eater sick': 'click tick won 3.2',
    'type worms 1, see eater unmoved': 'click cross lost',
    'tap halfWord, tap 清除, see worms 0, tap 确定': 'click click cross lost',
  },
  LevelKa9_102: {
    'tap window, see mirror lit, tap codeLock, type pad 7359, see cabinet open': 'tick won 3',
    'tap codeLock, type pad 1208, type pad 7359': 'cross lost tick won 3',
    'tap codeLock, tap 7, tap 3, tap closeButton, see pad hidden, tap codeLock, tap 5, tap 9, tap 确定': 'tick won 3',
    'tap 135/230, see mirror blank': 'cross lost',
  },
  LevelKa9_103: {
    'tap captive, see captive pleading, drag captive 230 -60, see captive free': 'tick won 3',
    'drag captive 230 -60': 'tick won 3',
    'tap captive, tap captive': 'tick won 3',
    'wait 1, drag key to bars, see demand painted': '',
    'drag -235/60 0 200, see captive free': 'tick won 3',
    'drag lock 0 200, see captive free': 'tick won 3',
    'rub lock 5, see demand again, wait 2, see lock shown': '',
    'pinch captive 60 200, see demand rubber': '',
    'drag bananas to 140/-295, see demand more': 'cross lost',
  },
  LevelKa9_104: {
    'drag dwarfs.5 to dwarfs.6, drag dwarfs.4 to dwarfs.6, see overHere more, drag dwarfs.3 to dwarfs.6, wait 1, see princess amazed':
      'tick won 2.9',
    // Set on another's head where they stand.
    'drag -130/-190 to -205/-70, see dwarfs.0 at -4/-364, see dwarfs.1 at -4/-304': '',
    // Let go with his feet a little above the top of the tower.
    'drag dwarfs.6 to dwarfs.1, see dwarfs.1 at -4/-364, drag dwarfs.5 to -20/-170, see dwarfs.5 at -4/-244': '',
    // The tower begins with one.
    'drag dwarfs.6 to -20/-330, drag dwarfs.0 to dwarfs.6, see dwarfs.0 at -4/-304': '',
    'tap dwarfs.3, see dwarfs.3 alone': 'cross lost',
    'drag dwarfs.6 to -20/-330, drag dwarfs.6 to dwarfs.0, see dwarfs.0 at -4/-304': '',
    // There is only one tower.
    'drag dwarfs.5 to dwarfs.6, drag dwarfs.1 to dwarfs.0, see overHere shown': 'cross lost',
    'drag dwarfs.1 to 150/-30, see notOnMe shown': '',
    'drag dwarfs.1 to 150/-300, see princess giggling': 'cross lost',
    'drag dwarfs.0 35 0': 'cross lost',
  },
};
