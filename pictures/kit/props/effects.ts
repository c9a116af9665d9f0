/** Signs of motion, impact and feeling, and marks: shadow, dirt and marker ring. */
import { Art } from '../art';
import { boxOf, type Point } from '../box';
import { type Colour, darker, lighter, mix } from '../palette';
import { softOval } from '../shadow';
import { fill, line, oval, poly, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';
import { assemble, dot, unscaled, when } from './assemble';

/** A shooting star about `width` wide: the star at the lower right, its tail towards the upper left. */
export function shootingStar(width: number): Art {
  const tail = [
    fill('M-98 -76Q0 -70 66 8L22 62Q-10 -30 -98 -76Z', 'pink'),
    fill('M-98 -76Q-2 -60 58 20L30 52Q-8 -38 -98 -76Z', 'amber'),
    fill('M-98 -76Q-4 -52 50 30L38 44Q-6 -46 -98 -76Z', 'lemon'),
  ];
  const star = [starShape(5, 46, 25, 'yellow', 8), starShape(5, 22, 12, 'lemon', 5)].map((one) =>
    one.turn(14).at(50, -36),
  );
  const spark = (x: number, y: number, size: number) => starShape(4, size, size * 0.4, 'lemon', 2).at(x, y);
  return assemble(width / 200, [tail, star, spark(-56, -8, 14), spark(34, 58, 11)]);
}

/** A star with this many points, round the origin. */
const starShape = (points: number, outer: number, inner: number, colour: Colour, rounding: number): Art =>
  poly(
    steps(0, 2 * points).map((i): Point => {
      const [angle, radius] = [(i * Math.PI) / points, i % 2 ? inner : outer];
      return [radius * Math.sin(angle), radius * Math.cos(angle)];
    }),
    colour,
    rounding,
  );

export interface BurstOptions {
  /** 1 is the first flash, 2 the full burst, 3 the flying sparks. All have one box. Default: 2. */
  frame?: 1 | 2 | 3;
  /** The outer colour. Default: `'orange'`. */
  colour?: Colour;
  /** A drawing in the middle of frame 2, at its own size. Default: none. */
  content?: Art;
}

/** A comic burst, for a bang or a bump. */
export function burst(size: number, { frame = 2, colour = 'orange', content }: BurstOptions = {}): Art {
  const scale = size / 200;
  const bang = group(
    starShape(6, 96, 46, colour, 5),
    starShape(6, 78, 46, colour, 5).turn(30),
    starShape(12, 62, 40, 'yellow', 4),
    starShape(8, 34, 21, 'paper', 4),
  ).turn(10);
  const sparks = steps(0, 10).map((i) =>
    (i % 2 ? dot(0, -68, 12, 'yellow') : fill('M0 -56L7 -90L0 -97L-7 -90Z', colour, 3)).turn(i * 36),
  );
  const middle = content && frame === 2 ? [unscaled(scale, content)] : [];
  return assemble(scale, [
    when(frame === 1, bang.scale(0.45)),
    when(frame === 2, bang),
    when(frame === 3, ...sparks),
    ...middle,
  ]);
}

/** Stars that circle over a dizzy head, 0.4 times as high as wide. */
export function dizzyStars(width: number): Art {
  const star = (x: number, y: number, radius: number) =>
    starShape(5, radius, radius / 2, 'yellow', 4)
      .turn(x / 4)
      .at(x, -y);
  const orbit = stroke('M-88 0a88 24 0 1 0 176 0a88 24 0 1 0 -176 0', 5, 'amber', { dash: [46, 12] }).plain();
  return assemble(width / 200, [orbit, star(14, -24, 13), star(-76, 4, 18), star(56, 18, 22)]);
}

/** Where the members of a cluster of three lie (y down), and their sizes. */
const cluster = [
  [-18, 14, 1],
  [30, -28, 0.62],
  [36, 34, 0.4],
] as const;

/** Three twinkling stars with a soft edge, for something clean or precious. `colour` defaults to `'yellow'`. */
export function sparkles(size: number, { colour = 'yellow' }: { colour?: Colour } = {}): Art {
  const twinkle = (tone: Colour) => fill('M0 -36Q4 -4 30 0Q4 4 0 36Q-4 4 -30 0Q-4 -4 0 -36Z', tone, 2);
  const stars = cluster.map(([x, y, share]) =>
    group(twinkle(colour), twinkle('white').scale(0.4)).scale(share).at(x, -y),
  );
  return melt(...stars)
    .scale(size / 100)
    .ink(mix(colour, 'orange', 0.6), 2)
    .centre();
}

/** Three floating hearts. `colour` defaults to `'rose'`. */
export function hearts(size: number, { colour = 'rose' }: { colour?: Colour } = {}): Art {
  const heart = group(
    fill('M0 26C-44 -2 -26 -38 0 -16C26 -38 44 -2 0 26Z', colour, 3),
    stroke('M-20 -8Q-19 -16 -12 -16', 4.5, lighter(colour, 0.7)),
  );
  return assemble(
    size / 100,
    cluster.map(([x, y, share]) =>
      heart
        .scale(share)
        .turn(x / 2)
        .at(x, -y),
    ),
  );
}

/** Points spread evenly over an ellipse of this size round the origin, like the seeds of a sunflower. */
const scattered = (count: number, width: number, height: number): Point[] =>
  steps(0, count).map((i) => {
    const reach = Math.sqrt((i + 0.5) / count) / 2;
    return [width * reach * Math.cos(i * 2.4), height * reach * Math.sin(i * 2.4)];
  });

/** Bits of coloured paper that roughly fill an ellipse of this size, without an outline. */
export function confetti(width: number, height: number): Art {
  const colours = ['rose', 'amber', 'blue', 'green', 'purple', 'orange', 'cyan'] as const;
  const bits = scattered(Math.ceil((width * height) / 1700), width - 20, height - 20).map(([x, y], i) => {
    const colour = colours[i % colours.length]!;
    const bit =
      i % 4 === 0
        ? stroke('M-12 0q6 -10 12 0t12 0', 5, colour)
        : i % 4 === 1
          ? dot(0, 0, 11, colour)
          : rect(17, 9, colour, 2);
    return bit.turn(i * 67).at(x, y);
  });
  return group(...bits)
    .plain()
    .centre();
}

/** A splash of paint, juice or mud with two drops beside it, about as high as wide. `colour` defaults to `'purple'`. */
export const splash = (width: number, colour: Colour = 'purple'): Art =>
  assemble(width / 259, [
    fill(
      'M-96 20C-130 -30 -70 -40 -60 -70C-40 -120 0 -70 20 -92C60 -120 66 -60 92 -52C134 -40 110 10 94 30C110 80 50 60 26 84C-4 120 -30 70 -56 78C-96 86 -84 50 -96 20Z',
      colour,
    ),
    dot(-112, -76, 32, colour),
    dot(118, -70, 25, colour),
  ]);

/** Three letters Z that grow towards the upper right, over a sleeper. `colour` defaults to `'blue'`. */
export function zzz(size: number, { colour = 'blue' }: { colour?: Colour } = {}): Art {
  const letter = stroke('M-16 -17H16L-16 17H16', 10, colour).turn(-10);
  return melt(letter.scale(0.45).at(-38, -38), letter.scale(0.68).at(-10, -12), letter.at(28, 26))
    .scale(size / 100)
    .ink('white', 3)
    .centre();
}

/**
 * Level streaks to put left of something that rushes to the right, without an outline. `colour` defaults to `'stone'`.
 */
export function speedLines(width: number, height: number, { colour = 'stone' }: { colour?: Colour } = {}): Art {
  const streaks = [
    [0.4, 0.92],
    [0, 1],
    [0.25, 0.84],
    [0.5, 0.96],
  ] as const;
  const lines = streaks.map(([from, to], i) => {
    const y = (i * (height - 6)) / 3;
    return fill(`M${from * width} ${y}L${to * width - 3} ${y - 3}a3 3 0 0 1 0 6Z`, colour, 1);
  });
  return group(...lines)
    .plain()
    .centre();
}

/** A soft see-through shadow for the ground under a thing. `height` defaults to a fifth of `width`. */
export const groundShadow = (width: number, height = width / 5): Art => {
  const box = boxOf(width, height);
  return new Art(box, softOval(box)).plain();
};

/**
 * A layer of mud that covers an ellipse of about this size, without an outline. `level`, from 0 to 1, is how much has
 * not been rubbed off (default: 1); all levels have one box. `colour` defaults to `'wood'`.
 */
export function dirt(
  width: number,
  height: number,
  { level = 1, colour = 'wood' }: { level?: number; colour?: Colour } = {},
): Art {
  const count = 30;
  const places = scattered(count, width * 0.76, height * 0.76);
  // The middle, where the first points lie, comes clean first.
  const remains = (i: number) => i >= count * (1 - level);
  const smears = places.map(([x, y], i) => {
    const share = i < 22 ? 0.3 : 0.15 + (i % 3) * 0.05;
    return when(remains(i), oval(width * share, height * share, colour).at(x, y));
  });
  const specks = places.map(([x, y], i) => {
    const across = Math.min(width, height) * (0.03 + (i % 3) * 0.02);
    return when(remains(i), oval(across * 1.4, across, i % 2 ? darker(colour, 0.2) : lighter(colour, 0.18)).at(x, y));
  });
  const splashes = steps(0, 7).map((i) =>
    when(level > 0, dot(width * 0.48 * Math.cos(i * 0.9), height * 0.48 * Math.sin(i * 0.9), 6 + (i % 3) * 3, colour)),
  );
  return group(...smears, ...specks, ...splashes)
    .plain()
    .centre();
}

/** A ring drawn by hand with a marker pen round a find, without an outline. `colour` defaults to `'red'`. */
export function markerRing(width: number, height = width, { colour = 'red' }: { colour?: Colour } = {}): Art {
  const points = steps(0, 15).map((i): Point => {
    const angle = 1 + i * 0.52;
    const reach = 0.5 - 0.07 * (1 - i / 14) ** 2;
    return [(width - 4) * reach * Math.cos(angle), (height - 4) * reach * Math.sin(angle)];
  });
  return line(points, 8, colour, { curve: true }).plain().centre();
}

/** A round, see-through glow that is brightest in its middle, without an outline. `colour` defaults to `'lemon'`. */
export const glow = (size: number, { colour = 'lemon' }: { colour?: Colour } = {}): Art => {
  const box = boxOf(size, size);
  return new Art(box, softOval(box, { colour, opacity: 0.6 })).plain();
};

/**
 * Coloured music notes side by side, low and high in turn, for a song or a tune. Two are about as wide as high. `count`
 * runs from 2 to 4. Default: 2.
 */
export function musicNotes(height: number, { count = 2 }: { count?: 2 | 3 | 4 } = {}): Art {
  const notes = (['rose', 'blue', 'amber', 'purple'] as const).slice(0, count).map((colour, i) =>
    melt(oval(28, 22, colour), stroke('M10 0V-44Q16 -30 28 -28', 7, colour))
      .turn(i % 2 ? 12 : 0)
      .at(44 * i, i % 2 ? 30 : 0),
  );
  return assemble(height / group(...notes).height, notes);
}
