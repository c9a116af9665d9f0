import { type Art, LINE } from './art';
import type { Point } from './box';
import { blackboard } from './furniture';
import { type Colour, darker, lighter, mix } from './palette';
import { fill, line, oval, rect, ring, shade, stroke } from './shapes';
import { steps } from './steps';
import { group, melt } from './together';

/** A picture of a place as a card: round corners and the line round it. */
export function card(art: Art, round = 28): Art {
  const picture = art.ink().rounded(round).plain();
  const { left, right, bottom, top } = picture.box;
  const edge = ring(picture.width + LINE, picture.height + LINE, LINE, 'ink', round);
  return group(picture, edge.plain().at((left + right) / 2, (bottom + top) / 2));
}

/** A hill or a heap: a soft mound on a flat base. */
export function mound(width: number, height: number, colour: Colour): Art {
  const [x, y] = [width / 2, height / 2];
  return fill(`M${-x} ${y}C${-x * 0.62} ${y} ${-x * 0.52} ${-y} 0 ${-y}S${x * 0.62} ${y} ${x} ${y}Z`, colour);
}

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

/** Water with ripples; `ice` freezes it. */
export function water(
  width: number,
  height: number,
  { ice = false, colour = 'sea' }: { ice?: boolean; colour?: Colour } = {},
): Art {
  return ice
    ? scene(width, height, shade(width, height, '#CDEBFA', '#A9DBF3'), ...cracks(width, height))
    : scene(width, height, shade(width, height, colour, darker(colour, 0.06)), ...ripples(width, height, colour));
}

function ripples(width: number, height: number, colour: Colour): Art[] {
  const ripple = stroke('M0 0Q10 -7 15 -3.5Q20 0 25 -3.5Q30 -7 40 0', 5, lighter(colour, 0.5));
  return steps(22 - height / 2, height / 2 - 8, 34).flatMap((down, row) =>
    steps(24 - width / 2 + (row % 2) * 46, width / 2 - 50, 104).map((x) => ripple.at(x, -down)),
  );
}

/** Ice with gleams across it, cracks, and snow on its edge. All numbers are shares of its size. */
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

/** A place to draw: the ground reaches up to `horizon`, its middle lies at `middle`. */
interface Ground {
  readonly width: number;
  readonly height: number;
  readonly ground: number;
  readonly horizon: number;
  readonly middle: number;
}

const floor = ({ width, ground, middle }: Ground, colour: Colour) => rect(width, ground, colour).at(0, middle);
const edge = ({ width, horizon }: Ground, height: number, colour: Colour, lift = 0) =>
  rect(width, height, colour).at(0, horizon + lift);
const sky = ({ width, height }: Ground, top: Colour = 'sky', low: Colour = 'skyLow') => shade(width, height, top, low);

