/*
 * Shows flames and the things that burn, including digits laid out in matches. Lit and unlit
 * samples sit side by side.
 */
import { campFire, candle, flame, match, matchDigit, row } from '#draw';
import type { Exhibit } from '../exhibit';

export const fire: readonly Exhibit[] = [
  {
    call: 'flame(height, { wild })',
    words: '火 火焰 火苗 flame fire',
    samples: () => ({ flame: flame(120), 'flame wild': flame(180, { wild: true }) }),
  },
  {
    call: 'campFire(width, { on })',
    words: '篝火 火堆 柴 camp fire bonfire',
    // Here the option turns the fire off, the reverse of the match below, which has to be turned
    // on.
    samples: () => ({ campFire: campFire(200), 'campFire out': campFire(200, { on: false }) }),
  },
  {
    call: 'candle(height, { on, level })',
    words: '蜡烛 candle',
    samples: () => ({ candle: candle(220), 'candle out': candle(220, { on: false, level: 0.3 }) }),
  },
  {
    call: 'match(length, { on, burnt })',
    words: '火柴 match matchstick',
    samples: () => ({ match: match(140), 'match lit': match(140, { on: true }) }),
  },
  {
    call: 'matchDigit(length, digit, { without })',
    words: '火柴 数字 算式 match digit number',
    // The three digits are joined by row into one drawing, so they share a single label.
    samples: () => ({
      matchDigit: row(
        [2, 4, 9].map((digit) => matchDigit(70, digit)),
        20,
      ),
    }),
  },
];
