import type { Pose } from './options';

/** The angles of a limb's upper and lower bone, in degrees outwards from hanging straight down. */
type Limb = readonly [upper: number, lower: number];
interface Limbs {
  arms: readonly [left: Limb, right: Limb];
  legs: readonly [left: Limb, right: Limb];
}

const DOWN: Limb = [16, 4];
const STRAIGHT: Limb = [2, 0];
const standing = (left: Limb, right = left, leg = STRAIGHT): Limbs => ({ arms: [left, right], legs: [leg, leg] });

/** The angles of all limbs in each pose. Left and right are those of the picture. */
export const poses: Record<Pose, Limbs> = {
  stand: standing(DOWN),
  wave: standing(DOWN, [104, 152]),
  cheer: standing([118, 156], [118, 156], [6, 0]),
  hips: standing([58, -52], [58, -52], [8, 2]),
  shrug: standing([38, 112]),
  point: standing(DOWN, [88, 88]),
  give: standing(DOWN, [40, 84]),
  carry: standing([30, -70]),
  lift: standing([112, 166], [112, 166], [22, -6]),
  run: {
    arms: [
      [34, -96],
      [58, 146],
    ],
    legs: [
      [-26, -6],
      [48, -18],
    ],
  },
  walk: {
    arms: [
      [28, 8],
      [28, 40],
    ],
    legs: [
      [16, 8],
      [20, 10],
    ],
  },
  sit: standing([34, 6]),
  jump: standing([104, 128], [104, 128], [44, -10]),
  bow: standing([20, -16]),
  hug: standing([70, 96]),
  back: standing([24, -60]),
};