const places = {
  meadow: (land: Ground) => [
    sky(land),
    hill(land, 0.7, 0.2, mix('meadow', 'sky', 0.35), -0.28, 0.08),
    floor(land, 'meadow'),
    ...tufts(land),
  ],
  hills: (land: Ground) => [
    sky(land),
    hill(land, 0.9, 0.5, mix('meadow', 'sky', 0.45), -0.3, 0.16),
    hill(land, 0.8, 0.36, mix('meadow', 'sky', 0.25), 0.3, 0.1),
    floor(land, 'meadow'),
    ...tufts(land),
  ],
  beach: (land: Ground) => [
    sky(land),
    water(land.width, land.height * 0.2).at(0, land.horizon + land.height * 0.07),
    floor(land, 'sand'),
    surf(land),
    ...pebbles(land),
  ],
  snow: (land: Ground) => [
    sky(land, '#CFE3F7', '#EEF6FC'),
    hill(land, 0.8, 0.3, '#E3EFF9', 0.2, 0.1),
    floor(land, 'snow'),
  ],
  street: (land: Ground) => [
    sky(land),
    ...houses(land, ['#C9DFF0', '#D8E6F3', '#BCD6EA'], () => '#F3F8FC'),
    floor(land, 'road'),
    edge(land, 14, 'lilac', -7),
    ...dashes(land, 'white'),
  ],
  night: (land: Ground) => [
    sky(land, 'dusk', 'duskLow'),
    ...stars(land),
    ...houses(land, ['#4B4784', '#565193', '#454079'], (number) => (number % 4 ? '#6E68A8' : '#F5E08A')),
    floor(land, '#6D6791'),
    edge(land, 14, '#8A84AE', -7),
    ...dashes(land, '#B9B3D6'),
  ],
  space: (land: Ground) => [sky(land, '#2C2A5C', '#57509A'), ...stars(land)],
  room: (land: Ground) => [
    rect(land.width, land.height, 'wall'),
    ...steps(-land.width / 2 + 40, land.width / 2 + 40, 80).map((x) =>
      rect(34, land.height, lighter('wall', 0.32)).at(x, 0),
    ),
    ...boards(land),
  ],
  classroom: (land: Ground) => [
    rect(land.width, land.height, 'wallGreen'),
    ...boards(land),
    blackboard(land.width * 0.62, land.height * 0.34)
      .ink()
      .at(0, land.horizon + (land.height - land.ground) * 0.56),
  ],
  palace: (land: Ground) => [
    sky(land, '#F7C9B4', '#FBE3CF'),
    ...[-0.44, 0.44].map((x) => rect(34, land.height, 'red').at(x * land.width, 0)),
    floor(land, '#E8B98E'),
    edge(land, 12, 'gold'),
    rect(land.width, 30, 'teal').at(0, land.height / 2 - 15),
    rect(land.width, 8, 'gold').at(0, land.height / 2 - 33),
  ],
};

/** A place to put things in. The ground takes this share of the height, from below. */
export function place(kind: keyof typeof places, width: number, height: number, share = 0.32): Art {
  const ground = height * share;
  const horizon = ground - height / 2;
  return scene(width, height, ...places[kind]({ width, height, ground, horizon, middle: horizon - ground / 2 }));
}

/** Parts of a place melt into it and get no lines of their own. */
const scene = (width: number, height: number, ...parts: readonly Art[]): Art =>
  melt(...parts)
    .crop(width, height)
    .plain();

/** A hill behind the horizon; all numbers are shares of the place. */
const hill = (land: Ground, width: number, height: number, colour: Colour, x: number, lift: number) =>
  mound(land.width * width, land.height * height, colour).at(land.width * x, land.horizon + land.height * lift);

function stars({ width, height, ground, horizon }: Ground): Art[] {
  return steps(0, 26).map((i) => {
    const size = i % 3 ? 4 : 7;
    const [x, y] = [((i * 137) % 100) / 100 - 0.5, ((i * 71) % 100) / 100];
    return oval(size, size, 'lemon').at(x * width * 0.96, horizon + 12 + y * (height - ground - 24));
  });
}

const scattered = ({ width, ground, horizon }: Ground, part: Art, drop = 0) =>
  [0.08, 0.27, 0.46, 0.66, 0.88].map((share, i) =>
    part.at((share - 0.5) * width, horizon - drop - ground * (0.3 + ((i * 37) % 50) / 100)),
  );

const tuft = stroke('M-9 -9L0 0L2 -13L4 0L13 -8', 4, 'meadowDeep');
const tufts = (land: Ground) => scattered(land, tuft);
const pebbles = (land: Ground) => scattered(land, oval(10, 5, 'sandDeep'), 10);

const surf = ({ width: w, horizon }: Ground) =>
  stroke(`M${-w / 2} 0Q${-w / 4} -10 ${-w / 8} -5Q0 0 ${w / 8} 4Q${w / 4} 8 ${w / 2} 0`, 12, 'white').at(0, horizon);

const dashes = ({ width, middle }: Ground, colour: Colour) =>
  steps(45 - width / 2, 45 + width / 2, 90).map((x) => rect(46, 8, colour, 4).at(x, middle - 6));

/** A wooden floor and its skirting board. */
const boards = (land: Ground) => [
  floor(land, 'floor'),
  edge(land, 14, 'paper', 5),
  ...[0.36, 0.72].map((share) => edge(land, 3, mix('floor', 'floorDeep', 0.6), -land.ground * share)),
];

function houses(land: Ground, tones: readonly Colour[], paneColour: (number: number) => Colour): Art[] {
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
