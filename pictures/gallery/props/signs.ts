import { draw, mirror, person, portrait, poster, sign, signpost, word } from '#draw';
import type { Exhibit } from '../exhibit';

export const signs: readonly Exhibit[] = [
  {
    call: 'signpost(width, height, content)',
    words: '路牌 sign signpost',
    samples: () => ({ signpost: signpost(160, 220, word('家', 50)) }),
  },
  { call: 'sign(content)', words: '牌子 标牌 告示 sign plate label', samples: () => ({ sign: sign('出口') }) },
  {
    call: 'portrait(width, height, { content })',
    words: '相框 照片 画 画像 portrait photo frame painting',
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
    samples: () => ({ mirror: mirror(150, 220), 'mirror filled': mirror(150, 220, { content: draw('🐱', 100) }) }),
  },
];
