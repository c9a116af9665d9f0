/**
 * How a figure holds its things: where they lie, where its hands go for that, and the fingers that are seen before
 * them.
 */
import type { Art } from '../art';
import type { Point } from '../box';
import { draw } from '../draw';
import { grips } from '../grips';
import type { Figure } from './figure';
import { closedHand, fingersAround, looksOf, thumbBefore } from './hands';
import { between } from './pen';
import { angleOf, armJoints, type Limb, type Limbs, solesOf } from './skeleton';

/** A thing and the fingers before it, by the index of the arm: 0 is on the left of the picture. */
export interface Held {
  readonly thing: Art;
  readonly fingers: readonly (readonly [arm: number, Art])[];
}

/** The width of a thing that fits between thumb and fingertips, in a figure's own units. */
const SPAN = 24;

/**
 * Gives a figure its things, for which its free hands may move. A hand closes round a thing's spot `grip` or `handle`.
 * It takes a slender thing without one by the sides, and any other by the edge; hands that are together take both
 * edges.
 *
 * @param targets The points that a recipe has chosen for the hands, which stay there.
 */
export function holding(
  figure: Figure,
  scale: number,
  targets: readonly (Point | undefined)[],
): { arms: Limbs; held: readonly Held[] } {
  const arms = armJoints(figure, targets);
  const [left, right] = arms;
  const things = [figure.holdLeft, figure.hold].map((thing, i) => {
    if (typeof thing !== 'string') return thing?.hovering().scale(1 / scale);
    const grip = grips[thing];
    return grip
      ? draw(thing, 46)
          .turn(grip.turn ?? 0)
          .scale(arms[i as 0 | 1].side, 1)
      : draw(thing, 46);
  });
  const [, thing] = things;
  if (thing && !things[0] && !gripOf(thing) && thing.width > SPAN && !targets.some(Boolean) && areTogether(arms)) {
    const [x, y] = between(left.end, right.end, 0.5);
    const reach = Math.min(thing.width / 2 - 1, figure.shoulder + 20);
    const low = y + Math.min(thing.height / 4, 8);
    const fingers = [-1, 1].map(
      (side, i) => [i, thumbBefore(looksOf(figure), -side).at(x + side * reach, -low)] as const,
    );
    return {
      arms: armJoints(figure, [
        [x - reach, low],
        [x + reach, low],
      ]),
      held: [{ thing: thing.centre().at(x, -y), fingers }],
    };
  }
  const single = things.map((thing, i) => thing && inOneHand(figure, arms[i as 0 | 1], thing, Boolean(targets[i])));
  return {
    arms: armJoints(
      figure,
      targets.map((target, i) => target ?? single[i]?.hand),
    ),
    held: single.flatMap((one, i) => {
      if (!one) return [];
      const [x, y] = one.hand ?? arms[i as 0 | 1].end;
      return [{ thing: one.thing.at(x, -y), fingers: [[i, one.fingers.at(x, -y)]] }];
    }),
  };
}

interface Grasp {
  /** Where the hand goes. Default: it stays. */
  readonly hand?: Point | undefined;
  /** The thing and the fingers, drawn round the hand. */
  readonly thing: Art;
  readonly fingers: Art;
}

function inOneHand(figure: Figure, limb: Limb, thing: Art, isFixed: boolean): Grasp {
  const { arm, stance } = figure;
  const { side, root, end } = limb;
  const looks = looksOf(figure);
  const angle = Math.abs(angleOf(limb));
  const { width, height } = thing;
  const grip = gripOf(thing);

  // A hanging hand comes up with the thing, or just so far that what hangs from it clears the ground.
  const hanging = grip ? thing.spot(grip)[1] - thing.box.bottom : 0;
  const isDown = angle < 40 && end[1] > root[1] + arm && !stance.sits && !isFixed;
  const lifted: Point =
    hanging > height / 2
      ? [end[0], Math.min(end[1], solesOf(figure) - hanging - 2)]
      : [root[0] + side * arm * 0.75, root[1] + arm * 1.1];
  const hand = isDown && lifted[1] < end[1] ? lifted : undefined;

  if (grip) return { hand, thing: thing.pin(grip), fingers: closedHand(looks, -side) };
  const centred = thing.centre();
  if (width < SPAN)
    return { hand, thing: centred.at(0, Math.max(0, height / 2 - 14)), fingers: fingersAround(looks, -side, width) };
  if (angle > 110) return { thing: centred.at(0, height / 2), fingers: thumbBefore(looks, -side).turn(-60 * side) };
  // The thing stays where the hand was, and the hand goes to its near edge.
  const low = Math.min(height / 4, 6);
  const [x, y] = hand ?? end;
  return {
    hand: isFixed ? undefined : [x - side * Math.min(width / 2 - 1, SPAN), y + low],
    thing: centred.at(side * (width / 2 - 1), low),
    fingers: thumbBefore(looks, -side),
  };
}

const gripOf = ({ spots }: Art): string | undefined => ['grip', 'handle'].find((name) => spots[name]);

/** Whether both hands meet before the body, as in the pose `carry`. */
const areTogether = ([left, right]: Limbs): boolean =>
  Math.abs(left.end[0] - right.end[0]) < 32 && Math.abs(left.end[1] - right.end[1]) < 6;
