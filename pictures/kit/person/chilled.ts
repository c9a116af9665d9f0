import type { Art } from '../art';
import { smoke } from '../props/fumes';
import { stroke } from '../shapes';
import { group } from '../together';
import type { Who } from './cast';
import type { PersonOptions } from './options';
import { person } from './person';

/**
 * A figure that shivers with cold, already inked: arms folded, chattering teeth, and breath that shows in the air.
 *
 * @example chilled('woman', 400, { clothes: 'jumper' })
 */
export function chilled(who: Who, height: number, options: PersonOptions = {}): Art {
  const figure = person(who, height, { pose: 'fold', ...options, face: 'freeze' });
  const unit = (figure.spot('rightEye')[0] - figure.spot('leftEye')[0]) / 27;
  const place = (art: Art, spot: string, x: number, y: number) => {
    const [fromX, fromY] = figure.spot(spot);
    return art.plain().at(fromX + x * unit, fromY + y * unit);
  };
  const shiver = stroke('M0 -12q-6 6 0 12t0 12', 2.6, 'blue').scale(unit);
  return group(
    figure.ink(),
    place(shiver, 'head', -47, -8),
    place(shiver.flip(), 'head', 47, -8),
    place(smoke(18 * unit, { colour: 'white' }), 'mouth', 26, -5),
  );
}
