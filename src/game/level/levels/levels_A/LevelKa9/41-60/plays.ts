import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_44: {
    'drag head 0 260, see tortoise amazed': 'tick won 2',
    'drag head 0 120, see head amazed, drag head 0 -60, drag head 0 120': '',
    'drag head 0 120, drag head 0 120': 'tick won 2',
    'drag -62/220 0 -200, see head pouting, wait 0.5, see tortoise fed': 'cross lost',
    'tap body, see head straining': 'cross lost',
  },
  LevelKa9_49: {
    'drag cord 0 -480, see boy reading': 'tick won 2',
    'drag 0/200 0 -200, drag 100/0 0 -210': 'tick won 2',
    'drag cord 0 -380, see boy worried': '',
    'drag 0/100 0 250, tap 0/100 2, drag 0/300 0 -600': 'tick won 2',
    'tap candle, see boy sneezing': 'cross lost',
  },
  LevelKa9_52: {
    'drag book -130 0, wait 0.5, see laoWang caught': 'tick won 1.5',
    'drag book 0 -130': 'tick won 1.5',
    'drag book 30 0': 'cross lost',
    'drag vase -130 0, see giggle shown': 'cross lost',
    // The bookcase.
    'drag 30/-120 150 0, see woman cross': 'cross lost',
  },
  LevelKa9_53: {
    'drag cook 300 0, see boy served': 'tick won 1.5',
    'drag cook 120 0': 'cross lost',
    'drag boy -380 0, see adults.0 glaring': 'cross lost',
  },
  LevelKa9_56: {
    'tap beak, see crow silenced': 'tick won 1.5',
    // The crow's wing.
    'tap 150/10': '',
    'tap answers.2, see speech gloating': 'cross lost',
  },
};
