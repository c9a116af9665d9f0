import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import type { Face } from '../person/options';
import { fill, oval, rect } from '../shapes';
import { group, melt } from '../together';
import { withFace } from './withFace';

export interface SnowmanOptions {
  /** Default: `'smile'`. */
  face?: Face;
  /** The colour of the scarf and of the bucket that he wears as a hat. Default: `'red'`. */
  colour?: Colour;
}

/** The height of the drawing below before it is scaled. */
const HEIGHT = 271;

/**
 * A snowman with a scarf and a bucket on his head, centred on the origin. `height` includes the bucket. Spots: `head`,
 * `eyes`, `mouth`.
 */
export function snowman(height: number, { face = 'smile', colour = 'red' }: SnowmanOptions = {}): Art {
  const body = group(oval(150, 140, 'white').ink(), ...[14, -16].map((y) => oval(14, 14, 'coal').plain().at(0, y)));
  const bucket = melt(fill('M-36 0L-26 -50H26L36 0Z', colour), rect(88, 12, darker(colour, 0.2), 6));
  return group(
    body.at(0, -65),
    withFace(oval(116, 110, 'white'), face, { width: 86 }).at(0, 40),
    melt(rect(104, 20, colour, 9), rect(22, 58, colour, 8).turn(-10).at(34, -28))
      .ink()
      .at(0, -14),
    bucket.ink().turn(8).at(6, 86),
  )
    .scale(height / HEIGHT)
    .centre()
    .standing({ share: 0.9 });
}
