import type { Art } from '../art';
import { shadeOn } from '../light';
import { type Colour, darker } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { outfitOf } from './clothes';
import type { Figure } from './figure';
import { ellipse, type Piece, partOf, partsIf, translucent } from './pen';

/** The share of the trunk's height, from the top, at which the waist lies. */
const WAIST = 0.62;

/** The neck and the dressed trunk. */
export function trunkOf(figure: Figure): readonly Piece[] {
  const { trunk, shoulder, stance, has, skinShade, neck, thick, child } = figure;
  const { cloth, skirt, bands = [], front } = outfitOf(figure);
  // A skirt of the same cloth takes over from the waist down.
  const end = skirt?.colour === cloth && !stance.sits ? 0.7 : 1;
  const stripes = has('stripes') ? [0.25, 0.43, 0.61, 0.79].map((share) => [share, 4.5, 'coal'] as const) : [];
  const details = [...(front?.() ?? []), ...extrasOf(figure)];
  // The head's shadow lies on the shoulders below the chin.
  const [chin, reach] = [(child ? 31 : 35) - neck, shoulder * 0.66];
  const cut = [
    fill(`M${-shoulder} 11Q${-shoulder} 0 -7 -0.5H7Q${shoulder} 0 ${shoulder} 11Z`, cloth),
    band(figure, 10, trunk * end, cloth),
  ];
  return partOf(
    'body',
    rect(thick + 2, neck - 20, skinShade).at(0, neck / 2 - 12),
    ...partOf(
      'clothes',
      ...partOf(
        'top',
        ...cut,
        ...[...stripes, ...bands].map(([share, width, colour]) =>
          band(figure, trunk * share - width / 2, trunk * share + width / 2, colour),
        ),
        translucent(fill(`M${-reach} 1.5L-7 -0.5H7L${reach} 1.5Q2 ${chin + 11} ${-reach} 1.5Z`, 'night'), 0.15),
        ...details.map((art) => (stance.side ? art.scale(0.96).at(shoulder * 0.2, 0) : art)),
        ...shadeOn(cut, cloth, 5, 0),
      ),
    ),
  );
}

/** The things behind the body: an animal's tail and a fairy's ribbon. */
export function behindTrunk(figure: Figure): readonly Piece[] {
  const { trunk, hip, has } = figure;
  const tail = tailOf(figure);
  const ribbon = `M-52 ${trunk + 40}C-30 ${trunk + 14} -66 ${trunk - 14} -40 14Q0 -6 40 14C66 ${trunk - 14} 30 ${trunk + 14} 52 ${trunk + 40}`;
  return [
    ...partOf(
      'body',
      ...partOf('tail', ...[...tail, ...shadeOn(tail, figure.skin, 4)].map((art) => art.at(4 - hip, -trunk))),
    ),
    ...partOf('body', ...partsIf(has('scarf'), stroke(ribbon, 6, '#9BE4FA'))),
  ];
}

/** The trunk between two heights, with edges that curve like a hem. */
function band(figure: Figure, top: number, bottom: number, colour: Colour): Art {
  const heights = Array.from({ length: 9 }, (_, i) => top + ((bottom - top) * i) / 8);
  const flank = (side: number) => heights.map((y) => `${side * halfWidthAt(figure, y)} ${y}`);
  const [left, right] = [flank(-1), flank(1).reverse()];
  return fill(
    `M${left.join('L')}Q0 ${bottom + 4} ${right.join('L')}Q0 ${top > 10 ? top + 4 : top} ${left[0]}Z`,
    colour,
  );
}

function halfWidthAt({ trunk, shoulder, waist, hip }: Figure, y: number): number {
  const middle = trunk * WAIST;
  const [far, share] = y < middle ? [shoulder, (middle - y) / (middle - 10)] : [hip, (y - middle) / (trunk - middle)];
  // A belly is round, and a narrow waist runs out smoothly at both ends.
  return waist + (far - waist) * (waist > far ? share ** 2 : (1 - Math.cos(Math.min(1, share) * Math.PI)) / 2);
}

const extrasOf = ({ has, trunk }: Figure): readonly Art[] => [
  ...partsIf(has('tie'), fill(`M-3 4H3L2 8L4.5 ${trunk * 0.42}L0 ${trunk * 0.54}L-4.5 ${trunk * 0.42}L-2 8Z`, 'red')),
  ...partsIf(
    has('apron'),
    stroke(`M-8 1L-9 ${trunk * 0.3}M8 1L9 ${trunk * 0.3}`, 2.4, 'white'),
    fill(
      `M-9 ${trunk * 0.3}H9L10 ${trunk * 0.6}L16 ${trunk + 10}Q0 ${trunk + 16} -16 ${trunk + 10}L-10 ${trunk * 0.6}Z`,
      'white',
      2,
    ),
    fill(`M-6 ${trunk * 0.85}h12q0 9 -6 9t-6 -9Z`, 'lilac'),
  ),
  ...partsIf(has('badge'), ellipse(10, trunk * 0.34, 4, 4, 'gold')),
  ...partsIf(has('beads'), stroke(`M-11 2Q0 ${trunk * 0.62} 11 2`, 3, 'crimson', { dash: [0.1, 5] })),
];

/** A tail that grows to the left from the origin. */
function tailOf({ tail, skin, muzzle }: Figure): readonly Art[] {
  switch (tail) {
    case undefined:
      return [];
    case 'thin':
      return [stroke('M0 0C-16 12 -30 4 -27 -12', 6.5, darker(skin, 0.12))];
    case 'bushy':
      return [
        fill('M2 4C-22 18 -42 0 -35 -27C-18 -22 -16 -8 2 -6Z', darker(skin, 0.08)),
        fill('M-35 -27Q-27 -25 -22 -19L-28 -18L-29 -12L-36 -12Q-37 -20 -35 -27Z', muzzle),
      ];
    case 'puff':
      return [ellipse(-7, 4, 7.5, 7.5, 'white')];
    case 'curl':
      return [stroke('M0 3C-20 12 -22 -4 -15 -2C-10 0 -16 10 -24 6', 3.2, muzzle)];
  }
}
