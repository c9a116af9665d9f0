import { car, carFromAbove, draw } from '#draw';
import type { Exhibit } from '../exhibit';

export const vehicles: readonly Exhibit[] = [
  {
    call: 'car(length, { open, content, only })',
    words: '汽车 车 轿车 敞篷车 car convertible',
    samples: () => ({ car: car(340), 'car open': car(340, { open: true, colour: 'blue', content: draw('🧸', 100) }) }),
  },
  {
    call: 'carFromAbove(length)',
    words: '汽车 车 停车 俯视 car parking top',
    samples: () => ({ 'car from above': carFromAbove(220, { colour: 'amber' }) }),
  },
];
