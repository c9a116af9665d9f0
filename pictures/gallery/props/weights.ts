/*
 * Shows things that are heavy or that weigh, including two that tip under a load.
 */
import { balance, barbell, draw, scales, seesaw, weight } from '#draw';
import type { Exhibit } from '../exhibit';

export const weights: readonly Exhibit[] = [
  { call: 'barbell(width)', words: '杠铃 哑铃 barbell dumbbell', samples: () => ({ barbell: barbell(300) }) },
  { call: 'weight(height)', words: '杠铃片 weight disc', samples: () => ({ weight: weight(120) }) },
  {
    call: 'scales(width, reading)',
    words: '体重秤 秤 scales weighing',
    // The reading is passed as text, not as a number.
    samples: () => ({ scales: scales(200, '50') }),
  },
  {
    call: 'balance(width, { tilt, left, right, only })',
    words: '天平 秤 秤盘 balance scales pan',
    // A positive tilt goes with the load on the right; the seesaw below pairs a negative one with
    // a load on the left. Change the side and the sign together.
    samples: () => ({
      balance: balance(360, { tilt: 14, right: draw('🍎', 60) }),
      'balance pan': balance(400, { only: 'pan' }),
    }),
  },
  {
    call: 'seesaw(width, { tilt, left, right, only })',
    words: '跷跷板 seesaw',
    samples: () => ({
      seesaw: seesaw(360, { tilt: -16, left: draw('🧸', 80) }),
      'seesaw beam': seesaw(360, { only: 'beam' }),
    }),
  },
];
