/** Hills, clouds and the rainbow to put into a place. */
import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { group } from '../together';

/** A hill or a heap with a flat base, centred on the origin. */
export function mound(width: number, height: number, colour: Colour): Art {
  const [x, y] = [width / 2, height / 2];
  return fill(`M${-x} ${y}C${-x * 0.62} ${y} ${-x * 0.52} ${-y} 0 ${-y}S${x * 0.62} ${y} ${x} ${y}Z`, colour);
}

/** A cloud about `width` wide and 0.6 times as high, centred on the origin. `colour` defaults to white. */
export function cloud(width: number, colour: Colour = 'white'): Art {
  const puffs = (tone: Colour, lift: number) =>
    group(
      oval(92, 78, tone).at(-44, lift - 8),
      oval(104, 100, tone).at(6, lift + 8),
      oval(84, 70, tone).at(54, lift - 10),
      rect(184, 52, tone, 26).at(2, lift - 22),
    );
  return group(puffs(darker(colour, 0.12), -5), puffs(colour, 0))
    .centre()
    .scale(width / 200);
}

/** A rainbow of six bands, half as high as wide and without an outline. The origin lies midway between its feet. */
export function rainbow(width: number): Art {
  const bands = (['red', 'orange', 'yellow', 'green', 'blue', 'purple'] as const).map((colour, i) => {
    const radius = 220 - 15 * i;
    return stroke(`M${-radius} 0A${radius} ${radius} 0 0 1 ${radius} 0`, 16, colour);
  });
  return group(...bands)
    .plain()
    .fit({ width });
}
