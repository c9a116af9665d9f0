import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_50: {
    'drag numberInfinity_1 to -50/75, drag numberInfinity_2 to 50/75, tap ok, see infinity shown': 'tick won 2.6',
    'drag numberInfinity_1 to -50/75, tap ok': 'cross lost',
    'drag others.0 0 35, see others.0 at -60/-70': '',
    'drag others.0 to 0/75, drag others.1 to 120/75, drag others.2 to 120/75, wait 0.5, see others.1 at 65/-105, see remark full':
      '',
    'drag others.1 to -50/75, drag others.2 to 50/75, tap ok, see remark bigger, tap ok, see remark countable':
      'cross lost cross lost',
    'drag numberInfinity_1 to -50/75, drag numberInfinity_2 to 50/75, drag others.1 to 140/75, tap ok': 'cross lost',
    'drag inputBox 60 0, see remark roomy': '',
  },
  LevelPel4_57: {
    'drag questionmark to rect, wait 1.5, see fish caught': 'won 3.2',
    'tap fish, see teasing shown': 'cross lost',
    'tap role': 'cross lost',
    'drag questionmark to fish, see noLine shown': '',
    'drag rect to questionmark': 'won 3.2',
    'drag questionmark to role': 'won 3.2',
    'tap questionmark, wait 1.2, drag questionmark to rect': 'won 3.2',
  },
};
