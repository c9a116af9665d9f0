/** The pieces of screens and dialogs: background, buttons, panels and bubbles. */
import { lineWidth } from '#engine/text';
import type { Art } from './art';
import { type Colour, darker, lighter } from './palette';
import { fill, oval, rect, shade, stroke } from './shapes';
import { steps } from './steps';
import { word } from './text';
import { frame, group, melt } from './together';

/** The background of levels and screens, 852 × 1136: cream, with faint dots and a soft wave at the bottom. */
export function mainbg(): Art {
  const dot = oval(16, 16, '#FFEFCB').plain();
  const dots = steps(0, 12).flatMap((row) =>
    steps(0, 9).map((column) => dot.at(column * 100 + (row % 2) * 50 - 400, 540 - row * 98)),
  );
  const wave = fill('M-426 90V-10C-260 -70 -120 10 20 -20S300 -60 426 0V90Z', '#FFE6BC').plain();
  return frame(852, 1136, shade(852, 1136, '#FFF8E8', '#FFF1D6').plain(), ...dots, wave.at(0, -478));
}

const PALE = new Set<Colour>(['white', 'yellow', 'amber', 'lemon', 'smoke', 'paper', 'silver', 'lilac']);
const textColourOn = (colour: Colour): Colour => (PALE.has(colour) ? 'ink' : 'white');

/**
 * A button centred on the origin: a bright slab with a darker lower edge.
 *
 * @param colour Default: `'amber'`.
 * @param content A caption, which is sized to fit, or a drawing. Leave it out if the game writes the caption itself.
 * @example button(240, 92, 'green', '领取')
 */
export function button(width: number, height: number, colour: Colour = 'amber', content: string | Art = ''): Art {
  const round = Math.min(height * 0.36, 26);
  const edge = Math.max(4, Math.round(height * 0.08));
  const slab = [
    rect(width, height, darker(colour, 0.3), round),
    rect(width, height - edge, colour, round).at(0, edge / 2),
    rect(width - round * 1.6, Math.max(3, height * 0.06), lighter(colour, 0.55), 4).at(0, height * 0.38),
  ];
  if (typeof content !== 'string') return group(melt(...slab).ink(), content.centre().at(0, edge / 2));
  if (!content) return melt(...slab);
  const size = Math.min(height * 0.5, (width - 24) / lineWidth(content, 1));
  return melt(...slab, word(content, size, { colour: textColourOn(colour) }).at(0, edge / 2));
}

/**
 * A sheet with a slightly darker border, centred on the origin, to put other things on.
 *
 * @param colour Default: `'white'`.
 * @param radius Of the corners. Default: 24.
 */
export const panel = (width: number, height: number, colour: Colour = 'white', radius = 24): Art =>
  group(rect(width, height, darker(colour, 0.16), radius), rect(width - 8, height - 10, colour, radius - 4).at(0, 1));

/**
 * A title on a ribbon, for the upper edge of a dialog. The band is 74 high and grows with the caption.
 *
 * @param colour Default: `'rose'`.
 */
export function ribbon(caption: string, colour: Colour = 'rose'): Art {
  const width = Math.max(230, lineWidth(caption, 50) + 90);
  const end = melt(
    fill('M-40 -26H40L24 8L40 42H-40Z', darker(colour, 0.18), 4),
    fill('M-40 16V42L-12 16Z', darker(colour, 0.45)),
  ).at(width / 2 + 4, -18);
  return melt(end.flip(), end, rect(width, 74, colour, 12), word(caption, 50, { colour: textColourOn(colour) }));
}

/**
 * The background of a dialog, centred on the origin: paper in an amber frame.
 *
 * @param title Shown on a `ribbon` across the upper edge. Default: no ribbon.
 * @param colour Of the ribbon. Default: `'rose'`.
 */
export function dialog(width: number, height: number, title = '', colour: Colour = 'rose'): Art {
  const sheet = melt(
    rect(width, height, darker('amber', 0.08), 40),
    rect(width, height - 10, 'amber', 40).at(0, 5),
    rect(width - 36, height - 46, 'paper', 26).at(0, 5),
  );
  return title ? group(sheet.ink(), ribbon(title, colour).at(0, height / 2 - 8)) : sheet;
}

/**
 * A speech bubble that fits its content, centred on the origin.
 *
 * @param content A drawing, or text, which is written at size 30.
 * @param tail Where on the lower edge the tail points down to the speaker. At the `top`, it points up to a speaker
 *   above; at the `leftSide` or `rightSide`, to one beside the bubble. Default: `'left'`.
 * @param colour Default: `'white'`.
 * @example bubble(draw('🦴', 60), 'right')
 */
export function bubble(
  content: Art | string,
  tail: 'left' | 'middle' | 'right' | 'topLeft' | 'top' | 'topRight' | 'leftSide' | 'rightSide' = 'left',
  colour: Colour = 'white',
): Art {
  const inside = (typeof content === 'string' ? word(content, 30) : content).centre();
  if (tail === 'leftSide' || tail === 'rightSide') {
    const turn = tail === 'leftSide' ? 90 : -90;
    return bubble(inside.turn(-turn), 'middle', colour).turn(turn);
  }
  const width = Math.max(90, inside.width + 44);
  const height = inside.height + 34;
  const side = { left: -1, middle: 0, right: 1, topLeft: -1, top: 0, topRight: 1 }[tail];
  const down = tail.startsWith('top') ? -1 : 1;
  const [x, edge] = [side * width * 0.24, height / 2];
  return melt(
    rect(width, height, colour, Math.min(30, height / 2)),
    fill(`M${x - 13} ${down * (edge - 6)}H${x + 13}L${x + side * 16} ${down * (edge + 20)}Z`, colour, 4),
    inside,
  ).centre();
}

/** The round red button with a cross, for the upper right corner of a dialog. */
export const closeButton = (): Art =>
  group(oval(66, 66, 'red').ink(), stroke('M-12 -12L12 12M12 -12L-12 12', 10, 'white').plain()).pad(6);
