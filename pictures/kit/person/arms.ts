import type { Art } from '../art';
import type { Point } from '../box';
import { draw } from '../draw';
import { darker } from '../palette';
import type { Figure } from './figure';
import type { Clothes } from './options';
import { boneEnd, ellipse, limb, partsIf, SIDES } from './pen';
import { poses } from './poses';

const BARE = new Set<Clothes>(['none', 'trunks', 'vest']);
const LONG = new Set<Clothes>(['suit', 'coat', 'robe', 'pyjamas']);

/** Both arms, and the drawing held in the hand on the right of the picture. */
export function armsOf(figure: Figure): readonly Art[] {
  const { hold } = figure;
  const arms = SIDES.map((side, i) => armOf(figure, side, ...poses[figure.pose].arms[i]!));
  const [x, y] = arms[1]!.hand;
  return [
    ...arms.flatMap(({ parts }) => parts),
    ...(hold ? [draw(hold, 46).at(x + 2, 14 - y), palm([x, y], figure)] : []),
  ];
}

function armOf(figure: Figure, side: number, upper: number, lower: number) {
  const { shoulder, arm, thick, clothes, colour, skin, pose, child } = figure;
  const bare = BARE.has(clothes);
  const long = LONG.has(clothes) || (clothes === 'shirt' && !child);
  const sleeve = bare ? skin : colour === 'white' ? 'smoke' : darker(colour, 0.12);
  // A raised arm is drawn longer, or the large head would hide it.
  const reach = arm * (lower > 100 ? 1.62 : lower > 80 ? 1.25 : 1);
  const from: Point = [side * (shoulder - 3), 8];
  const elbow = boneEnd(from, reach, upper, side);
  const hand = boneEnd(elbow, reach, lower, side);
  if (pose === 'back') return { parts: [limb(thick - 1, sleeve, from, elbow)], hand };
  const parts = [
    limb(thick - 1.5, long ? sleeve : skin, from, elbow, hand),
    ...partsIf(clothes === 'robe', limb(thick + 6, sleeve, elbow, boneEnd(elbow, arm * 0.55, lower, side))),
    ...partsIf(!long && !bare, limb(thick + 1, sleeve, from, boneEnd(from, arm * 0.45, upper, side))),
    palm(hand, figure),
  ];
  return { parts, hand };
}

/** A hand, or a hoof. */
const palm = ([x, y]: Point, { ears, skin }: Figure) => ellipse(x, y, 6.6, 6.6, ears === 'wool' ? 'coal' : skin);
