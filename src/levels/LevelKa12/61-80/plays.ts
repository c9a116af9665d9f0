import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa12_63: {
    'drag quilt 0 180, see feet cool': 'tick won 2.6',
    'drag quilt 0 100': '',
    'drag quilt 0 60, drag quilt 0 70': 'tick won 2.6',
    'drag quilt 0 -100, see tucked shown': '',
    'drag quilt 150 0, see tucked shown': '',
    'tap quilt, see bear muffled': 'click cross lost',
    'tap 150/230': 'click cross lost',
  },
  LevelKa12_64: {
    'tap rightwards, wait 0.2, tap rightwards, wait 0.2, tap rightwards, wait 0.2, tap down, wait 0.2, tap rightwards, wait 0.2, tap down, wait 0.2, tap left, wait 0.2, tap down, wait 0.2, tap down, wait 0.2, tap down, wait 0.2, tap down, wait 0.2, tap rightwards, wait 0.2, tap rightwards, wait 0.2, tap rightwards, wait 0.2, tap rightwards, see mother glad': `${'click '.repeat(15)}tick won 2`,
    // A tap while it still swims is ignored.
    'tap rightwards+rightwards, wait 0.2, see tadpole at -150/318': 'click click',
    'tap down, see stars shown': 'click',
    'tap down, wait 0.2, tap rightwards, wait 0.2, see tadpole at -150/325': 'click click',
    'hold rightwards 1, wait 0.2, see tadpole at -30/318': 'click click click click click',
    'hold rightwards 0.9, wait 0.1, see notMe shown': 'click click click click',
    'tap dressUp, see tadpole crowned': 'click',
  },
  LevelKa12_66: {
    'drag headset 170 20, see baby asleep, wait 0.6, see headset hidden': 'tick won 2.4',
    'press headset, pull headset 170 20, see baby yawning, pull headset -170 -20, see baby dancing, lift headset':
      'click cross lost',
    'tap -20/-130': 'click cross',
    // One of its ends still lies on the face.
    'drag headset 114 0': 'click cross lost',
    'drag headset 0 80': 'click cross lost',
    'drag headset 0 120': 'tick won 2.4',
    'tap 72/-30, see baby dancing': 'click cross lost',
    'tap -86/-44': 'cross',
    'drag milk to baby, see milk hidden, see baby shaking, wait 2, see milk shown, see baby dancing': '',
  },
  LevelKa12_67: {
    'drag roundButton to roundHole, drag starButton to star, drag heartButton to heart, see tree hatted':
      'tick won 2.7',
    'drag roundButton to roundHole, drag roundButton 0 -200, drag starButton to star, drag heartButton to heart':
      'click cross lost tick won 2.7',
    'drag starButton to muscles, see muscles shown, see boy showingOff': '',
    'drag starButton to heart': 'click cross lost',
    'tap roundButton': 'click cross lost',
  },
};
