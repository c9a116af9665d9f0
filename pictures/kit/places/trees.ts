/** Trees and timber to put into a place. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { group } from '../together';
import { blob, dot } from './land';

export interface TreeOptions {
  /**
   * `tall` has a small crown on a long bare trunk, `bare` has no leaves, and `felled` lies to the right of its stump.
   * Default: `'leafy'`.
   */
  look?: 'leafy' | 'tall' | 'bare' | 'felled' | 'stump';
  /** The colour of the crown. Default: a fresh green. */
  leaves?: Colour;
  /** The colour of round fruit in the crown. Default: no fruit. */
  fruit?: Colour;
}

const BARK: Colour = '#B0744F';
const HEARTWOOD: Colour = '#F8D49C';

/**
 * A tree. All looks have their foot at y = -height / 2, so they line up in `states`. Spots: `foot`, and `crown` (its
 * middle) or, on a stump, `top`.
 *
 * @example tree(320, { fruit: 'red' })
 */
export function tree(height: number, { look = 'leafy', leaves = '#5DBE4A', fruit }: TreeOptions = {}): Art {
  const top = crown(leaves, fruit);
  const looks = {
    leafy: () => group(trunk(170), top.at(0, 205)),
    tall: () => group(trunk(230), top.scale(0.66).at(0, 237)),
    bare: () => group(branches(), trunk(150)).withSpots({ crown: [0, 210] }),
    felled: () => {
      const fallen = group(
        rect(38, 130, BARK).at(0, 65),
        stroke('M8 -24V-60', 4, darker(BARK)),
        cutEnd(38, 18),
        top.scale(0.75).at(0, 165),
      );
      return group(stump(), fallen.turn(68).at(62, 26));
    },
    stump: () => stump().withSpots({ top: [0, 48] }),
  };
  return looks[look]()
    .withSpots({ foot: [0, 0] })
    .at(0, -150)
    .scale(height / 300)
    .standing({ share: look === 'felled' ? 1 : 1.4, ground: -height / 2 });
}

/** A bush to hide behind, about 0.6 times as high as wide, centred on the origin. */
export function bush(width: number, { leaves = '#5DBE4A', fruit }: Omit<TreeOptions, 'look'> = {}): Art {
  const clumps = (tone: Colour, lift: number) => [
    oval(84, 80, tone).at(-58, lift - 20),
    oval(108, 108, tone).at(-4, lift),
    oval(88, 86, tone).at(56, lift - 17),
  ];
  const berries = [
    [-62, -14],
    [-18, 26],
    [18, -20],
    [62, 2],
  ] as const;
  return group(
    ...clumps(darker(leaves, 0.15), 0),
    rect(130, 40, darker(leaves, 0.15)).at(0, -40),
    ...clumps(leaves, 10),
    stroke('M-34 -38Q-22 -52 -4 -53M48 -22Q62 -28 74 -18', 6, lighter(leaves, 0.35)),
    ...(fruit ? berries.map(([x, y]) => oval(15, 15, fruit).at(x, y)) : []),
  )
    .centre()
    .scale(width / 200)
    .standing({ share: 0.95 });
}

/** A log lying on its side, a quarter as thick as long, with its cut end on the right. Centred on the origin. */
export const log = (length: number): Art =>
  group(
    stroke('M-34 -14L-46 -36', 17, BARK),
    rect(188, 50, BARK, 16).at(-6, 0),
    stroke('M-84 17H74', 12, darker(BARK, 0.14)),
    stroke('M-78 -13H-30M-8 -13H22', 5, lighter(BARK, 0.25)),
    stroke('M-60 2H-14M14 0H56', 3.5, darker(BARK, 0.25)),
    cutEnd(34, 50).at(83, 0),
  )
    .scale(length / 200)
    .standing({ share: 0.95 });

const cutEnd = (width: number, height: number): Art =>
  group(
    ...[1, 0.84, 0.58, 0.44, 0.18].map((share, i) =>
      oval(width * share, height * share, i === 0 ? BARK : i % 2 ? HEARTWOOD : '#DFA66C'),
    ),
  );

const ROOTS = 'M-44 0Q-22 -12 -21 -48';

const trunk = (height: number): Art =>
  group(
    fill(`${ROOTS}L-15 ${-height}H15L21 -48Q22 -12 44 0Z`, BARK, 3),
    fill(`M16 0Q9 -20 10 -48L7 ${-height}H15L21 -48Q22 -12 44 0Z`, darker(BARK, 0.14)),
    stroke('M-9 -26V-50M-3 -70V-92', 3.5, darker(BARK, 0.25)),
  );

const stump = (): Art =>
  group(
    fill(`${ROOTS}H21Q22 -12 44 0Z`, BARK, 3),
    fill('M16 0Q9 -20 10 -48H21Q22 -12 44 0Z', darker(BARK, 0.14)),
    stroke('M-9 -14V-30', 3.5, darker(BARK, 0.25)),
    cutEnd(46, 20).at(0, 48),
  );

const branches = (): Art =>
  group(
    stroke('M0 -140V-220M-4 -130Q-50 -150 -62 -204M4 -144Q52 -160 64 -214', 17, BARK),
    stroke(
      'M0 -216L-24 -262L-20 -294M0 -216L28 -278M-62 -204L-56 -250M-52 -176L-104 -206M64 -214L62 -254M56 -188L106 -222',
      11,
      BARK,
    ),
  );

function crown(leaves: Colour, fruit?: Colour): Art {
  const puffs = [
    [-74, -26, 92],
    [74, -26, 92],
    [-26, -46, 92],
    [30, -46, 92],
    [-56, 30, 92],
    [56, 30, 92],
    [0, 40, 110],
  ] as const;
  const fruits = [
    [-76, -18],
    [-30, 16],
    [14, 56],
    [62, 24],
    [78, -28],
    [18, -24],
    [-32, -48],
  ] as const;
  const shadow = mix(leaves, darker(leaves, 0.4), 0.45);
  return group(
    ...puffs.map(([x, y, size]) => dot(x, y, size, shadow)),
    ...puffs.map(([x, y, size]) => dot(x * 0.94 - 2, y * 0.86 + 7, size * 0.92, leaves)),
    dot(0, 0, 110, leaves),
    blob(-18, 66, 44, 22, lighter(leaves, 0.3)),
    blob(-66, 44, 24, 16, lighter(leaves, 0.3)),
    stroke('M34 -34q6 12 18 8q10 6 18 -6M-84 18q6 12 18 8M14 -22q10 6 18 -6', 4, shadow),
    ...(fruit ? fruits.flatMap(([x, y]) => [dot(x, y, 26, fruit), dot(x - 5, y + 5, 7, lighter(fruit, 0.6))]) : []),
  ).withSpots({ crown: [0, 0] });
}
