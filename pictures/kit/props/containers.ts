/** Things to put other things into. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';
import { block, dot, ellipse, type HolderOptions, holder, mirrored, when } from './assemble';

export interface BoxOptions extends HolderOptions {
  /** Folds the flaps up. Content shows only then. Default: false. */
  open?: boolean;
  /** Default: `'tan'`, cardboard. */
  colour?: Colour;
}

/** A cardboard box; `width` is that of its front. The picture has room for the open flaps. Spots: `inside`, `label`. */
export function box(width: number, { open = false, colour = 'tan', content, ...layer }: BoxOptions = {}): Art {
  const tape = lighter(colour, 0.55);
  const back = [
    when(open, fill('M-80 -30L-74 -66H74L80 -30Z', darker(colour, 0.08), 4)),
    ...mirrored(when(open, fill('M100 0L80 -30L104 -62L128 -34Z', lighter(colour, 0.25), 4))),
    when(open, fill('M-100 0L-80 -30H80L100 0Z', darker(colour, 0.55)), fill('M-80 0V-30H80V0Z', darker(colour, 0.4))),
    when(!open, fill('M-98 0L-80 -30H80L98 0Z', lighter(colour, 0.25), 4), fill('M-17 2L-13 -32H13L17 2Z', tape)),
  ];
  const front = [
    [
      block(-100, 0, 200, 136, darker(colour, 0.12), 6),
      block(-100, 0, 200, 122, colour, 5),
      when(!open, fill('M-17 0H17V44L8 38L0 44L-8 38L-17 44Z', tape)),
      stroke('M58 108V88M51 95L58 87L65 95M80 108V88M73 95L80 87L87 95', 4, darker(colour, 0.35)),
    ],
    when(open, fill('M-98 2H98L110 34H-110Z', lighter(colour, 0.25), 4)),
  ];
  return holder(
    width / 200,
    { back, front, spots: { inside: [0, 24], label: [0, 78] }, stands: 1 },
    { ...layer, ...(open && content && { content }) },
  );
}

export interface BasketOptions extends HolderOptions {
  /** Gives the basket an arched handle. Default: true. */
  handle?: boolean;
  /** Default: `'tan'`. */
  colour?: Colour;
}

/** A wicker basket. Spot: `inside`. */
export function basket(width: number, { handle = true, colour = 'tan', ...held }: BasketOptions = {}): Art {
  const dark = darker(colour, 0.22);
  const arch = 'M-84 0C-88 -140 88 -140 84 0';
  const weave = [34, 54, 74].flatMap((y, line) =>
    steps(line % 2 ? -51 : -68, 70 - line * 8, 34)
      .filter((x) => x > line * 8 - 70)
      .map((x) => block(x - 11, y - 4 - (x * x) / 700, 22, 9, dark, 4.5)),
  );
  const back = [
    ...(handle ? [[stroke(arch, 14, colour), stroke(arch, 6, dark, { dash: [6, 16] })]] : []),
    [ellipse(0, 0, 200, 44, colour), ellipse(0, 2, 178, 28, darker(colour, 0.5))],
  ];
  const front = [
    [fill('M-94 4Q0 34 94 4L78 70Q74 94 0 94T-78 70Z', colour), ...weave],
    stroke('M-93 2Q0 32 93 2', 15, lighter(colour, 0.3)),
  ];
  return holder(width / 200, { back, front, spots: { inside: [0, 36] }, stands: 0.85 }, held);
}

/**
 * A bird's nest of twigs, seen a little from above. It looks best 0.3 to 0.45 times as high as wide. Spot: `inside`.
 */
