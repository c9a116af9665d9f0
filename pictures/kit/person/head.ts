/*
 * Puts together a head from skull, face, ears, hair and hat, in two stacks, so that the body can
 * be drawn between them. `headOf` has one order of layers for animals and two for people, facing
 * or turned; in each, what comes later covers what came before. Features pass through `placeFace`,
 * which shifts them over a skull that stays where it is. `headSpots` sends its face spots through
 * the same function, so that they keep to the drawn features.
 */
import type { Art, Spots } from '../art';
import { shadeOn } from '../light';
import { type Colour, darker, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import type { Ears } from './cast';
import { EYE, facePieces, mouthDrop } from './face';
import type { Figure } from './figure';
import { hairBehind, hairInFront, hangs } from './hair';
import { hatBehind, hatOf } from './hats';
import type { Face } from './options';
import { edgeOf, ellipse, mirrored, moved, NOTHING, type Piece, partOf, partsIf } from './pen';

/** The distance from the middle of the head up to the top of the hair. */
export const CROWN = 42;

/** The colours that some expressions mix into the skin, and their share. */
const FLUSHES: Partial<Record<Face, readonly [colour: Colour, share: number]>> = {
  sick: ['#A8E07A', 0.45],
  freeze: ['#C8ECFF', 0.25],
  furious: ['#FF5A4A', 0.45],
};
/**
 * Both skulls have their top at y -34. A child's is wider, 33.5 against 32 to each side, and its
 * chin ends at 31 instead of 35.
 */
const OVAL = 'M-32 -5C-32 -28 -19 -34 0 -34C19 -34 32 -28 32 -5C32 20 17 35 0 35C-17 35 -32 20 -32 -5Z';
const ROUND = 'M-33.5 -5C-33.5 -28 -19 -34 0 -34C19 -34 33.5 -28 33.5 -5C33.5 20 19 31 0 31C-19 31 -33.5 20 -33.5 -5Z';
/**
 * Each lock is x, y and radius, with y downwards. The locks do not go through `placeFace`, so the
 * wool stays on the skull when the face moves.
 */
const WOOL = [
  [-30, -16, 11],
  [-18, -29, 13],
  [0, -33, 14],
  [18, -29, 13],
  [30, -16, 11],
  [-8, -22, 10],
  [8, -22, 10],
] as const;

/** The head with hair and hat, its middle on the origin: the pieces behind the body, and those in front of it. */
export function headOf(figure: Figure): { behind: readonly Piece[]; front: readonly Piece[] } {
  const { ears, muzzle, child, turned, tail, whiskers, face } = figure;
  const flush = FLUSHES[face];
  // The flush colours the head alone: hands take `figure.skin`. The skull, the ears and the
  // shading below must therefore use this `skin`, or they would differ from each other.
  const skin = flush ? mix(figure.skin, ...flush) : figure.skin;
  const onFace = (art: Art) => placeFace(figure, art);
  const skull = fill(child ? ROUND : OVAL, skin);
  const snoutShapes = ears ? snout(ears, muzzle, skin, onFace) : [];
  const shade = shadeOn([skull, ...snoutShapes], skin, 6);
  const features = moved(facePieces(figure), onFace);
  const hair = partOf('hair', ...hairInFront(figure));
  const ear = earOf(figure, skin);
  // An animal gets neither the front hair nor the human ear. A facing person's ears come before
  // the skull, which covers their inner halves. On a turned head the single ear comes last, over
  // the hair, and flipping and moving it takes its middle from x 32.5 to -32.5 + 13 = -19.5.
  const head = ears
    ? [
        ...earsBehind(ears, { ...figure, skin }),
        ...partsIf(tail === 'bushy', mirrored(fill('M30 -4L42 8L36 10L41 17L22 25Z', skin, 2))),
        stroke('M-17 27Q0 35 17 27', 2.4, edgeOf(skin)),
        skull,
        ...snoutShapes,
        ...shade,
        ...features,
        ...noseOf(ears).map(onFace),
        ...partsIf(whiskers, onFace(mirrored(stroke('M21 13l10 -2M21 17l9 2', 1.3, darker(skin, 0.5))))),
      ]
    : turned
      ? [skull, ...shade, ...features, ...hair, ear.flip().at(13, -2)]
      : [mirrored(ear), skull, ...shade, ...features, ...hair];
  const hat = hatOf(figure);
  // These three hats go without the shading that the others get.
  const isFine = figure.hat === 'space' || figure.hat === 'veil' || figure.hat === 'imperial';
  return {
    behind: partOf(
      'head',
      ...partOf('hat', ...partOf('backHair', ...hatBehind(figure))),
      ...partOf('hair', ...(hangs(figure) ? partOf('backHair', ...hairBehind(figure)) : hairBehind(figure))),
    ),
    front: partOf('head', ...head, ...partOf('hat', ...hat, ...(isFine ? [] : shadeOn(hat, 'white', 5)))),
  };
}

/** The spots of a head whose middle is on the origin. */
export function headSpots(figure: Figure): Art {
  // The spots hang on an empty drawing so that `placeFace` can move them. On a turned head that
  // looks straight ahead, the nose goes from [0, -10] to [0, -8.6] by the scale and then to [11,
  // -9.6].
  const face = NOTHING.withSpots({
    eyes: [0, -EYE.y],
    leftEye: [-EYE.x, -EYE.y],
    rightEye: [EYE.x, -EYE.y],
    nose: [0, -10],
    mouth: [0, -18 - mouthDrop(figure)],
  });
  // Ears are drawn outside `placeFace`, so their spots are added after it. A turned head shows one
  // ear and has no `rightEar`.
  const ears: Spots = figure.turned ? { leftEar: [-19, -7] } : { leftEar: [-34, -5], rightEar: [34, -5] };
  return placeFace(figure, face).withSpots({ head: [0, 0], top: [0, CROWN], ...ears });
}

/**
 * Turns the features with the head: a little if the figure looks aside, up or down, and more if the head is `turned`.
 */
const placeFace = ({ turned, look: [x, y] }: Figure, art: Art): Art =>
  (turned ? art.scale(0.86).at(11, -1) : art).at(3 * x, -3 * y);

const earOf = ({ has, child, skinShade }: Figure, skin: Colour): Art =>
  melt(
    ellipse(32.5, 5, child ? 7 : 6, 7.5, skin),
    ellipse(33.5, 5.5, 3, 4, skinShade),
    ...partsIf(has('earrings'), ellipse(33.5, 15, 3.4, 3.8, 'gold')),
  );

function earsBehind(ears: Ears, { skin, skinShade, muzzle }: Figure): readonly Art[] {
  // Floppy ears lie before the skull and come from `snout` instead. There is no default, so a new
  // kind of ears needs a case here, while `snout` would give it the plain oval muzzle.
  switch (ears) {
    case 'point':
      return [mirrored(fill('M9 -30L31 -50Q36 -50 36 -44L33 -12Z', skin), fill('M17 -31L30 -43L29 -20Z', muzzle))];
    case 'round':
      return [mirrored(ellipse(28, -24, 12, 12, skin), ellipse(28, -24, 7, 7, muzzle))];
    case 'side':
      return [mirrored(ellipse(36, 1, 11, 12, skin), ellipse(36, 1, 6, 7, muzzle))];
    case 'long':
      return [mirrored(ellipse(14, -50, 9, 25, skin), ellipse(14, -48, 4.5, 18, 'blush'))];
    case 'pig':
      return [mirrored(fill('M12 -30L34 -42L33 -16Z', muzzle, 5))];
    case 'wool':
      return [mirrored(ellipse(38, -2, 12, 7, skinShade))];
    case 'flop':
      return [];
  }
}

/** An animal's muzzle, and the wool or floppy ears that lie in front of its head. */
function snout(ears: Ears, muzzle: Colour, fur: Colour, onFace: (art: Art) => Art): readonly Art[] {
  // Only the muzzles go through `onFace`. Wool and floppy ears belong to the skull and keep their
  // place.
  switch (ears) {
    case 'wool':
      return WOOL.map(([x, y, radius]) => ellipse(x, y, radius, radius, 'white'));
    case 'side':
      return [
        onFace(fill('M0 -8C8 -20 28 -16 27 2C30 20 18 28 0 28C-18 28 -30 20 -27 2C-28 -16 -8 -20 0 -8Z', muzzle)),
      ];
    case 'pig':
      return [];
    case 'flop':
      return [
        onFace(ellipse(0, 16, 17, 13, muzzle)),
        mirrored(fill('M16 -32C40 -36 50 -4 40 14C32 16 30 -8 16 -32Z', darker(fur, 0.32))),
      ];
    default:
      return [onFace(ellipse(0, 16, 17, 13, muzzle))];
  }
}

const noseOf = (ears: Ears): readonly Art[] =>
  ears === 'pig'
    ? [ellipse(0, 9, 9, 6.4, '#FF8FA6'), mirrored(ellipse(3.2, 9, 1.5, 2.3, 'crimson'))]
    : [fill('M-5 8Q0 5.5 5 8Q4 13.5 0 13.5Q-4 13.5 -5 8Z', ears === 'long' || ears === 'wool' ? 'rose' : 'ink')];
