/** Places in the air and in space. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { stroke } from '../shapes';
import { melt } from '../together';
import { outdoors, stars, timesOfDay } from './daylight';
import { band, below, blob, coloured, corners, dot, flanking, type Land, ridge, spread, strewn } from './land';
import { crag } from './plants';

export const sky = outdoors(timesOfDay, 'towers', (land) => {
  const bank = (y: number, size: number, colour: Colour) => [
    ...spread(land, size * 0.55, () => dot(0, 0, size, colour)).map((puff) => puff.at(0, y - size * 0.3)),
    band(land, land.bottom, Math.max(0, y - size * 0.3 - land.bottom), colour),
  ];
  const stripes: Colour[] = ['#F9CDD0', '#FCEBBC', '#D0EFD2', '#CBDDF8'];
  return [
    ...stripes.map((colour, i) =>
      stroke(`M${-230 + i * 15} 20A${230 - i * 15} ${230 - i * 15} 0 0 1 ${230 - i * 15} 20`, 16, colour).at(
        land.right + 30,
        0,
      ),
    ),
    ...bank(14, 120, '#DCEEFB'),
    ...bank(land.bottom * 0.2, 160, '#EDF7FE'),
    ...bank(land.bottom * 0.66, 200, '#FCFEFF'),
  ];
});

const ringedPlanet = (colour: Colour): Art =>
  melt(
    stroke('M-112 0A112 26 0 0 1 112 0', 11, lighter(colour, 0.35)),
    dot(0, 0, 130, colour),
    stroke('M-42 -36Q0 -26 42 -36M-56 -8Q0 4 56 -8', 9, lighter(colour, 0.14)),
    stroke('M-112 0A112 26 0 0 0 112 0', 11, lighter(colour, 0.35)),
  ).turn(-18);

const crater = (colour: Colour): Art =>
  melt(
    blob(0, 0, 92, 30, lighter(colour, 0.3)),
    blob(0, 1, 74, 20, darker(colour, 0.1)),
    blob(2, -2, 64, 13, darker(colour, 0.04)),
  );

/** The dark of space with its stars, over the whole place. */
const starfield = (land: Land, high: Colour, low: Colour): Art[] => [
  below({ ...land, bottom: land.bottom - land.top }, high, low).at(0, land.top),
  ...stars(land, land.bottom),
];

export const space = coloured(
  { violet: ['#353370', '#6A5FAE'], blue: ['#243E78', '#4A7FB8'], rose: ['#4A2F6C', '#A3689F'] } as const,
  (land, [high, low]) => {
    const swirl = stroke(
      'M0 0q14 -12 20 4q2 22 -28 18q-34 -10 -18 -40q24 -28 66 -2M-2 2q-12 6 -12 -8',
      5,
      lighter(high, 0.22),
    );
    const far = [
      ringedPlanet(mix(high, 'pink', 0.4)),
      swirl.scale(1.2, 0.7).turn(-20),
      ringedPlanet(mix(high, 'cyan', 0.35)).scale(-0.5, 0.5),
    ];
    const planet = mix(low, 'cyan', 0.25);
    return [
      ...starfield(land, high, low),
      ...flanking(land, 30, ...far).map((part, i) => part.at(0, land.top - 70 - (i % 3) * 60)),
      melt(
        dot(0, 0, 330, lighter(low, 0.1)),
        dot(0, 0, 296, planet),
        crater(planet).turn(-36).at(-66, 84),
        crater(planet).scale(0.5).turn(-66).at(-114, 30),
      ).at(land.right + 14, land.bottom - 30),
    ];
  },
);

export const moon = coloured({ grey: '#DAD8E8', golden: '#F3E6B6', red: '#EFBFA4' } as const, (land, dust) => {
  const earth = melt(
    dot(0, 0, 150, '#4C5399'),
    dot(0, 0, 130, '#86BCE6'),
    stroke('M-36 -30Q-18 -46 -8 -30L-24 -12L-16 12M26 -16L40 -4L28 28', 22, '#9FD3AE'),
    stroke('M-46 22H-26M4 -48H22M-6 44H14', 7, '#DDEEF9'),
  );
  return [
    ...starfield(land, '#2F2F68', '#7A72B8'),
    earth.at(land.right - 44, land.top - 70),
    ridge(land, 96, 260, mix(dust, 'dusk', 0.35)),
    ridge(land, 44, 340, darker(dust, 0.12)),
    below(land, lighter(dust, 0.25), dust),
    ...strewn(land, land.bottom, -24, 150, () => blob(0, 0, 34, 9, darker(dust, 0.04))),
    ...flanking(
      land,
      30,
      crater(dust).scale(1.3).at(0, -44),
      crater(dust).at(0, -26),
      crag(110, darker(dust, 0.08)).at(0, -10),
    ),
    ...corners(land, crater(dust).scale(1.8).at(10, 12)),
  ];
});
