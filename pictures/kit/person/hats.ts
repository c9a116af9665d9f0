/*
 * Builds a figure's hat from simple shapes, or from a ready picture if the hat has no case of its
 * own. `hatOf` gives what lies over the head and `hatBehind` the back of a veil or a space helmet,
 * so those two are whole only if the caller draws both. Later shapes cover earlier ones. Paths and
 * ellipses count y downwards but `at` counts it upwards, so a point above the head's middle is
 * negative in the former and positive in the latter.
 */
import type { Art } from '../art';
import { draw } from '../draw';
import { darker } from '../palette';
import { fill, ring, stroke } from '../shapes';
import type { Figure } from './figure';
import { ellipse, mirrored } from './pen';

/** The figure's hat, if it has one, placed for a head centred on the origin. */
export function hatOf({ hat, second, colour: cloth }: Figure): readonly Art[] {
  // Only the cap takes this colour, which replaces coal by red. The police and army hats use
  // `second` as it is, so a change here does not reach them.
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
    case 'santa':
      return [
        fill('M-35 -22C-30 -60 6 -70 30 -56Q48 -44 52 -24L42 -22Q40 -32 33 -36L35 -22Z', 'red'),
        stroke('M33 -35Q30 -43 22 -47', 2.4, darker('red')),
        stroke('M-33 -19Q0 -30 33 -19', 14, 'white'),
        ellipse(48, -18, 8, 8, 'white'),
      ];
    case 'pointed':
      return [
        fill('M-37 -16C-34 -46 -10 -74 20 -80C14 -64 36 -44 37 -16Q0 -28 -37 -16Z', 'red'),
        stroke('M-35 -17Q0 -28 35 -17', 7, darker('red')),
      ];
    case 'police':
      return [
        fill('M-33 -24L-44 -40Q0 -64 44 -40L33 -24Z', second, 3),
        stroke('M-32 -24Q0 -29 32 -24', 7, 'white'),
        fill('M-34 -21Q0 -27 34 -21Q0 -3 -34 -21Z', 'night'),
        fill('M-6 -46L0 -48L6 -46Q6 -36 0 -34Q-6 -36 -6 -46Z', 'gold'),
      ];
    case 'army':
      return [
        fill('M-39 -12C-42 -60 42 -60 39 -12Q0 -24 -39 -12Z', cloth),
        ellipse(-17, -33, 9, 5, second),
        ellipse(8, -40, 7, 4, second),
        ellipse(23, -28, 7, 4.5, second),
        stroke('M-40 -12Q0 -24 40 -12', 6, second),
      ];
    case 'nurse':
      return [fill('M-21 -31L-26 -49Q0 -58 26 -49L21 -31Q0 -37 -21 -31Z', 'white', 3), draw('❤️', 13).at(0, 44)];
    case 'space':
      // The rings' `at(0, 3)` and the y of -3 of the pane in `hatBehind` are the same height. Move
      // them together, or the pane slips out of its frame.
      return [
        ring(100, 100, 9, 'white').at(0, 3),
        ring(84, 84, 2.5, 'lilac').at(0, 3),
        stroke('M17 -33Q28 -27 32 -16', 3.5, 'white'),
        mirrored(ellipse(49, 0, 6, 12, 'orange')),
      ];
    case 'veil':
      return [stroke('M-27 -32Q0 -50 27 -32', 6, 'white', { dash: [0.1, 7] })];
    default: {
      // The crown is narrower than other pictures and sits higher. Half the height is added
      // because a picture is placed by its middle: one that is 40 high and no crown goes to 20 +
      // 18 = 38, so its lower edge is 18 above the middle of the head.
      const crown = hat === '👑';
      const art = draw(hat, 10).fit({ width: crown ? 50 : 74 });
      return [art.at(0, art.height / 2 + (crown ? 30 : 18))];
    }
  }
}

/** The parts of the figure's hat that lie behind its head and body. */
export function hatBehind({ hat }: Figure): readonly Art[] {
  if (hat === 'veil') return [fill('M0 -46C44 -46 44 10 54 70Q0 88 -54 70C-44 10 -44 -46 0 -46Z', '#E6F1FF')];
  return hat === 'space' ? [ellipse(0, -3, 48, 48, 'sky')] : [];
}
