import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelIP1_16: {
    'drag loner to egg, see loner brooding, wait 1, see egg hatched, see loner startled, wait 1.2, see loner glad':
      'won 3.2 tick',
    'drag loner 0 100': 'click cross lost',
    'drag loner 110 0': 'click cross lost',
    'drag loner 145 0': 'won 3.2 tick',
    'tap egg, see cry shown': 'click cross lost',
    'drag egg to loner, see cry noLegs': '',
    'rub egg 8, see cry rubbed': '',
    'hold egg 1.4': 'click cross lost',
    'drag thicket to egg, see cry stillCold': '',
  },
  LevelIP1_17: {
    'drag bag to idler, see idler laden, wait 1, see land arrived, wait 0.9, see burden shown': 'tick won 3',
    'drag ring to idler, see idler plopped, see excuse ring': 'click cross lost',
    'drag idler -80 0, see idler plopped, see excuse notNeeded': '',
    'drag chocolate to idler, see idler chewing': 'click cross lost',
    'tap bag, see heavy shown': 'click cross lost',
    'drag bag 0 60, see bag lying': '',
    'drag bag to ring, see bag lying': '',
  },
  LevelIP1_18: {
    'tilt down, see maker giving, wait 1.4, see maker surprised': 'tick won 2.6',
    'drag curtain to maker, see maker scolding, tilt down': 'tick won 2.6',
    'drag curtain -60 0, see remark coverMe': 'click cross lost',
    'tilt half down, see remark nearly': '',
    'tilt over, see remark fromBelow': '',
    'drag maker to curtain, wait 0.7, see remark stillLooking, tilt down, wait 1, see maker at 0/-150': 'tick won 2.6',
    'hold maker 1.3, see remark coverMe': 'click cross lost',
  },
  LevelIP1_19: {
    'drag careful to sign, see reader seated': 'tick won',
    'tap friend, see friend stammering, drag careful to sign, wait 1, see reader seated': 'cross lost tick won',
    'tap friend, tap friend': 'cross lost',
    'drag obstacleAhead to sign, see reader startled': '',
    'drag readerMustBe to sign, see reader startled': '',
    'drag sign 60 0, see friend stammering': '',
    'drag obstacle 60 0, see friend stammering': '',
    'drag careful to reader, see absorbed shown': '',
    'drag careful 0 -80': '',
    'drag careful 0 -190': '',
    // Below the board, beside its post.
    'drag careful to 55/-70': '',
    'drag careful to friend, see friend stammering': '',
    'drag reader -150 0, see absorbed shown': '',
    'tap obstacle': 'click cross lost',
  },
  LevelIP1_20: {
    'drag bulb to lampSpot, see timid glad, wait 1.3, see timid outwitted': 'tick won 2.8',
    'drag lamp by lampSpot to bulb, see bulb shining': 'tick won 2.8',
    'tap lightSwitch, see noLight shown, see lightSwitch on': 'click',
    'drag bulb to timid': 'click cross lost',
    // Above the lamp, to its right.
    'drag bulb to 230/295': 'click cross lost',
    'tap bulb': 'click cross lost',
    'drag water to lampSpot, see timid pouting': 'click cross lost',
    'tap lamp': '',
    'tap aside, see timid pouting': '',
  },
};
