import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  // The end of the hose lies at -90/-400.
  LevelSorn1_83: {
    'drag gnome 160 0, drag -90/-400 0 150, see flower happy': 'click click tick won 2.7',
    'drag -90/-400 0 150, drag gnome 160 0, see flower happy': 'click click tick won 2.7',
    // The whole tap is in view.
    'drag gnome 108 0, drag -90/-400 0 150': 'click click tick won 2.7',
    'drag gnome -110 200, wait 0.4, see gnome at 32/-165, drag -90/-400 0 150, see flower happy':
      'click click tick won 2.7',
    'drag gnome 0 300, wait 0.4, see gnome at 32/-165, drag -90/-400 0 150': 'click click tick won 2.7',
    'drag -90/-400 0 150, see flower thirsty, see knocked shown': 'click',
    'drag gnome 160 0, drag -90/-400 0 150, drag -90/-400 0 -140, see flower happy': 'click click tick won 2.7',
    'press upperTap': 'click cross lost',
    'tap gnome': 'click cross lost',
    'tap -90/-400': 'click cross lost',
    'tap -90/-500': '',
    'drag nozzle to upperTap, see otherEnd shown': '',
  },
};
