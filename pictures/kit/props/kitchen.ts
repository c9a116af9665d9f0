/** Things to drink from, to cook with and to eat. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, oval, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { assemble, block, dot, ellipse, type HolderOptions, holder, unscaled, when } from './assemble';

export interface DrinkOptions {
  /** How full the vessel is, from 0 to 1. Default: 0. */
  level?: number;
  /** The colour of the drink. Default: `'cyan'`, and `'bark'` in a mug. */
  liquid?: Colour;
}

/** A drinking glass, 0.7 times as wide as high. Spots: `rim`, `surface` (of the drink). */
export function glass(height: number, { level = 0, liquid = 'cyan' }: DrinkOptions = {}): Art {
  const y = 172 - 150 * level;
  const half = 61 - (y * 15) / 172;
  const body = [
    fill('M-70 0H70L54 180C50 196 -50 196 -54 180Z', 'ice'),
    fill('M-55 168Q0 186 55 168L54 180C50 196 -50 196 -54 180Z', 'sea'),
    when(
      level > 0,
      fill(`M${-half} ${y}H${half}L46 172Q0 186 -46 172Z`, liquid),
      ellipse(0, y, 2 * half, 14, lighter(liquid, 0.45)),
    ),
    stroke('M-47 36L-39 124M-37.5 142L-37 148', 8, 'white'),
  ];
  const rim = [ellipse(0, 0, 140, 20, 'white'), ellipse(0, 0, 122, 10, 'sky')];
  return assemble(height / 202, [body, rim], { rim: [0, 0], surface: [0, y] });
}

export interface MugOptions extends DrinkOptions {
  /** Default: `'rose'`. */
  colour?: Colour;
  /** A drawing on the side of the mug, at its own size. Default: none. */
  content?: Art;
}

/** A mug with its handle to the right, seen a little from above. Spot: `rim`. */
export function mug(height: number, { level = 0, liquid = 'bark', colour = 'rose', content }: MugOptions = {}): Art {
  const scale = height / 180;
  const depth = 12 + 18 * level;
  const parts = [
    stroke('M70 36C134 20 134 128 66 116', 18, darker(colour, 0.1)),
    [
      fill('M-78 0H78V116C78 172 -78 172 -78 116Z', darker(colour, 0.14)),
      fill('M-78 0H56V116C56 170 -78 170 -78 116Z', colour),
      stroke('M-59 42V102', 9, lighter(colour, 0.55)),
    ],
    [
      ellipse(0, 0, 156, 44, lighter(colour, 0.6)),
      ellipse(0, 0, 136, 31, darker(lighter(colour, 0.6), 0.25)),
      when(level > 0, ellipse(0, 15.5 - depth / 2, 88 + 46 * level, depth, liquid)),
    ],
    ...(content ? [unscaled(scale, content).at(0, -86)] : []),
  ];
  return assemble(scale, parts, { rim: [0, 0] });
}

export interface BottleOptions extends DrinkOptions {
  /** Takes the cork out. Default: false. */
  open?: boolean;
  /** A drawing on the bottle, at its own size. Default: none. */
  content?: Art;
}

/** A clear bottle with a cork, 0.4 times as wide as high. Spots: `rim`, `surface` (of the drink). */
export function bottle(height: number, { level = 0, liquid = 'cyan', open = false, content }: BottleOptions = {}): Art {
  const scale = height / 260;
  const y = 228 - 156 * level;
  // Above y = 104 the drink narrows with the bottle's shoulders.
  const half = 43 - Math.max(0, 104 - y) * 0.6;
  const side = Math.max(y, 104);
  const parts = [
    when(!open, block(-15, -22, 30, 30, 'tan', 6)),
    [
      fill('M-19 4H19V44C19 66 52 70 52 108V218Q52 238 32 238H-32Q-52 238 -52 218V108C-52 70 -19 66 -19 44Z', 'ice'),
      when(
        level > 0,
        fill(`M${-half + 4} ${y}H${half - 4}L39 ${side}V226H-39V${side}Z`, liquid, 8),
        ellipse(0, y - 2, 2 * half - 2, 9, lighter(liquid, 0.45)),
      ),
      stroke('M-31 112V180M-31 197V202', 8, 'white'),
    ],
    block(-24, 0, 48, 14, 'white', 7),
    ...(content ? [unscaled(scale, content).at(0, -164)] : []),
  ];
  return assemble(scale, parts, { rim: [0, 0], surface: [0, y] });
}

export interface EggOptions {
  /** Shows cracks across the shell. Default: false. */
  cracked?: boolean;
  /** Draws only one half of the broken shell, in the box of the whole. Default: the whole egg. */
  only?: 'top' | 'bottom';
  /** Default: a pale brown. */
  colour?: Colour;
}

