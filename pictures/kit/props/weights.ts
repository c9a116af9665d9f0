/** Things to lift and things that weigh. */
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { word } from '../text';
import { group, melt } from '../together';
import { assemble, block, dot, mirrored, unscaled, when } from './assemble';

/** The weights of a barbell's right end, seen from the side, centred on the origin. `colour` defaults to `'coal'`. */
export const weight = (height: number, colour: Colour = 'coal'): Art =>
  group(
    rect(height * 0.2, height * 0.66, darker(colour, 0.2), 6).at(height * 0.14, 0),
    rect(height * 0.24, height, colour, 10).at(-height * 0.04, 0),
    rect(5, height * 0.6, lighter(colour, 0.25), 3).at(-height * 0.08, 0),
  ).centre();

/**
 * A level barbell, about a third as high as wide, centred on the origin. `colour` is that of the weights. Default:
 * `'coal'`.
 */
export function barbell(width: number, colour: Colour = 'coal'): Art {
  const disc = weight(width * 0.32, colour);
  return group(rect(width, 9, 'silver', 4), disc.flip().at(-width * 0.38, 0), disc.at(width * 0.38, 0));
}

/**
 * Bathroom scales seen from the front, 87 high, centred on the origin.
 *
 * @param reading The text on the display. Default: none.
 * @param colour Default: `'cyan'`.
 */
export const scales = (width: number, reading = '', colour: Colour = 'cyan'): Art =>
  assemble(1, [
    ...mirrored(block(width * 0.26, 72, width * 0.14, 15, 'coal', 5)),
    [
      block(-width * 0.46, 10, width * 0.92, 69, darker(colour, 0.15), 18),
      block(-width * 0.46, 10, width * 0.92, 59, colour, 18),
    ],
    [block(-width / 2, 0, width, 16, 'silver', 8), block(-width / 2, 0, width, 9, 'white', 4.5)],
    block(-width * 0.22, 24, width * 0.44, 40, 'paper', 14),
    ...(reading ? [word(reading, 30).at(0, -44)] : []),
  ]);

export interface BalanceOptions {
  /** How far the right side is down, in degrees from -20 to 20. Default: 0. */
  tilt?: number;
  /** A drawing that stands on the left side, at its own size. Default: none. */
  left?: Art;
  /** A drawing that stands on the right side, at its own size. Default: none. */
  right?: Art;
  /** The main colour. */
  colour?: Colour;
}

/** The ends of a beam that turns about the origin, `reach` to either side (y down). */
function beamEnds(reach: number, tilt: number): [left: Point, right: Point] {
  const angle = (tilt * Math.PI) / 180;
  const [x, y] = [reach * Math.cos(angle), reach * Math.sin(angle)];
  return [
    [-x, -y],
    [x, y],
  ];
}

/** A load that stands on the origin, and has its own size once the prop is scaled by `scale`. */
function standing(scale: number, load: Art | undefined): Art[] {
  const art = load && unscaled(scale, load);
  return art ? [art.at(0, art.height / 2)] : [];
}

/**
 * A balance with two hanging pans, its pivot on the origin, the same size at every tilt. `colour` defaults to `'gold'`.
 * Spots: `pivot`, `leftHook`, `rightHook`, and `left` and `right` in the pans.
 *
 * To move it in a level, draw its parts with `only`. The stand keeps the box of the whole. The beam is level and
 * centred on its pivot. A pan holds the load `left` and hangs from its spot `hook`.
 */
export function balance(
  width: number,
  { tilt = 0, left, right, colour = 'gold', only }: BalanceOptions & { only?: 'stand' | 'beam' | 'pan' } = {},
): Art {
  const scale = width / 400;
  const beam = [
    [rect(290, 13, colour, 6), ...mirrored(dot(140, 0, 20, colour))],
    [dot(0, 0, 32, 'red'), dot(-4, -4, 9, lighter('red', 0.6))],
  ];
  const pan = (load?: Art) => [
    stroke('M-54 124L0 0L54 124', 3.5, 'ink').plain(),
    ...standing(scale, load).map((art) => art.at(0, -128)),
    melt(
      fill('M-58 124Q-48 152 0 152T58 124Z', darker(colour, 0.12)),
      block(-60, 120, 120, 9, lighter(colour, 0.3), 4),
    ),
  ];
  if (only === 'beam') return assemble(scale, beam);
  if (only === 'pan') return assemble(scale, pan(left), { hook: [0, 0], inside: [0, 124] });
  const [leftHook, rightHook] = beamEnds(140, tilt);
  const hung = ([x, y]: Point, load?: Art) => pan(load).map((part) => part.at(x, -y));
  const moving = [...hung(leftHook, left), ...hung(rightHook, right), ...beam.map((part) => melt(...part).turn(tilt))];
  const parts = [
    when(false, block(-202, -64, 404, 284, colour)),
    [fill('M-7 -30H7L12 196H-12Z', darker(colour, 0.12)), dot(0, -34, 20, colour)],
    [fill('M-66 216Q-60 188 0 188T66 216Z', 'wood', 6), stroke('M-42 202Q-30 196 -14 195', 4, lighter('wood', 0.4))],
    ...(only ? [] : moving),
  ];
  const inPan = ([x, y]: Point): Point => [x, y + 124];
  return assemble(scale, parts, {
    pivot: [0, 0],
    leftHook,
    rightHook,
    left: inPan(leftHook),
    right: inPan(rightHook),
  }).pin('pivot');
}

/**
 * A seesaw, its pivot on the origin, the same size at every tilt unless a load sticks out. `colour` is that of the
 * plank. Default: `'amber'`. Spots: `pivot`, and the seats `left` and `right`.
 *
 * To move it in a level, draw its parts with `only`. The stand keeps the box of the whole. The beam, which is the
 * plank, is level and centred on its pivot.
 */
export function seesaw(
  width: number,
  { tilt = 0, left, right, colour = 'amber', only }: BalanceOptions & { only?: 'stand' | 'beam' } = {},
): Art {
  const scale = width / 400;
  const plank = [
    melt(...mirrored(stroke('M118 -6V-36M110 -37H126', 7, 'silver'))),
    melt(...mirrored(block(136, -16, 60, 12, 'red', 6))),
    melt(rect(400, 16, darker(colour, 0.15), 8), block(-200, -8, 400, 10, colour, 5)),
    dot(0, 0, 20, 'white').withSpots({ left: [-166, 16], right: [166, 16] }),
  ];
  if (only === 'beam') return assemble(scale, [when(false, rect(400, 84, colour)), ...plank]);
  const loads = [
    ...standing(scale, left).map((art) => art.at(-166, 16)),
    ...standing(scale, right).map((art) => art.at(166, 16)),
  ];
  const parts = [
    when(false, block(-204, -88, 408, 172, colour)),
    [fill('M0 -2L38 72H-38Z', 'blue', 16), stroke('M-11 30L-26 60', 5, lighter('blue', 0.5))],
    block(-56, 70, 112, 14, 'navy', 6),
    ...(only ? [] : [...plank, ...loads].map((part) => part.turn(tilt))),
  ];
  return assemble(scale, parts, { pivot: [0, 0] }).pin('pivot');
}
