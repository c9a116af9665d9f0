/** Things with a screen, and the remote control. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { assemble, block, dot, ellipse, surface } from './assemble';

export interface ScreenOptions {
  /** Lights the screen. A dark screen shows no content. Default: true. */
  on?: boolean;
  /** A drawing on the screen, centred and at its own size, cut at the edges. Default: none. */
  content?: Art;
  /** The colour of the lit screen. Default: `'sky'`. */
  screen?: Colour;
  /** The colour of the case. */
  colour?: Colour;
}

/** A screen round the origin. Without a picture it shows a reflection. */
function display(
  scale: number,
  width: number,
  height: number,
  { on = true, content, screen = 'sky' }: ScreenOptions,
): Art {
  if (on && content) return surface(scale, width, height, screen, content);
  const colour = on ? screen : 'plum';
  const [x, y] = [14 - width / 2, 14 - height / 2];
  const reflection = stroke(`M${x} ${y + 22}l22 -22M${x} ${y + 44}l44 -44`, 5, lighter(colour, on ? 0.7 : 0.18));
  return group(rect(width, height, colour, 5), reflection).plain();
}

/**
 * An upright mobile phone. Its screen is 0.46 × 0.8 of `height`. `colour` defaults to `'coal'`. Spots: `screen`, `port`
 * (for the cable).
 */
export function phone(height: number, { colour = 'coal', ...screen }: ScreenOptions = {}): Art {
  const scale = height / 200;
  const trim = lighter(colour, 0.45);
  const body = [
    block(50, -58, 7, 26, darker(colour), 3),
    rect(106, 200, colour, 17),
    block(-13, -92, 26, 4, trim, 2),
    dot(0, 90, 11, trim),
  ];
  return assemble(scale, [body, display(scale, 92, 160, screen)], { screen: [0, 0], port: [0, 100] });
}

export interface TvOptions extends ScreenOptions {
  /** Puts an aerial on top. Default: true. */
  aerial?: boolean;
}

/** A television. Its screen is 0.72 × 0.52 of `width`. `colour` defaults to `'orange'`. Spots: `screen`, `button`. */
export function tv(width: number, { aerial = true, colour = 'orange', ...screen }: TvOptions = {}): Art {
  const scale = width / 250;
  const aerialParts = [
    [stroke('M-18 -122L16 -84L54 -118', 4, 'silver'), dot(-18, -122, 11, 'red'), dot(54, -118, 11, 'red')],
    ellipse(17, -80, 50, 26, 'stone'),
  ];
  const parts = [
    ...(aerial ? aerialParts : []),
    [stroke('M-62 78L-72 98M96 78L106 98', 11, 'wood')],
    [
      block(-108, -82, 250, 166, darker(colour, 0.15), 22),
      block(-108, -82, 250, 157, colour, 22),
      rect(190, 140, 'ink', 10),
      ...[-48, -16].flatMap((y) => [dot(118, y, 23, 'paper'), block(116, y - 9, 4, 10, 'ink', 2)]),
      stroke('M108 14H128M108 25H128M108 36H128', 4, darker(colour, 0.4)),
      dot(118, 57, 11, screen.on === false ? 'crimson' : 'lime'),
    ],
    display(scale, 180, 130, screen),
  ];
  return assemble(scale, parts, { screen: [0, 0], button: [118, 57] });
}

/**
 * A monitor with a keyboard. Its screen is 0.9 × 0.56 of `width`. `colour` defaults to `'smoke'`. Spots: `screen`,
 * `keyboard`.
 */
export function computer(width: number, { colour = 'smoke', ...screen }: ScreenOptions = {}): Art {
  const scale = width / 250;
  const key = darker(colour, 0.25);
  const parts = [
    fill('M-18 90H18L26 122H-26Z', darker(colour, 0.2)),
    [
      block(-125, -82, 250, 180, colour, 14),
      rect(231, 146, 'ink', 7),
      dot(0, 86, 9, screen.on === false ? 'stone' : 'green'),
    ],
    display(scale, 225, 140, screen),
    [
      fill('M-92 120H92L108 152H-108Z', colour, 8),
      ...steps(-84, 80, 19).flatMap((x) => [block(x, 123, 14, 7, key, 2), block(x * 1.08, 134, 15, 7, key, 2)]),
      block(-46, 145, 92, 6, key, 2),
    ],
  ];
  return assemble(scale, parts, { screen: [0, 0], keyboard: [0, 136] });
}

/** An upright remote control. `colour` defaults to `'stone'`. Spot: `button`, the red one. */
export function remote(height: number, { colour = 'stone' }: { colour?: Colour } = {}): Art {
  const body = [
    block(-38, 0, 76, 194, darker(colour, 0.2), 22),
    block(-38, 0, 69, 188, colour, 22),
    dot(-16, 26, 24, 'white'),
    dot(-16, 26, 19, 'red'),
    dot(15, 26, 13, 'lime'),
    dot(-2, 76, 50, 'smoke'),
    dot(-2, 76, 20, 'blue'),
    ...[116, 136, 156].flatMap((y) => [-28, -9, 10].map((x) => block(x, y, 14, 12, 'smoke', 4))),
  ];
  return assemble(height / 200, [block(-11, -6, 22, 12, 'crimson', 5), body], { button: [-16, 26] });
}
