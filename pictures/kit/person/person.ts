import type { Art } from '../art';
import { rect } from '../shapes';
import { melt } from '../together';
import { bodyOf } from './body';
import type { Who } from './cast';
import { figureOf } from './figure';
import { hairBehind, hairInFront } from './hair';
import { hatOf } from './hats';
import { headOf } from './head';
import type { PersonOptions } from './options';
import { partsIf } from './pen';

/** The distance from the neck up to the middle of the head. */
const HEAD = 27;
/** The distance from the middle of the head up to the top of the hair. */
const CROWN = 42;

/**
 * A person or an upright animal of the cast, seen from the front. `height` is that of the standing figure without its
 * hat, whatever the pose. The origin is the middle of the standing figure, so in every pose but `jump` it rests on y =
 * -height / 2.
 *
 * @example person('girl', 240, { face: 'happy', pose: 'give', hold: '🌹' })
 */
export function person(who: Who, height: number, options: PersonOptions = {}): Art {
  const figure = figureOf(who, options);
  const { feet } = figure;
  const body = bodyOf(figure);
  const shown = (...parts: readonly PersonOptions['only'][]) =>
    options.only === undefined || parts.includes(options.only);
  const parts = [
    ...(shown('head', 'hair') ? onHead(hairBehind(figure)) : []),
    ...(shown('body') ? body.parts : []),
    ...partsIf(shown() && !figure.ears, rect(14, 13, figure.skinShade, 5).at(0, 1.5)),
    ...(shown('head') ? onHead(headOf(figure)) : []),
    ...(shown('head', 'hair') ? onHead(hairInFront(figure)) : []),
    ...(shown('head', 'hat') ? onHead(hatOf(figure)) : []),
  ];
  const standing = HEAD + CROWN + feet + 5;
  const middle = (feet + 5 - HEAD - CROWN) / 2;
  // Whoever does not jump stands or sits on the same ground.
  const sunk = shown('body') && figure.pose !== 'jump' ? feet + 4.5 - body.lowest : 0;
  return melt(...parts)
    .at(0, middle - sunk)
    .scale(height / standing);
}

const onHead = (parts: readonly Art[]): readonly Art[] => parts.map((part) => part.at(0, HEAD));
