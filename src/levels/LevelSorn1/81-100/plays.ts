import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn1_83: {
    'drag gnome 160 0, drag hose 0 150, see flower happy': 'click click tick won 2.7',
    'drag hose 0 150, drag gnome 160 0, see flower happy': 'click click tick won 2.7',
    'drag gnome -110 200, wait 0.4, see gnome at 32/-165, drag hose 0 150, see flower happy':
      'click click tick won 2.7',
    'drag gnome 0 300, wait 0.4, see gnome at 32/-165, drag hose 0 150': 'click click tick won 2.7',
    'drag hose 0 150, see flower thirsty, see knocked shown': 'click',
    'drag gnome 160 0, drag hose 0 150, drag hose 0 -140, see flower happy': 'click click tick won 2.7',
    'press upperTap': 'click cross lost',
    'tap gnome': 'click cross lost',
    'tap hose': 'click cross lost',
    'drag nozzle to upperTap, see otherEnd shown': '',
  },
};
