/*
 * Shows smoke, steam and bad smells, with several frames for the smoke alone.
 */
import { smoke, steam, stink } from '#draw';
import type { Exhibit } from '../exhibit';

export const fumes: readonly Exhibit[] = [
  {
    call: 'smoke(size, { frame })',
    words: '烟 烟雾 灰尘 smoke puff dust',
    // The middle sample passes no frame, so its label relies on the default of smoke.
    samples: () => ({
      'smoke 1': smoke(200, { frame: 1 }),
      'smoke 2': smoke(200),
      'smoke 3': smoke(200, { frame: 3 }),
    }),
  },
  { call: 'steam(height)', words: '热气 蒸汽 steam hot', samples: () => ({ steam: steam(120) }) },
  { call: 'stink(height)', words: '臭 臭气 气味 stink smell', samples: () => ({ stink: stink(140) }) },
];
