import type { Art } from '../art';
import type { Point } from '../box';
import { draw } from '../draw';
import { group } from '../together';
import type { Who } from './cast';
import { figureOf } from './figure';
import type { PersonOptions } from './options';
import { person, standingHeight } from './person';

/** How two figures are together. In `kiss`, the left one kisses the right one's cheek. */
export type Together = 'handInHand' | 'armInArm' | 'hug' | 'kiss';

export interface PairOptions {
  /** Default: `'handInHand'`. `'armInArm'` and `'kiss'` are for grown-ups and animals only. */
  pose?: Together;
  /** Changes to the figure on the left. Default: none. */
  left?: PersonOptions;
  /** Changes to the figure on the right. Default: none. */
  right?: PersonOptions;
}

/**
 * One figure's share in a pose. Points are in a figure's own units, from the pair's middle towards the partner, y up.
 */
interface Role extends Pick<PersonOptions, 'face' | 'tilt' | 'turned' | 'pose'> {
  /** The place of the hand next to the partner, with y measured from the shorter figure's belly. */
  inner: Point;
  /** The place of the other hand. Default: that of the pose. */
  outer?: Point;
}

/** For each pose: how far each figure stands from the middle, and the roles of the left and the right one. */
const poses: Record<Together, readonly [distance: number, left: Role, right: Role]> = {
  handInHand: [48, { inner: [-2, -10], tilt: 4 }, { inner: [-2, -10], tilt: 4 }],
  armInArm: [37, { inner: [-24, -2] }, { inner: [3, 2], face: 'happy' }],
  hug: [
    30,
    { inner: [30, 12], outer: [10, -2], face: 'shy', tilt: -9 },
    { inner: [30, 12], outer: [12, 12], face: 'happy', tilt: -9 },
  ],
  kiss: [32, { inner: [16, 16], pose: 'side', face: 'kiss', tilt: 8 }, { inner: [-6, -16], face: 'shy', tilt: -5 }],
};

/**
 * Two figures together, already inked. `height` is that of the taller one, and both stand on y = -height / 2; a child
 * beside a grown-up is smaller by itself. The spots are those of `person`, as `left.mouth` and `right.mouth`. The right
 * figure is mirrored, so each one's `rightHand` is the hand next to the partner.
 *
 * @example pair('groom', 'bride', 400, { pose: 'armInArm' })
 */
export function pair(left: Who, right: Who, height: number, options: PairOptions = {}): Art {
  const { pose = 'handInHand' } = options;
  const figures = [figureOf(left, {}), figureOf(right, {})];
  if ((pose === 'kiss' || pose === 'armInArm') && figures.some(({ child, ears }) => child && !ears))
    throw new Error(`The pose "${pose}" is for grown-ups, not for ${left} and ${right}`);
  const [distance, ...roles] = poses[pose];
  const scale = height / Math.max(...figures.map(standingHeight));
  const heights = figures.map((figure) => standingHeight(figure) * scale);
  const lifts = heights.map((own) => (own - height) / 2);
  const bellies = [left, right].map((who, i) => person(who, heights[i]!).spot('belly')[1] + lifts[i]!);
  // A child holds its hand up to a grown-up's.
  const level = Math.max(Math.min(...bellies), Math.max(...bellies) - 14 * scale);

  // Both are drawn with the partner on their right, and then the right one is mirrored.
  const partner = (i: 0 | 1, more: PersonOptions = {}) => {
    const { inner, outer, ...look } = roles[i];
    const own = ([x, y]: Point): Point => [(x + distance) * scale, y * scale + level - lifts[i]!];
    const reach = { right: own(inner), ...(outer && { left: own(outer) }) };
    const figure = person(i ? right : left, heights[i]!, {
      pose: 'stand',
      ...look,
      reach,
      ...(i ? options.right : options.left),
      ...more,
    });
    const placed = figure.at(-distance * scale, lifts[i]!);
    return i ? placed.flip().named('right') : placed.named('left');
  };
  if (pose === 'kiss')
    return group(partner(0).ink(), partner(1).ink(), draw('❤️', 22 * scale).at(0, height / 2 + 6 * scale));
  if (pose !== 'hug') return group(partner(0).ink(), partner(1).ink());
  return group(
    partner(1, { only: 'rightArm' }),
    partner(0).ink(),
    partner(1, { without: ['rightArm'] }),
    partner(0, { only: 'leftArm' }).plain(),
  );
}
