/*
 * Shows hand tools, each sized by one number.
 */
import { draw, hammer, magnifier, wateringCan } from '#draw';
import type { Exhibit } from '../exhibit';

export const tools: readonly Exhibit[] = [
  {
    call: 'wateringCan(width)',
    words: '洒水壶 水壶 watering can sprinkler',
    samples: () => ({ wateringCan: wateringCan(200) }),
  },
  { call: 'hammer(height)', words: '锤子 榔头 hammer', samples: () => ({ hammer: hammer(200) }) },
  {
    call: 'magnifier(size, { content })',
    words: '放大镜 magnifier lens',
    // The second lens gets a drawing of 80 as content, well under its own size of 200.
    samples: () => ({ magnifier: magnifier(200), 'magnifier filled': magnifier(200, { content: draw('🐞', 80) }) }),
  },
];
