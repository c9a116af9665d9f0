import { type Art, group, melt } from './art';
import { type Colour, darker, lighter } from './palette';
import { line, oval, poly, rect } from './shapes';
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

/** The title of a dialog, on a ribbon that lies over the panel's upper edge. */
export function ribbon(caption: string, colour: Colour = 'rose'): Art {
  const half = Math.max(230, textWidth(caption, 50) + 90) / 2;
  const end = (side: 1 | -1) => {
    const [inner, tip, notch] = [half - 26, half + 44, half + 24].map((x) => x * side) as [number, number, number];
    const corners = [
      [inner, 18],
      [tip, 18],
      [notch, -17],
      [tip, -52],
      [inner, -52],
    ] as const;
    return poly(corners, darker(colour, 0.3), 4).ink();
  };
  const title = word(caption, 50, { colour: 'white', weight: 1 });
  return group(end(-1), end(1), rect(2 * half, 74, colour, 12).ink(), title);
}

/** Closes a dialog, from the panel's upper right corner. */
export const closeButton = (): Art => {
  const stroke = (side: 1 | -1) =>
    line(
      [
        [-12 * side, 12],
        [12 * side, -12],
      ],
      10,
      'white',
    ).plain();
  return group(oval(66, 66, 'red').ink(), stroke(1), stroke(-1)).pad(6);
};
