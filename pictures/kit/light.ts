/** The light of all pictures. It comes from the upper left and gives each surface two tones with a crisp edge. */
import { Art } from './art';
import { around } from './box';
import { type Colour, channelsOf } from './palette';
import { melt } from './together';

const SKIN = { colour: '#DE9C82', opacity: 0.5 } as const;
const WARM = { colour: '#6B1A2B', opacity: 0.24 } as const;
const COOL = { colour: 'night', opacity: 0.19 } as const;

/** The brightness, out of 255, below which a colour has no second tone: it would hardly be seen and cost bytes. */
const DARK = 75;

/**
 * The shade on the right and lower sides of a surface that is made of these shapes, to lay over them. It takes no part
 * in boxes and outlines. A dark surface has none.
 *
 * @param colour The main colour of the surface. Yellow, red and brown have a warm shade, skin a light one.
 * @param right How broad the shade is at a right edge.
 * @param low How broad it is at a lower edge. Default: the same.
 * @example melt(ball, ...shadeOn([ball], 'red', 12))
 */
export function shadeOn(shapes: readonly Art[], colour: Colour, right: number, low = right): readonly Art[] {
  const [red = 0, green = 0, blue = 0] = channelsOf(colour);
  if (shapes.length === 0 || Math.max(red, green, blue) < DARK) return [];
  const { box, content: child } = melt(...shapes);
  // A speck in the middle changes no box, however the whole is turned.
  const middle = around([[(box.left + box.right) / 2, (box.bottom + box.top) / 2]]);
  const tone = colour === 'skin' ? SKIN : red > green && red > blue + 50 ? WARM : COOL;
  return [new Art(middle, { type: 'shade', bounds: child.bounds, child, depth: [right, low], ...tone }, 'writing')];
}
