import { bubbles, foam, rain, spray, sweat, tears } from '#draw';
import type { Exhibit } from '../exhibit';

export const water: readonly Exhibit[] = [
  { call: 'rain(width, height)', words: '雨 下雨 rain', samples: () => ({ rain: rain(200, 200) }) },
  { call: 'spray(width, height)', words: '水花 水滴 spray splash drops', samples: () => ({ spray: spray(150, 150) }) },
  { call: 'sweat(height)', words: '汗 水滴 sweat drop', samples: () => ({ sweat: sweat(70) }) },
  { call: 'tears(width)', words: '眼泪 哭 tears cry', samples: () => ({ tears: tears(220) }) },
  {
    call: 'bubbles(size, { count })',
    words: '泡泡 气泡 肥皂泡 bubbles soap',
    samples: () => ({ bubbles: bubbles(180) }),
  },
  {
    call: 'foam(width, { level })',
    words: '泡沫 肥皂 foam lather suds',
    samples: () => ({ foam: foam(220), 'foam begun': foam(220, { level: 0.3 }) }),
  },
];
