import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP1_16: {
    'drag loner to egg, see loner brooding, wait 1, see egg hatched, see loner glad': 'won 2.2 tick',
    'drag loner 0 100': 'click cross lost',
    'tap egg, see cry shown': 'click cross lost',
    'drag egg to loner, see cry shown': '',
    'rub egg 8, see egg hatched': 'won 1.6 tick',
    'hold egg 1.4, see egg hatched': 'won 1.6 tick',
  },
  LevelIP1_17: {
    'drag bag to idler, see idler laden, wait 1, see land arrived': 'tick won 2',
    'drag ring to idler, see idler shy': 'click cross lost',
    'drag chocolate to idler, see idler chewing': 'click cross lost',
    'tap bag': 'click cross lost',
    'drag bag 0 60, see bag lying': '',
    'drag bag to ring, see bag lying': '',
  },
  LevelIP1_18: {
    'tilt down, see maker giving': 'tick won',
    'drag curtain to maker, see maker scolding, tilt down': 'tick won',
    'drag curtain -60 0, see remark coverMe': 'click cross lost',
    'tap maker+curtain+0/250, see maker giving': 'tick won',
    'tilt half down, see remark nearly': '',
    'tilt over, see remark fromBelow': '',
    'tap maker': 'click cross lost',
  },
  LevelIP1_19: {
    'drag careful to sign, see reader seated': 'tick won',
    'tap friend, see friend stammering, drag careful to sign, wait 1, see reader seated': 'cross lost tick won',
    'tap friend, tap friend': 'cross lost',
    'drag obstacleAhead to sign, see reader seated': 'tick won',
    'drag readerMustBe to sign, see reader startled': '',
    'drag sign 60 0, see friend stammering': '',
    'drag careful to reader, see absorbed shown': '',
    'drag careful 0 -80': '',
    'drag careful to friend, see friend stammering': '',
    'drag reader -150 0, see absorbed shown': '',
    'tap obstacle': 'click cross lost',
  },
  LevelIP1_20: {
    'drag bulb to lamp, see timid glad, see bulb shining': 'tick won',
    'drag lamp to bulb, see bulb shining': 'tick won',
    'drag bulb to timid': 'click cross lost',
    'drag water to lamp, see timid pouting': 'click cross lost',
    'tap lamp': '',
  },
};
