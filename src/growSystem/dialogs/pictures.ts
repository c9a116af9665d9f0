/** The recipes of the pictures of the grow system's dialogs. */
import {
  type Art,
  bubble,
  type Colour,
  darker,
  draw,
  fill,
  frame,
  glow,
  group,
  hearts,
  icon,
  lighter,
  line,
  melt,
  oval,
  panel,
  poly,
  rect,
  ribbon,
  ring,
  shade,
  sparkles,
  states,
  stroke,
  tears,
  word,
} from '#draw';
import type { Recipes } from '../../../pictures/recipes';

/** Rays of two lengths round a soft glow. The game shows it enlarged and turning. */
function light(): Art {
  // Each ray is a triangle with its tip at the centre, `far` long and `half` radians wide to
  // either side. Rays stand π/6 ≈ 0.52 apart, so a `half` of 0.15 fills 0.3 and leaves gaps; from
  // π/12 ≈ 0.26 on, neighbours would touch.
  const rays = (far: number, half: number, strength: number) =>
    Array.from({ length: 12 }, (_, i) => {
      const edge = (angle: number) => [far * Math.cos(angle), far * Math.sin(angle)] as const;
      const middle = (i * Math.PI) / 6;
      return poly([[0, 0], edge(middle - half), edge(middle + half)], '#FFD65C')
        .plain()
        .fade(strength);
    });
  // Both sets use the same twelve angles, so the shorter, narrower rays lie inside the longer ones
  // and strengthen their inner part.
  return group(...rays(150, 0.15, 0.35), ...rays(122, 0.11, 0.4), glow(200), glow(130, { colour: 'white' })).plain();
}

/** The inside of the result's paper, with rays and sparks round a figure at its left. */
function shine(): Art {
  const [width, height, radius] = [484, 340, 26];
  // Ten rays, 36° apart, close the circle. Their length of 600 exceeds the 442 or so from `middle`
  // to the farthest corner of the paper, so no ray ends in view.
  const rays = Array.from({ length: 10 }, (_, i) =>
    poly(
      [
        [0, 0],
        [600, -94],
        [600, 94],
      ],
      'lemon',
    )
      .plain()
      .turn(36 * i),
  );
  const middle = [-155, 25] as const;
  const sparks = [
    [-214, 124, 42],
    [-62, 122, 34],
    [-58, -62, 46],
  ] as const;
  // The crop comes last because the rays reach far beyond the paper; it trims them to its size and
  // rounds the corners.
  return group(
    rect(width, height, 'paper').plain(),
    group(...rays)
      .fade(0.55)
      .at(...middle),
    glow(330, { colour: 'yellow' }).at(...middle),
    ...sparks.map(([x, y, size]) => sparkles(size).at(x, y)),
  )
    .crop(width, height)
    .rounded(radius);
}

/** A red lantern on its cord. */
const lantern = group(
  line(
    [
      [0, 40],
      [0, 150],
    ],
    5,
    'gold',
  ),
  draw('🏮', 128),
);

/** A gate with a tiled roof, shut or open. It stands on the lower edge of its picture. */
function gate(colour: Colour, number: string, open: boolean): Art {
  // Half the height as y puts the foot at 0; the doorway does the same with 190 and 95. Inside
  // `gate` this name hides the imported `frame`.
  const frame = rect(142, 204, 'bark', 6).at(0, 102);
  const doorway = shade(118, 190, '#5B3A2E', '#FFC66B').at(0, 95);
  const studs = (x: number) => [44, 150].flatMap((y) => [-16, 0, 16].map((dx) => oval(8, 8, 'gold').at(x + dx, y)));
  // `side` is -1 for the left leaf and 1 for the right and mirrors every x. A leaf reaches from
  // 1.5 to 58.5, so the shut pair leaves a seam 3 wide.
  const leaf = (side: number) =>
    group(
      rect(57, 188, colour, 3).at(30 * side, 96),
      rect(45, 176, lighter(colour, 0.16), 3).at(30 * side, 96),
      ...studs(30 * side),
      ring(20, 20, 4, 'gold').at(14 * side, 94),
    );
  const folded = (side: number) =>
    poly(
      [
        [60 * side, 2],
        [60 * side, 190],
        [42 * side, 178],
        [42 * side, -6],
      ],
      darker(colour, 0.12),
      2,
    );
  // In the path strings y grows downwards, but in `at` upwards: the ridge at -40 comes to 208 + 40
  // = 248, just under the gold bar at 250.
  const roof = melt(
    fill('M-84 4Q-62 -8 -50 -40H50Q62 -8 84 4L78 14H-78Z', 'navy', 5).at(0, 208),
    ...[-44, -22, 0, 22, 44].map((x) => stroke(`M${x * 0.9} -36L${x * 1.3} 8`, 5, '#00598F').at(0, 208)),
    rect(108, 12, 'gold', 6).at(0, 250),
  );
  const plaque = group(rect(48, 40, 'gold', 8), word(number, 30, { colour: 'crimson' })).at(0, 212);
  // The doorway comes first, so that the folded leaves are painted over its sides.
  const leaves = open ? [doorway, folded(-1), folded(1)] : [leaf(-1), leaf(1)];
  return melt(frame, ...leaves, roof, plaque);
}

