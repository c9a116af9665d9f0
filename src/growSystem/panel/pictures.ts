/** The recipes of the grow system's panel on the start scene. */
import {
  type Art,
  bubble,
  button,
  type Colour,
  type Drawing,
  draw,
  fill,
  group,
  melt,
  oval,
  panel,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A white button of the start scene, with a small drawing and its name. */
export const entry = (sign: Drawing, caption: string): Art =>
  group(
    button(70, 70, 'white'),
    draw(sign, 60).fit({ width: 38, height: 31 }).ink().centre().at(0, 12),
    word(caption, 19).at(0, -18),
  );

const STONE: Colour = '#B4ACBE';
const INSIDE: Colour = '#FFE27A';
const SHADOW: Colour = '#9890A6';
const GLEAM: Colour = '#D9D3E0';

/** The line along which the boulder breaks, from its top to its foot. */
const BREAK = 'L16 -62L-16 -30L18 6L-14 42L10 72L0 99';

/** The outer edges of both halves, from the foot to the top and from the top to the foot. */
const LEFT = 'C-70 101 -112 90 -115 40C-118 -24 -78 -98 -4 -98';
const RIGHT = 'C76 -98 116 -34 115 36C114 90 66 101 0 99';

const onLeft = [
  fill('M-112 52C-107 88 -70 97 -3 97L2 82C-60 86 -98 78 -112 52Z', SHADOW),
  stroke('M-84 -32Q-70 -62 -42 -76', 9, GLEAM),
  oval(22, 14, SHADOW).at(-62, -14),
  oval(12, 8, SHADOW).at(-84, 8),
];
const onRight = [
  fill('M112 50C107 88 66 97 2 97L8 82C60 86 96 78 112 50Z', SHADOW),
  fill(
    'M20 -95C60 -92 90 -70 102 -40Q96 -32 90 -42Q84 -32 76 -46Q68 -42 64 -56Q54 -52 50 -68Q40 -66 38 -80Q24 -80 20 -95Z',
    'lime',
    2,
  ),
  draw('🌼', 36).at(72, 74),
  oval(20, 13, SHADOW).at(62, -30),
];
const left = melt(fill(`M-4 -98${BREAK}${LEFT}Z`, STONE), ...onLeft);
const right = melt(fill(`M-4 -98${RIGHT}L10 72L-14 42L18 6L-16 -30L16 -62Z`, STONE), ...onRight);
const whole = melt(
  fill(`M0 99${LEFT}${RIGHT}Z`, STONE),
  ...onLeft,
  ...onRight,
  fill('M-6 96.5L0 82H10L4 96.5Z', SHADOW),
);

/** The light that shines from the boulder through a crack. */
const crack = (path: string, width: number) => melt(stroke(path, width + 7, 'ink'), stroke(path, width, INSIDE));
const gap = fill('M-18 -88L26 -60L-6 -30L30 6L-4 42L20 72L12 95H-12L-2 72L-26 42L6 6L-28 -30L4 -60Z', INSIDE, 6);

/** Lays a piece on the ground on which the boulder stands. */
const grounded = (piece: Art, x: number) => piece.at(x, -99 - piece.box.bottom);
const pebble = (size: number) =>
  melt(oval(size, size * 0.76, STONE), oval(size * 0.4, size * 0.2, GLEAM).at(-size * 0.12, size * 0.16));
const ladybird = draw('🐞', 30);

/** A boulder that cracks step by step, for the hero is in it. The ladybird leaves in time. */
const stone: readonly Art[] = Object.values(
  states({
    whole: melt(whole, ladybird.turn(-30).at(-58, 44)),
    cracked: melt(whole, crack('M-4 -92L16 -62L-10 -36', 3), ladybird.turn(-50).at(-66, 34)),
    wider: melt(
      whole,
      crack('M-4 -92L16 -62L-16 -30L18 6L2 24M-16 -30L-48 -18M18 6L50 -2L62 14', 5),
      ladybird.turn(-110).at(-88, 10),
    ),
    bursting: group(gap, left.at(-9, 0), right.at(9, 0)),
    broken: group(
      grounded(left.turn(-44), -74),
      grounded(right.turn(46), 76),
      grounded(pebble(40), -14),
      grounded(pebble(28), 22),
      grounded(pebble(20), 48),
    ),
  }),
);

/** Twelve rays of this length. */
const rays = (length: number) =>
  group(
    ...Array.from({ length: 12 }, (_, i) =>
      fill(`M0 0L${-length * 0.13} ${-length}H${length * 0.13}Z`, '#FFD95A')
        .plain()
        .turn(30 * i),
    ),
  ).fade(0.2);

export const pictures: Readonly<Record<string, Readonly<Record<string, Art | readonly Art[]>>>> = {
  StartSceneGrowSystem: {
    wives: entry('👸', '才人'),
    bubble: bubble(rect(210, 72, 'white'), 'left'),
    banner: panel(440, 62, 'lemon'),
    stone,
    // Layers of faint rays, which fade towards their ends.
    light: group(
      ...[208, 184, 160, 136, 112].map(rays),
      ...[240, 215, 190, 165, 140, 115, 90].map((size) => oval(size, size, '#FFF3C4').plain().fade(0.14)),
    ),
    star: fill('M0 -22Q3 -4 20 0Q3 4 0 22Q-3 4 -20 0Q-3 -4 0 -22Z', 'lemon', 2).ink('#F5A623', 3),
    hand: draw('👆', 64),
    // A scroll, for a caption in dark letters.
    plate: melt(
      rect(172, 40, 'gold', 3),
      rect(172, 31, 'paper'),
      ...[-86, 86].map((x) =>
        melt(rect(13, 45, 'red', 5), rect(13, 5, 'gold').at(0, 13), rect(13, 5, 'gold').at(0, -13)).at(x, 0),
      ),
    ),
  },
};
