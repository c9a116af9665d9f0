/*
 * Shows the fittings and larger furniture of a room. Most take plain width and height arguments
 * and need just one sample. The window imported here is the drawing, and it hides the browser's
 * global of that name throughout the module.
 */
import { bed, blackboard, curtain, door, doorLeaf, group, quilt, rect, rod, shelf, table, window } from '#draw';
import type { Exhibit } from '../exhibit';

export const furniture: readonly Exhibit[] = [
  { call: 'curtain(width, height)', words: '窗帘 浴帘 curtain', samples: () => ({ curtain: curtain(150, 250) }) },
  { call: 'rod(length)', words: '杆 横梁 rod pole', samples: () => ({ rod: rod(250) }) },
  { call: 'window(width, height, view)', words: '窗 窗户 window', samples: () => ({ window: window(200, 200) }) },
  {
    call: 'door(width, height, { open })',
    words: '门 door',
    // Both doors share one size, so only the open state differs.
    samples: () => ({ door: door(150, 250), 'door open': door(150, 250, { open: true }) }),
  },
  {
    call: 'doorLeaf(width, height, colour)',
    words: '门 开着的门 door open leaf',
    // The leaf is grouped with a dark rectangle of the same 150 by 250, so this sample shows more
    // than doorLeaf draws by itself.
    samples: () => ({ doorLeaf: group(rect(150, 250, 'night'), doorLeaf(150, 250)) }),
  },
  { call: 'table(width, height)', words: '桌子 书桌 table desk', samples: () => ({ table: table(300, 150) }) },
  { call: 'shelf(width)', words: '架子 shelf', samples: () => ({ shelf: shelf(250) }) },
  { call: 'bed(width, height)', words: '床 bed', samples: () => ({ bed: bed(220, 340) }) },
  { call: 'quilt(width, height)', words: '被子 毯子 quilt blanket', samples: () => ({ quilt: quilt(250, 120) }) },
  {
    call: 'blackboard(width, height)',
    words: '黑板 blackboard board',
    samples: () => ({ blackboard: blackboard(300, 200) }),
  },
];
