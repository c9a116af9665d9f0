/*
 * Draws the lower half of a figure: legs, trousers or skirt, and shoes. `legsOf` sets the order,
 * in which later pieces cover earlier ones: the right leg, the left leg, the seat that joins them,
 * then the skirt. A standing figure's skirt comes from `hangingSkirt`, a sitting one's from
 * `lapOf`. Places on a leg are given to `along` as a number that is 1 at the knee and grows
 * towards the foot, so clothes follow the pose.
 */
import type { Art } from '../art';
import type { Point } from '../box';
import { shadeOn } from '../light';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { outfitOf } from './clothes';
import type { Figure } from './figure';
import { edgeOf, ellipse, type Piece, partOf, partsIf, pathThrough, tube } from './pen';
import { along, angleOf, type Limb, type Limbs, SOLE } from './skeleton';

const bottom = (...shapes: readonly Art[]) => partOf('clothes', ...partOf('bottom', ...shapes));

/** Both legs with trousers or skirt, and shoes. */
export function legsOf(figure: Figure, legs: Limbs): readonly Piece[] {
  const { stance, hip, trunk } = figure;
  const { lower, skirt } = outfitOf(figure);
  const [left, right] = legs;
  // The seat closes the gap between the tops of the legs. It takes the skirt's colour if there is
  // one, so that no trouser colour shows through at the hips.
  const seat = fill(
    `M${-hip} ${trunk - 8}H${hip}V${trunk}Q${hip} ${trunk + 7} 0 ${trunk + 7}Q${-hip} ${trunk + 7} ${-hip} ${trunk}Z`,
    skirt?.colour ?? lower,
  );
  const shoes = (limb: Limb) => partOf('shoes', shoeOf(figure, limb));
  const leg = (limb: Limb, far = false) => [...legOf(figure, limb, far), ...shoes(limb)];
  // Seen from the side, the right leg is the far one, so it comes first and is darker. On the
  // ground the shoes are drawn a second time at the end, because the lap would otherwise cover the
  // soles.
  return partOf(
    'body',
    ...leg(right, stance.side),
    ...leg(left),
    ...bottom(seat, ...(stance.sits ? lapOf(figure, legs) : hangingSkirt(figure, legs))),
    ...(stance.sits === 'ground' ? legs.flatMap(shoes) : []),
  );
}

function legOf(figure: Figure, limb: Limb, far: boolean): readonly (Art | Piece)[] {
  const { thick, skin, stance } = figure;
  const { trousers, lower } = outfitOf(figure);
  const { root, joint, end } = limb;
  const shaded = (colour: Colour) => (far ? darker(colour, 0.14) : colour);
  const width = thick + 3.5;
  const cloth = shaded(lower);
  // Only knees that point at the viewer, on a seat seen from the front, get this light patch.
  const knee = partsIf(
    stance.sits === 'seat' && !stance.side,
    ellipse(...joint, width / 2 + 2, width / 2, lighter(lower, 0.16)),
  );
  if (trousers === 'long') {
    // The round piece at the joint fills the notch that two straight tubes leave at a bent knee.
    // The lower tube stops at 1.9, just short of the foot.
    const shapes = [
      tube(root, joint, cloth, width + 1),
      ellipse(...joint, width / 2 + 0.5, width / 2 + 0.5, cloth),
      tube(joint, along(limb, 1.9), cloth, width + 1, width - 1),
    ];
    return bottom(...shapes, ...knee, ...shadeOn(shapes, cloth, 4));
  }
  // The whole leg is drawn bare first. Short trousers then cover it down to 0.85, a little above
  // the knee; with any other value that is not `long` it stays bare.
  const bare = stroke(pathThrough(root, joint, end), thick + 0.5, shaded(skin));
  const shapes = [ellipse(...root, width / 2, width / 2, cloth), tube(root, along(limb, 0.85), cloth, width + 1.5)];
  return [
    bare,
    ...shadeOn([bare], skin, 3),
    ...bottom(...partsIf(trousers === 'short', ...shapes, ...knee, ...shadeOn(shapes, cloth, 4))),
  ];
}

function shoeOf(figure: Figure, limb: Limb): Art {
  const { stance, build } = figure;
  const { shoes } = outfitOf(figure);
  const [x, y] = limb.end;
  // A figure on the ground shows its soles, so the shoe is an upright oval with an edge of 1 round
  // it, tilted outwards by 16 degrees.
  if (stance.sits === 'ground')
    return melt(
      ellipse(0, 0, 9.5, 12, edgeOf(shoes)),
      ellipse(0, 0, 8.5, 11, shoes),
      ellipse(0, 1, 5.5, 7.5, lighter(shoes, 0.3)),
    )
      .turn(limb.side * 16)
      .at(x, 3 - y);
  // The shoe is drawn with its toe to the right, and `limb.side` mirrors it. It follows just a
  // part of the leg's angle: a leg at 20 degrees turns it by 10, or by 16 in a side view.
  const [heel, toe] = build === 'woman' ? [-5.5, 11] : [-6.5, build === 'man' ? 13.5 : 11.5];
  const shoe = melt(
    fill(`M${heel} ${SOLE - 1}V2Q${heel} -3 0 -3Q${toe} -1 ${toe} ${SOLE - 1}Z`, shoes, 2),
    stroke(`M3 0.5Q${toe - 5} 1 ${toe - 4} 3`, 1.8, lighter(shoes, 0.35)),
  );
  return shoe
    .scale(limb.side, 1)
    .turn(angleOf(limb) * (stance.side ? 0.8 : 0.5))
    .at(x, -y);
}

