// The body that all animals on four legs share, in its poses. Coordinates have y down.
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { melt } from '../together';
import { edged, ellipse, grounded, lit, partsIf, put, spotted, strideOf } from './pen';
import type { AnimalPose, Look } from './species';

/** The poses that `fourLegs` draws besides `stand`. */
export const FOUR_LEGGED: readonly AnimalPose[] = ['walk', 'walk2', 'sit', 'lie'];

/** The measures and parts of an animal on four legs. */
interface Build {
  /** Half the length and half the height of the trunk. */
  size: Point;
  /** The length of a leg below the trunk, and its thickness. */
  legs: Point;
  /** The colour of the legs. Default: that of the look. */
  legColour?: Colour;
  /** The colour of the paws. Default: that of the legs. */
  paws?: Colour;
  /** The colour of the hooves, which replace the paws. Default: none. */
  hooves?: Colour;
  /** Markings or wool on the trunk, whose middle is the origin. Default: none. */
  coat?: readonly Art[];
  /** The tail, with its root on the origin. */
  tail: Art;
  /** The head with its face, and its neck if it has one. */
  head: Art;
  /** Where the origin of `head` lies from the middle of the trunk. */
  headAt: Point;
}

/** An animal on four legs, in the pose of its look. */
export function fourLegs(look: Look, build: Build): Art {
  if (look.pose === 'sit') return sitting(look, build);
  return look.pose === 'lie' ? lying(look, build) : standing(look, build);
}

function standing(look: Look, build: Build): Art {
  const { size, legs, headAt, head, legColour = look.colour } = build;
  const [x, y] = size;
  const swing = strideOf(look) * 24;
  const leg = (at: number, degrees: number, far: boolean) =>
    grounded(legOf(build, legColour, legs[0] + y * 0.8, far).turn(degrees)).at(at, 0);
  const middle = -legs[0] - y + (swing === 0 ? 0 : 1.5);
  const apart = legs[1] * (swing === 0 ? 0.4 : 0.1);
  return melt(
    leg(-x * 0.5 - apart, -swing, true),
    leg(x * 0.52 - apart, swing, true),
    put(x * 0.88, middle - y * 0.3, tailOf(look, build).turn(swing * 0.3)),
    leg(-x * 0.5 + apart, swing, false),
    leg(x * 0.52 + apart, -swing, false),
    put(0, middle, trunkOf(look, build)),
    put(headAt[0], middle + headAt[1], head),
  );
}

function sitting(look: Look, build: Build): Art {
  const { size, legs, headAt, head, legColour = look.colour, hooves, paws = legColour } = build;
  const [x, y] = size;
  const middle = -Math.hypot(x, y) * Math.SQRT1_2;
  const foreleg = (far: boolean) => grounded(legOf(build, legColour, 4 - middle, far));
  return melt(
    restingTail(look, build, -middle * 0.85, y * 0.6),
    foreleg(true).at(-y * 0.7 - legs[1] * 0.7, 0),
    foreleg(false).at(-y * 0.65 + legs[1] * 0.3, 0),
    grounded(trunkOf(look, build).turn(45)),
    edged(legColour, ellipse(y * 0.5, -y * 0.6 - 1, y * 0.62, y * 0.6, legColour)),
    edged(legColour, ellipse(y * 0.2, -6.5, y * 0.48, 5.5, hooves ?? paws)),
    put(headAt[0] * 0.6, middle + headAt[1] - x * 0.36, head),
  );
}

function lying(look: Look, build: Build): Art {
  const { size, legs, headAt, head, legColour = look.colour, hooves, paws = legColour } = build;
  const [x, y] = size;
  const thick = Math.min(legs[1], 15);
  const foot = `M2 ${-thick}H-2A${thick / 2} ${thick / 2} 0 0 0 -2 0H2Z`;
  const leg = (at: number) =>
    put(at, -1, edged(legColour, stroke(`M0 ${-thick / 2}H18`, thick, legColour), fill(foot, hooves ?? paws)));
  return melt(
    restingTail(look, build, x * 0.88, y * 0.9),
    leg(-x - 20),
    put(0, -y * 0.5, rect(x * 1.7, y, darker(look.colour, 0.1), y * 0.45)),
    grounded(trunkOf(look, build)),
    leg(x * 0.3),
    leg(-x * 0.7),
    put(headAt[0], Math.min(headAt[1] - y + 6, head.box.bottom - 3), head),
  );
}

/** The tail with its root at `x` and this `height`, raised as far as it takes to keep it above the ground. */
function restingTail(look: Look, build: Build, x: number, height: number): Art {
  const tail = tailOf(look, build);
  const degrees = [0, -20, -40, -60].find((angle) => tail.turn(angle).box.bottom >= -height) ?? -80;
  return tail.turn(degrees).at(x, height);
}

function trunkOf({ colour }: Look, { size: [x, y], coat = [] }: Build): Art {
  return spotted({ back: [x * 0.25, -y] }, lit(colour, ellipse(0, 0, x, y, colour), ...coat));
}

/** Without its tail an animal keeps a speck inside its trunk, which carries the spot. */
const tailOf = ({ tailless, colour }: Look, { tail }: Build): Art =>
  tailless
    ? spotted({ tail: [0, 0] }, ellipse(-4, 0, 1, 1, colour))
    : tail.withSpots({ tail: [(tail.box.left + tail.box.right) / 2, (tail.box.bottom + tail.box.top) / 2] });

/** A leg that hangs from the origin. Those on the `far` side are darker. */
function legOf({ legs, hooves, paws }: Build, colour: Colour, length: number, far: boolean): Art {
  const tone = (plain: Colour) => darker(plain, far ? 0.24 : 0.1);
  const half = legs[1] / 2;
  const low = length - 3;
  return melt(
    fill(`M${-half} 0Q0 ${-half} ${half} 0L${half - 2} ${low - 2}H${2 - half}Z`, tone(colour), 4),
    ...(hooves ? [fill(`M${2 - half} ${low - 3}H${half - 2}L${half - 1.5} ${low + 1}H${1 - half}Z`, hooves, 4)] : []),
    ...partsIf(!hooves, ellipse(-1.5, length - 5, half + 1.8, 5, paws && !far ? paws : tone(paws ?? colour))),
  );
}
