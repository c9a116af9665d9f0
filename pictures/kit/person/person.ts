import type { Art, Spots } from '../art';
import type { Point } from '../box';
import { group, melt } from '../together';
import { armOf } from './arms';
import type { Who } from './cast';
import { type Figure, figureOf } from './figure';
import { CROWN, headOf, headSpots } from './head';
import { holding } from './held';
import { legsOf } from './legs';
import type { PersonOptions } from './options';
import { between, ellipse, moved, NOTHING, type Piece, partOf } from './pen';
import type { Stance } from './poses';
import { type Limb, type Limbs, legJoints, solesOf } from './skeleton';
import { behindTrunk, trunkOf } from './trunk';

/**
 * A person or an upright animal of the cast. `height` is that of the standing figure without its hat, whatever the
 * pose. The origin is the middle of the standing figure, which rests on y = -height / 2 in every pose that touches the
 * ground.
 *
 * Its spots are `top`, `head`, `eyes`, `leftEye`, `rightEye`, `nose`, `mouth`, `leftEar`, `rightEar` (unless the head
 * is turned), `neck`, `chest`, `belly`, `seat`, `leftHand`, `rightHand`, `leftFoot`, `rightFoot` and `feet`. Left and
 * right are those of the picture before any `flip()`.
 *
 * @example person('girl', 240, { face: 'happy', pose: 'give', hold: '🌹' })
 */
export function person(who: Who, height: number, options: PersonOptions = {}): Art {
  const { only } = options;
  const art = drawn(who, height, options, ({ parts }) => !only || parts.includes(only));
  return only === 'eyes' || only === 'brows' || only === 'mouth' ? art.plain() : art;
}

/**
 * The head and the body of a `person` as two drawings, to lay the head over the body and let it move. Loose hair and
 * veils that hang behind the shoulders belong to the body. Both have the origin and the spots of the whole figure.
 *
 * @example const { head, body } = headAndBody('princess', 300);
 */
export function headAndBody(who: Who, height: number, options: PersonOptions = {}): { head: Art; body: Art } {
  const inHead = ({ parts }: Piece) => parts.includes('head') && !parts.includes('backHair');
  const still: PersonOptions = { pose: 'stand', ...options };
  return {
    head: drawn(who, height, still, inHead),
    body: drawn(who, height, still, (piece) => !inHead(piece)),
  };
}

/** Draws the pieces of a figure that are `chosen` and not left out by the options. */
function drawn(who: Who, height: number, options: PersonOptions, chosen: (piece: Piece) => boolean): Art {
  const { only, without = [], reach = {} } = options;
  const figure = figureOf(who, options);
  const legs = legJoints(figure);
  const legPieces = legsOf(figure, legs);
  const { place, unplace, scale } = placing(figure, height, legPieces);
  const { arms, held } = holding(
    figure,
    scale,
    [reach.left, reach.right].map((point) => point && unplace(point)),
  );
  const shownOf = (pieces: readonly Piece[]) =>
    pieces
      .filter((piece) => chosen(piece) && !without.some((part) => piece.parts.includes(part)))
      .map(({ art }) => art);
  const shown = shownOf(piecesOf(figure, arms, legPieces));
  const things = shownOf(held.flatMap(({ thing }) => partOf('body', ...partOf('held', thing))));
  const fingers = shownOf(
    held.flatMap((one) =>
      one.fingers.flatMap(([arm, art]) => partOf('body', ...partOf(arm ? 'rightArm' : 'leftArm', art))),
    ),
  );
  if (shown.length + things.length === 0) throw new Error(`The ${who} has no ${only} to draw`);
  const spots = {
    ...placeHead(figure, headSpots(figure)).spots,
    ...(only !== 'head' && bodySpots(figure, arms, legs)),
  };
  // A thing with an outline of its own gets no second one. That of the fingers shows only beside it.
  const layer = (shapes: readonly Art[]) => (shapes.length > 0 ? [place(shapes, {})] : []);
  const art = things.every(({ kind }) => kind === 'thing')
    ? place([...shown, ...things, ...fingers], spots)
    : group(
        ...layer(fingers).map((front) => front.ink()),
        ...layer(shown).map((body) => body.ink()),
        ...things.flatMap((thing) => layer([thing]).map((one) => (thing.kind === 'thing' ? one.ink() : one.plain()))),
        ...layer(fingers).map((front) => front.plain()),
      ).withSpots(place([NOTHING], spots).spots);
  if (only || !casts(figure.stance) || !legPieces.some((piece) => shown.includes(piece.art))) return art;
  const { airborne, sits } = figure.stance;
  return art.standing({ share: sits ? 1 : 1.4, on: place(shown, {}), ground: -height * (airborne ? 0.54 : 0.5) });
}

