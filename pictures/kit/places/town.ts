/** Places in town, in the open air. */

import type { Art } from '../art';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { bunting, FRONTS, pickets, skyline, streetLight, townHouse } from './buildings';
import { outdoors, timesAndAutumn, timesOfDay } from './daylight';
import { band, below, blob, block, corners, cycle, dot, flanking, type Land, repeated, spread, strewn } from './land';
import { bough, DEEP_GREEN, FAR_GREEN, flowerCorners, fronds, GREEN, lawn, roundTree, shrub } from './plants';
import { bricks, chequers, paving } from './surfaces';

const highStreet = (land: Land): Art[] => [
  ...skyline(land, 330, '#D9EAF6'),
  ...repeated(land, 116, townHouse),
  below(land, '#D0CCD9', '#BFBACB'),
  band(land, -34, 34, '#EDE7E6'),
  band(land, -42, 9, '#B4AEC2'),
  ...repeated(land, 58, () => stroke('M0 3L-6 31', 2, '#DCD5D8')),
  ...repeated(land, 110, () => block(0, land.bottom / 2 - 26, 56, 8, '#F1EFF5', 4)),
  ...flanking(land, 30, streetLight().at(0, -20), roundTree(200).at(14, -20)),
];

export const street = outdoors(timesAndAutumn, 'puffs', highStreet);

export const night = outdoors({ night: timesOfDay.night, evening: timesOfDay.evening }, 'wisps', (land) => [
  ...skyline(land, 270, '#B5BEDD'),
  ...repeated(land, 96, (i) => townHouse(i + 2).scale(0.82)),
  below(land, '#E6E0E6', '#CFC9D9'),
  band(land, -10, 10, '#F6F0EE'),
  ...strewn(land, land.bottom, -40, 140, () => paving('#CFC8D6')),
  ...flanking(land, 36, melt(blob(0, 0, 130, 26, '#FFFDF0'), streetLight('#6F7396').scale(1.2)).at(0, -34)),
]);

export const park = outdoors(timesAndAutumn, 'wisps', (land) => {
  const bench = melt(
    ...[-44, 44].map((x) => block(x, 0, 7, 70, '#A5AFC2', 3)),
    ...[26, 44, 59].map((y, i) => block(0, y, i ? 112 : 124, 11, '#E6BE94', 4)),
  );
  const fountain = melt(
    stroke('M0 -70Q-4 -140 -26 -124Q-48 -104 -52 -34M0 -70Q4 -140 26 -124Q48 -104 52 -34', 7, '#9FDAF4'),
    block(0, 20, 16, 50, '#DDD9E4'),
    fill('M-36 -78H36Q30 -56 0 -56T-36 -78Z', '#E9E5EE'),
    block(0, 0, 136, 30, '#DDD9E4', 4),
    block(0, 26, 150, 10, '#EFECF3', 5),
  );
  return [
    ...skyline(land, 230, '#DBECF7'),
    ...spread(land, 110, () => roundTree(150, FAR_GREEN)),
    ...repeated(land, 56, () => block(0, -4, 72, 50, '#B4DEAC', 22)),
    ...lawn(land),
    stroke(`M${land.left} 0Q0 40 ${land.right} 0`, -land.bottom * 0.3, '#F5EBCD').at(0, land.bottom * 0.45),
    ...flanking(
      land,
      44,
      melt(roundTree(320).at(-40, 0), bench.at(12, -6)),
      fountain.scale(1.15).at(-6, -6),
      roundTree(250, '#F8CFDA'),
      melt(streetLight(), shrub(90, DEEP_GREEN, 'white')),
    ).map((part) => part.at(0, -12)),
    bough(land, DEEP_GREEN),
    ...flowerCorners(land),
  ];
});

