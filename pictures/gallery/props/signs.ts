import { signpost, word } from '#draw';
import type { Exhibit } from '../exhibit';

export const signs: readonly Exhibit[] = [
  {
    call: 'signpost(width, height, content)',
    words: '路牌 sign signpost',
    samples: () => ({ signpost: signpost(160, 220, word('家', 50)) }),
  },
];