/** An egg standing on its blunt end. */
export function egg(height: number, { cracked = false, only, colour = '#FFE9CF' }: EggOptions = {}): Art {
  const zigzag = 'L50 -10L26 14L2 -12L-24 14L-48 -10L-76 10';
  const shadow = mix(colour, 'wood', 0.2);
  const shell = [
    // Hides the seam between the halves.
    when(!only, ellipse(0, 2, 146, 70, colour)),
    when(
      only !== 'top',
      fill(`M76 10${zigzag}C-82 70 -44 100 0 100S82 70 76 10Z`, colour),
      fill('M76 10C82 70 44 100 0 100Q-30 100 -50 84C10 98 66 66 62 -1Z', shadow),
    ),
    when(
      only !== 'bottom',
      fill(`M76 10${zigzag}C-72 -44 -42 -100 0 -100S72 -44 76 10Z`, colour),
      fill('M76 10L62 -1Q58 -48 36 -84C60 -62 74 -22 76 10Z', shadow),
      stroke('M-44 -34Q-36 -60 -20 -72', 11, lighter(colour, 0.8)),
    ),
    when(cracked && !only, stroke(`M73 8${zigzag.replace('-76 10', '-73 8')}M2 -12L12 -36M-24 14L-18 36`, 4.5, 'ink')),
  ];
  return assemble(height / 200, [shell]);
}

export interface BowlOptions extends HolderOptions {
  /** Default: `'white'`. */
  colour?: Colour;
  /** The colour of the stripe round the bowl. Default: `'navy'`. */
  stripe?: Colour;
  /** The colour of what fills the bowl. Default: none, it is empty. */
  liquid?: Colour;
}

/**
 * A rice bowl on its foot, seen a little from above. It looks best 0.45 to 0.66 times as high as wide. Spot: `inside`.
 */
export function bowl(width: number, height: number, options: BowlOptions = {}): Art {
  const { colour = 'white', stripe = 'navy', liquid = mix(colour, 'stone', 0.35), ...held } = options;
  // The grid is 132 wide and 87 high, before it is stretched to the height asked for.
  const stretch = height / 87 / (width / 132);
  const back = group(ellipse(0, 0, 132, 34, colour), ellipse(0, 1, 116, 25, liquid));
  const front = group(
    fill('M-66 0A66 17 0 0 0 66 0Q60 58 24 62V70H-24V62Q-60 58 -66 0Z', colour),
    stroke('M-52 30Q0 48 52 30', 7, stripe),
  );
  return holder(
    width / 132,
    { back: [back.scale(1, stretch)], front: [front.scale(1, stretch)], spots: { inside: [0, 26 * stretch] } },
    held,
  );
}

/** An empty white plate. The smaller its `height`, the more it is seen from the side. */
export const plate = (width: number, height: number): Art =>
  group(oval(width, height, 'white'), oval(width * 0.74, height * 0.64, 'smoke')).ink();

/** A frying pan with its handle to the right, seen a little from above. Spots: `inside`, `handle`. */
export function pan(width: number, held: HolderOptions = {}): Art {
  const back = [
    [stroke('M80 4L124 -10', 10, 'silver'), stroke('M124 -10L188 -30', 22, 'red'), dot(186, -29, 8, 'ink')],
    [ellipse(0, 0, 200, 72, 'lilac'), ellipse(0, 0, 184, 60, 'coal'), ellipse(0, 9, 150, 40, '#554D5E')],
  ];
  const front = [
    [
      fill('M-100 0A100 36 0 0 0 100 0L92 28C70 68 -70 68 -92 28Z', 'stone'),
      stroke('M-76 34Q-58 44 -36 46', 5, 'lilac'),
    ],
  ];
  return holder(width / 300, { back, front, spots: { inside: [0, 28], handle: [156, -20] } }, held);
}

/** An ice cube. `melted` runs from 0 (whole, the default) to 1 (only a puddle). */
export function ice(width: number, { melted = 0 }: { melted?: number } = {}): Art {
  const cube = group(
    fill('M0 -168L70 -140V-46L0 -12L-70 -46V-140Z', 'sea', 18),
    fill('M6 -104L72 -134V-46L6 -12Z', 'seaDeep', 10),
    fill('M0 -168L66 -142L0 -112L-66 -142Z', 'ice', 12),
    stroke('M-56 -112V-76M-56 -60V-56', 8, 'white'),
  );
  const puddle = (size: number) => ellipse(0, -26, 200 * size, 54 * size, 'sky');
  return assemble(width / 200, [
    when(false, cube, puddle(1)),
    when(melted > 0, puddle(0.7 + 0.3 * melted)),
    when(melted < 1, cube.scale(1 - 0.7 * melted).at(0, 16 * melted)),
  ]);
}

/** A single unpeeled banana, lying with its ends up. `length` is its width. */
export const banana = (length: number): Art =>
  group(
    fill('M-46 -18C-44 -24 -36 -24 -34 -18C-20 8 14 14 38 0C44 -4 48 2 46 8C30 40 -34 36 -46 -18Z', 'yellow'),
    oval(10, 10, 'bark').at(-40, 20),
    oval(9, 9, 'bark').at(43, -4),
  ).scale(length / 92);

/** A whole watermelon round the origin, with its stripes from the top to the bottom. */
export const watermelon = (width: number, height: number): Art =>
  group(
    oval(196, 130, 'green'),
    ...steps(-2, 3).map((n) => stroke(`M${n * 20} -54Q${n * 50} 0 ${n * 20} 54`, 9, 'teal')),
  ).scale(width / 196, height / 130);
