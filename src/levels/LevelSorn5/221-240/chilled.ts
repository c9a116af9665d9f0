/** A figure that is cold. */
import { type Art, group, oval, type PersonOptions, person, rect, smoke, stroke, type Who } from '#draw';

/**
 * A person who shivers, with a red nose and chattering teeth, and whose breath shows in the air. The skin keeps its own
 * colour.
 *
 * @example chilled('woman', 400, { clothes: 'jumper' })
 */
export function chilled(who: Who, height: number, options: PersonOptions = {}): Art {
  const figure = person(who, height, { pose: 'fold', ...options, face: 'sad', without: ['mouth'] });
  const [[left], [right]] = [figure.spot('leftEye'), figure.spot('rightEye')];
  const unit = (right - left) / 27;
  const place = (art: Art, spot: string, x = 0, y = 0) => {
    const [fromX, fromY] = figure.spot(spot);
    return art.plain().at(fromX + x * unit, fromY + y * unit);
  };
  const shiver = stroke('M0 -12q-6 6 0 12t0 12', 2.6, 'blue').scale(unit);
  return group(
    figure.ink(),
    place(oval(9.5 * unit, 7.5 * unit, '#FF7078'), 'nose'),
    place(teeth.scale(unit), 'mouth', 0, -1),
    place(shiver, 'head', -47, -8),
    place(shiver.flip(), 'head', 47, -8),
    place(smoke(18 * unit, { colour: 'white' }), 'mouth', 26, -5),
  );
}

const teeth = group(
  rect(20, 11, 'ink', 5),
  rect(16, 7, 'white', 3),
  ...[-3, 3].map((x) => rect(1.4, 8, 'ink').at(x, 0)),
);
