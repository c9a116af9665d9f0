import { shootingStar } from '#draw';
import type { Exhibit } from '../exhibit';

export const effects: readonly Exhibit[] = [
  {
    call: 'shootingStar(width)',
    words: '流星 shooting star meteor',
    samples: () => ({ shootingStar: shootingStar(200) }),
  },
];
