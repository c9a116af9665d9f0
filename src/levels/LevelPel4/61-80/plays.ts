import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_68: {
    'drag money to 60/-130, see emperor puzzled': 'click tick won',
    'drag money to -20/-130, see master peeping': '',
    'tap master, see masterSays dazzled': 'click cross lost',
    'press master, wait 1, see master shut': '',
    'tap money': 'click cross lost',
  },
};
