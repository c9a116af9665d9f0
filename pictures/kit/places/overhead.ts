/** Places seen from straight above. The ground is a strip of asphalt across the middle. */

import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { repainted, timesAndAutumn } from './daylight';
import { band, block, coloured, cycle, dot, type Land, repeated, spread } from './land';
import { DEEP_GREEN, GREEN, tufts } from './plants';

const ASPHALT: Colour = '#CBC7D5';

/** Makes a place without sky. `scenery` works in design units, round the middle; `strip` is the ground's height. */
const fromAbove = (scenery: (land: Land, strip: number) => Art[]) =>
  coloured(timesAndAutumn, ({ width, top, bottom, zoom, seed }, { tone }) => {
    const [x, y] = [(width * zoom) / 2, ((top - bottom) * zoom) / 2];
    const layers = scenery({ width: 2 * x, left: -x, right: x, top: y, bottom: -y, zoom: 1, seed }, -bottom * zoom);
    return [
      repainted(melt(...layers), tone)
        .scale(1 / zoom)
        .at(0, (top + bottom) / 2),
    ];
  });

const treetop = (leaves: Colour): Art =>
  melt(
    dot(7, -8, 108, '#B5DB98'),
    ...steps(0, 360, 60).map((angle) => dot(0, 28, 52, leaves).turn(angle)),
    dot(0, 0, 40, leaves),
    dot(-9, 10, 46, lighter(leaves, 0.2)),
  );

const roof = (tiles: Colour): Art =>
  melt(
    block(8, -62, 150, 108, '#B5DB98', 6),
    rect(150, 108, tiles, 4),
    fill('M-75 54L-32 0H32L75 54Z', darker(tiles, 0.1)),
    fill('M-75 -54L-32 0H32L75 -54Z', lighter(tiles, 0.25)),
    stroke('M-44 20H44M-56 38H56', 2.5, tiles, { dash: [10, 7] }),
    block(22, 16, 22, 22, 'paper', 3),
    block(22, 22, 10, 10, darker(tiles, 0.25), 2),
  );

export const road = fromAbove((land, strip) => {
  const plot = (i: number) =>
    cycle([treetop(DEEP_GREEN), roof('#F0BBA9'), treetop(GREEN), roof('#B9CDE6'), treetop('#F8CFDA')], i);

  const rows = steps(strip / 2 + 130, land.top + 60, 190);
  return [
    rect(land.width, 2 * land.top, '#CDEBAC'),
    ...tufts({ ...land, bottom: 2 * land.bottom }, '#B9E096').map((tuft) => tuft.at(0, land.top)),
    ...rows.flatMap((y, row) =>
      repeated(land, 190, (i) => melt(plot(i + row).at(row * 70, y + 20), plot(i + row + 2).at(60, -y - 20))),
    ),
    rect(land.width, strip + 56, '#F1EBE6'),
    ...repeated(land, 48, () => rect(2, strip + 56, '#E0D8D6')),
    rect(land.width, strip + 8, '#B7B2C5'),
    rect(land.width, strip, ASPHALT),
    ...repeated(land, 100, () => rect(54, 8, '#F8F6FA', 4)),
  ];
});

export const carPark = fromAbove((land, strip) => {
  const bay = Math.max(0, Math.min(170, land.top - strip / 2 - 24));
  const kerb = strip / 2 + bay;
  const side = melt(
    ...repeated(land, 120, () =>
      melt(block(60, strip / 2, 6, bay, '#F8F6FA', 3), block(0, kerb - 18, 56, 7, '#BDB8CA', 3)),
    ),
    band(land, kerb, land.top - kerb, '#CDEBAC'),
    band(land, kerb, 12, '#F1EBE6'),
    ...spread(land, 120, (i) => treetop(i % 2 ? GREEN : DEEP_GREEN).scale(0.8)).map((tree) =>
      tree.at(0, Math.max(land.top - 10, kerb + 54)),
    ),
  );
  return [
    rect(land.width, 2 * land.top, ASPHALT),
    side,
    side.turn(180),
    ...repeated(land, 80, () => rect(34, 5, '#E0DDE8', 2)),
  ];
});
