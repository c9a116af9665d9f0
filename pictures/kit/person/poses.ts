import type { Point } from '../box';
import type { Look, Pose } from './options';

/**
 * The angles of a limb's upper and lower bone, in degrees from hanging straight down: outwards, or forwards in a side
 * view. A bone that points at the viewer is drawn shorter, by a factor. Default: 1.
 */
export type Bones = readonly [upper: number, lower: number, upperLength?: number, lowerLength?: number];

/** An arm's bones, or the place of its hand: outwards and down from the middle of the head. */
export type Arm = Bones | { readonly onHead: Point };

/**
 * How a pose holds the body. Left and right are those of the picture; in a side view the left limbs are the near ones.
 */
export interface Stance {
  readonly arms: readonly [left: Arm, right: Arm];
  readonly legs: readonly [left: Bones, right: Bones];
  /** Shows the body from the side, facing right. */
  readonly side?: boolean;
  /** Turns the whole figure clockwise, in degrees. */
  readonly lean?: number;
  /** Turns the whole figure clockwise about its feet, in degrees. */
  readonly sway?: number;
  /** Tilts the head clockwise, in degrees. */
  readonly tilt?: number;
  /** Sinks the head towards the chest. */
  readonly nod?: number;
  /** Where the figure looks. Default: at the viewer. */
  readonly look?: Look;
  /** Leaves the figure in the air, where others are set on the ground. */
  readonly airborne?: boolean;
  /** Makes a skirt lie on the legs, where it otherwise hangs. On the `ground`, the soles show. */
  readonly sits?: 'ground' | 'seat';
  /** Puts both arms behind the trunk. */
  readonly armsBehind?: boolean;
  /** Stretches out the right hand's forefinger. */
  readonly points?: boolean;
  /** A factor for the size of the hands, which are spread to hide something. Default: 1. */
  readonly handSize?: number;
}

const DOWN: Bones = [24, 10];
const ON_HIP: Bones = [52, -42];
const STRAIGHT: Bones = [2, 0];
const SEATED: Bones = [16, 0, 0.45, 1];

const front = (left: Arm, right = left, leg = STRAIGHT): Stance => ({ arms: [left, right], legs: [leg, leg] });
export const limbs = (leftArm: Arm, rightArm: Arm, leftLeg: Bones, rightLeg: Bones): Stance => ({
  arms: [leftArm, rightArm],
  legs: [leftLeg, rightLeg],
});
const side = (...all: Parameters<typeof limbs>): Stance => ({ ...limbs(...all), side: true });

/** The four frames of a gait: two, and the same two with near and far limbs changed over. */
const gait = (...frames: readonly Stance[]): readonly Stance[] => [
  ...frames,
  ...frames.map(({ arms, legs, ...rest }): Stance => ({ ...rest, arms: [arms[1], arms[0]], legs: [legs[1], legs[0]] })),
];