/** Whether a pose has a shadow on the ground. Those who sit on a seat or lie have none. */
const casts = ({ sits, lean = 0 }: Stance): boolean => sits !== 'seat' && Math.abs(lean) <= 20;

/** The height of a standing figure in its own units. */
export const standingHeight = (figure: Figure): number => CROWN + figure.neck + figure.nod + solesOf(figure);

/** All pieces from back to front. */
function piecesOf(figure: Figure, arms: Limbs, legs: readonly Piece[]): readonly Piece[] {
  const { stance, neck } = figure;
  const head = headOf(figure);
  const onNeck = (pieces: readonly Piece[]) => moved(pieces, (art) => placeHead(figure, art));
  const depthOf = ({ end: [x, y] }: Limb, far: boolean) =>
    stance.armsBehind || (stance.side && far) ? 'back' : Math.hypot(x, y + neck) < 42 ? 'face' : 'chest';
  const armsAt = (depth: ReturnType<typeof depthOf>) => [
    ...(depthOf(arms[0], false) === depth ? partOf('leftArm', ...armOf(figure, arms[0], false)) : []),
    ...(depthOf(arms[1], true) === depth ? partOf('rightArm', ...armOf(figure, arms[1], stance.points ?? false)) : []),
  ];
  return [
    ...onNeck(head.behind),
    ...behindTrunk(figure),
    ...armsAt('back'),
    ...(stance.sits === 'ground' ? [...trunkOf(figure), ...legs] : [...legs, ...trunkOf(figure)]),
    ...armsAt('chest'),
    ...onNeck(head.front),
    ...armsAt('face'),
  ];
}

/** Sets a head on the neck. It tilts about its chin. */
const placeHead = ({ neck, tilt }: Figure, art: Art): Art =>
  tilt
    ? art
        .at(0, 24)
        .turn(tilt)
        .at(0, neck - 24)
    : art.at(0, neck);

/** The way from a figure's own units to design units (lean, set on the ground, scale), and the way back for a point. */
function placing(figure: Figure, height: number, legs: readonly Piece[]) {
  const { airborne } = figure.stance;
  const lean = (figure.stance.lean ?? 0) + figure.sway;
  const standing = standingHeight(figure);
  const scale = height / standing;
  const middle = solesOf(figure) - standing / 2;
  // Shapes that are turned one by one keep a tighter box than their sum would.
  const leaning = (shapes: readonly Art[]) =>
    lean ? melt(...shapes.map((art) => art.at(0, middle).turn(lean))) : melt(...shapes).at(0, middle);
  const supports = [...legs.map(({ art }) => art), placeHead(figure, ellipse(0, 0, 32, 32, 'skin'))];
  // The figure is turned about its middle. It sways about its feet, which so keep their place.
  const shift = (Math.sin((figure.sway * Math.PI) / 180) * standing) / 2;
  const lift = airborne ? 0 : -standing / 2 - leaning(supports).box.bottom;
  return {
    scale,
    place: (shapes: readonly Art[], spots: Spots) =>
      leaning(shapes)
        .withSpots(leaning([NOTHING.withSpots(spots)]).spots)
        .at(shift, lift)
        .scale(scale),
    unplace(point: Point): Point {
      const [x, y] = NOTHING.withSpots({ point })
        .scale(1 / scale)
        .at(-shift, -lift)
        .turn(-lean)
        .at(0, -middle)
        .spot('point');
      return [x, -y];
    },
  };
}

function bodySpots({ trunk }: Figure, arms: Limbs, legs: Limbs): Spots {
  const up = ([x, y]: Point, lower = 0): Point => [x, -y - lower];
  return {
    neck: up([0, 0]),
    chest: up([0, trunk * 0.35]),
    belly: up([0, trunk * 0.72]),
    seat: up([0, trunk + 6]),
    leftHand: up(arms[0].end),
    rightHand: up(arms[1].end),
    leftFoot: up(legs[0].end, 3),
    rightFoot: up(legs[1].end, 3),
    feet: up(between(legs[0].end, legs[1].end, 0.5), 3),
  };
}
