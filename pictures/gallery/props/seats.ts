/*
 * Shows seats, a desk and a pillow, one default sample each. The single number is a height for the
 * chair and stool but a width for the sofa and pillow.
 */
import { chair, desk, pillow, sofa, stool } from '#draw';
import type { Exhibit } from '../exhibit';

export const seats: readonly Exhibit[] = [
  { call: 'chair(height)', words: '椅子 座位 chair seat', samples: () => ({ chair: chair(220) }) },
  { call: 'stool(height)', words: '凳子 板凳 stool seat', samples: () => ({ stool: stool(120) }) },
  { call: 'desk(width, height)', words: '书桌 课桌 办公桌 desk', samples: () => ({ desk: desk(280, 140) }) },
  { call: 'sofa(width)', words: '沙发 sofa couch', samples: () => ({ sofa: sofa(360) }) },
  { call: 'pillow(width)', words: '枕头 靠垫 pillow cushion', samples: () => ({ pillow: pillow(200) }) },
];
