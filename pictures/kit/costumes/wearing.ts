/** How a drawing is put on a figure: on the whole, or on its head or body alone. */
import type { Art } from '../art';
import type { Point } from '../box';
import { CROWN } from '../person/head';
import { melt } from '../together';

/**
 * A thing to wear or carry, drawn for a head that is 68 units wide. Its origin comes to lie on a spot of the figure.
 */
export interface Worn {
  /** The spot of the figure, such as `head`, `neck` or `leftHand`. */
  readonly spot: string;
  /** What lies before the figure. Default: nothing. */
  readonly front?: Art;
  /** What lies behind the figure. Default: nothing. */
  readonly behind?: Art;
}

/** How far a figure's head, or its trunk, is tilted at this spot: clockwise, in degrees. */
export function tiltAt(figure: Art, spot: string): number {
  const angle = ([x, y]: Point, [topX, topY]: Point) => (Math.atan2(topX - x, topY - y) * 180) / Math.PI;
  if (spot === 'head') return angle(figure.spot('head'), figure.spot('top'));
  if (spot === 'neck' || spot === 'belly') return angle(figure.spot('seat'), figure.spot('neck'));
  return 0;
}

/**
 * Puts things on a figure, whatever its height. They and the figure share one outline.
 *
 * @example wearing(nightcap('blue'))(person('woman', 300))
 */
export const wearing =
  (...things: readonly Worn[]) =>
  (figure: Art): Art => {
    const [[x, y], [topX, topY]] = [figure.spot('head'), figure.spot('top')];
    const unit = Math.hypot(topX - x, topY - y) / CROWN;
    const placed = (art: Art | undefined, spot: string) =>
      art
        ? [
            art
              .scale(unit)
              .turn(tiltAt(figure, spot))
              .at(...figure.spot(spot)),
          ]
        : [];
    return melt(
      ...things.flatMap(({ behind, spot }) => placed(behind, spot)),
      figure,
      ...things.flatMap(({ front, spot }) => placed(front, spot)),
    );
  };
