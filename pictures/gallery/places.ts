/*
 * Lists the backdrops and bits of landscape, each with its call text, its words and a function
 * that draws its samples on demand. Only one or two samples stand for each call, so the other
 * scenes named in the words are not drawn here.
 */
import { card, cloud, mound, place, water } from '#draw';
import type { Exhibit } from './exhibit';

/** The backdrops and pieces of landscape. */
export const places: readonly Exhibit[] = [
  {
    call: "place('meadow', width, height)",
    words:
      '背景 风景 草地 海滩 街道 夜晚 雪地 房间 教室 宫殿 山 background scenery meadow beach street night snow room classroom hills space palace',
    samples: () => ({ meadow: place('meadow', 510, 690) }),
  },
  {
    call: 'card(art)',
    words: '图片 卡片 照片 photo card picture frame',
    // The card wraps a finished drawing, here a room of the same 510 by 690 as the meadow above.
    samples: () => ({ card: card(place('room', 510, 690)) }),
  },
  {
    call: 'water(width, height, { ice })',
    words: '水 河 海 冰 water river sea ice',
    samples: () => ({ water: water(300, 200), ice: water(300, 200, { ice: true }) }),
  },
  { call: 'cloud(width)', words: '云 cloud', samples: () => ({ cloud: cloud(200) }) },
  {
    call: 'mound(width, height, colour)',
    words: '山 土堆 沙堆 hill mountain heap soil',
    samples: () => ({ mound: mound(200, 100, 'sand') }),
  },
];
