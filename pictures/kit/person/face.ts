import type { Art } from '../art';
import type { Point } from '../box';
import { draw } from '../draw';
import { darker, mix } from '../palette';
import { fill, rect, ring, stroke } from '../shapes';
import type { Temper } from './cast';
import type { Figure } from './figure';
import type { Face } from './options';
import { edgeOf, ellipse, mirrored, type Piece, partOf, partsIf, translucent } from './pen';

/** The middle of the right eye, from the middle of the head (y down). */
export const EYE = { x: 13.5, y: 3 };
const MOUTH = '#8E2340';
const TONGUE = '#FF8590';

const eye = (x: number, size = 1) => [
  ellipse(x, EYE.y, 4.2 * size, 5.6 * size, 'ink'),
  ellipse(x - 1.3, EYE.y - 2.2, 1.7 * size, 1.7 * size, 'white'),
];
const dots = (size = 1) => [...eye(-EYE.x, size), ...eye(EYE.x, size)];
const laughing = [mirrored(stroke('M8 5Q13.5 -3 19 5', 3, 'ink'))];
const closed = [mirrored(stroke('M8 2Q13.5 9 19 2', 3, 'ink'))];

const SMILE = 'M-7 15.5Q0 22.5 7 15.5';
const FROWN = 'M-6.5 20Q0 13 6.5 20';
const WAVY = 'M-8 18q3 -4 5.3 0t5.3 0t5.3 0';
const STAR = 'M0 -7.5L2.2 -2.6L7.4 -2.2L3.5 1.4L4.6 6.6L0 3.9L-4.6 6.6L-3.5 1.4L-7.4 -2.2L-2.2 -2.6Z';
const round = (radius: number) => ellipse(0, 19, radius, radius * 1.2, MOUTH);
const open = (width: number, height: number, y = 14) => {
  const [low, middle, lowest] = [y + height * 0.82, y + height * 0.35, y + height * 1.06];
  const tongue = width * 0.55;
  return [
    fill(
      `M${-width} ${y}Q0 ${y + 3} ${width} ${y}Q${width} ${y + height} 0 ${y + height}Q${-width} ${y + height} ${-width} ${y}Z`,
      MOUTH,
    ),
    fill(`M${-tongue} ${low}Q0 ${middle} ${tongue} ${low}Q0 ${lowest} ${-tongue} ${low}Z`, TONGUE),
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
      TONGUE,
    ),
  ];
};

const halfShut = (x: number, glance = 0) => [
  fill(`M${x + glance - 4} 2h8a4 5.6 0 0 1 -8 0Z`, 'ink'),
  stroke(`M${x - 6} 1.5h12`, 2.4, 'ink'),
];
const lidded = (glance = 0) => [...halfShut(-EYE.x, glance), ...halfShut(EYE.x, glance)];
const wide = (pupil: number, glanceX = 0, glanceY = 0) =>
  [-EYE.x, EYE.x].flatMap((x) => [
    ellipse(x, 2, 8.4, 8.4, 'ink'),
    ellipse(x, 2, 7.2, 7.2, 'white'),
    ellipse(x + glanceX, 2 + glanceY, pupil, pupil, 'ink'),
  ]);
/** Wide eyes, which can also turn their pupils. */
const staring = (pupil: number, glanceX = 0, glanceY = 0) => ({
  eyes: wide(pupil, glanceX, glanceY),
  turnedEyes: ([x, y]: Point) => wide(pupil, 3.4 * x, 3.4 * y),
});
const squeezed = [mirrored(stroke('M18.5 -2L9.5 3L18.5 8', 3, 'ink'))];
const teeth = [
  rect(20, 11, 'ink', 5).at(0, -19),
  rect(16, 7, 'white', 3).at(0, -19),
  mirrored(stroke('M3 15V23', 1.4, 'ink')),
];
const drop = (x: number, y: number, size = 13) => draw('💧', size).at(x, -y);