export const playground = outdoors(timesAndAutumn, 'puffs', (land) => {
  const slide = melt(
    stroke('M-34 0V-190M30 0V-190M-34 -28H30M-34 -58H30M-34 -88H30', 8, '#A9CBEA'),
    block(-2, 112, 76, 36, '#FBE09A', 5),
    fill('M-50 -190L-2 -232L46 -190Z', '#F2A9A2', 8),
    stroke('M36 -118C76 -116 76 -12 132 -10', 16, '#8CC0E6'),
  );
  const swing = melt(
    stroke('M-22 -176V-46M22 -176V-46', 3, '#B9B4C6'),
    block(0, 38, 60, 10, '#F2A9A2', 5),
    stroke('M-82 0L-60 -178L-44 0M82 0L60 -178L44 0', 8, '#9FD3C6'),
    block(0, 172, 144, 12, '#FBD68A', 6),
  );
  const dome = stroke('M-84 0A84 100 0 0 1 84 0M-36 0Q-36 -80 0 -100Q36 -80 36 0M-78 -36H78M-58 -70H58', 6, '#CDB9EA');
  return [
    ...spread(land, 150, () => roundTree(200, FAR_GREEN)),
    ...pickets(land, 56, '#FFF6E2'),
    ...lawn(land),
    blob(0, land.bottom * 0.56, land.width * 1.25, -land.bottom * 0.8, '#FBEBC6'),
    ...flanking(land, 36, slide, swing, dome, roundTree(260)).map((part) => part.at(0, -18)),
    ...bunting(land),
    ...corners(land, shrub(100, GREEN, 'white').at(10, -8)),
  ];
});

export const raceTrack = outdoors(timesOfDay, 'puffs', (land) => {
  const depth = -land.bottom;
  const finish = land.right - 60 / land.zoom;
  const crowd = (y: number, row: number) => [
    ...repeated(land, 30, (i) =>
      melt(
        block(0, -8, 22, 20, cycle(FRONTS, i * 5 + row), 8),
        dot(0, 18, 15, cycle(['#F3D9C8', '#DFC0A8'] as const, i + row)),
      ).at(row * 11, y),
    ),
    band(land, y - 12, 13, '#C9D6E8'),
  ];
  return [
    band(land, 0, 200, '#E3EBF5'),
    ...[134, 96, 58].flatMap(crowd),
    ...repeated(land, 240, (i) =>
      melt(
        block(120, 0, 7, 270, '#C2CDE0'),
        fill('M123 -270L164 -257L123 -244Z', cycle(['#F2A9A2', '#FBD68A', '#9FD3C6'] as const, i)),
      ),
    ),
    ...repeated(land, 40, (i) => block(0, 188, 40, 36, i % 2 ? 'white' : '#F5B9B0', 12)),
    ...repeated(land, 120, (i) => block(0, 10, 116, 36, cycle(FRONTS, i), 4)),
    band(land, 0, 12, '#BFE59C'),
    below(land, '#F8CDB2', '#F4BE9E'),
    ...steps(0, 5).map((lane) => band(land, -(lane * (depth - 5)) / 4 - 5, 5, '#FFF3EA')),
    chequers(40, depth, '#A59CB0').at(finish, -depth / 2),
  ];
});

export const brickYard = outdoors(timesAndAutumn, 'wisps', (land) => {
  const height = Math.max(60, land.top - 110);
  const vine = (length: number) =>
    melt(...steps(0, length, 17).map((y, i) => blob(i % 2 ? 9 : -9, -y, 25, 17, i % 3 ? DEEP_GREEN : GREEN)));
  const ivy = melt(vine(170).at(-14, 0), vine(100).at(24, 0), vine(50).at(58, 0), shrub(120).at(18, -8)).at(0, height);
  return [
    ...spread(land, 200, () => shrub(170, FAR_GREEN)).map((crown) => crown.at(0, height)),
    bricks(land.width, height, '#F3C9B2', '#FAE6D6').at(0, height / 2),
    band(land, height, 16, '#EDE3DC'),
    band(land, height - 6, 6, '#E3B79F'),
    below(land, '#EDE8E4', '#DFD9DA'),
    band(land, -8, 8, '#D5CCCC'),
    ...strewn(land, land.bottom, -40, 150, () => paving('#DDD6D7')),
    ...flanking(
      land,
      24,
      melt(ivy, fronds(44, GREEN).at(0, -6)),
      melt(ivy.flip().at(26, 0), shrub(100, GREEN, 'white').at(0, -10)),
    ),
  ];
});
