import { type Art, group, melt } from './art';
import { draw } from './draw';
import { type Colour, darker, lighter } from './palette';
import { line, oval, path, poly, rect } from './shapes';
import { word } from './text';

/** A disc of a barbell, seen from the side. */
export const weight = (height: number, colour: Colour = 'coal'): Art =>
  group(
    rect(height * 0.2, height * 0.66, darker(colour, 0.2), 6).at(height * 0.14, 0),
    rect(height * 0.24, height, colour, 10).at(-height * 0.04, 0),
    rect(5, height * 0.6, lighter(colour, 0.25), 3).at(-height * 0.08, 0),
  ).centre();
export const barbell = (width: number, colour: Colour = 'coal'): Art =>
  group(
    rect(width, 9, 'silver', 4),
    weight(width * 0.32, colour)
      .flip()
      .at(-width * 0.38, 0),
    weight(width * 0.32, colour).at(width * 0.38, 0),
  );

/** Bathroom scales from the front, with room for a reading. */
export const scales = (width: number, reading = '', colour: Colour = 'cyan'): Art =>
  melt(
    rect(width, 30, darker(colour, 0.25), 12).at(0, -34),
    rect(width * 0.9, 56, colour, 14).at(0, 0),
    rect(width, 16, lighter(colour, 0.5), 8).at(0, 30),
    rect(width * 0.44, 40, 'white', 8).at(0, -6),
    ...(reading ? [word(reading, 30).at(0, -6)] : []),
  ).centre();

export const wateringCan = (width: number, colour: Colour = 'green'): Art =>
  group(
    line(
      [
        [-30, 30],
        [-78, 64],
        [-96, 8],
        [-52, -18],
      ],
      12,
      darker(colour, 0.22),
      { curve: true },
    ),
    poly(
      [
        [40, -10],
        [40, -34],
        [98, 44],
        [84, 52],
      ],
      darker(colour, 0.12),
      6,
    ),
    poly(
      [
        [74, 66],
        [108, 36],
        [98, 30],
        [68, 56],
      ],
      lighter(colour, 0.3),
      8,
    ),
    path('M-50 46L-42 -46H42L50 46Q0 60 -50 46Z', 100, 100, colour),
    rect(96, 12, lighter(colour, 0.35), 6).at(0, 46),
    oval(30, 30, 'yellow').at(0, 2),
  )
    .scale(width / 206)
    .centre();

/** Drops that fall in an arc; light things have no line. */
export const spray = (width: number, height: number, colour: Colour = 'cyan'): Art => {
  const drops: Art[] = [];
  for (let i = 0; i < 5; i++)
    for (let j = 0; j < 3 + (i % 2); j++)
      drops.push(
        path('M0 -11C6 -2 8 2 8 6A8 8 0 0 1 -8 6C-8 2 -6 -2 0 -11Z', 16, 25, j % 2 ? 'sea' : colour).at(
          (i - 2) * 0.21 * width,
          height * 0.36 - j * height * 0.24 - Math.abs(i - 2) * 6,
        ),
      );
  return group(...drops).plain();
};

export const rain = (width: number, height: number): Art => {
  const drops: Art[] = [];
  for (let y = 0, r = 0; y < height; y += 46, r++)
    for (let x = r % 2 ? 24 : 0; x < width; x += 48)
      drops.push(
        line(
          [
            [x - width / 2 + 5, height / 2 - y - 4],
            [x - width / 2, height / 2 - y - 26],
          ],
          6,
          'blue',
        ),
      );
  return group(...drops).plain();
};

/** A shooting star: its head low on the right, its tail up on the left. */
export const shootingStar = (width: number): Art =>
  group(
    ...(
      [
        ['lemon', 66],
        ['yellow', 40],
        ['amber', 18],
      ] as const
    ).map(([c, w]) =>
      poly(
        [
          [-100, 78],
          [34 - w * 0.42, -34 - w * 0.5],
          [34 + w * 0.5, -34 + w * 0.42],
        ],
        c,
        3,
      ),
    ),
    draw('⭐', 96).at(46, -38),
  ).scale(width / 200);

/** Rays of a lamp: a pale wedge that opens downwards. */
export const beam = (width: number, height: number, colour: Colour = 'lemon'): Art =>
  poly(
    [
      [-width * 0.14, height / 2],
      [width * 0.14, height / 2],
      [width / 2, -height / 2],
      [-width / 2, -height / 2],
    ],
    colour,
  )
    .plain()
    .fade(0.5);
