import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  Level_qv5_11: {
    'tap shrinkWords 8, see monkey glad': 'tick won 2',
    'tap shrinkWords 7, see monkey amazed': '',
    'drag shrinkWords to stick, see monkey amazed': '',
    'hold shrinkWords 2, tap shrinkWords 6': '',
    'tap stick, see spell shown': 'cross lost',
    'drag stick -60 0': 'cross lost',
    'drag monkey to stick, see spell shown': '',
  },
  Level_qv5_13: {
    'drag temperature 0 50, see thermometer high': 'tick won 2.2',
    'drag temperature 0 -60, see sun cold, see monkey sneezing': '',
    'drag fire to monkey, see fire cold, see fire at 130/-330': 'lose',
    'tap sun': 'cross lost',
    'drag thermometer 0 90, see onlyThermometer shown': 'lose',
    'tap raiseWords': '',
    'drag temperature to thermometer, see lowered shown': '',
    'tilt over, see thermometer high, see onlyThermometer shown': '',
  },
};
