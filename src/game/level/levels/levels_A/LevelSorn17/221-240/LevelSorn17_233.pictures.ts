import {
  type Colour,
  card,
  curled,
  draw,
  frame,
  group,
  line,
  melt,
  type Point,
  person,
  poly,
  rect,
  states,
  word,
} from '#draw';

/** The corridor, in a perspective steep enough to fool the eye. */
const corridor = () => {
  const [right, top] = [255, 290];
  const far: Point = [-40, 90];
  /** A point of the near opening, so far on its way to the far end. */
  const at = (x: number, y: number, way: number): Point => [x + (far[0] - x) * way, y + (far[1] - y) * way];
  const end = 0.8;
  const side = (a: Point, b: Point, colour: Colour) => poly([a, b, at(...b, end), at(...a, end)], colour);
  const corners: [Point, Point, Point, Point] = [
    [-right, -top],
    [right, -top],
    [right, top],
    [-right, top],
  ];
  const [lowLeft, lowRight, highRight, highLeft] = corners;
  const across = [0, 0.2, 0.37, 0.5, 0.6, 0.68, 0.745];
  return card(
    frame(
      2 * right,
      2 * top,
      rect(2 * right, 2 * top, 'wallGreen'),
      side(highLeft, highRight, 'white'),
      side(lowLeft, highLeft, 'wallBlue'),
      side(lowRight, highRight, 'wallBlue'),
      side(lowLeft, lowRight, 'floor'),
      ...[-0.6, -0.2, 0.2, 0.6].map((x) => line([[x * right, -top], at(x * right, -top, end)], 3, 'floorDeep')),
      ...across.map((way) => line([at(...lowLeft, way), at(...lowRight, way)], 3, 'floorDeep')),
      // Doors along both walls.
      ...[-right, right].flatMap((x) =>
        [0.1, 0.42, 0.62].map((way) => {
          const next = way + (1 - way) * 0.2;
          return poly([at(x, -top, way), at(x, 60, way), at(x, 60, next), at(x, -top, next)], 'tan');
        }),
      ),
    ),
  );
};

/** Both looks of the sticker with this letter. Stickers are flat: no corridor makes them larger. */
const sticker = (letter: string, colour: Colour) => {
  const art = (look: Parameters<typeof person>[2]) =>
    melt(
      melt(
        person('boy', 180, { colour, ...look }).ink(),
        word(letter, 36, { colour: 'white', weight: 1 }).at(0, -27),
      ).ink('white', 9),
    );
  return states({ [`standing${letter}`]: art({}), [`cheering${letter}`]: art({ pose: 'cheer', face: 'happy' }) });
};

export const pictures = {
  icon: corridor(),
  ...sticker('A', 'red'),
  ...sticker('B', 'green'),
  ...sticker('C', 'purple'),
  /** The ruler lies level on three heads, so well that a cat sleeps on it. */
  ruler: group(
    melt(
      rect(470, 34, 'yellow', 6),
      ...Array.from({ length: 23 }, (_, i) =>
        rect(3, i % 5 === 1 ? 20 : 12, 'bark').at(i * 20 - 220, i % 5 === 1 ? 7 : 11),
      ),
    ).ink(),
    curled('cat', 170).at(0, 70),
    draw('💤', 60).at(100, 120).ink(),
  ),
};
