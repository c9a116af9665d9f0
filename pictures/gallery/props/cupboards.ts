/*
 * Shows the furniture and safes that have doors, each once with no options and once with open set.
 * The samples keep the same width in both states, so the two can be compared directly.
 */
import { cabinet, draw, fridge, safe, wardrobe } from '#draw';
import type { Exhibit } from '../exhibit';

export const cupboards: readonly Exhibit[] = [
  {
    call: 'cabinet(width, { open, content, only })',
    words: '柜子 橱柜 cabinet cupboard',
    // The open cabinet is left empty, unlike the other three below, which are given something to
    // hold when open.
    samples: () => ({ cabinet: cabinet(200), 'cabinet open': cabinet(200, { open: true }) }),
  },
  {
    call: 'wardrobe(width, { open, content, only })',
    words: '衣柜 柜子 wardrobe closet',
    samples: () => ({
      wardrobe: wardrobe(200),
      'wardrobe open': wardrobe(200, { open: true, content: draw('🧸', 130) }),
    }),
  },
  {
    call: 'fridge(width, { open, content, only })',
    words: '冰箱 fridge refrigerator',
    samples: () => ({ fridge: fridge(180), 'fridge open': fridge(180, { open: true, content: draw('🍉', 80) }) }),
  },
  {
    call: 'safe(width, { open, content, only })',
    words: '保险箱 保险柜 safe vault',
    samples: () => ({ safe: safe(200), 'safe open': safe(200, { open: true, content: draw('💎', 90) }) }),
  },
];
