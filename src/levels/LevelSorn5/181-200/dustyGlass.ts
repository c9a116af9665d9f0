/** Dust on a mirror or a window. */
import { type Art, fill, group, melt, oval, rect, stroke } from '#draw';

const pawPrint = melt(
  fill('M-16 14Q-20 -4 0 -8Q20 -4 16 14Q0 20 -16 14Z', 'wood', 6),
  ...[-24, -9, 9, 24].map((x) => oval(12, 16, 'wood').at(x, Math.abs(x) > 10 ? 12 : 24)),
).plain();

/**
 * A pane that is grey with dust, in which somebody has drawn a smile with a finger; a muddy paw has been there, too.
 * `rounding` is the radius of its corners.
 */
export function dustyGlass(width: number, height: number, rounding: number): Art {
  const size = Math.min(width, height) / 250;
  return group(
    rect(width, height, '#CDC6BA', rounding).plain().fade(0.97),
    stroke('M-50 -30V-8M10 -30V-8M-76 22Q-20 78 36 22', 13, '#EEF4F6')
      .plain()
      .scale(size)
      .at(-4 * size, 40 * size),
    pawPrint
      .turn(-18)
      .scale(size * 1.1)
      .at(54 * size, -78 * size),
    pawPrint
      .turn(14)
      .scale(size * 1.1)
      .at(-42 * size, -104 * size),
  );
}
