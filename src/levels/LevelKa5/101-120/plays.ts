import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_105: {
    'drag flag to till, see bear licking': 'tick won 3',
    'drag sail to till, wait 0.5, see sail at 142/-110': 'tick won 3',
    'drag kite to till, wait 1.6, see shell lodger': 'tick won 3',
    'tap sail, see sail money, see bear pointing': 'cross lost',
    'tap flag': 'cross lost',
    'drag flag 0 150, see bear pointing, see flag money, wait 2.1, see flag cloth, see flag at -158/-223': 'cross lost',
    'tap seller, see refusal shown': 'cross lost',
    // His legs, behind the cart.
    'tap 130/-150': 'cross lost',
    'drag shell to till, see laugh shown': '',
    'drag kite to bear, see bear pointing': 'cross lost',
  },
  LevelKa5_116: {
    'drag pig 310 0, wait 1, see pig hidden, see fox baffled, wait 1, see giggle shown': 'tick won 2.6',
    'drag pig -260 0, wait 1, see pig hidden': 'tick won 2.6',
    'drag pig 100 0, see complaint none': '',
    'tap fox, see fox peeping, wait 1, see fox counting': '',
    'drag pig to umbrella, see complaint thin': '',
    'drag pig to fox, see complaint thin': '',
    'drag box to pig, see complaint small': 'cross lost',
    'drag umbrella 0 -60, see complaint none': 'cross lost',
    'drag box to fox, see count covered': 'cross lost',
    'tap lamp, see dark shown, see count nightSight': '',
  },
  LevelKa5_119: {
    'hold mercury 1.4, see degrees 37℃, wait 1.5, see nurse cuddling': 'tick won 2.6',
    'drag mercury to nurse, see remark cold': '',
    'hold mercury 0.9, see nurse doubtful, see degrees 35℃, see remark cold': 'cross lost',
    'drag tea to 120/-305, see degrees 98℃, hold mercury 1.4, see degrees 37℃': 'tick won 2.6',
  },
  LevelKa5_120: {
    'drag rightCloud 90 0, see laoWang dry, wait 2.4, see laoWang basking': 'tick won 3.2',
    'drag leftCloud -90 0': 'tick won 3.2',
    'drag rightCloud 0 -180': 'tick won 3.2',
    'drag laoWang to house, see excuse noKey': 'cross lost',
    'drag umbrella to laoWang, see excuse onlyAWord, wait 2, drag rightCloud 90 0': 'tick won 3.2',
    'drag umbrella to laoWang, tap -125/-140': 'cross lost',
    'tap rightCloud': 'cross lost',
  },
};
