import type { Art } from '../art';
import { draw } from '../draw';
import { fill, rect, ring, stroke } from '../shapes';
import type { Figure } from './figure';
import type { Face, Hair } from './options';
import { ellipse, mirrored, partsIf, translucent } from './pen';

/** The middle of the right eye, from the middle of the head (y down). */
const EYE = { x: 13.5, y: 3 };
const MOUTH = '#8E2340';

const eye = (x: number, size = 1) => [
  ellipse(x, EYE.y, 4.2 * size, 5.6 * size, 'ink'),
  ellipse(x - 1.3, EYE.y - 2.2, 1.7 * size, 1.7 * size, 'white'),
];
const dots = (size = 1) => [...eye(-EYE.x, size), ...eye(EYE.x, size)];
const laughing = [mirrored(stroke('M8 5Q13.5 -3 19 5', 3, 'ink'))];
const closed = [mirrored(stroke('M8 2Q13.5 9 19 2', 3, 'ink'))];

const lips = (d: string) => stroke(d, 2.8, 'ink');
const frown = lips('M-6.5 20Q0 13 6.5 20');
const wavy = lips('M-8 18q3 -4 5.3 0t5.3 0t5.3 0');
const round = (radius: number) => ellipse(0, 19, radius, radius * 1.2, MOUTH);
const open = (width: number, height: number, y = 14) => {
  const [low, middle, lowest] = [y + height * 0.82, y + height * 0.35, y + height * 1.06];
  const tongue = width * 0.55;
  return [
    fill(
      `M${-width} ${y}Q0 ${y + 3} ${width} ${y}Q${width} ${y + height} 0 ${y + height}Q${-width} ${y + height} ${-width} ${y}Z`,
      MOUTH,
    ),
    fill(`M${-tongue} ${low}Q0 ${middle} ${tongue} ${low}Q0 ${lowest} ${-tongue} ${low}Z`, '#FF8590'),
  ];
};

/** An open mouth with hanging corners, for crying and panting. */
const wail = (width: number, height: number, tongue: number) => {
  const [top, bottom, tip] = [20 - height / 2, 20 + height / 2, 20 + height / 2 + tongue];
  const half = width * 0.55;
  return [
    fill(
      `M${-width} ${bottom}C${-width} ${top - 2} ${width} ${top - 2} ${width} ${bottom}Q0 ${bottom - 3} ${-width} ${bottom}Z`,
      MOUTH,
      2,
    ),
    fill(
      `M${-half} ${bottom - 1}Q0 ${top + 1} ${half} ${bottom - 1}Q${half} ${tip} 0 ${tip}Q${-half} ${tip} ${-half} ${bottom - 1}Z`,
      '#FF8590',
    ),
  ];
};

interface Features {
  eyes: readonly Art[];
  /** How far the brows sink at their inner and outer ends. */
  brows?: readonly [inner: number, outer: number];
  /** The mouth, with any tears or sweat. */
  mouth: readonly Art[];
}

const faces: Record<Exclude<Face, 'none'>, Features> = {
  smile: { eyes: dots(), brows: [0.5, 0], mouth: [lips('M-7 15.5Q0 22.5 7 15.5')] },
  mouthless: { eyes: dots(), brows: [0.5, 0], mouth: [] },
  calm: { eyes: dots(), brows: [0, 0], mouth: [lips('M-5 17H5')] },
  happy: { eyes: laughing, brows: [-2, 0], mouth: open(9.5, 11) },
  sad: { eyes: dots(), brows: [-2.5, 1.5], mouth: [frown] },
  cry: {
    eyes: closed,
    brows: [-3, 2],
    mouth: [translucent(mirrored(stroke('M14.5 7C18 15 17 21 18 27', 5, 'cyan')), 0.85), ...wail(8.5, 12, -1)],
  },
  pout: {
    eyes: dots(),
    brows: [-3, 1.5],
    mouth: [lips('M-5 21.5Q0 15 5 21.5'), draw('💧', 13).at(18, -14)],
  },
  angry: { eyes: dots(), brows: [3.5, -3], mouth: [frown] },
  shock: {
    eyes: [mirrored(ellipse(EYE.x, 2, 7.6, 7.6, 'white'), ellipse(EYE.x, 2, 3.4, 3.4, 'ink'))],
    brows: [-4, -3],
    mouth: [round(6)],
  },
  sleep: { eyes: closed, brows: [0, 1], mouth: [round(3)] },
  wink: {
    eyes: [...eye(-EYE.x), stroke('M8 4Q13.5 -2 19 4', 3, 'ink')],
    brows: [0, 0],
    mouth: [lips('M-7 15.5Q1 23 8 14')],
  },
  love: { eyes: [mirrored(draw('❤️', 15).at(EYE.x, -EYE.y))], mouth: open(8.5, 9) },
  strain: {
    eyes: [mirrored(stroke('M18.5 -2L9.5 3L18.5 8', 3, 'ink'))],
    mouth: [
      rect(20, 11, 'ink', 5).at(0, -17.5),
      rect(16, 7, 'white', 3).at(0, -17.5),
      mirrored(stroke('M3 13V22', 1.4, 'ink', { flat: true })),
    ],
  },
  worry: { eyes: dots(0.9), brows: [-3, 1.5], mouth: [wavy, draw('💧', 13).at(29, 10)] },
  sick: { eyes: closed, brows: [-2, 2], mouth: [wavy] },
  hot: {
    eyes: closed,
    brows: [-2, 2],
    mouth: [...wail(6.5, 8, 4), draw('💧', 12).at(27, 6), draw('💧', 10).at(-27, -2)],
  },
  sly: {
    eyes: [mirrored(fill('M8.5 2H18.5A5 5.6 0 0 1 8.5 2Z', 'ink'))],
    brows: [2.5, -2],
    mouth: [lips('M-7 17Q2 22 9 13')],
  },
  shy: { eyes: laughing, brows: [-1, 1], mouth: [lips('M-4 16Q0 20 4 16')] },
  whistle: { eyes: laughing, brows: [-2, 0], mouth: [round(3.4)] },
};

