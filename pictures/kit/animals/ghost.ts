import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import { fill, stroke } from '../shapes';
import { group, melt } from '../together';
import { face } from './face';
import { ellipse, mirrored, put } from './pen';
import type { Expression } from './species';

export interface GhostOptions extends Partial<Expression> {
  /**
   * `float` lets the arms hang and `boo` raises them. `peep` leans out to the right from behind an upright edge, and
   * `peepOver` looks over a level one; both are cut off at the edge. Default: `'float'`.
   */
  pose?: 'float' | 'boo' | 'peep' | 'peepOver';
  /** The colour of the sheet. Default: `'white'`. */
  colour?: Colour;
}

const SHEET =
  'M-38 -16C-38 -68 38 -68 38 -16C38 10 42 28 49 42Q40 52 29 43Q20 57 8 46Q-3 58 -14 46Q-25 55 -32 43Q-40 48 -45 43C-40 26 -38 8 -38 -16Z';
/** The height of `SHEET`. */
const HEIGHT = 107;

/**
 * A friendly ghost in a sheet, centred on the origin. `height` is that of the whole ghost. One that peeps is already
 * inked, and its origin and its spot `edge` lie on the edge. Other spots: `head`, `eyes`, `mouth`.
 *
 * @example ghost(200, { pose: 'peep', face: 'sly' }).pin('edge', [60, 0])
 */
export function ghost(height: number, options: GhostOptions = {}): Art {
  const { pose = 'float', colour = 'white', face: mood = 'smile', blink = false, open = false } = options;
  const scale = height / HEIGHT;
  const shade = darker(colour, 0.1);
  const sheet = melt(
    fill(SHEET, colour),
    fill('M24 -47Q37 -36 38 -16C38 10 42 28 49 42Q40 52 29 43C32 16 36 -26 24 -47Z', shade),
    stroke('M-14 44Q-13 36 -14 30M8 44Q8 37 6 31', 2, shade),
    put(-2, -22, face({ face: mood, blink, open })),
  );
  if (pose === 'float' || pose === 'boo') {
    const arm = stroke(pose === 'boo' ? 'M32 2Q50 0 54 -20' : 'M32 -2Q46 2 51 13', 15, colour);
    return melt(mirrored(arm), sheet).scale(scale);
  }
  const hand = ellipse(0, 0, 7.5, 7.5, colour).scale(scale).ink();
  const whole = (pose === 'peep' ? sheet.turn(34).at(24, 0) : sheet.at(0, 14)).scale(scale).ink();
  const { left, right, bottom, top } = whole.box;
  const parts =
    pose === 'peep'
      ? [whole.crop(right, top - bottom, right / 2, (top + bottom) / 2), hand.at(0, 8 * scale), hand.at(0, -14 * scale)]
      : [whole.crop(right - left, top, (left + right) / 2, top / 2), hand.at(-32 * scale, 0), hand.at(32 * scale, 0)];
  return group(...parts).withSpots({ edge: [0, 0] });
}
