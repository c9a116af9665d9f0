import { bird, curled } from '#draw';
import type { Exhibit } from './exhibit';

/** The animals. */
export const animals: readonly Exhibit[] = [
  {
    call: 'curled(who, width)',
    words: '睡觉 蜷 趴 狗 猫 狐狸 asleep sleeping curled up dog cat fox',
    samples: () => ({ dog: curled('dog', 200) }),
  },
  {
    call: 'bird(height, { colour })',
    words: '鸟 小鸟 鸭子 小鸭 乌鸦 麻雀 bird duck duckling crow sparrow',
    samples: () => ({ bird: bird(150, { colour: 'lemon' }) }),
  },
];
