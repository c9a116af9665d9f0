/** The roofs of old Chinese buildings. Each lies on the origin, over a `hall`, and has the spot `top`. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, poly, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { block, dot, noise } from './land';

export interface TiledRoofOptions {
  /** The colour of the tiles. Default: dark grey. */
  tiles?: Colour;
  /** The colour of ridge and eaves. Default: a darker shade of the tiles. */
  trim?: Colour;
  /** The share of the width that the ridge takes; 0 makes a pyramid with a golden ball. Default: 0.62. */
  ridge?: number;
  /** How far the corners curl up. Default: 12. */
  curl?: number;
  /** Leaves out the ridge, for a roof under another storey. Default: false. */
  skirt?: boolean;
}

/** A curved roof of tiles with upturned corners. `width` is that of its eaves. Spot: `top`, on the ridge. */
export function tiledRoof(
  width: number,
  height: number,
  { tiles = '#59607A', trim = darker(tiles, 0.35), ridge = 0.62, curl = 12, skirt = false }: TiledRoofOptions = {},
): Art {
  const [x, r] = [width / 2, (width / 2) * ridge];
  // Every line down the slope is curved like its edges, by the share of the half width that it lies to the right.
  const bend = (share: number) => `Q${share * (r + (x - r) * 0.28)} ${-height * 0.3}`;
  const eave = `Q${x * 0.84} 0 ${x * 0.58} 0H${-x * 0.58}Q${-x * 0.84} 0 ${-x} ${-curl}`;
  const ribs = Math.max(3, Math.round(width / 26));
  const rib = (i: number) => {
    const share = (2 * i) / ribs - 1;
    return `M${share * r} ${-height}${bend(share)} ${share * x} ${-curl * Math.abs(share) ** 5}`;
  };
  const horn = fill('M-12 0V-9Q4 -8 3 -22Q14 -12 9 0Z', trim, 2);
  const tops = [block(0, height - 4, 2 * r + 8, 10, trim, 3), horn.at(r, height - 2), horn.flip().at(-r, height - 2)];
  return melt(
    fill(`M${-r} ${-height}H${r}${bend(1)} ${x} ${-curl}${eave}${bend(-1)} ${-r} ${-height}Z`, tiles, 3),
    stroke(steps(1, ribs).map(rib).join(''), 3.5, darker(tiles, 0.2)),
    stroke(`M${-r} ${-height}${bend(-1)} ${-x} ${-curl}M${r} ${-height}${bend(1)} ${x} ${-curl}`, 7, trim),
    stroke(`M${x} ${-curl}${eave}`, 8, trim),
    ...(skirt ? [block(0, height - 3, 2 * r, 7, trim, 2)] : ridge > 0 ? tops : [dot(0, height + 8, 22, 'gold')]),
  ).withSpots({ top: [0, height + (skirt ? 2 : 5)] });
}

export interface StrawRoofOptions {
  /** The colour of the straw. Default: golden. */
  straw?: Colour;
  /** The share of the width that the ridge takes. Default: 0.5. */
  ridge?: number;
}

/** A thick roof of straw with a ragged lower edge. Spot: `top`. */
export function strawRoof(
  width: number,
  height: number,
  { straw = '#EDBE58', ridge = 0.5 }: StrawRoofOptions = {},
): Art {
  const [x, r] = [width / 2, (width / 2) * ridge];
  const tufts = Math.round(width / 15);
  const tuft = width / tufts;
  const fringe = steps(0, tufts)
    .map((i) => `l${-tuft / 2} ${8 + 7 * noise(i, 4)}L${x - (i + 1) * tuft} -8`)
    .join('');
  // A stalk runs down the slope between two shares of the height.
  const stalk = (i: number) => {
    const side = (2 * i) / tufts - 1;
    const point = (share: number) => `${side * (r + (x - r) * (1 - share))} ${-height * share}`;
    return i % 2 ? `M${point(0.78)}L${point(0.5)}` : `M${point(0.42)}L${point(0.16)}`;
  };
  const rise = `C${-x * 0.95} ${-height * 0.55} ${-r * 1.15} ${-height} ${-r * 0.8} ${-height}`;
  const fall = `C${r * 1.15} ${-height} ${x * 0.95} ${-height * 0.55} ${x} -8`;
  return melt(
    fill(`M${-x} -8${rise}H${r * 0.8}${fall}${fringe}Z`, straw, 3),
    stroke(steps(1, tufts).map(stalk).join(''), 3.5, darker(straw, 0.22)),
    block(0, height - 6, r * 1.72, 10, darker(straw, 0.14), 5),
  ).withSpots({ top: [0, height + 3] });
}

/** A roof of boards with its gable to the front. Spot: `top`. */
export const gableRoof = (width: number, height: number, boards: Colour, gable: Colour): Art => {
  const x = width / 2;
  return melt(
    poly(
      [
        [14 - x, 0],
        [x - 14, 0],
        [0, height - 10],
      ],
      gable,
    ),
    ...[0.24, 0.5].map((share) =>
      stroke(`M${-x * (0.84 - share)} 0H${x * (0.84 - share)}`, 3, darker(gable)).at(0, height * share),
    ),
    stroke(`M${8 - x} -4L0 ${-height}L${x - 8} -4`, 17, boards),
    stroke(`M${12 - x} -12L-6 ${-height - 1}`, 4, lighter(boards, 0.35)),
  ).withSpots({ top: [0, height + 8] });
};

/** A flat roof of clay with a low wall round it and the ends of its beams below. Spot: `top`, on the roof. */
export const flatRoof = (width: number, clay: Colour): Art =>
  melt(
    ...steps(0, 5).map((i) => dot((i - 2) * width * 0.2, 0, 11, 'bark')),
    block(0, 4, width, 17, clay, 8),
    block(0, 15, width - 16, 4, lighter(clay, 0.35), 2),
  ).withSpots({ top: [0, 19] });
