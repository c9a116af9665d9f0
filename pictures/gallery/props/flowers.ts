/*
 * Shows the flower, with one sample in rose to stand for every colour.
 */
import { flower } from '#draw';
import type { Exhibit } from '../exhibit';

export const flowers: readonly Exhibit[] = [
  {
    call: 'flower(height, colour)',
    words: '花 花朵 鲜花 向日葵 flower bloom daisy sunflower',
    samples: () => ({ flower: flower(200, 'rose') }),
  },
];
