/*
 * Shows signs, notices and framed pictures. Some take writing directly, while others take a
 * finished drawing as content, which has to be made to fit the frame by its own size.
 */
import { badge, calendar, chequers, draw, mirror, person, portrait, poster, sign, signpost, word } from '#draw';
import type { Exhibit } from '../exhibit';

export const signs: readonly Exhibit[] = [
  {
    call: 'signpost(width, height, content)',
    words: '路牌 sign signpost',
    // The content is a drawing made with word, whereas sign below takes the bare text.
    samples: () => ({ signpost: signpost(160, 220, word('家', 50)) }),
  },
  { call: 'sign(content)', words: '牌子 标牌 告示 sign plate label', samples: () => ({ sign: sign('出口') }) },
  {
    call: 'badge(size, text, { colour, writing })',
    words: '编号 序号 号码 圆牌 badge number count',
    // The text may be given as a number.
    samples: () => ({ badge: badge(60, 3), 'badge red': badge(60, 5, { colour: 'red', writing: 'white' }) }),
  },
  {
    call: 'calendar(width, height, { colour, title })',
    words: '日历 月历 日期 月份 calendar date month',
    samples: () => ({ calendar: calendar(160, 190, { title: '2月' }) }),
  },
  {
    call: 'chequers(size, columns, rows)',
    words: '终点 终点线 格子 旗 finish line flag chequered',
    // The arguments after the size count squares: 5 columns by 3 rows make 15.
    samples: () => ({ chequers: chequers(30, 5, 3) }),
  },
  {
    call: 'portrait(width, height, { content })',
    words: '相框 照片 画 画像 portrait photo frame painting',
    // Only the head is asked for, at a size of 230, slightly more than the frame's height of 220.
    samples: () => ({ portrait: portrait(180, 220, { content: person('grandma', 230, { only: 'head' }) }) }),
  },
  {
    call: 'poster(width, height, { content })',
    words: '海报 告示 纸 poster notice',
    samples: () => ({ poster: poster(170, 220, { content: draw('🎪', 120) }) }),
  },
  {
    call: 'mirror(width, height, { content })',
    words: '镜子 mirror',
    // The first mirror passes no content and the second holds a drawing.
    samples: () => ({ mirror: mirror(150, 220), 'mirror filled': mirror(150, 220, { content: draw('🐱', 100) }) }),
  },
];
