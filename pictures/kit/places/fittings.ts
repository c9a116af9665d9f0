/** The pale furniture in the scenery of rooms. Each stands on the origin unless its comment says otherwise. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { IVORY, STEEL, WOOD } from './interior';
import { blob, block, cycle, dot, type Land, noise } from './land';
import { fronds, shrub } from './plants';

export const WARES: readonly Colour[] = ['#F0B5AC', '#AFD0EA', '#F6DD9E', '#B3DCC0', '#D2C2E8'];

/** A window onto a garden, 120 by 150, with curtains if `cloth` is given. The origin is the middle of its sill. */
export function casement(cloth?: Colour): Art {
  const drape = (colour: Colour) =>
    melt(
      fill('M-76 -164H-26Q-30 -96 -60 -62Q-50 -24 -52 14H-76Z', colour, 4),
      stroke('M-56 -154Q-56 -100 -68 -70', 3, lighter(colour, 0.35)),
      block(-67, 56, 24, 8, IVORY, 4),
    );
  return melt(
    block(0, 0, 124, 154, IVORY, 6),
    block(0, 8, 106, 138, '#C9EAFB'),
    shrub(62, '#BFE3B4').at(-20, 8),
    shrub(50, '#AEDBA6').at(26, 8),
    block(18, 112, 46, 14, 'white', 7),
    block(0, 0, 6, 150, IVORY),
    block(0, 80, 116, 6, IVORY),
    block(0, -6, 138, 11, darker(IVORY, 0.07), 5),
    ...(cloth ? [drape(cloth), drape(cloth).flip(), block(0, 162, 172, 8, WOOD, 4)] : []),
  );
}

/** A case 136 wide, with a row of `contents` on each shelf. */
export const shelving = (shelves: number, colour: Colour, contents: (shelf: number) => Art): Art =>
  melt(
    block(0, 0, 136, shelves * 62 + 18, colour, 5),
    ...steps(0, shelves).map((i) => melt(block(0, 0, 118, 53, darker(colour, 0.1), 2), contents(i)).at(0, 16 + i * 62)),
    block(0, shelves * 62 + 12, 148, 10, lighter(colour, 0.2), 4),
  );

/** A row of books that fills a shelf of `shelving`. */
export const spines = (shelf: number): Art =>
  melt(
    ...steps(0, 7).map((i) => {
      const colour = cycle(WARES, i * 2 + shelf);
      return melt(block(0, 0, 15, 34 + 14 * noise(i, shelf), colour, 2), block(0, 24, 9, 3, lighter(colour, 0.6))).at(
        i * 16 - 48,
        0,
      );
    }),
  );

/** A row of jars that fills a shelf of `shelving`. */
export const jars = (shelf: number): Art =>
  melt(
    ...[-42, -14, 14, 42].map((x) =>
      melt(
        block(x, 0, 23, 32, cycle(WARES, shelf), 6),
        block(x, 31, 17, 6, IVORY, 2),
        block(x, 9, 23, 11, lighter(cycle(WARES, shelf), 0.55)),
      ),
    ),
  );

/** A cupboard with two doors. */
export const cupboard = (width: number, height: number, colour: Colour): Art =>
  melt(
    block(0, 0, width, height, colour, 4),
    ...[-1, 1].flatMap((side) => [
      block(side * (width / 4 - 2), 10, width / 2 - 12, height - 22, lighter(colour, 0.28), 4),
      dot(side * 13, height * 0.55, 7, darker(colour, 0.14)),
    ]),
    block(0, height - 3, width + 10, 10, IVORY, 4),
  );

/** A lamp that hangs `drop` below the ceiling. */
export const pendant = ({ top }: Land, drop: number, colour: Colour): Art =>
  melt(
    block(0, 0, 3, drop, darker(colour, 0.12)),
    dot(0, -30, 22, '#FFF6C8'),
    fill('M-36 30Q-32 -2 0 -2T36 30Z', colour, 3),
    stroke('M-22 18Q-18 8 -8 6', 4, lighter(colour, 0.4)),
  ).at(0, top - drop);

export const planter = (colour: Colour): Art =>
  melt(
    melt(fronds(104, '#9FD2A4').turn(-14), fronds(70, '#8AC79A').flip()).at(0, 44),
    fill('M-20 0L-27 -46H27L20 0Z', colour, 4),
    block(0, 42, 64, 11, lighter(colour, 0.25), 4),
  );

/** A framed landscape, centred on the origin. */
export const painting = (frame: Colour): Art =>
  melt(
    block(0, -34, 88, 68, frame, 4),
    block(0, -26, 72, 52, '#EAF6FB'),
    fill('M-36 26V12Q-16 -16 2 10Q20 -6 36 10V26Z', '#BFE3B4'),
  );

/** A board with notes pinned to it, centred on the origin. */
export const pinboard = (): Art =>
  melt(
    block(0, -44, 112, 88, WOOD, 5),
    block(0, -37, 98, 74, lighter(WOOD, 0.4), 2),
    ...[-29, 1, 30].map((x, i) =>
      melt(block(0, -16, 25, 32, lighter(cycle(WARES, i + 1), 0.3)), dot(0, 12, 5, '#E9A09A'))
        .turn(i * 7 - 6)
        .at(x, i % 2 ? -12 : 10),
    ),
  );

export const radiator = (): Art =>
  melt(
    block(0, 18, 112, 7, STEEL),
    block(0, 60, 112, 7, STEEL),
    ...steps(-45, 46, 18).map((x) => block(x, 8, 14, 70, IVORY, 7)),
  );

/** An oval rug in the middle of the floor. */
export function rug({ width, bottom }: Land, colour: Colour): Art {
  const [across, deep] = [Math.min(width * 0.8, 720), Math.min(260, -bottom * 0.56)];
  const tones = [0.42, 0.7, 0.56];
  return melt(
    ...tones.map((tone, i) =>
      blob(0, bottom * 0.56, across * (1 - i * 0.06), deep * (1 - i * 0.1), lighter(colour, tone)),
    ),
  );
}
