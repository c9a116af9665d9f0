import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_137: {
    'drag story to cub, wait 0.6, see cub asleep': 'tick won 2',
    'tap story': 'cross lost',
    'drag lollipop to cub, see cub onSugar, wait 1.5, see lollipop shown': 'cross lost',
    // The cub himself.
    'tap -66/0, see taunt shown': 'cross lost',
    'drag story to host, see sigh shown': 'cross lost',
    // Beside his foot, on the hostess's skirt.
    'drag story to 105/-150, see sigh shown': 'cross lost',
    // Held out to his hand.
    'drag story to 100/60': 'tick won 2',
    'tap cat, see cat asleep': 'cross lost',
  },
  LevelKa8_138: {
    'tap tangerine, wait 0.5, see elephant lifted': 'tick won 2.3',
    // The elephant, then the melon.
    'tap -140/-60, see elephant laughing': 'cross lost',
    'tap -165/-372, wait 1.5, see melon at -165/-372': 'cross lost',
  },
  LevelKa8_139: {
    'sweep wrongWayCar left 80, wait 2.7, see officer glad': 'tick won 2',
    'tap wrongWayCar, see puzzlement shown': 'cross lost',
    'sweep wrongWayCar up 200': 'cross lost',
    'tap 45/255, see officer deafened': 'cross lost',
    'sweep wrongWayCar right 80, sweep wrongWayCar right 80': 'tick won 2',
    'drag wrongWayCar to -50/275': 'cross lost',
  },
  LevelKa8_140: {
    'tap boy': 'tick won 2.6',
    'tap you, see boy waving': '',
    'tap boy, wait 0.6, tap boy, see boy winning': 'tick won 2.6',
    'tap frog, see frog stopped': 'cross lost',
    'tap snail, tap boy, wait 1.3, see snail beaten': 'cross lost tick won 2.6',
  },
};