/**
 * The first entry only names the pictures, such as `green` and `greenOpen`; the second is the
 * paint, here teal.
 */
const gates = ([colour, tone, number]: readonly [string, Colour, string]) =>
  states({ [colour]: gate(tone, number, false), [`${colour}Open`]: gate(tone, number, true) });

const [STAGE_WIDTH, STAGE_HEIGHT] = [512, 424];

/** The stage of the three doors, with a carpet. */
const stage = frame(
  STAGE_WIDTH,
  STAGE_HEIGHT,
  rect(STAGE_WIDTH, STAGE_HEIGHT, 'crimson', 34),
  rect(STAGE_WIDTH - 34, STAGE_HEIGHT - 34, '#7A2348', 20),
  ...Array.from({ length: 9 }, (_, i) => rect(26, 300, '#8E2C56').at(-216 + 54 * i, 44)),
  rect(STAGE_WIDTH - 34, 112, '#F2B872', 18).at(0, -140),
);

/** Every second lamp of the stage's frame, shining. */
function lamps(first: 0 | 1): Art {
  // The inner panel is 34 smaller than the stage, which leaves a rim 17 wide. The lamps sit on its
  // middle, at x = ±247.5 and y = ±203.5.
  const [right, top] = [(STAGE_WIDTH - 17) / 2, (STAGE_HEIGHT - 17) / 2];
  // The half step keeps lamps out of the corners, where two sides would both place one: of 12, the
  // first share is 1/24 and the last 23/24.
  const along = (count: number, to: (share: number) => readonly [number, number]) =>
    Array.from({ length: count }, (_, i) => to((i + 0.5) / count));
  // The sides follow one another clockwise from the top left. With 44 lamps, an even number, odd
  // and even also alternate where the last meets the first.
  const places = [
    ...along(12, (share) => [(2 * share - 1) * right, top]),
    ...along(10, (share) => [right, (1 - 2 * share) * top]),
    ...along(12, (share) => [(1 - 2 * share) * right, -top]),
    ...along(10, (share) => [-right, (2 * share - 1) * top]),
  ];
  const lamp = (on: boolean) => (on ? group(oval(13, 13, 'lemon'), oval(7, 7, 'white')) : oval(11, 11, 'orange'));
  // The box is the stage's own, not the lamps' extent of 254 to each side, so either set fits the
  // stage when laid on its middle.
  return group(...places.map(([x, y], i) => lamp(i % 2 === first).at(x, y)))
    .plain()
    .boxed({ left: -STAGE_WIDTH / 2, right: STAGE_WIDTH / 2, bottom: -STAGE_HEIGHT / 2, top: STAGE_HEIGHT / 2 });
}

export const pictures: Readonly<Record<string, Recipes>> = {
  GrowPrompt: {
    light: light(),
    shine: shine(),
    star: icon('star', 46),
    cheer: word('恭喜', 104, { colour: 'yellow', rim: 'crimson', weight: 1.4 }),
    lantern,
    ribbon: ribbon('　　　　'),
    medal: melt(oval(70, 70, 'amber'), ring(58, 58, 4, 'yellow')),
  },
  wivePrefab: {
    title: ribbon('招贤纳士', 'orange'),
    stage,
    lightsOdd: lamps(1),
    lightsEven: lamps(0),
    ...gates(['red', 'red', '一']),
    ...gates(['green', 'teal', '二']),
    ...gates(['blue', 'purple', '三']),
    bubble: bubble(rect(190, 56, 'white'), 'left'),
    tears: tears(230),
    hearts: hearts(84),
    puddle: oval(230, 44, 'cyan'),
    video: draw('🎬', 46),
  },
  WifeSlot: {
    selectNameBGFrame: panel(148, 50, 'yellow', 16),
    unSelectNameBGFrame: panel(148, 50, 'lilac', 16),
  },
};
