/** Lights, and the things that bring them power. */
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { group } from '../together';
import { assemble, block, dot, ellipse, mirrored, when } from './assemble';

export interface LightOptions {
  /** Switches the light on. The picture has room for its rays either way. Default: false. */
  on?: boolean;
  /** The colour of a bulb's light (default: `'yellow'`), a lamp's shade or a torch's case (default: `'red'`). */
  colour?: Colour;
}

/** Short strokes of light round the origin, at these angles from straight up. */
const rays = (radius: number, angles: readonly number[]): Art =>
  group(...angles.map((angle) => stroke(`M0 ${-radius}v-18`, 8, 'amber').turn(angle))).plain();

/** An upright light bulb; `height` is without the rays. Spot: `base`. */
export function bulb(height: number, { on = false, colour = 'yellow' }: LightOptions = {}): Art {
  const tone = on ? colour : 'smoke';
  const parts = [
    when(on, rays(80, [-110, -72, -36, 0, 36, 72, 110])),
    [
      ellipse(0, 124, 28, 22, 'coal'),
      block(-26, 82, 52, 42, 'silver', 10),
      stroke('M-22 102L22 98M-22 114L22 110', 4, 'stone'),
    ],
    [
      fill('M-28 88C-28 56 -65 46 -65 0A65 65 0 0 1 65 0C65 46 28 56 28 88Z', tone),
      dot(-3, -3, 104, lighter(tone, 0.45)),
      stroke('M-9 84L-20 20q7 -14 13 0q7 12 14 0q6 -14 13 0L9 84', 4.5, on ? 'orange' : 'grey'),
      stroke('M-44 -10Q-40 -36 -18 -44', 9, 'white'),
    ],
  ];
  return assemble(height / 200, parts, { base: [0, 132] });
}

/** A table lamp with a pull cord. Spots: `light`, `cord` (its knob). */
export function lamp(height: number, { on = false, colour = 'red' }: LightOptions = {}): Art {
  const tone = on ? mix(colour, 'lemon', 0.45) : darker(colour, 0.1);
  const parts = [
    when(
      on,
      fill('M-62 84H62L98 176Q0 196 -98 176Z', 'lemon').plain().fade(0.65),
      rays(72, [-80, -52, 52, 80]).at(0, -56),
    ),
    [block(-6, 90, 12, 96, 'gold'), ellipse(0, 156, 40, 46, 'gold'), ellipse(-8, 150, 8, 16, 'lemon')],
    fill('M-42 198Q-42 180 0 180T42 198Z', 'wood', 4),
    dot(0, 88, 38, on ? 'white' : 'silver'),
    stroke('M40 84V122', 3, 'ink').plain(),
    dot(40, 126, 10, 'gold'),
    [
      fill('M-36 4H36L66 82H-66Z', darker(tone, 0.1), 8),
      fill('M-36 4H20L42 82H-66Z', tone, 8),
      stroke('M-28 18L-42 56', 6, lighter(tone, 0.55)),
      block(-72, 76, 144, 11, on ? 'lemon' : lighter(tone, 0.4), 5),
    ],
  ];
  return assemble(height / 200, parts, { light: [0, 90], cord: [40, 126] });
}

/** A torch that points right. For its light, put a turned `beam` at the spot `light`. */
export function torch(length: number, { on = false, colour = 'red' }: LightOptions = {}): Art {
  const parts = [
    when(on, rays(34, [55, 90, 125]).at(88, 0)),
    block(on ? -8 : -22, -33, 28, 14, on ? 'lime' : 'silver', 5),
    [
      block(-100, -24, 140, 48, darker(colour), 14),
      block(-100, -24, 140, 36, colour, 14),
      stroke('M-80 -14V14M-66 -14V14M-52 -14V14', 5, darker(colour, 0.32)),
      stroke('M-32 -12H14', 6, lighter(colour, 0.55)),
    ],
    [fill('M32 -24Q50 -26 62 -42H88V42H62Q50 26 32 24Z', 'silver', 4), stroke('M46 -16L66 -29H72', 5, 'white')],
    ellipse(89, 0, 22, 88, on ? 'lemon' : 'lilac'),
  ];
  return assemble(length / 200, parts, { light: [92, 0] });
}

/** The square plate of a switch or a socket, 100 wide. */
const plate = (): Art[] => [rect(100, 100, 'lilac', 18), block(-50, -50, 100, 93, 'white', 18)];

