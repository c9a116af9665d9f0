/** The layouts of the wives' figures. */
import type { Point } from '#engine/geometry';
import { Wife } from './wives';

/**
 * The layout of one figure; a missing element means that the figure lacks that feature. The anchor runs from 0 to 1,
 * positions are units of the layout (see `detailOf`), and `frameInterval` is in seconds.
 */
type Layout = readonly [
  headAnchor?: Point | undefined,
  head?: Point | undefined,
  headLight?: Point | undefined,
  footLights?: { readonly light1Pos: Point; readonly light2Pos: Point } | undefined,
  footAnimation?: { readonly frameNum: number; readonly frameInterval: number },
];

const at = (x: number, y: number): Point => ({ x, y });

/** The layouts that differ from `defaultLayout`, by id. */
const ownLayouts: Readonly<Record<number, Layout>> = {
  1: [at(0.4, 0.28), at(-2.2, 84.1)],
  2: [at(0.5, 0.1), at(0, 75)],
  3: [at(0.5, 0.1), at(0, 69)],
  5: [at(0.5, 0.25), at(0, 77)],
  9: [at(0.5, 0.1), at(0, 76)],
  10: [at(0.5, 0.1), at(0, 78)],
  13: [at(0.4381731, 0.0605041), at(-10.161, 73.69)],
  14: [at(0.5, 0.05), at(0, 70)],
  15: [at(0.5, 0.1), at(0, 74)],
  18: [at(0.5, 0.1), at(0, 77)],
  19: [at(0.5, 0.1), at(0, 80)],
  24: [at(0.5, 0.1), at(0, 78)],
  25: [at(0.6, 0.03), at(0, 82)],
  26: [at(0.5, 0.03), at(0, 84)],
  27: [at(0.5, 0.1), at(0, 74)],
  28: [at(0.4948473, 0.109098), at(-12.899, 216.999)],
  47: [at(0.3564359, 0.3704015), at(-9.1, 227.7), at(-1, 245)],
  50: [at(0.5117305, 0.0712829), at(0.1, 223.7), undefined, { light1Pos: at(2.2, 13.2), light2Pos: at(0.7, -32.3) }],
};

/**
 * Ids up to 27 are short figures, up to 46 tall ones, up to 51 tall with a head light. The rest are animals without a
 * separate head; the last three are animated.
 */
function defaultLayout(id: number): Layout {
  const neck = at(0.5, 0.1);
  if (id <= 27) return [neck, at(0, 80)];
  if (id <= 46) return [neck, at(0, 215)];
  if (id <= 51) return [neck, at(0, 215), at(0, 290)];
  return id <= 53 ? [] : [undefined, undefined, undefined, undefined, { frameNum: 3, frameInterval: 0.15 }];
}

/**
 * How many units of a figure's pictures make one unit of its layout. The layouts of 28 to 51 are for figures more than
 * twice as tall as the others; their pictures are as large as all.
 */
export const detailOf = (id: number): number => (id >= 28 && id <= 51 ? 0.75 : 2);

/** The layouts of the wives' figures, and which wives are withheld. */
export const wifeData = {
  /** The layout of each figure, indexed by the wife's `id` minus 1. */
  WifeDataArr: Wife.map(({ id }) => ownLayouts[id] ?? defaultLayout(id)),
  /** The ids of wives who are neither shown in the list nor granted as compensation for lost progress. */
  NotAllowCompensateAndShowInWifeSystemList: [] as readonly number[],
};
