/*
 * Shows the things that can hold other things, mostly once plain and once open or filled. The
 * content passed in is a drawing made beforehand with its own size, chosen smaller than the
 * container's.
 */
import { basket, box, bucket, cage, chest, draw, egg, nest, vase } from '#draw';
import type { Exhibit } from '../exhibit';

export const containers: readonly Exhibit[] = [
  {
    call: 'box(width, { open, content, only })',
    words: '箱子 纸箱 盒子 快递 box carton parcel',
    // Three stages of one box at the same width, so that they can be compared: as it comes, open,
    // and open with a toy 130 wide inside 200.
    samples: () => ({
      box: box(200),
      'box open': box(200, { open: true }),
      'box filled': box(200, { open: true, content: draw('🧸', 130) }),
    }),
  },
  {
    call: 'chest(width, { open, content, only })',
    words: '宝箱 箱子 treasure chest box',
    samples: () => ({
      chest: chest(200),
      'chest open': chest(200, { open: true }),
      'chest filled': chest(200, { open: true, content: draw('🥾', 96) }),
    }),
  },
  {
    call: 'basket(width, { handle, content, only })',
    words: '篮子 筐 basket',
    // The filled basket also goes without its handle, so one sample covers two options.
    samples: () => ({ basket: basket(200), 'basket filled': basket(200, { handle: false, content: draw('🍎', 100) }) }),
  },
  {
    call: 'nest(width, height, { content, only })',
    words: '窝 巢 鸟窝 鸟巢 鸡窝 nest',
    samples: () => ({ nest: nest(200, 80), 'nest filled': nest(200, 70, { content: egg(80) }) }),
  },
  {
    call: 'bucket(width, { level, liquid, content, only })',
    words: '桶 水桶 bucket pail',
    // A level of 1 stands for a full bucket.
    samples: () => ({ bucket: bucket(160), 'bucket full': bucket(160, { level: 1 }) }),
  },
  {
    call: 'cage(width, { open, content, only })',
    words: '笼子 鸟笼 cage',
    // The closed cage already has its bird, so the empty one is the open one.
    samples: () => ({ cage: cage(180, { content: draw('🐤', 100) }), 'cage open': cage(180, { open: true }) }),
  },
  {
    call: 'vase(height, { cracked, content, only })',
    words: '花瓶 vase',
    samples: () => ({ vase: vase(200), 'vase cracked': vase(140, { cracked: true, content: draw('🌿', 110) }) }),
  },
];
