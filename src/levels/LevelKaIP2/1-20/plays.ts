import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKaIP2_1: { 'drag 100/280 -250 0, tap man, see man caught': 'click tick won 1.5' },
  LevelKaIP2_2: { 'drag stone -230 0, tap man, see man found': 'click tick won 1.5' },
  LevelKaIP2_3: { 'drag bigBear to -165/-300, wait 1.1, drag smallBear to 165/-300': 'tick won' },
  LevelKaIP2_4: { 'drag box to frontRight, tap man, see man caught': 'click tick won 1.5' },
  LevelKaIP2_5: { 'drag hat -130 60, see man caught': 'tick won 1.5' },
};
