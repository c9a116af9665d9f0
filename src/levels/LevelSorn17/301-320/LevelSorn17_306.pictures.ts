/*
 * Draws a pig in bed, the dream above it filled with Zs and twos, and the rings that mark the
 * twos. Letters and rings both read their places from SNORES and ON_QUILT, and both are framed at
 * 510 by 620, so a ring laid over the letters surrounds its two.
 */
import {
  bubble,
  bust,
  type Colour,
  card,
  type Face,
  frame,
  group,
  inBed,
  markerRing,
  melt,
  oval,
  type Point,
  place,
  rect,
  states,
  stroke,
} from '#draw';

/**
 * Both shapes are 42 high and share the slant's foot and the base line, so only the top tells them
 * apart.
 */
const STROKES = { Z: 'M-16 -21H16L-16 21H17', '2': 'M-15 -13C-12 -27 19 -26 15 -9L-16 21H17' };
const COLOURS: readonly Colour[] = ['navy', 'purple', 'rose', 'teal', 'orange'];
/**
 * Picked by 3 * i plus the row, modulo 7. Each row thus uses all seven tilts, and the row term
 * shifts them: letter 0 takes -14, letter 7 below it takes (21 + 1) % 7 = 1, so 9.
 */
const TILTS = [-14, 9, -4, 16, -9, 3, 12];

/** The snores in the dream, row by row. Seven of them are twos. */
const SNORES = ['Z2ZZZZ2', 'ZZZ2ZZZ', '2ZZZZ2Z', 'ZZ2ZZZ2'].flatMap((letters, row) =>
  [...letters].map((letter, column) => ({
    letter: letter === '2' ? ('2' as const) : ('Z' as const),
    point: [61 * column - 183 + (row % 2 ? 8 : -8), 232 - 66 * row + (column % 2 ? 5 : -5)] as Point,
  })),
);
/** The eighth two is part of the quilt's pattern. */
const ON_QUILT: Point = [125, -170];

/**
 * The white sheet spans -15 to 281 in height. The letters' middles lie between 29 and 237, which
 * leaves room for their 21 units either way.
 */
const dream = melt(
  rect(474, 296, 'white', 60).at(0, 133),
  oval(34, 28, 'white').at(-70, -36),
  oval(18, 16, 'white').at(-88, -64),
).ink();
const sleeper = (face: Face) => inBed('pig', 440, { face });

export const pictures = {
  farm: card(place('farm', 510, 620, { ground: 0.26, colouring: 'night' })),
  ...states({
    sleeper: sleeper('sleep'),
    sleeperYawning: sleeper('yawn'),
    sleeperAwake: sleeper('wow'),
    sleeperShamming: sleeper('wink'),
  }),
  icon: frame(
    510,
    620,
    dream,
    ...SNORES.map(({ letter, point }, i) =>
      stroke(STROKES[letter], 7, COLOURS[i % COLOURS.length]!)
        .plain()
        .turn(TILTS[(3 * i + Math.floor(i / 7)) % TILTS.length]!)
        .at(...point),
    ),
    ...[5, 65].map((x) => stroke(STROKES.Z, 7, 'white').plain().scale(0.85).at(x, ON_QUILT[1])),
    stroke(STROKES[2], 7, 'white')
      .plain()
      .scale(0.85)
      .at(...ON_QUILT),
  ),
  /** A pig's nickname is "second brother". */
  remark: bubble('我二师兄不算吗？'),
  /** The eldest brother, a monkey: "Master is gone!" */
  called: bubble('师父丢啦！', 'right'),
  brother: bust('monkey', 105, { face: 'shock' }).endsAt('bottom'),
  /** "One more: it sleeps with me." */
  oneShort: bubble('还差一个，它陪我睡呢', 'left'),
  circles: frame(
    510,
    620,
    group(
      ...[...SNORES.filter(({ letter }) => letter === '2').map(({ point }) => point), ON_QUILT].map((point) =>
        markerRing(70).at(...point),
      ),
    ),
  ),
};
