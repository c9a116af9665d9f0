/*
 * Shows the dishes, drinks and food of a kitchen. Filled vessels take a level as a fraction, where
 * 1 is full, and a liquid named by its colour. Other samples show a changed state, such as a
 * cracked egg or melting ice.
 */
import { banana, bottle, bowl, draw, egg, glass, ice, mug, pan, plate, watermelon } from '#draw';
import type { Exhibit } from '../exhibit';

export const kitchen: readonly Exhibit[] = [
  {
    call: 'glass(height, { level, liquid })',
    words: '杯子 水杯 玻璃杯 果汁 glass cup water juice',
    // Level and liquid are set together here: 0.7 filled with orange makes the juice.
    samples: () => ({ glass: glass(180), 'glass of juice': glass(180, { level: 0.7, liquid: 'orange' }) }),
  },
  {
    call: 'mug(height, { level, liquid, content })',
    words: '杯子 茶杯 咖啡 mug cup tea coffee',
    // The star is passed as the mug's content, separately from the level of the drink.
    samples: () => ({ mug: mug(150), 'mug full': mug(150, { level: 1, colour: 'blue', content: draw('⭐', 60) }) }),
  },
  {
    call: 'bottle(height, { level, liquid, open, content })',
    words: '瓶子 水瓶 饮料 bottle',
    // The pair shows both ends of the range, a bottle at level 1 and an open one down to 0.3.
    samples: () => ({
      bottle: bottle(230, { level: 1 }),
      'bottle open': bottle(230, { level: 0.3, open: true, liquid: 'lime' }),
    }),
  },
  {
    call: 'egg(height, { cracked, only })',
    words: '蛋 鸡蛋 蛋壳 egg shell',
    // The last sample draws the bottom part alone, which only makes possible.
    samples: () => ({
      egg: egg(160),
      'egg cracked': egg(160, { cracked: true }),
      'egg bottom': egg(160, { only: 'bottom' }),
    }),
  },
  {
    call: 'bowl(width, height, { stripe, liquid, content, only })',
    words: '碗 饭碗 汤 bowl soup',
    // The second bowl is as wide as the first but lower, 90 against 116, so it differs in shape
    // too.
    samples: () => ({
      bowl: bowl(180, 116),
      'bowl full': bowl(180, 90, { colour: 'blue', stripe: 'white', liquid: 'amber' }),
    }),
  },
  { call: 'plate(width, height)', words: '盘子 碟子 plate dish', samples: () => ({ plate: plate(220, 96) }) },
  { call: 'pan(width, { content, only })', words: '锅 平底锅 frying pan', samples: () => ({ pan: pan(260) }) },
  {
    call: 'ice(width, { melted })',
    words: '冰 冰块 融化 ice cube melt',
    // The melted option is a number, not a flag, so 0.6 shows a stage on the way.
    samples: () => ({ ice: ice(180), 'ice melting': ice(180, { melted: 0.6 }) }),
  },
  {
    call: 'watermelon(width, height)',
    words: '西瓜 瓜 watermelon melon',
    samples: () => ({ watermelon: watermelon(196, 130) }),
  },
  { call: 'banana(length)', words: '香蕉 banana', samples: () => ({ banana: banana(150) }) },
];
