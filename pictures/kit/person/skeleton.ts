/** Where a figure's joints lie, in its own units: the foot of the neck is at 0 and y points down. */
import type { Point } from '../box';
import type { Figure } from './figure';
import { between, SIDES } from './pen';
import type { Bones } from './poses';

/** An arm or a leg: shoulder, elbow and hand, or hip, knee and ankle. */
export interface Limb {
  readonly root: Point;
  readonly joint: Point;
  readonly end: Point;
  /** The sign of x in which the limb swings outwards, or forwards in a side view. */
  readonly side: number;
}

export type Limbs = readonly [left: Limb, right: Limb];

/** The distance from an ankle down to the sole. */
export const SOLE = 8.5;

/** The y of the soles when the figure stands. */
export const solesOf = ({ trunk, leg }: Figure): number => trunk - 3 + 2 * leg + SOLE;

export function legJoints({ stance, hip, trunk, leg }: Figure): Limbs {
  const limb = (i: 0 | 1) =>
    swung([SIDES[i] * hip * (stance.side ? 0.3 : 0.5), trunk - 3], leg, stance.legs[i], stance.side ? 1 : SIDES[i]);
  return [limb(0), limb(1)];
}

/** The arms of the pose. A hand that has a target goes there instead. */
export function armJoints(figure: Figure, targets: readonly (Point | undefined)[]): Limbs {
  const { stance, shoulder, arm, stretch, neck, has } = figure;
  const limb = (i: 0 | 1) => {
    const side = stance.side ? 1 : SIDES[i];
    const root: Point = [SIDES[i] * (stance.side ? shoulder * 0.3 : shoulder - 4), 7.5];
    const [bones, target] = [stance.arms[i], targets[i]];
    if (target) return reaching(root, target, arm, side);
    if ('onHead' in bones) return reaching(root, [side * bones.onHead[0], bones.onHead[1] - neck], arm, side);
    const raised = bones[0] > 95 ? 1 : bones[1] > 80 ? 0.4 : 0;
    const [upper, ...rest] = bones;
    // A hanging arm lies round a belly.
    const spread = has('belly') && !stance.side && upper < 40 ? 14 : 0;
    return swung(root, arm * (1 + (stretch - 1) * raised), [upper + spread, ...rest], side);
  };
  return [limb(0), limb(1)];
}

/** The point of a limb at a distance from its root, counted in bones: 1 is the joint, 2 the end. */
export const along = ({ root, joint, end }: Limb, bones: number): Point =>
  bones <= 1 ? between(root, joint, bones) : between(joint, end, bones - 1);

/** The angle of a limb's lower bone, in degrees clockwise from hanging straight down. */
export const angleOf = ({ joint, end }: Limb): number =>
  (Math.atan2(joint[0] - end[0], end[1] - joint[1]) * 180) / Math.PI;

function swung(
  root: Point,
  length: number,
  [upper, lower, upperLength = 1, lowerLength = 1]: Bones,
  side: number,
): Limb {
  const boneEnd = ([x, y]: Point, factor: number, degrees: number): Point => {
    const angle = (degrees * Math.PI) / 180;
    return [x + side * Math.sin(angle) * length * factor, y + Math.cos(angle) * length * factor];
  };
  const joint = boneEnd(root, upperLength, upper);
  return { root, joint, end: boneEnd(joint, lowerLength, lower), side };
}

/**
 * An arm whose hand is at `end`. Its elbow always bends a little, and more when it is raised, even when the arm is
 * stretched.
 */
function reaching(root: Point, end: Point, bone: number, side: number): Limb {
  const [x, y] = [end[0] - root[0], end[1] - root[1]];
  const distance = Math.hypot(x, y) || 1;
  // A hand at the chin or chest is held towards the viewer, from an elbow that hangs.
  if (x * side < 0 && y < bone / 2 && distance < bone * 1.5)
    return { root, joint: [root[0] + side * 2, root[1] + bone * 0.7], end, side };
  const bend = Math.sqrt(Math.max(bone ** 2 - (distance / 2) ** 2, (distance / (y < -bone ? 3.6 : 7)) ** 2));
  // The elbow points down where the hand is far to one side, and else outwards.
  const way = (Math.sign(Math.abs(x) > bone * 0.7 ? x : -side * y || 1) * bend) / distance;
  const [middleX, middleY] = between(root, end, 0.5);
  return { root, joint: [middleX - y * way, middleY + x * way], end, side };
}
