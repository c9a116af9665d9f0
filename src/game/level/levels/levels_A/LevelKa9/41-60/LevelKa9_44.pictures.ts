import { type Colour, card, cloud, draw, fill, group, melt, oval, place, rect, states, stroke } from '#draw';

/** The spots of a giraffe's coat. */
const spots = (colour: Colour, at: readonly (readonly [x: number, y: number, size: number])[]) =>
  at.map(([x, y, size]) => oval(size, size * 0.86, colour).at(x, y));

/** The giraffe's head: drooling, or chewing a twig at last. */
const head = (chews: boolean) =>
  melt(
    ...[-36, -2].flatMap((x) => [stroke(`M${x} -30V-58`, 8, 'amber'), oval(17, 15, 'bark').at(x, 60)]),
    oval(48, 25, 'amber').turn(28).at(-54, 26),
    oval(30, 13, 'blush').turn(28).at(-52, 26),
    oval(88, 82, 'amber').at(-10, 4),
    oval(84, 58, '#FFE3A8').at(34, -14),
    oval(6, 9, 'bark').at(60, -2),
    oval(22, 13, 'blush').at(2, -14),
    ...(chews
      ? [stroke('M-12 -14Q0 -28 12 -14M26 22Q46 36 66 20', 5, 'ink'), draw('🌿', 60).flip().turn(60).at(86, -18)]
      : [
          oval(15, 20, 'ink').at(2, 16),
          oval(5, 6, 'white').at(0, 20),
          stroke('M30 28Q46 18 62 26', 5, 'ink'),
          draw('💧', 22).at(74, -38),
        ]),
  ).scale(1.2);

export const pictures = {
  savanna: card(place('hills', 510, 690, 0.36)),
  tree: group(
    fill(
      'M10 -100C4 60 6 170 14 230Q10 276 -22 304Q8 294 36 306Q62 292 92 302Q58 270 52 220C46 140 46 40 52 -100Z',
      'bark',
      6,
    ),
    cloud(270, 'leaf').at(30, 130).ink(),
    ...[-50, 20, 90].map((x) =>
      oval(30, 12, 'lime')
        .at(x, 130 + x * 0.2)
        .plain(),
    ),
  ),
  ...states({ giraffe_1: head(false), headChewing: head(true) }),
  /** The neck at its full length. */
  giraffe_2: melt(
    rect(60, 279, 'amber', 10),
    ...spots('#D98A35', [
      [-10, 100, 28],
      [14, 60, 26],
      [-12, 20, 28],
      [12, -20, 26],
      [-12, -64, 28],
      [12, -104, 26],
    ]),
  ),
  /** The body, with legs and tail. */
  giraffe_3: melt(
    stroke('M-100 -30Q-130 0 -118 46', 8, 'amber'),
    oval(20, 34, 'bark').at(-118, -56),
    ...[-78, -44, 44, 78].flatMap((x) => [rect(28, 150, 'amber', 10).at(x, -70), rect(30, 22, 'bark', 8).at(x, -136)]),
    rect(224, 122, 'amber', 58),
    oval(84, 90, 'amber').at(66, 34),
    ...spots('#D98A35', [
      [-70, 16, 34],
      [-30, 28, 30],
      [-48, -22, 30],
      [4, -10, 36],
      [40, 28, 30],
      [70, -20, 32],
    ]),
  ),
};
