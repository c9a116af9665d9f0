/*
 * Shows notes and coins, where the value is a plain second argument and the colour an option.
 */
import { banknote, coin } from '#draw';
import type { Exhibit } from '../exhibit';

export const money: readonly Exhibit[] = [
  {
    call: 'banknote(width, value)',
    words: '钱 钞票 纸币 banknote bill money',
    samples: () => ({ banknote: banknote(220, 100), 'banknote of 5': banknote(220, 5, { colour: 'green' }) }),
  },
  {
    call: 'coin(size, value)',
    words: '硬币 金币 钱 coin money',
    // The first coin passes no value, so the value may be left out.
    samples: () => ({ coin: coin(110), 'coin of 10': coin(110, 10, { colour: 'silver' }) }),
  },
];
