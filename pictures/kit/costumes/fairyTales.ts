/** Garments of fairy tales and old legends, to put on with `wearing`. Coordinates have y down. */
import { edged } from '../animals/pen';
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import type { Worn } from './wearing';

/** A thick braid of hair along a line of points from the neck, tied with a bow at its end. */
export function braid(colour: Colour, bow: Colour, ...points: readonly Point[]): Worn {
  const strand = melt(fill('M11 -12Q16 0 4 9Q-6 15 -12 12Q-14 2 -2 -6Q4 -10 11 -12Z', colour, 2)).ink(
    darker(colour, 0.5),
    1.2,
  );
  const strands = points.slice(1).flatMap(([toX, toY], leg) => {
    const [x, y] = points[leg]!;
    const count = Math.round(Math.hypot(toX - x, toY - y) / 12);
    const degrees = (Math.atan2(toY - y, toX - x) * 180) / Math.PI - 90;
    return steps(0, count).map((i) => {
      const at: Point = [x + ((toX - x) * i) / count, y + ((toY - y) * i) / count];
      return (i % 2 ? strand.flip().at(-5, 0) : strand.at(5, 0)).turn(degrees).at(at[0], -at[1]);
    });
  });
  const [endX, endY] = points.at(-1)!;
  return {
    spot: 'neck',
    front: melt(
      ...strands,
      edged(bow, mirrored(fill('M0 0L14 -9L14 9Z', bow, 4)), ellipse(0, 0, 4, 4, bow)).at(endX, -endY),
    ),
  };
}

/** A cape that hangs behind the figure down to its feet. `fur` adds a fluffy collar in this colour. */
export const cape = (colour: Colour, fur?: Colour): Worn => ({
  spot: 'neck',
  behind: melt(
    fill('M-15 0Q-34 14 -46 60Q-54 88 -56 104Q0 120 56 104Q54 88 46 60Q34 14 15 0Z', colour, 3),
    stroke('M-54 103Q0 118 54 103', 6, fur ?? lighter(colour, 0.4)),
  ),
  ...(fur && {
    front: edged(fur, ...steps(0, 7).map((i) => ellipse((i - 3) * 6.6, 10 - Math.abs(i - 3) * 2.4, 6.5, 6, fur))),
  }),
});

/** The long hanging sleeves of a festive kimono, and a wide sash with a knot. */
export const kimono = (colour: Colour, sash: Colour, cord: Colour = 'white'): Worn => ({
  spot: 'neck',
  behind: mirrored(
    edged(colour, fill('M16 10L34 40L45 84Q36 92 23 88L18 40Z', colour, 3)),
    stroke('M44 83Q36 90 24 87', 4, sash),
  ),
  front: melt(
    edged(sash, fill('M-14 25Q0 29 14 25L16 42Q0 46 -16 42Z', sash, 2)),
    stroke('M-15 34Q0 38 15 34', 3, cord),
    ellipse(0, 36, 3.6, 3.6, cord),
  ),
});

/** Drawings strewn over a long skirt, below the hands. */
export const skirtPattern = (...things: readonly Art[]): Worn => {
  const places: readonly Point[] = [
    [-12, 64],
    [13, 70],
    [-20, 84],
    [2, 86],
    [21, 92],
    [-8, 100],
  ];
  return { spot: 'neck', front: melt(...places.map(([x, y], i) => things[i % things.length]!.at(x, -y))) };
};

/** A floor-length gown of shimmering scales, which ends in the fins of a fish. */
export const scaleGown = (colour: Colour, shimmer: Colour): Worn => {
  const scales = steps(0, 9).flatMap((rowNumber) => {
    const y = 42 + rowNumber * 7;
    const half = y < 86 ? 15 : 15 + (y - 86) * 0.8;
    return steps(rowNumber % 2 ? -1.5 : -2, 2.1)
      .filter((i) => Math.abs(i * 8) < half)
      .map((i) => stroke(`M${i * 8 - 3.6} ${y}q3.6 6 7.2 0`, 2, rowNumber % 3 ? shimmer : 'white'));
  });
  const gown =
    'M-14 32Q-21 44 -20 56Q-21 78 -20 86Q-26 100 -48 108Q-30 120 -14 113Q0 122 14 113Q30 120 48 108Q26 100 20 86Q21 78 20 56Q21 44 14 32Q0 37 -14 32Z';
  return {
    spot: 'neck',
    front: melt(
      edged(colour, fill(gown, colour, 2)),
      stroke('M-8 100Q-14 108 -30 109M8 100Q14 108 30 109M0 102V112', 2, shimmer),
      ...scales,
      stroke('M-14 33Q0 38 14 33', 4.5, 'white', { dash: [0.1, 6] }),
    ),
  };
};

/** A skirt like a pile of mattresses. Its colours run from top to bottom. */
export const mattressSkirt = (...colours: readonly Colour[]): Worn => ({
  spot: 'neck',
  front: melt(
    ...colours.map((colour, i) => {
      const half = [30, 40, 42, 52][i % 4]!;
      const stripes = steps(-half + 9, half, 11).map((x) => `M${x} -5V5`);
      return melt(
        fill(`M${-half} -6Q0 -4 ${half} -6V5Q0 7 ${-half} 5Z`, colour, 5),
        stroke(stripes.join(''), 3, lighter(colour, 0.5)),
      )
        .ink('ink', 1.5)
        .at([0, 2, -2, 0][i % 4]!, -64.5 - i * 14);
    }),
  ),
});

/** A belted tunic that ends above the knees, to wear over trousers. */
export const tunic = (colour: Colour, trim: Colour): Worn => ({
  spot: 'neck',
  front: melt(
    edged(colour, fill('M-17 36Q-22 56 -25 72Q0 80 25 72Q22 56 17 36Z', colour, 2)),
    stroke('M-24.5 71Q0 79 24.5 71', 4, trim),
    stroke('M4 40L6 74', 1.8, darker(colour, 0.3)),
    fill('M-8 -1H8L0 11Z', '#F2B99F'),
    stroke('M-10 1L1 14M10 1L-9 33', 4.5, trim),
    stroke('M-17 37Q0 42 17 37', 7, trim, { flat: true }),
    stroke('M-6 41L-10 56M-5 41L-2 54', 3.4, trim),
  ),
});

/** Patches sewn on a skirt. */
export const patches = (...colours: readonly Colour[]): Worn => ({
  spot: 'neck',
  front: melt(
    ...colours.map((colour, i) =>
      edged(colour, fill('M-6 -6H6V6H-6Z', colour, 2), stroke('M-8 -3H-5M5 3H8M-3 8V5M3 -8V-5', 1.6, 'paper'))
        .turn(i * 25 - 12)
        .at([-14, 13, 0][i % 3]!, -[68, 74, 60][i % 3]!),
    ),
  ),
});

/** A scarf round the neck whose two long ends stream to the left, as in a leap. */
export const streamingScarf = (colour: Colour): Worn => ({
  spot: 'neck',
  behind: edged(
    colour,
    fill('M-6 4C-34 -8 -50 14 -74 2Q-86 -4 -98 4L-92 18Q-78 12 -68 18C-46 28 -30 8 -6 16Z', darker(colour), 2),
    fill('M-6 6C-30 8 -40 34 -62 30Q-74 28 -82 40L-72 50Q-64 42 -54 46C-32 50 -20 28 -4 20Z', colour, 2),
  ),
  front: edged(colour, fill('M-19 2Q0 12 19 2L21 11Q0 24 -21 11Z', colour, 3)),
});