interface Features {
  eyes: readonly Art[];
  /** Eyes that look this way. Default: `eyes`, moved a little. */
  turnedEyes?: (look: Point) => readonly Art[];
  /** How far the brows sink at their inner and outer ends, and how much higher the right one is. */
  brows?: readonly [inner: number, outer: number, raised?: number];
  /** The path of shut lips, or the shapes of an open mouth. */
  mouth: string | readonly Art[];
  /** Tears, sweat and the like. */
  signs?: readonly Art[];
}

/** The features of each expression. */
export const faces: Record<Exclude<Face, 'none'>, Features> = {
  smile: { eyes: dots(), brows: [0.5, 0], mouth: SMILE },
  blink: { eyes: closed, brows: [0.5, 0], mouth: SMILE },
  talk: { eyes: dots(), brows: [0.5, 0], mouth: open(7, 9, 15) },
  mouthless: { eyes: dots(), brows: [0.5, 0], mouth: [] },
  calm: { eyes: dots(), brows: [0, 0], mouth: 'M-5 18H5' },
  happy: { eyes: laughing, brows: [-2, 0], mouth: open(9.5, 11) },
  sad: { eyes: dots(), brows: [-2.5, 1.5], mouth: FROWN },
  cry: {
    eyes: closed,
    brows: [-3, 2],
    mouth: wail(8.5, 12, -1),
    signs: [mirrored(stroke('M14.5 9C18 15 17 20 18 25', 5, '#6FD6FB'))],
  },
  pout: { eyes: dots(), brows: [-3, 1.5], mouth: 'M-5 21.5Q0 15 5 21.5', signs: [drop(18, 14)] },
  angry: { eyes: dots(), brows: [3.5, -3], mouth: FROWN },
  furious: { ...staring(2.6, 0, 1), brows: [4, -5], mouth: teeth },
  shock: { ...staring(3.2), brows: [-4, -3], mouth: [round(6)] },
  scared: { ...staring(2), brows: [-6, -1], mouth: wail(8, 9, -1), signs: [drop(29, -10)] },
  sleep: { eyes: closed, brows: [0, 1], mouth: [round(3)] },
  yawn: {
    eyes: closed,
    brows: [-3, 0],
    mouth: [ellipse(0, 20, 7, 8.5, MOUTH), ellipse(0, 24.5, 4.4, 3.4, TONGUE)],
    signs: [drop(22, 8, 8)],
  },
  wink: { eyes: [...eye(-EYE.x), stroke('M8 4Q13.5 -2 19 4', 3, 'ink')], brows: [0, 0], mouth: 'M-7 15.5Q1 23 8 14' },
  love: { eyes: [mirrored(draw('❤️', 15).at(EYE.x, -EYE.y))], mouth: open(8.5, 9) },
  kiss: { eyes: closed, brows: [-1, 0], mouth: 'M1 14.5q8 1.5 1.5 4q6.5 2.5 -1.5 4' },
  wow: { eyes: [mirrored(fill(STAR, '#FFAE00', 2).at(EYE.x, -EYE.y))], brows: [-4, -3], mouth: open(8, 11) },
  strain: { eyes: squeezed, mouth: teeth },
  sneeze: {
    eyes: squeezed,
    brows: [-3, 1],
    mouth: wail(7, 10, -1),
    signs: [ellipse(0, 9.5, 4.6, 3.6, '#FF6F6F'), mirrored(stroke('M12 19l7 -1M11 24l6 3', 2.2, 'cyan'))],
  },
  freeze: {
    eyes: dots(0.85),
    brows: [-3, 1.5],
    mouth: teeth,
    signs: [ellipse(0, 9, 5.2, 4, '#FF6F7C'), mirrored(ellipse(21, 14, 5.4, 3.6, '#FF9AA6'))],
  },
  dizzy: {
    eyes: [
      mirrored(
        stroke('M13.5 3a1.5 1.5 0 0 1 3 0a3.3 3.3 0 0 1 -6.6 0a5 5 0 0 1 10 0a6.6 6.6 0 0 1 -10 5.6', 1.9, 'ink'),
      ),
    ],
    mouth: WAVY,
  },
  worry: { eyes: dots(0.9), brows: [-3, 1.5], mouth: WAVY, signs: [drop(29, -10)] },
  puzzled: { ...staring(3.8, 2, -2.4), brows: [-1, -2, 4], mouth: 'M-4 20Q1 17 6 18' },
  bored: { eyes: lidded(), brows: [1, 1.5], mouth: 'M-5 19.5H5' },
  sick: { eyes: closed, brows: [-2, 2], mouth: WAVY },
  hot: { eyes: closed, brows: [-2, 2], mouth: wail(6.5, 8, 4), signs: [drop(27, -6, 12), drop(-27, 2, 10)] },
  sly: { eyes: lidded(2), brows: [2.5, -2], mouth: 'M-7 17Q2 22 9 13' },
  smug: { eyes: closed, brows: [-1, -1, 3.5], mouth: 'M-6 18Q3 21 9 14M7.5 12.5l3 2.5' },
  shy: { eyes: laughing, brows: [-1, 1], mouth: 'M-4 16Q0 20 4 16' },
  whistle: { eyes: laughing, brows: [-2, 0], mouth: [round(3.4)] },
  yum: {
    eyes: laughing,
    brows: [-2, 0],
    mouth: [ellipse(4.5, 20.5, 4, 4.6, '#FF6F80'), stroke('M-8 15Q0 22.5 8 15', 2.8, 'ink')],
  },
  chew: {
    eyes: laughing,
    brows: [-1, 0],
    mouth: [stroke('M-6 18.5Q0 21 6 18.5M-10 14q4 4.5 0 9M10 14q-4 4.5 0 9', 2.2, 'ink')],
  },
};

