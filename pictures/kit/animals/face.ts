// The cast's faces, taken apart so that an animal can move its mouth or have a beak instead. The middle of the head is
// the origin, and y points down.
import type { Art } from '../art';
import type { Colour } from '../palette';
import { browsOf, cheeksOf, EYE, faces } from '../person/face';
import { figureOf } from '../person/figure';
import type { Face } from '../person/options';
import { translucent } from '../person/pen';
import { stroke } from '../shapes';
import { melt } from '../together';
import { dot, partsIf, spotted } from './pen';
import type { Expression } from './species';

/** An invisible dot, which carries the spots of a feature that is left out. */
const blank = translucent(dot(0, 0, 1, 'white'), 0);

/** The eyes with brows, cheeks, and any tears or sweat. Spots: `head`, `eyes`. */
export function eyes({ face, blink }: Expression, { cheeks = true } = {}): Art {
  const spots = { head: [0, 0], eyes: [0, EYE.y] } as const;
  if (face === 'none') return spotted(spots, blank);
  const { brows, signs = [] } = faces[face];
  const figure = figureOf('dog', { face });
  return spotted(
    spots,
    ...partsIf(cheeks, cheeksOf(figure)),
    ...faces[blink ? 'blink' : face].eyes,
    ...(brows ? browsOf(figure, brows) : []),
    ...signs,
  );
}

const SHUT = new Set([faces.blink.eyes, faces.happy.eyes, faces.strain.eyes]);

/** The colour to paint behind an eye: white while it is open, and `lid` while it is shut. */
export const eyeColour = ({ face, blink }: Expression, lid: Colour): Colour =>
  blink || face === 'none' || SHUT.has(faces[face].eyes) ? lid : 'white';

/** The mouth, `drop` lower than on a face of the cast. Spot: `mouth`. */
export function mouth({ face, open }: Expression, drop = 0): Art {
  const lips = faces[open ? 'happy' : face === 'none' ? 'mouthless' : face].mouth;
  const shapes = typeof lips === 'string' ? [stroke(lips, 2.8, 'ink')] : lips;
  return spotted({ mouth: [0, 18] }, ...(shapes.length > 0 ? shapes : [blank])).at(0, -drop);
}

/** A whole face: `eyes` and `mouth`. */
export const face = (expression: Expression): Art => melt(eyes(expression), mouth(expression));

const OPEN = new Set<Face>([
  'talk',
  'happy',
  'cry',
  'shock',
  'scared',
  'yawn',
  'love',
  'wow',
  'sneeze',
  'hot',
  'whistle',
]);

/** Whether a beak or jaws are open in this expression. */
export const isOpen = ({ face, open }: Expression): boolean => open || OPEN.has(face);