/** The stance of each pose, or its frames. */
export const poses: Record<Pose, Stance | readonly Stance[]> = {
  stand: front(DOWN),
  wave: front(DOWN, [102, 146]),
  cheer: front([112, 146], [112, 146], [6, 0]),
  hips: front(ON_HIP, ON_HIP, [8, 2]),
  shrug: { ...front([34, 112]), tilt: 6 },
  point: { ...front(DOWN, [84, 92]), points: true },
  give: front(DOWN, [40, 84]),
  carry: front([22, -66]),
  lift: front([104, 164], [104, 164], [22, -6]),
  run: { ...limbs([48, -50], [58, 146], [-4, -2], [58, -34]), lean: 5 },
  walk: limbs([28, 8], [28, 40], [4, -2], [18, 2, 0.9, 0.85]),
  sit: { ...front([46, 22, 1, 0.7], [46, 22, 1, 0.7], [52, 62, 0.55, 0.55]), sits: 'ground' },
  jump: { ...front([104, 128], [104, 128], [44, -10]), airborne: true },
  bow: front([14, -34]),
  hug: front([70, 96]),
  back: { ...front([34, -50]), armsBehind: true },
  fold: front([14, -96, 1, 1.15], [14, -84, 1.1, 1.15]),
  think: { ...front(ON_HIP, { onHead: [11, 32] }), tilt: -6 },
  salute: front(DOWN, { onHead: [35, -9] }),
  coverMouth: front(DOWN, { onHead: [1, 21] }),
  coverEyes: { ...front({ onHead: [14, 4] }), handSize: 1.75 },
  coverEars: front({ onHead: [35, 6] }),
  seated: { ...front([28, -4, 1, 0.85], [28, -4, 1, 0.85], SEATED), sits: 'seat' },
  desk: { ...front([28, -78], [28, -78], SEATED), sits: 'seat' },
  lie: { ...limbs([8, 2], [24, -50], [4, 4], [-2, 0]), lean: -84, tilt: 8 },
  fall: { ...limbs([108, 150], [96, 122], [52, 14], [30, 44]), lean: -28, airborne: true },
  hop: { ...limbs([106, 158], [74, 112], [12, -34], [66, -52]), sway: -5, tilt: 7, airborne: true },
  pump: { ...limbs([58, -40], { onHead: [45, -27] }, [20, -4], [10, 2]), sway: 4, tilt: -8 },
  dance: { ...limbs([72, 118], { onHead: [37, -32] }, [-2, 0], [38, -26]), sway: 7, tilt: -10 },
  cheeks: { ...limbs({ onHead: [26, 19] }, { onHead: [26, 19] }, [2, 0], [26, -46, 1, 0.85]), sway: -3, tilt: 9 },
  thank: { ...limbs([62, 88], { onHead: [-4, 48] }, [2, 0], [14, -22]), sway: 5, tilt: 9, nod: 4, look: 'down' },
  wide: { ...limbs([102, 146], [92, 122], [4, 0], [30, 6]), sway: -5, tilt: -7, look: 'up' },
  clasp: { ...limbs({ onHead: [4, 43] }, { onHead: [4, 43] }, [2, 0], [22, -48, 1, 0.85]), sway: 3, tilt: 10 },
  droop: { ...limbs([14, -2], [8, 2], [2, 0], [8, -8]), sway: 2, tilt: 7, nod: 6, look: 'down' },
  wring: { ...limbs([24, -62], [24, -62], [4, -4], [4, -6]), tilt: -8, nod: 4, look: 'down' },
  wipe: { ...limbs([14, 2], { onHead: [20, 12] }, [2, 0], [6, -6]), tilt: 8, nod: 4 },
  startle: { ...limbs([44, 150], [58, 134], [2, 0], [26, -8]), sway: -5, tilt: -3 },
  gasp: { ...limbs([30, 50], { onHead: [25, 22] }, [2, 0], [12, -6]), sway: -5, tilt: 5 },
  scratch: { ...limbs(ON_HIP, { onHead: [30, -18] }, [2, 0], [12, -2]), sway: -2, tilt: -8, look: 'up' },
  side: side([-4, 8], [10, 20], [-2, -2], [2, 2]),
  sideWalk: gait(side([-34, -14], [30, 54], [26, 16], [-16, -32]), side([-8, 6], [8, 22], [-2, -4], [24, -26])),
  sideRun: gait(
    { ...side([-62, 10], [52, 128], [70, 22], [-24, -78]), lean: 10, airborne: true },
    { ...side([-20, 62], [14, 78], [14, -8], [48, -66]), lean: 10 },
  ),
  sideGive: side([-6, 8], [62, 86], [-6, -6], [8, 4]),
  sideSeated: { ...side([12, 66], [24, 72], [86, 0], [90, 10]), sits: 'seat' },
  sneak: { ...side([24, 104], [58, 112], [16, -22], [88, 14]), lean: 14, tilt: -8 },
  push: { ...side([92, 108, 1.15, 1.15], [104, 116], [-10, -18], [56, 10]), lean: 20, tilt: -14 },
  kneel: { ...side([10, 60], [66, 100], [-4, -92], [88, 4, 0.9, 0.85]), sits: 'seat' },
  kick: { ...side([-64, -40], [56, 84], [-10, -12], [66, 84]), lean: -10 },
  swim: { ...side([-24, -8], [128, 150], [14, 2], [-10, -30]), lean: 72, tilt: -52, airborne: true },
};

/** The stance of a pose, at this step if it has several frames. */
export function stanceOf(pose: Pose, step: number): Stance {
  const frames = [poses[pose]].flat();
  return frames.at(step % frames.length)!;
}
