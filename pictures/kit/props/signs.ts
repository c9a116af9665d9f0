/** Things that show words or pictures: signs, boards, frames and mirrors. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { word } from '../text';
import { group, melt } from '../together';
import { assemble, dot, mirrored, surface } from './assemble';

/**
 * A wooden sign on a post, centred on the origin. `content` is centred on the board, which is `width` wide and takes
 * the upper 46 % of the height.
 */
export function signpost(width: number, height: number, content: Art): Art {
  const board = height * 0.46;
  return group(
    rect(14, height, 'bark', 4),
    group(rect(width, board, 'bark', 10), rect(width - 10, board - 10, 'tan', 7), content.centre()).at(
      0,
      height * 0.27,
    ),
  ).standing({ share: 3 });
}

export interface FrameOptions {
  /** A drawing to show, centred and at its own size, cut at the edges. Default: none. */
  content?: Art;
  /**
   * The colour of a portrait's or a mirror's frame (default: `'gold'`), or of a poster's paper (default: `'lemon'`).
   */
  colour?: Colour;
}

/** A photo or a painting in a frame. The picture inside is 36 smaller than the frame each way. */
export function portrait(width: number, height: number, { content, colour = 'gold' }: FrameOptions = {}): Art {
  const corners = [-1, 1].flatMap((side) =>
    mirrored(dot(width / 2 - 9, side * (height / 2 - 9), 7, darker(colour, 0.3))),
  );
  const rim = [
    rect(width, height, colour, 8),
    stroke(
      `M${7 - width / 2} ${-height * 0.1}V${22 - height / 2}M${22 - width / 2} ${7 - height / 2}H0`,
      4,
      lighter(colour, 0.6),
    ),
    ...corners,
    rect(width - 30, height - 30, darker(colour, 0.5), 7),
  ];
  return assemble(1, [rim, surface(1, width - 36, height - 36, 'sky', content)]);
}

/** A sheet of paper held by two pins, with a curled corner. Its picture is 24 narrower and 56 lower than the sheet. */
export function poster(width: number, height: number, { content, colour = 'lemon' }: FrameOptions = {}): Art {
  const [x, y] = [width / 2, height / 2];
  return assemble(1, [
    fill(`M${-x} ${-y}H${x}V${y - 26}L${x - 26} ${y}H${-x}Z`, colour),
    surface(1, width - 24, height - 56, colour, content),
    fill(
      `M${x} ${y - 26}L${x - 26} ${y}Q${x - 20} ${y - 12} ${x - 24} ${y - 24}Q${x - 12} ${y - 20} ${x} ${y - 26}Z`,
      'white',
    ),
    ...mirrored(dot(x - 15, 13 - y, 11, 'red')),
  ]);
}

/** A wall mirror with round ends, higher than wide. The glass is 30 smaller than the frame each way. */
export function mirror(width: number, height: number, { content, colour = 'gold' }: FrameOptions = {}): Art {
  const radius = Math.min(width, height) / 2;
  const pane = surface(1, width - 30, height - 30, 'sky', content).rounded(radius - 15);
  const gleam = stroke(
    `M${-radius * 0.6} ${radius * 0.9 - height / 2}l${radius * 0.4} ${-radius * 0.4}m0 ${radius * 0.26}l${-radius * 0.4} ${radius * 0.4}`,
    6,
    'white',
  );
  return assemble(1, [
    [
      rect(width, height, darker(colour, 0.12), radius),
      rect(width - 8, height - 8, lighter(colour, 0.2), radius).at(-2, 2),
      rect(width - 24, height - 24, 'ink', radius - 12),
    ],
    pane,
    gleam.plain().fade(0.8),
  ]);
}

/**
 * A plate with a screw at each end, sized to its content. Text is written at size 38.
 *
 * @param colour Default: `'lemon'`.
 */
export function sign(content: Art | string, { colour = 'lemon' }: { colour?: Colour } = {}): Art {
  const inside = (typeof content === 'string' ? word(content, 38) : content).centre();
  const [width, height] = [inside.width + 64, inside.height + 30];
  const plate = [
    rect(width, height, darker(colour, 0.16), 14),
    rect(width, height - 7, colour, 14).at(0, 3.5),
    ...mirrored(dot(width / 2 - 15, -3, 9, darker(colour, 0.4))),
  ];
  return assemble(1, [plate, inside.at(0, 3)]);
}

/** A round badge with a number or one character on it. `colour` defaults to `'yellow'`, and `writing` to `'ink'`. */
export const badge = (
  size: number,
  text: string | number,
  { colour = 'yellow', writing = 'ink' }: { colour?: Colour; writing?: Colour } = {},
): Art => melt(oval(size, size, colour), word(String(text), Math.round(size * 0.74), { colour: writing }));

export interface CalendarOptions {
  /** The colour of the band at the top. Default: `'red'`. */
  colour?: Colour;
  /** White writing on the band. Default: none. */
  title?: string;
}

/**
 * An empty leaf of a calendar, round the origin. A band takes the upper 28 % of `height`, and its two rings stand 12
 * above that. Spot: `page`, the middle of the white part.
 */
export function calendar(width: number, height: number, { colour = 'red', title }: CalendarOptions = {}): Art {
  const band = height * 0.28;
  const y = (height - band) / 2;
  return melt(
    rect(width, height, 'white', 12),
    rect(width, band, colour, 12).at(0, y),
    ...(title ? [word(title, band * 0.68, { colour: 'white', weight: 0.6 }).at(0, y - 2)] : []),
    ...mirrored(rect(9, 24, 'stone', 4).at(0.36 * width, height / 2)),
  ).withSpots({ page: [0, -band / 2] });
}

/** The black and white squares of a finish line or its flag, centred on the origin. `size` is the side of one. */
export const chequers = (size: number, columns: number, rows: number): Art =>
  melt(
    ...steps(0, columns).flatMap((x) =>
      steps(0, rows).map((y) => rect(size, size, (x + y) % 2 ? 'coal' : 'white').at(x * size, y * size)),
    ),
  ).centre();