export function nest(width: number, height: number, held: HolderOptions = {}): Art {
  // The grid is 200 wide and 80 high, before it is stretched to the height asked for.
  const stretched = (...shapes: readonly Art[]) => group(...shapes).scale(1, height / width / 0.4);
  const back = stretched(ellipse(0, 14, 180, 28, 'tan'), ellipse(0, 15, 158, 17, darker('tan', 0.5)));
  const front = stretched(
    stroke('M-80 30L-98 21M-76 46L-93 47M80 28L98 17M76 44L95 40', 4, 'wood'),
    fill('M-90 14Q0 38 90 14C90 62 50 80 0 80S-90 62 -90 14Z', 'tan'),
    stroke('M-86 16Q0 40 86 16', 9, lighter('tan', 0.3)),
    stroke(
      'M-80 30Q-56 44 -22 46M-66 54Q-30 56 12 42M-30 68Q16 66 52 48M26 41Q56 40 80 28M22 71Q52 68 72 50',
      3.5,
      'wood',
    ),
    stroke('M-70 39L-42 62M-12 54L14 59M44 58L74 40M-50 28L-34 36M2 28L22 34M52 23L44 33', 2.5, darker('tan', 0.2)),
  );
  return holder(width / 200, { back: [back], front: [front], spots: { inside: [0, (100 * height) / width] } }, held);
}

export interface BucketOptions extends HolderOptions {
  /** How full the bucket is, from 0 to 1. Default: 0. */
  level?: number;
  /** The colour of what fills the bucket. Default: `'cyan'`. */
  liquid?: Colour;
  /** Default: `'red'`. */
  colour?: Colour;
}

/** A bucket with its handle up, seen a little from above. Spots: `inside`, `handle`. */
export function bucket(
  width: number,
  { level = 0, liquid = 'cyan', colour = 'red', ...held }: BucketOptions = {},
): Art {
  const water = (w: number, h: number, tone: Colour) => ellipse(0, 24 - h / 2, w, h, tone);
  const back = [
    stroke('M-92 4C-96 -122 96 -122 92 4', 6, 'silver'),
    block(-26, -98, 52, 16, 'amber', 8),
    [
      ellipse(0, 0, 200, 64, lighter(colour, 0.3)),
      ellipse(0, 0, 178, 48, darker(colour, 0.55)),
      when(level > 0, water(112 + 62 * level, 16 + 28 * level, liquid)),
      when(level > 0.5, stroke('M-42 6q12 -7 24 0M10 10q12 -7 24 0', 4, lighter(liquid, 0.7))),
    ],
  ];
  const front = [
    [
      fill('M-94 6C-70 36 70 36 94 6L72 150C60 178 -60 178 -72 150Z', darker(colour, 0.15)),
      fill('M-94 6C-76 30 20 34 64 22L48 164C0 176 -62 172 -72 150Z', colour),
      stroke('M-66 52L-56 126', 10, lighter(colour, 0.45)),
    ],
    stroke('M-94 2C-84 36 84 36 94 2', 12, lighter(colour, 0.3)),
  ];
  return holder(width / 200, { back, front, spots: { inside: [0, 54], handle: [0, -90] }, stands: 0.8 }, held);
}

export interface CageOptions extends HolderOptions {
  /** Swings the gate open to the right. Default: false. */
  open?: boolean;
  /** Default: `'gold'`. */
  colour?: Colour;
}

/** A domed cage, about 1.3 times as high as wide. Spots: `inside` (the floor), `hook`. */
export function cage(width: number, { open = false, colour = 'gold', ...held }: CageOptions = {}): Art {
  const bar = (x: number, from: number, tone: Colour) =>
    stroke(`M${x} ${from}V-20C${x} -80 ${x / 2} -108 0 -110`, 4, tone);
  const back = [
    group(...[-66, -22, 22, 66].map((x) => bar(x, 100, darker(colour, 0.3)))).plain(),
    ellipse(0, 102, 188, 24, darker(colour, 0.3)),
  ];
  const front = [
    [
      ...[-90, -46, 46, 90].map((x) => bar(x, 108, colour)),
      stroke('M0 -20V-110M-90 -20H90', 5, colour),
      when(!open, stroke('M0 -20V108', 4, colour)),
      ring(32, 32, 6, colour).at(0, 132),
    ],
    when(open, stroke('M46 -14L100 0V112L46 102ZM73 -7V107', 5, lighter(colour, 0.4))),
    when(!open, block(-56, 72, 20, 24, colour, 5), dot(-46, 84, 7, 'ink')),
    ellipse(0, -110, 44, 18, colour),
    [block(-100, 104, 200, 24, darker(colour, 0.15), 9), block(-100, 104, 200, 15, colour, 7)],
  ];
  return holder(width / 200, { back, front, spots: { inside: [0, 106], hook: [0, -144] } }, held);
}

