import { rain, spray } from '#draw';
import type { Exhibit } from '../exhibit';

export const water: readonly Exhibit[] = [
  { call: 'rain(width, height)', words: '雨 下雨 rain', samples: () => ({ rain: rain(200, 200) }) },
  { call: 'spray(width, height)', words: '水花 水滴 spray splash drops', samples: () => ({ spray: spray(150, 150) }) },
];
