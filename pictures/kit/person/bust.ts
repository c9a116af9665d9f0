/** Figures seen from close up. */
import type { Art } from '../art';
import type { Who } from './cast';
import { figureOf } from './figure';
import type { PersonOptions } from './options';
import { person, standingHeight } from './person';

/** The width of a face without its ears, in a figure's own units. */
const FACE = 67;

/** A whole figure whose face is `width` wide, with the middle of its head on the origin. */
const closeUp = (who: Who, width: number, options: PersonOptions): Art =>
  person(who, (standingHeight(figureOf(who, options)) * width) / FACE, options).pin('head');

/**
 * A head alone, its middle on the origin. `width` is that of the face without ears and hair. With `only` it gives loose
 * eyes, brows or mouth that fit the same call with `without`.
 *
 * @example bigFace('man', 320, { face: 'smug', without: ['brows'] })
 */
export const bigFace = (who: Who, width: number, options: PersonOptions = {}): Art =>
  closeUp(who, width, { only: 'head', pose: 'stand', ...options });

/**
 * A figure cut off below the chest, with the middle of its head on the origin and a spot `bottom` on the cut. `width`
 * is that of the face without ears and hair; the bust is about twice as high.
 *
 * @example bust('woman', 200, { face: 'wink' }).pin('bottom', [0, -345])
 */
export function bust(who: Who, width: number, options: PersonOptions = {}): Art {
  // The tip of a tail would stand beside the bust, joined to nothing.
  const figure = closeUp(who, width, { ...options, without: ['tail', ...(options.without ?? [])] });
  const { left, right, top } = figure.box;
  const [, bottom] = figure.spot('belly');
  return figure
    .crop(right - left, top - bottom, (left + right) / 2, (top + bottom) / 2)
    .withSpots({ bottom: [0, bottom] });
}