/** A skirt from the waist to the same length on both legs, so that it spreads with them. */
function hangingSkirt(figure: Figure, legs: Limbs): readonly Art[] {
  const { waist, hip, trunk } = figure;
  const { skirt } = outfitOf(figure);
  if (!skirt) return [];
  const { length, flare, colour, trim } = skirt;
  // Sorting by x keeps the left edge on the left even when the legs cross. The cast holds because
  // there are exactly two legs.
  const [first, second] = legs.map((limb) => along(limb, length)).sort(([a], [b]) => a - b) as [Point, Point];
  const knees = legs.map((limb) => along(limb, Math.min(1, length))[0]);
  const room = hip / 2 + flare;
  // The hem reaches past its leg by `room`, past each knee by 9, and at least to the hip. With hip
  // 16, flare 6, a hem point at -9 and a knee at -18, the candidates are -23, -27 and -16, and -27
  // wins.
  const left: Point = [Math.min(first[0] - room, ...knees.map((x) => x - 9), -hip), first[1]];
  const right: Point = [Math.max(second[0] + room, ...knees.map((x) => x + 9), hip), second[1]];
  // `low` is the control point of the hem's curve, not a point on it: with level ends, the hem
  // sags by half of 7, which is 3.5.
  const [middle, low] = [(left[0] + right[0]) / 2, Math.max(left[1], right[1]) + 7];
  const top = trunk * 0.62;
  const flank = ([x, y]: Point, side: number) => `${side * Math.max(hip + 3, Math.abs(x) * 0.85)} ${(top + y) / 2 - 6}`;
  const fold = ([x, y]: Point) =>
    stroke(`M${x * 0.3} ${trunk + 2}L${(x + middle) * 0.48} ${y - 3}`, 1.6, darker(colour, 0.16));
  const cut = fill(
    `M${-waist} ${top}Q${flank(left, -1)} ${left.join(' ')}Q${middle} ${low} ${right.join(' ')}Q${flank(right, 1)} ${waist} ${top}Z`,
    colour,
    1.5,
  );
  return [
    cut,
    fold(left),
    fold(right),
    stroke(`M${left[0] + 1.5} ${left[1] - 1}Q${middle} ${low - 1.5} ${right[0] - 1.5} ${right[1] - 1}`, 3.6, trim),
    ...shadeOn([cut], colour, 5),
  ];
}

/** A skirt that lies on the legs of a sitting figure. */
function lapOf(figure: Figure, legs: Limbs): readonly Art[] {
  const { thick, stance, trunk, waist } = figure;
  const { skirt } = outfitOf(figure);
  if (!skirt) return [];
  const { colour, trim } = skirt;
  const [left, right] = legs;
  if (stance.sits === 'ground') {
    // The right foot serves for both sides, so this lap is symmetrical about x = 0 whatever the
    // left leg does.
    const [[x, y], top] = [right.end, trunk * 0.7];
    const hem = `M${-x} ${y + 1}Q0 ${y + 7} ${x} ${y + 1}`;
    return [
      fill(`${hem}Q${x} ${top + 6} ${waist} ${top}H${-waist}Q${-x} ${top + 6} ${-x} ${y + 1}Z`, colour),
      stroke(hem, 3.5, trim),
    ];
  }
  // The hem of a seated skirt falls below the knee but stays short of the foot: a length of 0.6
  // becomes 1.25, 1.4 becomes 1.5, and 1.9 is held at 1.85.
  const length = Math.min(Math.max(skirt.length, 1.15) + 0.1, 1.85);
  const width = thick + (stance.side ? 9 : 14);
  const hems = [along(left, length), along(right, length)] as const;
  // The fill spans the space between the legs, and the strokes and tubes then give each leg its
  // thickness. The short tubes of 0.02 are the trim round each leg; from the front, a line joins
  // them across the gap.
  return [
    fill(`${pathThrough(left.root, left.joint, ...hems, right.joint, right.root)}Z`, colour, 3),
    ...legs.flatMap((limb) => [
      stroke(pathThrough(limb.root, limb.joint), width - 2, colour),
      tube(limb.joint, along(limb, length), colour, width - 2, width),
    ]),
    ...legs.map((limb) => tube(along(limb, length), along(limb, length + 0.02), trim, width)),
    ...partsIf(!stance.side, stroke(pathThrough(...hems), 3.5, trim)),
  ];
}