const upperTeeth = [
  fill('M-10.5 13.5Q0 16.5 10.5 13.5Q11 26 0 26Q-11 26 -10.5 13.5Z', MOUTH),
  fill('M-9 14.6Q0 17 9 14.6L8.4 19Q0 21 -8.4 19Z', 'white', 1),
];
const shining = [-EYE.x, EYE.x].flatMap((x) => [...eye(x, 1.15), ellipse(x + 1.6, EYE.y + 2.6, 1.2, 1.2, 'white')]);

/** How the members of each temper look when they are `happy`. */
const laughs: Record<Temper, Features> = {
  bold: { eyes: shining, brows: [-3, -1], mouth: open(10, 12.5, 13.5) },
  gentle: faces.happy,
  droll: { eyes: laughing, brows: [-3, -1], mouth: upperTeeth },
};

const SPOTS = [
  [-20, 6],
  [-4, -8],
  [9, 9],
  [21, 8],
  [-10, 12],
  [3, -14],
] as const;

/**
 * Cheeks, eyes, brows and mouth, and the extras that belong on a face, each with the part that it belongs to, for a
 * head centred on the origin.
 */
export function facePieces(figure: Figure): readonly Piece[] {
  const { face, has, hairColour, build, ears, skin, look, temper } = figure;
  if (face === 'none') return [];
  const { eyes, turnedEyes, brows, mouth, signs = [] } = face === 'happy' ? laughs[temper] : faces[face];
  const [lookX, lookY] = look;
  const looking = lookX || lookY ? (turnedEyes?.(look) ?? eyes.map((art) => art.at(1.6 * lookX, -1.6 * lookY))) : eyes;
  const woman = build === 'woman';
  const lips = typeof mouth === 'string' ? [stroke(mouth, woman ? 3.2 : 2.8, woman ? 'crimson' : 'ink')] : mouth;
  const lashes = eyes === closed || eyes === laughing ? 'M18 3.5l4.5 -1.5' : 'M15.5 -0.5q3.5 0.5 5.5 -2.5';
  const shut = eyes === squeezed || face === 'love' || face === 'wow' || face === 'dizzy';
  return partOf(
    'head',
    cheeksOf(figure),
    ...partsIf(has('darkEyes'), translucent(mirrored(ellipse(EYE.x, 5, 9, 8.5, '#8D7BA8')), 0.75)),
    ...partsIf(has('wrinkles'), mirrored(stroke('M11 15q3.5 4 2.5 9', 1.4, edgeOf(skin)))),
    ...partsIf(
      has('mask'),
      fill('M-32 -7Q0 -12 32 -7V9Q14 15 0 9Q-14 15 -32 9Z', 'coal'),
      mirrored(ellipse(EYE.x, 2.5, 8.5, 7.5, 'white')),
    ),
    ...partOf('beard', ...partsIf(has('beard'), fill(BEARD, hairColour), ellipse(0, 19.5, 10.5, 7, skin))),
    ...partOf('eyes', ...partsIf((woman || has('lashes')) && !shut, mirrored(stroke(lashes, 2, 'ink'))), ...looking),
    ...partOf('brows', ...(brows ? browsOf(figure, brows) : [])),
    ...partOf('mouth', ...lips.map((art) => art.at(0, -mouthDrop(figure)))),
    ...partOf(
      'beard',
      ...partsIf(has('moustache'), fill(MOUSTACHE, has('beard') ? darker(hairColour, 0.1) : hairColour)),
    ),
    ...partsIf(!ears && build !== 'child', noseOf(figure)),
    ...partsIf(has('spots'), ...SPOTS.map(([x, y]) => ellipse(x, y, 2.6, 2.6, '#E8574F'))),
    ...partOf('glasses', ...partsIf(has('glasses'), ...glasses), ...partsIf(has('sunglasses'), ...sunglasses)),
    ...signs,
  );
}

