/*
 * Shows cars from the side and from above, and a loose wheel.
 */
import { car, carFromAbove, draw, wheel } from '#draw';
import type { Exhibit } from '../exhibit';

export const vehicles: readonly Exhibit[] = [
  {
    call: 'car(length, { open, content, only })',
    words: '汽车 车 轿车 敞篷车 car convertible',
    // The second car combines three options, so its passenger, colour and open top appear
    // together.
    samples: () => ({ car: car(340), 'car open': car(340, { open: true, colour: 'blue', content: draw('🧸', 100) }) }),
  },
  {
    call: 'carFromAbove(length)',
    words: '汽车 车 停车 俯视 car parking top',
    samples: () => ({ 'car from above': carFromAbove(220, { colour: 'amber' }) }),
  },
  {
    call: 'wheel(size, { colour })',
    words: '轮子 车轮 轮胎 wheel tyre tire',
    samples: () => ({ wheel: wheel(140), 'wheel red': wheel(80, { colour: 'red' }) }),
  },
];