/** A square wall switch. Its knob is up and green when `on`, down and red when not (the default). */
export function lightSwitch(size: number, { on = false }: { on?: boolean } = {}): Art {
  const [tone, top] = on ? (['green', -33] as const) : (['red', -3] as const);
  const knob = [
    block(-18, top, 36, 31, darker(tone), 8),
    block(-18, top, 36, 24, tone, 8),
    stroke(`M-8 ${top + 11}H8`, 4, 'white'),
  ];
  return assemble(size / 100, [plate(), block(-18, -33, 36, 61, 'lilac', 8), knob]);
}

/** A square wall socket, with a plug in it if `plugged`. Spot: `cable`, where a `cable` leaves the plug. */
export function socket(size: number, { plugged = false }: { plugged?: boolean } = {}): Art {
  const holes = [
    ...plate(),
    dot(0, -3, 70, 'smoke'),
    ...mirrored(block(9, -20, 8, 22, 'ink', 3)),
    dot(0, 15, 10, 'ink'),
  ];
  const body = when(
    plugged,
    block(-9, 10, 18, 32, 'navy', 5),
    block(-28, -28, 56, 50, 'navy', 18),
    block(-21, -23, 42, 34, 'blue', 13),
  );
  return assemble(size / 100, [holes, body], { cable: [0, 42] });
}

/** A loose plug with its pins up. `colour` defaults to `'blue'`. Spot: `cable`. */
export function plug(height: number, { colour = 'blue' }: { colour?: Colour } = {}): Art {
  const parts = [
    mirrored(block(10, 0, 9, 32, 'silver', 4)),
    block(-9, 74, 18, 26, darker(colour, 0.25), 5),
    [
      fill('M-31 34H31V52Q31 82 0 82T-31 52Z', colour),
      block(-36, 27, 72, 13, darker(colour, 0.2), 6),
      stroke('M-19 49Q-19 62 -12 68', 5, lighter(colour, 0.6)),
    ],
  ];
  return assemble(height / 100, parts, { cable: [0, 98] });
}

export interface CableOptions {
  /** How far the middle hangs below the straight line, in design units. Default: 50. */
  sag?: number;
  /** Default: `'stone'`. */
  colour?: Colour;
}

/** A cable that hangs between two points (y up). It is not centred, so that it meets what is drawn at those points. */
export function cable([x1, y1]: Point, [x2, y2]: Point, { sag = 50, colour = 'stone' }: CableOptions = {}): Art {
  const pull = (sag * 4) / 3;
  return stroke(`M${x1} ${-y1}C${x1} ${pull - y1} ${x2} ${pull - y2} ${x2} ${-y2}`, 6, colour);
}

/**
 * A street lamp with its arm to the right, centred on the origin. `lit` is the colour of its bulb. Default: no bulb.
 */
export const lampPost = (height: number, lit?: Colour): Art =>
  assemble(height / 400, [
    [
      block(-57, -160, 14, 350, 'teal', 6),
      stroke('M-50 -150Q-50 -194 -10 -194Q36 -194 36 -170', 11, 'teal'),
      block(-54, -130, 3, 230, lighter('teal', 0.35), 1.5),
    ],
    [block(-63, 120, 26, 70, darker('teal', 0.15), 9), block(-73, 182, 46, 18, darker('teal', 0.15), 6)],
    block(-62, -146, 24, 10, 'gold', 5),
    when(lit !== undefined, ellipse(36, -142, 44, 38, lit ?? 'white')),
    [fill('M2 -144Q4 -178 36 -178Q68 -178 70 -144Z', 'teal', 4), ellipse(22, -164, 12, 7, lighter('teal', 0.45))],
  ]).standing({ share: 1.3 });

/**
 * The light of a lamp: a see-through wedge that widens downwards to a round end, centred on the origin and without an
 * outline. `colour` defaults to `'lemon'`.
 */
export function beam(width: number, height: number, colour: Colour = 'lemon'): Art {
  const [x, y] = [width / 2, height / 2];
  const bulge = Math.min(0.16 * width, 0.2 * height);
  return fill(`M${-0.28 * x} ${-y}H${0.28 * x}L${x} ${y - bulge}Q0 ${y + bulge} ${-x} ${y - bulge}Z`, colour)
    .plain()
    .fade(0.5);
}
