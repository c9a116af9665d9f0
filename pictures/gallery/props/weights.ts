import { barbell, scales, weight } from '#draw';
import type { Exhibit } from '../exhibit';

export const weights: readonly Exhibit[] = [
  { call: 'barbell(width)', words: '杠铃 哑铃 barbell dumbbell', samples: () => ({ barbell: barbell(300) }) },
  { call: 'weight(height)', words: '杠铃片 weight disc', samples: () => ({ weight: weight(120) }) },
  {
    call: 'scales(width, reading)',
    words: '体重秤 秤 scales weighing',
    samples: () => ({ scales: scales(200, '50') }),
  },
];
