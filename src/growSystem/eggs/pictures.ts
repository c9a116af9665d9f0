/** The recipes of the dialog that hands over a wife from a hiding place. */
import { type Art, draw, group, oval, poly, ribbon } from '#draw';

/** Rays of light all round, from the middle out. */
const rays = poly(
  Array.from({ length: 32 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 16, i % 2 ? 96 : 158];
    return [far * Math.cos(angle), far * Math.sin(angle)] as const;
  }),
  '#FFE9A6',
  8,
).plain();

/** Small stars round the wife, which come and go. */
const stars = group(
  ...(
    [
      [-150, 70, 34],
      [-168, -30, 24],
      [-112, 128, 24],
      [150, 82, 30],
      [170, -16, 24],
      [104, 134, 34],
    ] as const
  ).map(([x, y, size]) => draw('⭐', size).at(x, y)),
);

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  wiveByEasterEggPrefab: {
    title: ribbon('恭喜', 'green'),
    light1: group(rays, oval(190, 190, '#FFF3CC').plain()),
    light2: stars,
    video: draw('🎬', 40),
  },
};
