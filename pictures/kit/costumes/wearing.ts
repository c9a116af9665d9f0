/** How a drawing is put on a figure: on the whole, or on its head or body alone. */
import type { Art } from '../art';
import { CROWN } from '../person/head';
import { ellipse } from '../person/pen';
import { melt } from '../together';

/** A thing to wear or carry, drawn for a head that is 68 units wide. Its origin comes to lie on a spot of the figure. */
export interface Worn {
  /** The spot of the figure, such as `head`, `neck` or `leftHand`. */
  readonly spot: string;
  /** What lies before the figure. Default: nothing. */
  readonly front?: Art;
  /** What lies behind the figure. Default: nothing. */
  readonly behind?: Art;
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
    const placed = (art: Art | undefined, spot: string) => (art ? [art.scale(unit).at(...figure.spot(spot))] : []);
    return melt(
      ...things.flatMap(({ behind, spot }) => placed(behind, spot)),
      figure,
      ...things.flatMap(({ front, spot }) => placed(front, spot)),
    );
  };

/** A thing in a hand, which closes round the origin of the drawing. */
export const inHand = (hand: 'leftHand' | 'rightHand', thing: Art): Worn => ({
  spot: hand,
  front: melt(thing, ellipse(0, 0.5, 6.4, 7, '#DE9C82'), ellipse(0, 0.5, 5.4, 6, 'skin')),
});