const FINE_BROWS = new Set<Hair>(['long', 'bob', 'pigtails', 'bun', 'ponytail', 'updo']);
const SPOTS = [
  [-20, 6],
  [-4, -8],
  [9, 9],
  [21, 8],
  [-10, 12],
  [3, -14],
] as const;

/** Cheeks, eyes, brows and mouth, and the extras that belong on a face. */
export function faceOf(figure: Figure): readonly Art[] {
  const { face, has, hairColour } = figure;
  if (face === 'none') return [];
  const { eyes, brows, mouth } = faces[face];
  const beard = hairColour === 'hairGrey' ? 'hairGrey' : 'hair';
  return [
    face === 'hot'
      ? translucent(mirrored(ellipse(21, 12, 9, 7, 'red')), 0.45)
      : translucent(mirrored(ellipse(22.5, 13, 6, 4, 'blush')), face === 'shy' || face === 'love' ? 1 : 0.65),
    ...partsIf(has('darkEyes'), translucent(mirrored(ellipse(EYE.x, 5, 9, 8.5, '#8D7BA8')), 0.75)),
    ...eyes,
    ...(brows ? browsOf(figure, brows) : []),
    ...mouth,
    ...partsIf(has('spots'), ...SPOTS.map(([x, y]) => ellipse(x, y, 2.6, 2.6, '#E8574F'))),
    ...partsIf(has('mask'), ...mask),
    ...partsIf(has('glasses'), ...glasses),
    ...partsIf(
      has('moustache'),
      fill('M0 10C4 8 12 10 15 17C9 17.5 3 17 0 14C-3 17 -9 17.5 -15 17C-12 10 -4 8 0 10Z', beard),
    ),
    ...partsIf(
      has('beard'),
      fill('M-31 6C-30 44 30 44 31 6C24 14 14 12 0 12C-14 12 -24 14 -31 6Z', beard),
      fill('M-8 18Q0 26 8 18Z', MOUTH),
    ),
  ];
}

function browsOf({ ears, hair, hairColour }: Figure, [inner, outer]: readonly [number, number]): readonly Art[] {
  // Animals have brows only in expressions that raise or lower them.
  if (ears && inner >= 0 && inner < 1) return [];
  const curve = `M8.5 ${inner - 8.5}Q14 ${(inner + outer) / 2 - 11.5} 19 ${outer - 8}`;
  return [mirrored(stroke(curve, FINE_BROWS.has(hair) ? 2.3 : 3, hairColour === 'hairGrey' ? 'stone' : 'hair'))];
}

const mask = [
  fill('M-34 -6Q0 -11 34 -6V10Q0 14 -34 10Z', 'coal'),
  ...[-EYE.x, EYE.x].flatMap((x) => [ellipse(x, 2, 8, 6, 'white'), ellipse(x + 1.5, 2, 3.6, 3.6, 'ink')]),
];

const glasses = [
  mirrored(translucent(ellipse(EYE.x, EYE.y, 10, 10, 'white'), 0.28), ring(22.4, 22.4, 2.4, 'coal').at(EYE.x, -EYE.y)),
  stroke('M-3.5 2Q0 0 3.5 2', 2.4, 'coal'),
];
