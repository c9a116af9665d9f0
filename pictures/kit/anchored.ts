import type { Art } from './art';

/**
 * Pads a drawing so that its origin lies at an anchor of the finished picture: `{ x: 0, y: 0 }` is the lower left
 * corner, `{ x: 1, y: 1 }` the upper right one. A part with that anchor then turns and scales about the origin.
 *
 * @example head.pin('neck') // the neck is the origin
 * @example anchored(head.pin('neck'), { x: 0.5, y: 0.1 })
 */
export function anchored(art: Art, anchor: { readonly x: number; readonly y: number }): Art {
  const inked = art.hovering().ink();
  const { left, right, bottom, top } = inked.box;
  const [width, height] = [lengthAround(left, right, anchor.x), lengthAround(bottom, top, anchor.y)];
  return inked.boxed({
    left: -anchor.x * width,
    right: (1 - anchor.x) * width,
    bottom: -anchor.y * height,
    top: (1 - anchor.y) * height,
  });
}

/** The shortest length that holds `low` to `high` and is divided by 0 in the ratio of `share`. */
const lengthAround = (low: number, high: number, share: number): number =>
  Math.max(low < 0 && share > 0 ? -low / share : 0, high > 0 && share < 1 ? high / (1 - share) : 0);
