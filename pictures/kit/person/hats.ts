import type { Art } from '../art';
import { draw } from '../draw';
import { darker } from '../palette';
import { fill, stroke } from '../shapes';
import type { Figure } from './figure';
import { ellipse, mirrored } from './pen';

/** The figure's hat, if it has one, placed for a head centred on the origin. */
export function hatOf({ hat, second }: Figure): readonly Art[] {
  const colour = second === 'coal' ? 'red' : second;
  switch (hat) {
    case undefined:
      return [];
    case 'imperial':
      return [
        fill('M-24 -46H24L27 -26Q0 -32 -27 -26Z', 'night'),
        stroke('M-26 -28Q0 -34 26 -28', 5, 'gold', { flat: true }),
        ellipse(0, -38, 5, 5, 'red'),
        fill('M-44 -54H44L40 -45H-40Z', 'night'),
        stroke('M-40 -45.5H40', 3, 'gold'),
        mirrored(
          stroke('M38 -42V-14', 4.4, 'gold', { dash: [0.1, 6.5] }),
          stroke('M29 -42V-14', 4.4, 'red', { dash: [0.1, 6.5] }),
        ),
      ];
    case 'helmet':
      return [
        fill('M-37 -15C-38 -58 38 -58 37 -15Z', 'yellow'),
        fill('M-7 -48H7V-17H-7Z', 'amber'),
        stroke('M-39 -15Q0 -20 39 -15', 6, 'amber'),
      ];
    case 'cap':
      return [
        fill('M-37 -14C-38 -56 38 -56 37 -14Q0 -22 -37 -14Z', colour),
        stroke('M4 -16Q30 -20 47 -11', 7, darker(colour, 0.25)),
      ];
    case 'chef':
      return [
        mirrored(ellipse(22, -50, 15, 15, 'white')),
        ellipse(0, -56, 18, 18, 'white'),
        fill('M-28 -50H28L30 -20Q0 -28 -30 -20Z', 'white'),
        stroke('M-29 -22Q0 -30 29 -22', 5, 'lilac', { flat: true }),
      ];
    case 'straw':
      return [
        ellipse(0, -18, 58, 12, 'tan'),
        fill('M-30 -20C-30 -58 30 -58 30 -20Q0 -12 -30 -20Z', 'amber'),
        stroke('M-30 -24Q0 -16 30 -24', 5, 'red', { flat: true }),
      ];
    default: {
      const crown = hat === '👑';
      const art = draw(hat, 10).fit({ width: crown ? 50 : 74 });
      return [art.at(0, art.height / 2 + (crown ? 30 : 18))];
    }
  }
}
