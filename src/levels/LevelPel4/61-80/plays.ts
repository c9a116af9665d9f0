import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_68: {
    'tap -34/-80, see master shut': 'click cross lost',
    'tap -30/15, see plenty shown': '',
    'drag money to 60/-130, see emperor puzzled': 'click tick won 3',
    'drag money to 2/-70': 'click tick won 3',
    // One eye is still seen.
    'drag money to 144/-70, see master covering': '',
    'drag money to 77/41': '',
    'tap master, see masterSays lidsTooThin': 'click cross lost',
    'press master, wait 1, see master shut, lift master': 'click cross lost',
    'drag 170/-290 to 120/-150, see masterSays gaps': '',
    'drag 60/-130 to 180/-130, see master away': '',
    'tap -100/-30, see plenty shown': '',
    'tap money': 'click cross lost',
  },
};