export interface VaseOptions extends HolderOptions {
  /** Shows a crack down the front. Default: false. */
  cracked?: boolean;
  /** Default: `'blue'`. */
  colour?: Colour;
}

/** A round vase with a flared neck. Spot: `inside`, where stalks stand. */
export function vase(height: number, { cracked = false, colour = 'blue', ...held }: VaseOptions = {}): Art {
  const back = [[ellipse(0, 0, 84, 20, lighter(colour)), ellipse(0, 1, 66, 11, darker(colour, 0.55))]];
  const front = [
    [
      fill(
        'M-41 2Q0 16 41 2C14 44 24 56 48 78C84 114 66 164 36 190H-36C-66 164 -84 114 -48 78C-24 56 -14 44 -41 2Z',
        darker(colour, 0.14),
      ),
      fill(
        'M-41 2Q-6 14 24 7C6 44 12 58 32 80C64 114 50 164 20 190H-36C-66 164 -84 114 -48 78C-24 56 -14 44 -41 2Z',
        colour,
      ),
      stroke('M-58 128q10 -12 19.5 0t19.5 0t19.5 0t19.5 0t19.5 0t19.5 0', 6, 'white'),
      ...[-32, 0, 32].map((x) => dot(x, 154, 10, 'lemon')),
      stroke('M-32 82Q-46 94 -50 106', 7, lighter(colour, 0.6)),
      when(cracked, stroke('M6 11L-4 42L12 66L-6 96L10 118M12 66L30 80', 4, 'ink')),
    ],
  ];
  return holder(height / 200, { back, front, spots: { inside: [0, 40] } }, held);
}

export interface ChestOptions extends HolderOptions {
  /** Shows the lid raised, and the `content` or else a heap of coins. Default: false. */
  open?: boolean;
}

/**
 * A treasure chest seen from the front, with room for its raised lid. `width` is that of the closed chest. Spot:
 * `inside`.
 */
export function chest(width: number, { open = false, ...held }: ChestOptions = {}): Art {
  const box = group(
    rect(200, 96, 'wood', 12).at(0, -40),
    rect(200, 12, 'bark').at(0, 3),
    ...[-66, 66].map((x) => rect(20, 96, 'gold', 3).at(x, -40)),
    rect(200, 10, 'gold', 4).at(0, -84),
  );
  const lock = group(rect(40, 44, 'gold', 8), oval(12, 12, 'bark').at(0, 4), rect(6, 16, 'bark', 3).at(0, -5));
  const raisedLid = group(
    fill('M-92 -6H92L112 -108H-112Z', 'wood', 14),
    fill('M-80 -6H80L94 -94H-94Z', 'bark', 8),
    fill('M-93 -6H-75L-91.8 -112H-109.8Z', 'gold'),
    fill('M93 -6H75L91.8 -112H109.8Z', 'gold'),
    ...(held.content ? [] : coins()),
  );
  const shut = group(
    fill('M-100 35V-5C-100 -30 -78 -38 -60 -38H60C78 -38 100 -30 100 -5V35Z', 'wood').at(0, 42),
    ...[-66, 66].map((x) => rect(20, 72, 'gold', 3).at(x, 42)),
    box,
    lock.at(0, -6),
  );
  const front = [when(open, box, lock.at(0, -26)), when(!open, shut)];
  const { content, ...empty } = held;
  return holder(
    width / 200,
    { back: [when(open, raisedLid)], front, spots: { inside: [0, -10] }, stands: 1 },
    open ? held : empty,
  );
}

/** A heap of coins, the lower row in front. */
function coins(): Art[] {
  const coin = group(oval(44, 44, 'amber'), oval(32, 32, 'yellow'));
  const heap = [
    [54, 27],
    [20, 33],
    [-16, 34],
    [-52, 28],
    [70, 8],
    [36, 12],
    [0, 9],
    [-34, 12],
    [-68, 8],
  ] as const;
  return heap.map(([x, y]) => coin.at(x, y));
}
