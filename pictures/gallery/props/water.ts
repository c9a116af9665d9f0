/*
 * Shows water in its many forms, from rain and sweat to foam, and the umbrella. Most samples are
 * single and use defaults; frames and levels are shown where they change the picture.
 */
import { bubbles, foam, rain, shower, spray, sweat, tears, umbrella } from '#draw';
import type { Exhibit } from '../exhibit';

export const water: readonly Exhibit[] = [
  { call: 'rain(width, height)', words: '雨 下雨 rain', samples: () => ({ rain: rain(200, 200) }) },
  {
    call: 'shower(width, height, frame)',
    words: '雨 下雨 阵雨 rain shower falling',
    // The frame is a plain third argument here, not an option as it is for burst and smoke.
    samples: () => ({ 'shower 1': shower(170, 200, 1), 'shower 2': shower(170, 200, 2) }),
  },
  {
    call: 'umbrella(width, height, { second })',
    words: '伞 雨伞 阳伞 umbrella parasol',
    samples: () => ({ umbrella: umbrella(200, 220) }),
  },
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
    // A level of 0.3 shows the foam at an early stage.
    samples: () => ({ foam: foam(220), 'foam begun': foam(220, { level: 0.3 }) }),
  },
];
