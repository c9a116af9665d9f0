import { type Art, group, melt } from './art';
import { type Colour, darker, lighter } from './palette';
import { poly, rect } from './shapes';
import { textWidth, word } from './text';

/** A button: a bright slab on a darker edge. Words that the game writes itself are left out. */
export function button(width: number, height: number, colour: Colour = 'amber', caption = ''): Art {
  const round = Math.min(height * 0.36, 26),
    edge = Math.max(4, Math.round(height * 0.08));
  const size = Math.min(height * 0.5, (width - 24) / Math.max(1, textWidth(caption, 1)));
  return group(
    rect(width, height, darker(colour, 0.3), round),
    rect(width, height - edge, colour, round).at(0, edge / 2),
    rect(width - round * 1.6, Math.max(3, height * 0.06), lighter(colour, 0.55), 4).at(0, height / 2 - height * 0.12),
    ...(caption
      ? [
          word(caption, size, {
            colour: ['white', 'yellow', 'amber', 'lemon', 'smoke', 'cream', 'paper', 'silver', 'lilac'].includes(colour)
              ? 'ink'
              : 'white',
            weight: 1,
          }).at(0, edge / 2),
        ]
      : []),
  );
}

/** A sheet of paper or a board that carries other things. */
export const panel = (width: number, height: number, colour: Colour = 'white', round = 24): Art =>
  group(rect(width, height, darker(colour, 0.16), round), rect(width - 8, height - 10, colour, round - 4).at(0, 1));

/** A speech bubble around something; the tail points down to the speaker. */
export function bubble(
  content: Art | string,
  tail: 'left' | 'middle' | 'right' = 'left',
  colour: Colour = 'white',
): Art {
  const inside = (typeof content === 'string' ? word(content, 30) : content).centre();
  const w = Math.max(90, inside.width + 44),
    h = inside.height + 34,
    x = { left: -w * 0.24, middle: 0, right: w * 0.24 }[tail];
  const lean = { left: -16, middle: 0, right: 16 }[tail];
  const shape = (c: Colour, grow: number) =>
    group(
      rect(w + grow, h + grow, c, Math.min(30, h / 2)),
      poly(
        [
          [x - 13 - grow / 2, -h / 2 + 6],
          [x + 13 + grow / 2, -h / 2 + 6],
          [x + lean, -h / 2 - 20 - grow * 0.7],
        ],
        c,
        4,
      ),
    );
  return melt(shape(colour, 0), inside).centre();
}
