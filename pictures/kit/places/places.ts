/** Backdrops, the card that frames them, and pieces of landscape. */
import { type Art, LINE } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter, mix } from '../palette';
import { blackboard } from '../props/furniture';
import { fill, line, oval, rect, ring, shade, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';

/**
 * Turns a backdrop into a card: rounds its corners and draws a line along its edge, which adds 3.5 to its width and
 * height. The line is a rectangle, so the drawing should fill its box, as a `place` does.
 *
 * @param radius Of the corners. Default: 28.
 * @example card(place('meadow', 510, 690))
 */
export function card(art: Art, radius = 28): Art {
  const picture = art.ink().rounded(radius).plain();
  const { left, right, bottom, top } = picture.box;
  const edge = ring(picture.width + LINE, picture.height + LINE, LINE, 'ink', radius);
  return group(picture, edge.plain().at((left + right) / 2, (bottom + top) / 2));
}

/** A hill or a heap with a flat base, centred on the origin. */
export function mound(width: number, height: number, colour: Colour): Art {
  const [x, y] = [width / 2, height / 2];
  return fill(`M${-x} ${y}C${-x * 0.62} ${y} ${-x * 0.52} ${-y} 0 ${-y}S${x * 0.62} ${y} ${x} ${y}Z`, colour);
}

/** A cloud about `width` wide and 0.6 times as high, centred on the origin. `colour` defaults to white. */
export function cloud(width: number, colour: Colour = 'white'): Art {
  const puffs = (tone: Colour, lift: number) =>
    group(
      oval(92, 78, tone).at(-44, lift - 8),
      oval(104, 100, tone).at(6, lift + 8),
      oval(84, 70, tone).at(54, lift - 10),
      rect(184, 52, tone, 26).at(2, lift - 22),
    );
  return group(puffs(darker(colour, 0.12), -5), puffs(colour, 0))
    .centre()
    .scale(width / 200);
}

export interface WaterOptions {
  /** Draws cracked ice instead, in its own colours. Default: false. */
  ice?: boolean;
  /** The colour of the water. Default: `'sea'`. */
  colour?: Colour;
}

/** A rectangle of water with ripples, centred on the origin and without an outline. */
export function water(width: number, height: number, { ice = false, colour = 'sea' }: WaterOptions = {}): Art {
  return ice
    ? backdrop(width, height, shade(width, height, '#CDEBFA', '#A9DBF3'), ...cracks(width, height))
    : backdrop(width, height, shade(width, height, colour, darker(colour, 0.06)), ...ripples(width, height, colour));
}

function ripples(width: number, height: number, colour: Colour): Art[] {
  const ripple = stroke('M0 0Q10 -7 15 -3.5Q20 0 25 -3.5Q30 -7 40 0', 5, lighter(colour, 0.5));
  return steps(22 - height / 2, height / 2 - 8, 34).flatMap((down, row) =>
    steps(24 - width / 2 + (row % 2) * 46, width / 2 - 50, 104).map((x) => ripple.at(x, -down)),
  );
}

/** The gleams, cracks and snowy edge of ice. Positions are shares of its size. */
function cracks(width: number, height: number): Art[] {
  const gleam = (x: number, share: number) => {
    const lean = height * 0.42;
    const [left, right, bottom] = [x * width, (x + share) * width, height / 2];
    return fill(`M${left} ${-bottom}H${right}L${right - lean} ${bottom}H${left - lean}Z`, '#EFFAFF');
  };
  const crack = (...points: Point[]) =>
    line(
      points.map(([x, y]) => [x * width, y * height]),
      3,
      '#8CC9E6',
    );
  return [
    gleam(-0.34, 0.1),
    gleam(-0.2, 0.04),
    gleam(0.16, 0.14),
    crack([0.02, 0.2], [0.1, 0.04], [0.05, -0.08], [0.18, -0.24]),
    crack([0.1, 0.04], [0.26, 0.02], [0.34, -0.06]),
    crack([-0.34, -0.2], [-0.22, -0.28], [-0.16, -0.4]),
    rect(width, 14, 'white', 7).at(0, height / 2 - 5),
  ];
}

/** The measures of a place that is being drawn, centred on the origin. */
interface Land {
  readonly width: number;
  readonly height: number;
  /** The height of the ground. */
  readonly ground: number;
  /** The y of the ground's upper edge. */
  readonly horizon: number;
  /** The y of the ground's middle. */
  readonly middle: number;
}

const floor = ({ width, ground, middle }: Land, colour: Colour) => rect(width, ground, colour).at(0, middle);
const edge = ({ width, horizon }: Land, height: number, colour: Colour, lift = 0) =>
  rect(width, height, colour).at(0, horizon + lift);
const sky = ({ width, height }: Land, top: Colour = 'sky', low: Colour = 'skyLow') => shade(width, height, top, low);

const places = {
  meadow: (land: Land) => [
    sky(land),
    hill(land, 0.7, 0.2, mix('meadow', 'sky', 0.35), -0.28, 0.08),
    floor(land, 'meadow'),
    ...tufts(land),
  ],
  hills: (land: Land) => [
    sky(land),
    hill(land, 0.9, 0.5, mix('meadow', 'sky', 0.45), -0.3, 0.16),
    hill(land, 0.8, 0.36, mix('meadow', 'sky', 0.25), 0.3, 0.1),
    floor(land, 'meadow'),
    ...tufts(land),
  ],
  beach: (land: Land) => [
    sky(land),
    water(land.width, land.height * 0.2).at(0, land.horizon + land.height * 0.07),
    floor(land, 'sand'),
    surf(land),
    ...pebbles(land),
  ],
  snow: (land: Land) => [
    sky(land, '#CFE3F7', '#EEF6FC'),
    hill(land, 0.8, 0.3, '#E3EFF9', 0.2, 0.1),
    floor(land, 'snow'),
  ],
  street: (land: Land) => [
    sky(land),
    ...houses(land, ['#C9DFF0', '#D8E6F3', '#BCD6EA'], () => '#F3F8FC'),
    floor(land, 'road'),
    edge(land, 14, 'lilac', -7),
    ...dashes(land, 'white'),
  ],
  night: (land: Land) => [
    sky(land, 'dusk', 'duskLow'),
    ...stars(land),
    ...houses(land, ['#4B4784', '#565193', '#454079'], (number) => (number % 4 ? '#6E68A8' : '#F5E08A')),
    floor(land, '#6D6791'),
    edge(land, 14, '#8A84AE', -7),
    ...dashes(land, '#B9B3D6'),
  ],
  space: (land: Land) => [sky(land, '#2C2A5C', '#57509A'), ...stars(land)],
  room: (land: Land) => [
    rect(land.width, land.height, 'wall'),
    ...steps(-land.width / 2 + 40, land.width / 2 + 40, 80).map((x) =>
      rect(34, land.height, lighter('wall', 0.32)).at(x, 0),
    ),
    ...boards(land),
  ],
  classroom: (land: Land) => [
    rect(land.width, land.height, 'wallGreen'),
    ...boards(land),
    blackboard(land.width * 0.62, land.height * 0.34)
      .ink()
      .at(0, land.horizon + (land.height - land.ground) * 0.56),
  ],
  palace: (land: Land) => [
    sky(land, '#F7C9B4', '#FBE3CF'),
    ...[-0.44, 0.44].map((x) => rect(34, land.height, 'red').at(x * land.width, 0)),
    floor(land, '#E8B98E'),
    edge(land, 12, 'gold'),
    rect(land.width, 30, 'teal').at(0, land.height / 2 - 15),
    rect(land.width, 8, 'gold').at(0, land.height / 2 - 33),
  ],
};

/**
 * A backdrop to put things in, centred on the origin and without an outline. Wrap it in `card` to give it an edge.
 *
 * @param groundShare The share of the height that the ground takes, from below. Default: 0.32. The horizon lies at y =
 * height × (groundShare - 0.5).
 * @example card(place('beach', 510, 690, 0.4))
 */
export function place(kind: keyof typeof places, width: number, height: number, groundShare = 0.32): Art {
  const ground = height * groundShare;
  const horizon = ground - height / 2;
  return backdrop(width, height, ...places[kind]({ width, height, ground, horizon, middle: horizon - ground / 2 }));
}

/** Parts cut to a rectangle, with no outlines added to them or to the whole. */
const backdrop = (width: number, height: number, ...parts: readonly Art[]): Art =>
  melt(...parts)
    .crop(width, height)
    .plain();

/** A hill behind the horizon. Its size, `x` and `lift` above the horizon are shares of the place's size. */
const hill = (land: Land, width: number, height: number, colour: Colour, x: number, lift: number) =>
  mound(land.width * width, land.height * height, colour).at(land.width * x, land.horizon + land.height * lift);

function stars({ width, height, ground, horizon }: Land): Art[] {
  return steps(0, 26).map((i) => {
    const size = i % 3 ? 4 : 7;
    const [x, y] = [((i * 137) % 100) / 100 - 0.5, ((i * 71) % 100) / 100];
    return oval(size, size, 'lemon').at(x * width * 0.96, horizon + 12 + y * (height - ground - 24));
  });
}

const scattered = ({ width, ground, horizon }: Land, part: Art, drop = 0) =>
  [0.08, 0.27, 0.46, 0.66, 0.88].map((share, i) =>
    part.at((share - 0.5) * width, horizon - drop - ground * (0.3 + ((i * 37) % 50) / 100)),
  );

const tuft = stroke('M-9 -9L0 0L2 -13L4 0L13 -8', 4, 'meadowDeep');
const tufts = (land: Land) => scattered(land, tuft);
const pebbles = (land: Land) => scattered(land, oval(10, 5, 'sandDeep'), 10);

const surf = ({ width: w, horizon }: Land) =>
  stroke(`M${-w / 2} 0Q${-w / 4} -10 ${-w / 8} -5Q0 0 ${w / 8} 4Q${w / 4} 8 ${w / 2} 0`, 12, 'white').at(0, horizon);

const dashes = ({ width, middle }: Land, colour: Colour) =>
  steps(45 - width / 2, 45 + width / 2, 90).map((x) => rect(46, 8, colour, 4).at(x, middle - 6));

/** A wooden floor and its skirting board. */
const boards = (land: Land) => [
  floor(land, 'floor'),
  edge(land, 14, 'paper', 5),
  ...[0.36, 0.72].map((share) => edge(land, 3, mix('floor', 'floorDeep', 0.6), -land.ground * share)),
];

function houses(land: Land, tones: readonly Colour[], paneColour: (number: number) => Colour): Art[] {
  return steps(46 - land.width / 2, 46 + land.width / 2, 92).map((x, i) => {
    const height = (land.height - land.ground) * (0.34 + ((i * 53) % 34) / 100);
    const panes = steps(0, height - 44, 34).flatMap((down, row) =>
      [-14, 14].map((side) =>
        rect(14, 17, paneColour(row * 3 + i + side), 3).at(x + side, land.horizon + height - 24 - down),
      ),
    );
    return group(rect(84, height, tones[i % 3]!, 6).at(x, land.horizon + height / 2), ...panes);
  });
}
