/** Small flowers and stars to adorn costumes with. They are drawn round their middle, in any size. */
import { edged } from '../animals/pen';
import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import { ellipse } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';

/** A round flower with five petals. `radius` is that of the whole. */
export const blossom = (radius: number, colour: Colour, centre: Colour = 'yellow'): Art =>
  melt(
    edged(
      colour,
      ...steps(0, 5).map((i) => ellipse(0, -radius * 0.55, radius * 0.42, radius * 0.48, colour).turn(i * 72)),
      ellipse(0, 0, radius * 0.3, radius * 0.3, centre),
    ),
  );

/** A lily seen from the front, with six pointed petals. `radius` is that of the whole. */
export function lily(radius: number, colour: Colour): Art {
  const petal = melt(fill('M0 0C-9 -6 -9 -16 0 -24C9 -16 9 -6 0 0Z', colour), stroke('M0 -4V-17', 1.2, darker(colour)));
  const stamen = melt(stroke('M0 0V-8', 1.4, 'leaf'), ellipse(0, -9, 2, 2.4, 'orange'));
  const petals = steps(0, 6).map((i) => petal.turn(i * 60));
  const stamens = steps(0, 3).map((i) => stamen.turn(i * 120 + 30));
  return melt(edged(colour, ...petals, ...stamens)).scale(radius / 25);
}

/** A star with five rounded points. */
export const littleStar = (radius: number, colour: Colour): Art =>
  fill(
    `M${steps(0, 10)
      .map((i) => {
        const reach = i % 2 ? radius * 0.45 : radius * 0.9;
        return `${(reach * Math.sin((i * Math.PI) / 5)).toFixed(2)} ${(-reach * Math.cos((i * Math.PI) / 5)).toFixed(2)}`;
      })
      .join('L')}Z`,
    colour,
    radius * 0.2,
  );
