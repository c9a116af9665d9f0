/*
 * Shows clocks, books and cloths for the house. Where an option changes what the thing is used
 * for, the sample's label names that use.
 */
import { bookcase, books, clock, cloth, picnicCloth, towel } from '#draw';
import type { Exhibit } from '../exhibit';

export const household: readonly Exhibit[] = [
  {
    call: 'clock(size, { time, only })',
    words: '钟 时钟 表 指针 时间 clock time hands',
    // The time is a pair of numbers. The second sample sets both to 0 and draws just the minute
    // hand, without the rest of the clock.
    samples: () => ({
      clock: clock(220, { time: [3, 0] }),
      'clock hand': clock(220, { time: [0, 0], only: 'minuteHand' }),
    }),
  },
  { call: 'books(height, count)', words: '书 书本 books', samples: () => ({ books: books(130, 5) }) },
  {
    call: 'bookcase(width, { rows })',
    words: '书架 书柜 bookcase bookshelf',
    samples: () => ({ bookcase: bookcase(200) }),
  },
  { call: 'towel(height)', words: '毛巾 浴巾 towel', samples: () => ({ towel: towel(200) }) },
  {
    call: 'cloth(width, { dirty })',
    words: '抹布 布 手帕 cloth rag wipe',
    samples: () => ({ cloth: cloth(180), 'cloth dirty': cloth(180, { dirty: true }) }),
  },
  {
    call: 'picnicCloth(width, height, { slant, colour })',
    words: '野餐 野餐布 餐垫 桌布 格子布 picnic cloth rug blanket tablecloth',
    // One function gives both cloths: with a slant of 0 and another colour it serves as a
    // tablecloth.
    samples: () => ({
      picnicCloth: picnicCloth(360, 120),
      tablecloth: picnicCloth(300, 180, { slant: 0, colour: 'sea' }),
    }),
  },
];
