/** Hands, paws and hooves at rest, and the fingers that lie before what they hold. */
import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { outfitOf } from './clothes';
import type { Figure } from './figure';
import { edgeOf, ellipse } from './pen';
import { angleOf, type Limb } from './skeleton';

/** A shape that can grow by a margin, so that it is drawn twice: as a darker edge, and in its own colour. */
type Shape = (margin: number, paint: Colour) => Art;

const finger =
  (path: string, width = 4): Shape =>
  (margin, paint) =>
    stroke(path, width + 2 * margin, paint);
const flesh =
  (path: string, rounding = 4): Shape =>
  (margin, paint) =>
    fill(path, paint, rounding + 2 * margin);

/** What a hand looks like. */
interface Looks {
  readonly colour: Colour;
  /** A factor: 1 is a man's hand. */
  readonly size: number;
  /** Whether it is a paw or a hoof, which has no thumb. */
  readonly paw: boolean;
}

export const looksOf = (figure: Figure): Looks => ({
  colour: figure.ears === 'wool' ? 'coal' : (outfitOf(figure).gloves ?? figure.skin),
  size: (figure.build === 'man' ? 1 : 0.87) * (figure.stance.handSize ?? 1),
  paw: figure.ears !== undefined,
});

/** Draws layers of shapes, each with one edge round it. They are given for a thumb on the left; `thumb` is its side. */
function shaped({ colour, size }: Looks, thumb: number, layers: readonly (readonly Shape[])[], creases?: string): Art {
  const edge = colour === 'coal' ? darker(colour, 0.5) : edgeOf(colour);
  return melt(
    ...layers.flatMap((shapes) => [
      ...shapes.map((shape) => shape(1, edge)),
      ...shapes.map((shape) => shape(0, colour)),
    ]),
    ...(creases ? [stroke(creases, 1.1, edge)] : []),
  ).scale(-thumb * size, size);
}

/** The hand at the end of an arm, with its thumb towards the body. */
export function handOf(figure: Figure, limb: Limb, pointing = false): Art {
  const { ears } = figure;
  const { sleeves, gloves } = outfitOf(figure);
  const angle = angleOf(limb);
  // The palm of a raised hand is seen, so the thumb is on its other side.
  const thumb = Math.abs(angle) > 100 ? limb.side : -limb.side;
  const palm: readonly Shape[] = ears
    ? [(margin, paint) => ellipse(0, 0.5, 6.2 + margin, 6.8 + margin, paint)]
    : [flesh('M-3.6 -4.6Q-4.4 2 -2.6 5.4Q0.4 7.4 3.2 5Q4.8 1 3.6 -4.6Z'), finger('M-3 -2.4Q-6.4 -0.6 -6.6 3')];
  // A bare wrist has no line across it.
  const isBare = !gloves && ears !== 'wool' && (sleeves === 'none' || sleeves === 'short');
  const wrist: Shape = (margin, paint) => fill('M-3 -7V-3H3V-7Z', paint, margin ? 0 : 2.4);
  return shaped(
    looksOf(figure),
    thumb,
    [[...palm, ...(pointing ? [finger('M2 0V13', 4.4)] : []), ...(isBare ? [wrist] : [])]],
    ears ? 'M-2 4.4V7.2M2 4.4V7.2' : 'M-0.6 5V7.2M2.2 4.8V6.6',
  )
    .turn(angle)
    .at(limb.end[0], -limb.end[1]);
}

/** A hand that is closed round an upright shaft at the origin. */
export const closedHand = (looks: Looks, thumb: number): Art =>
  looks.paw
    ? shaped(looks, thumb, [[flesh('M-1 -1.4H1.4V1.8H-1Z', 10)]], 'M-5.4 -1.4H-2.4M-5.4 1.8H-2.4')
    : shaped(
        looks,
        thumb,
        [[flesh('M-3.2 -3H3.2V4.6H-2.6Z', 5)], [finger('M3.4 -3.4Q0 -6 -3.4 -4.6', 3.6)]],
        'M-5 0.2H0.8M-4.6 3.4H0.8',
      );

/** The thumb and the fingertips at the sides of a slender thing that is centred on the origin. */
export function fingersAround(looks: Looks, thumb: number, width: number): Art {
  const half = width / 2 / looks.size;
  return shaped(looks, thumb, [
    [finger(`M${-half - 1.5} 3L${-half + 2} -1`, 4.4)],
    ...[-3, 0.6, 4.2].map((y) => [finger(`M${half + 1} ${y}H${half - 1.6}`, 3.4)]),
  ]);
}

/** The thumb that presses a thing, whose edge passes through the origin, against the fingers behind it. */
export const thumbBefore = (looks: Looks, thumb: number): Art =>
  shaped(looks, thumb, [[looks.paw ? finger('M-1 1L1.4 0', 6.4) : finger('M-3 2.4L3 -0.6', 4.6)]]);
