/** Drops, foam and bubbles. */
import type { Art } from '../art';
import type { Colour } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';

/**
 * Five columns of falling drops that roughly fill this size round the origin, without an outline. `colour` defaults to
 * `'cyan'`.
 */
export function spray(width: number, height: number, colour: Colour = 'cyan'): Art {
  const drop = (tone: Colour) => fill('M0 -11C6 -2 8 2 8 6A8 8 0 0 1 -8 6C-8 2 -6 -2 0 -11Z', tone);
  const drops = steps(-2, 3).flatMap((column) =>
    steps(0, 3 + Math.abs(column % 2)).map((row) =>
      drop(row % 2 ? 'sea' : colour).at(column * 0.21 * width, height * (0.36 - row * 0.24) - Math.abs(column) * 6),
    ),
  );
  return group(...drops).plain();
}

/** Rows of blue streaks that roughly fill this size round the origin, without an outline. */
export function rain(width: number, height: number): Art {
  const drop = stroke('M5 4L0 26', 6, 'blue');
  const drops = steps(0, height, 46).flatMap((down, row) =>
    steps(row % 2 ? 24 : 0, width, 48).map((x) => drop.at(x - width / 2, height / 2 - down)),
  );
  return group(...drops).plain();
}
