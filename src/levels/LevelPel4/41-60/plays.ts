import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelPel4_50: {
    'drag numberInfinity_1 to -50/75, drag numberInfinity_2 to 50/75, tap ok, see infinity shown': 'tick won 2.6',
    'drag numberInfinity_1 to -50/75, tap ok': 'cross lost',
    'drag numberInfinity_1 to -90/75, drag numberInfinity_2 to 90/75, tap ok, see remark sideBySide': 'cross lost',
    'drag numberInfinity_1 to -40/75, drag numberInfinity_2 to 40/75, tap ok, see remark squeezed': 'cross lost',
    'drag others.1 to -50/75, drag others.2 to 50/75, tap ok, see remark bigger, tap ok, see remark countable':
      'cross lost cross lost',
    'drag numberInfinity_1 to -50/75, drag numberInfinity_2 to 50/75, drag others.1 to 140/75, tap ok': 'cross lost',
    'drag inputBox 60 0, see remark roomy': '',
  },
  LevelPel4_57: {
    'drag questionmark to rect, wait 1.5, see fish caught': 'won 3.2',
    'tap fish, see teasing shown': 'cross lost',
    'drag role 60 0': 'cross lost',
    'drag rect 0 -60': 'cross lost',
    'drag questionmark to fish, see noLine shown': '',
    'drag rect to questionmark': 'cross lost',
    'drag questionmark to role, see noLine shown': '',
    // The air above the rod.
    'drag questionmark to 85/90, see noLine shown': '',
    'tap questionmark, wait 1.2, drag questionmark to rect': 'won 3.2',
  },
};
