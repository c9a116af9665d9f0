import { wateringCan } from '#draw';
import type { Exhibit } from '../exhibit';

export const tools: readonly Exhibit[] = [
  {
    call: 'wateringCan(width)',
    words: '洒水壶 水壶 watering can sprinkler',
    samples: () => ({ wateringCan: wateringCan(200) }),
  },
];