/** How much lower than a child's the mouth lies: grown-ups have a nose above it and a longer chin. */
export const mouthDrop = ({ child }: Figure): number => (child ? 0 : 3);

/** The blush on both cheeks. */
export function cheeksOf({ face, build, turned }: Figure): Art {
  // The far cheek of a turned head is out of sight.
  const both = (cheek: Art) => (turned ? cheek.flip() : mirrored(cheek));
  if (face === 'hot') return translucent(both(ellipse(20, 12, 8, 6.5, 'red')), 0.45);
  const strength = face === 'shy' || face === 'love' || face === 'kiss' ? 1 : build === 'man' ? 0.35 : 0.65;
  return translucent(both(ellipse(21.5, 13, 6, 4, 'blush')), strength);
}

const noseOf = ({ build, skin, has }: Figure): Art =>
  has('moustache')
    ? ellipse(0, 9.5, 4.6, 3.8, mix(skin, 'red', 0.2))
    : stroke(build === 'woman' ? 'M0.5 8.5q3 3 -1 4' : 'M0.5 6q5.5 6.5 -2 7', 1.8, edgeOf(skin));

/** Both brows, as an expression holds them. */
export function browsOf(
  { ears, build, hairColour, has }: Figure,
  [inner, outer, raised = 0]: NonNullable<Features['brows']>,
): readonly Art[] {
  // Animals have brows only in expressions that raise or lower them.
  if (ears && inner >= 0 && inner < 1) return [];
  const curve = `M8.5 ${inner - 8.5}Q14 ${(inner + outer) / 2 - 11.5} 19 ${outer - 8}`;
  const width = build === 'woman' || has('lashes') ? 2 : build === 'child' ? 2.7 : 3.4;
  const brow = stroke(curve, width, hairColour === 'hairGrey' || hairColour === 'white' ? 'stone' : 'hair');
  return [brow.flip(), brow.at(0, raised)];
}

const MOUSTACHE = 'M0 11C4 9 12 10 16 17.5C10 19 3 18 0 15C-3 18 -10 19 -16 17.5C-12 10 -4 9 0 11Z';
const BEARD =
  'M-32 4C-38 18 -34 30 -27 33Q-26 46 -13 46Q0 60 13 46Q26 46 27 33C34 30 38 18 32 4C26 17 14 13 0 13C-14 13 -26 17 -32 4Z';

const bridge = stroke('M-3.5 2Q0 0 3.5 2', 2, 'coal');
const glasses = [mirrored(ring(22, 20, 1.9, 'coal', 8).at(EYE.x, -EYE.y)), bridge];
const sunglasses = [
  mirrored(fill('M4 -4H25Q26 12 14 12Q4 12 4 -4Z', 'night', 2)),
  ...[-19, 10].map((x) => stroke(`M${x} 4l4 -5`, 2, 'lilac')),
  bridge,
];
