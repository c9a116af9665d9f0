/** Drops, rain and the umbrella, foam and bubbles. */
import type { Art } from '../art';
import type { Colour } from '../palette';
import { fill, oval, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';
import { assemble, dot, mirrored, when } from './assemble';

/**
 * Five columns of falling drops that roughly fill this size round the origin, without an outline. `colour` defaults to
 * `'cyan'`.
 */
export function spray(width: number, height: number, colour: Colour = 'cyan'): Art {
  const drop = (tone: Colour) => fill('M0 -11C6 -2 8 2 8 6A8 8 0 0 1 -8 6C-8 2 -6 -2 0 -11Z', tone);
  const drops = steps(-2, 3).flatMap((column) =>
    steps(0, 3 + Math.abs(column % 2)).map((row) =>
      drop(row % 2 ? 'sea' : colour).at(column * 0.21 * width, height * (0.36 - row * 0.24) - Math.abs(column) * 6),
    ),
  );
  return group(...drops).plain();
}

/** Rows of blue streaks that roughly fill this size round the origin, without an outline. */
export function rain(width: number, height: number): Art {
  const drop = stroke('M5 4L0 26', 6, 'blue');
  const drops = steps(0, height, 46).flatMap((down, row) =>
    steps(row % 2 ? 24 : 0, width, 48).map((x) => drop.at(x - width / 2, height / 2 - down)),
  );
  return group(...drops).plain();
}

/** One of three frames of falling `rain`, cut to exactly this size. Show them in turn. */
export const shower = (width: number, height: number, frame: 1 | 2 | 3): Art =>
  rain(width - 10, height + 70)
    .at(0, 16 * (2 - frame))
    .crop(width, height)
    .endsAt('top', 'bottom');

export interface UmbrellaOptions {
  /** Default: `'blue'`. */
  colour?: Colour;
  /** The colour of the middle of the cloth. Default: `'white'`. */
  second?: Colour;
}

/**
 * An open umbrella, upright, with its hook to the right. The cloth is 0.43 times as high as wide, and the stick takes
 * the rest of `height`. Spots: `top`, `grip`.
 */
export function umbrella(
  width: number,
  height: number,
  { colour = 'blue', second = 'white' }: UmbrellaOptions = {},
): Art {
  const scale = width / 300;
  const end = height / scale - 141;
  const parts = [
    stroke(`M0 -132V${end - 22}Q0 ${end} 16 ${end}T30 ${end - 12}`, 9, 'bark'),
    [
      fill('M-150 0Q-140 -124 0 -128Q140 -124 150 0Q112 -28 75 0Q38 -28 0 0Q-38 -28 -75 0Q-112 -28 -150 0Z', colour),
      fill('M-75 0Q-70 -100 0 -128Q70 -100 75 0Q38 -28 0 0Q-38 -28 -75 0Z', second),
    ],
  ];
  return assemble(scale, parts, { top: [0, -128], grip: [0, end - 30] });
}

/** A drop 100 high, point up, round the origin. */
const droplet = (): Art =>
  group(
    fill('M0 -50C14 -24 34 -6 34 16A34 34 0 0 1 -34 16C-34 -6 -14 -24 0 -50Z', 'cyan'),
    stroke('M-19 12Q-20 28 -8 34', 8, 'white'),
  );

/** One drop of sweat, point up. */
export const sweat = (height: number): Art => assemble(height / 100, [droplet()]);

/**
 * Tears that fly to both sides. Put the spot `eyes` between the eyes; the face fits into the middle third of `width`.
 */
export function tears(width: number): Art {
  const drops = [
    droplet().scale(0.2).turn(-105).at(44, 4),
    droplet().scale(0.3).turn(-70).at(82, 4),
    droplet().scale(0.26).turn(-35).at(62, -30),
  ];
  return assemble(width / 200, drops.flatMap(mirrored), { eyes: [0, 0] });
}

/** A see-through soap bubble. */
const soapBubble = (x: number, y: number, size: number): Art =>
  group(
    oval(size, size, 'sky').plain().fade(0.55),
    ring(size, size, 3, 'seaDeep').plain(),
    stroke(
      `M${-size * 0.3} ${-size * 0.06}Q${-size * 0.26} ${-size * 0.26} ${-size * 0.06} ${-size * 0.3}`,
      size * 0.09,
      'white',
    ).plain(),
  ).at(x, -y);

/** See-through soap bubbles that rise, without a dark outline. `count` runs from 1 to 5. Default: 5. */
export function bubbles(size: number, { count = 5 }: { count?: number } = {}): Art {
  const places = [
    [-30, 20, 90],
    [48, -36, 62],
    [-26, -72, 42],
    [52, 54, 38],
    [4, 88, 24],
  ] as const;
  const all = group(...places.slice(0, count).map(([x, y, across]) => soapBubble(x, y, across)));
  return assemble(size / Math.max(all.width, all.height), [all]);
}

/**
 * A heap of white foam with a blue edge, half as high as wide. `level`, from 0 to 1, is how much has formed. Default:
 * 1.
 */
export function foam(width: number, { level = 1 }: { level?: number } = {}): Art {
  const blobs = [
    [0, 16, 60],
    [-38, 22, 48],
    [40, 22, 50],
    [-20, -14, 54],
    [24, -16, 46],
    [-72, 28, 36],
    [74, 28, 36],
    [-56, -2, 34],
    [56, -4, 30],
    [-86, -16, 14],
    [62, -38, 16],
    [88, -8, 11],
  ] as const;
  const count = Math.ceil(level * blobs.length);
  const heap = blobs.map(([x, y, size], i) =>
    when(i < count, dot(x, y, size, 'ice'), dot(x - size * 0.05, y - size * 0.08, size * 0.8, 'white')),
  );
  return melt(...heap)
    .scale(width / 190)
    .ink('seaDeep', 3)
    .centre();
}
