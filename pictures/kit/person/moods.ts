/** How a figure holds itself where the recipe leaves that to the figure. */
import type { CastMember, Temper } from './cast';
import type { Face, PersonOptions, Pose } from './options';
import { limbs, type Stance, stanceOf } from './poses';

/** How the members of each temper stand about, with their weight on the left leg. */
const atEase: Record<Temper, Stance> = {
  bold: { ...limbs([30, 2], [22, 10], [2, 0], [13, 2]), tilt: -3, sway: 1 },
  gentle: { ...limbs([20, 14], [22, -18], [2, 0], [8, -10]), tilt: 3, sway: -1 },
  droll: { ...limbs([20, 12], [24, 4], [2, 0], [10, 6]), tilt: 3 },
};

/** The poses that come with some expressions, for each temper. */
const moods: Partial<Record<Face, Record<Temper, Pose>>> = {
  sad: { bold: 'droop', gentle: 'wring', droll: 'droop' },
  pout: { bold: 'droop', gentle: 'wring', droll: 'wipe' },
  cry: { bold: 'droop', gentle: 'wipe', droll: 'wipe' },
  worry: { bold: 'wring', gentle: 'wring', droll: 'gasp' },
  shock: { bold: 'startle', gentle: 'gasp', droll: 'startle' },
  scared: { bold: 'startle', gentle: 'gasp', droll: 'gasp' },
  wow: { bold: 'startle', gentle: 'cheeks', droll: 'startle' },
  puzzled: { bold: 'scratch', gentle: 'think', droll: 'scratch' },
  angry: { bold: 'hips', gentle: 'hips', droll: 'hips' },
  furious: { bold: 'hips', gentle: 'hips', droll: 'hips' },
};

/** The expressions that go with raised arms, but not with a joy. */
const UNHAPPY = new Set<Face>([
  'shock',
  'scared',
  'cry',
  'sad',
  'pout',
  'worry',
  'angry',
  'furious',
  'dizzy',
  'strain',
]);

/**
 * The stance of a figure in the pose of the recipe, or in one of its own. Joys and moods are for figures with free
 * hands. They aren't for parts that are drawn apart, which have to fit the figure whatever its expression.
 */
export function stanceFor({ joy, temper }: CastMember, options: PersonOptions): Stance {
  const { pose, face = 'smile', step = 0, hold, holdLeft, reach, only, without } = options;
  const isFree = !hold && !holdLeft && !reach && !only && !without;
  if (pose === 'cheer') return stanceOf(isFree && !UNHAPPY.has(face) ? joy : pose, step);
  const own = pose ?? (isFree ? moods[face]?.[temper] : undefined);
  return own ? stanceOf(own, step) : atEase[temper];
}
