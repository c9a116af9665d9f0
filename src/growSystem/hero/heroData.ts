/** The pictures and the layout of the hero's figure, for each rank. */
import type { Point } from '#engine/geometry';
import { NameTitle } from '../tables';

/**
 * The head's anchor (0 to 1), the positions of head and body in the figure's own space, and that of the mouth box as
 * seen from the head's anchor. Positions are in units of the layout.
 */
type Layout = readonly [headAnchor: Point, head: Point, body: Point, mouthBox: Point];

const at = (x: number, y: number): Point => ({ x, y });

/** The ranks that have their own picture for the mouth box; the others share one. */
const withOwnMouthBox = [1, 2, 3, 4, 5, 22];

/** How many units of the hero's pictures make one unit of his layout. */
export const HERO_DETAIL = 1.5;

/** How the hero's figure is put together. Both lists are indexed by the rank's `id` minus 1. */
export const heroData = {
  /** For each rank, the names of the pictures of head, body and mouth box, in "common/GrowSystem/role/". */
  HeroFrameArr: NameTitle.map(
    ({ id }) => [`hero_${id}_1`, `hero_${id}_2`, `hero_${withOwnMouthBox.includes(id) ? id : 'commot'}_box`] as const,
  ),
  /** For each rank, how its pictures are put together. */
  HeroPosArr: [
    [at(0.4, 0.1), at(-8, 56.3), at(0, 0), at(0, 18.5)],
    [at(0.5, 0.1), at(0, 56.3), at(0, 0), at(0, 27.9)],
    [at(0.5, 0.1), at(-7, 61.7), at(0, 0), at(7, 22.7)],
    [at(0.5, 0.1), at(-2.6, 56.9), at(-2.2, 0), at(0, 18.8)],
    [at(0.5, 0.1), at(-2.6, 56.9), at(-2.2, 0), at(0, 18.8)],
    [at(0.4, 0.1), at(-12, 55.2), at(-3.9, 7.2), at(3.3, 23.8)],
    [at(0.4, 0.1), at(-12, 57.2), at(-3.9, 7.2), at(3.3, 23.8)],
    [at(0.4, 0.1), at(-12, 55.5), at(-7.6, 7.2), at(3.3, 23.8)],
    [at(0.5, 0.1), at(-1.4, 55.5), at(-7.6, 7.2), at(-8.3, 23.8)],
    [at(0.42, 0.1), at(-10.9, 55.5), at(-4.4, 7.2), at(4.2, 22.6)],
    [at(0.42, 0.1), at(-10.9, 55.5), at(-4.4, 7.2), at(4.2, 22.6)],
    [at(0.42, 0.1), at(-8.7, 55.5), at(-4.4, 7.2), at(0.3, 22.6)],
    [at(0.42, 0.1), at(-8.7, 58.3), at(-4.4, 7.2), at(0.3, 22.6)],
    [at(0.42, 0.1), at(-13.9, 58.3), at(-4.4, 7.2), at(4, 22.6)],
    [at(0.4, 0.1), at(-6.8, 61.7), at(-4.4, 4.9), at(-1.9, 23.8)],
    [at(0.4, 0.1), at(-10.7, 58.7), at(-4.4, 4.9), at(-1.9, 23.8)],
    [at(0.4, 0.1), at(-14, 61.7), at(-4.4, 4.9), at(3.5, 23.8)],
    [at(0.5, 0.1), at(2.4, 61.7), at(-4.4, 4.9), at(-12.9, 23.8)],
    [at(0.5, 0.1), at(4.2, 61.7), at(-4.4, 4.9), at(-12.9, 23.8)],
    [at(0.4, 0.1), at(-9.4, 61.7), at(-4.4, 4.9), at(-2, 23.8)],
    [at(0.4, 0.1), at(-9.4, 61.7), at(-4.4, 4.9), at(-2, 23.8)],
    [at(0.35, 0.1), at(-10.3, 55.4), at(-4.4, 4.9), at(-3.8, 30.1)],
    [at(0.5, 0.1), at(-3.9, 61.8), at(-4.4, 4.9), at(-5.6, 24.6)],
    [at(0.31, 0.15), at(-15, 62), at(-4.4, 4.9), at(7, 32)],
  ] satisfies Layout[],
};
