/** Places in the green countryside. */

import type { Art } from '../art';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { barn, cottage, FRONTS, pickets, windmill } from './buildings';
import { outdoors, timesAndAutumn } from './daylight';
import { band, blob, block, corners, cycle, dot, flanking, repeated, ridge, spread } from './land';
import {
  bough,
  DEEP_GREEN,
  FAR_GREEN,
  fir,
  flowerCorners,
  fronds,
  GREEN,
  lawn,
  PETALS,
  roundTree,
  shrub,
} from './plants';

/**
 * The scenery is listed from back to front, since later pieces are painted over earlier ones. Its
 * colours are those of daylight, and `outdoors` passes each through the tone of the chosen light.
 * In autumn '#C3E6B2' has a greenness of 230 - 195 = 35, which reaches the cap of 0.9 and makes
 * the near ridge almost wholly golden.
 */
export const meadow = outdoors(timesAndAutumn, 'puffs', (land) => [
  ridge(land, 120, 460, '#D2ECE2'),
  ...spread(land, 120, (i) => roundTree(cycle([70, 52, 84], i), '#B9E1BE').at(0, 16)),
  ridge(land, 56, 380, '#C3E6B2'),
  ...lawn(land),
  ...flanking(
    land,
    16,
    melt(roundTree(290), shrub(110, GREEN, 'white').at(44, -4)).at(0, -14),
    melt(shrub(100, GREEN).at(-52, 0), shrub(140, DEEP_GREEN, '#FBC4D2')).at(0, -12),
    melt(roundTree(170, GREEN).at(70, 6), roundTree(230)).at(0, -12),
    shrub(120, GREEN, '#FFE99E').at(0, -10),
  ),
  ...flowerCorners(land),
]);

export const hills = outdoors(timesAndAutumn, 'towers', (land) => {
  // Heights in `at` count upwards, those in a path downwards. The part is painted before the hill
  // and stands 8 below its crest, so the hill hides its foot: at height 64 it stands at 56.
  const knoll = (height: number, part: Art) =>
    melt(part.at(0, height - 8), fill(`M-230 1C-110 1 -90 ${-height} 0 ${-height}S110 1 230 1Z`, '#B5E0AA'));
  // The smaller fir is set 8 lower because a knoll 64 high has already fallen by about 6 at 42
  // from its middle.
  const firs = melt(fir(100, '#9FD4B2'), fir(76, '#A9D8BC').at(-42, -8));
  return [
    ridge(land, 250, 330, '#CDE7EE'),
    ridge(land, 165, 420, FAR_GREEN),
    ...flanking(
      land,
      64,
      knoll(64, firs),
      knoll(104, windmill().scale(0.7)),
      knoll(76, cottage('paper', '#EDB7A6').scale(0.45)),
    ),
    ridge(land, 44, 340, '#C9EAB0'),
    ...lawn(land),
    ...flanking(land, 8, shrub(120).at(0, -10), shrub(90, GREEN, 'white').at(0, -8)),
    ...corners(land, fronds(64).at(10, -6)),
  ];
});

export const forest = outdoors(timesAndAutumn, 'puffs', (land) => {
  // The trunk grows with `land.top`, and the branch is measured down from there: with a top of 600
  // it leaves the trunk at 430 and ends at 570.
  const giant = melt(
    fill(`M-58 22Q-28 0 -28 -80L-24 ${-land.top}H24L28 -80Q28 0 60 22Q20 26 8 12Q-14 28 -58 22Z`, '#C7A283'),
    stroke('M10 170Q70 140 92 30', 17, '#C7A283').at(0, land.top),
    stroke('M-8 -30V-96M12 -124V-170M-10 -226V-290', 4, '#B89274'),
  );
  // The first band covers the sky, so green shows between the trunks. Three offsets against four
  // widths repeat after twelve trunks. The leaves are lifted to the top after the giants, to hide
  // the ends of their trunks; the paler ones reach 101 below the top, the deep ones 59.
  return [
    band(land, 0, land.top, '#E4F4DC'),
    ...repeated(land, 74, (i) => block(cycle([0, 16, -12], i), 0, cycle([16, 26, 12, 20], i), land.top, '#D3EAD0')),
    ...spread(land, 110, () => fir(200, '#BFE2C2')),
    ...spread(land, 90, () => shrub(130, '#B4DEAC').at(0, -4)),
    ...lawn(land),
    ...flanking(land, 18, melt(giant, blob(14, 196, 20, 32, '#A6826A')), giant.flip()),
    ...spread(land, 96, () => dot(0, 0, 170, GREEN)).map((leaves) => leaves.at(0, land.top - 16)),
    ...spread(land, 84, () => dot(0, 0, 130, DEEP_GREEN)).map((leaves) => leaves.at(0, land.top + 6)),
    ...flanking(land, 44, fronds(76).at(0, -26), shrub(100, DEEP_GREEN, '#F6B0A6').at(0, -28)),
    ...corners(land, fronds(104, '#7CC18A').at(4, -10)),
  ];
});

export const farm = outdoors(timesAndAutumn, 'towers', (land) => {
  const haystack = melt(
    fill('M-50 0Q-50 -84 0 -88Q50 -84 50 0Z', '#F5DA92'),
    stroke('M-22 -56L-28 -36M4 -70V-52M24 -50L28 -30', 3, '#E6C377'),
  );
  // The field '#F5EABB' has more red than green, so autumn leaves it as it is. Posts run from -6
  // to 42, past the upper rail, which ends at 31.
  return [
    ridge(land, 150, 520, FAR_GREEN),
    ridge(land, 100, 430, '#F5EABB'),
    ridge(land, 52, 560, '#C3E6B2'),
    ...flanking(
      land,
      56,
      barn(),
      melt(windmill().scale(1.2), haystack.scale(0.7).at(-64, 0)),
      roundTree(220),
      cottage('paper', '#E9AE9E'),
      haystack,
    ),
    ...lawn(land),
    ...[6, 24].map((y) => band(land, y, 7, '#EAD0A8')),
    ...repeated(land, 72, () => block(36, -6, 11, 48, '#DFBF94', 4)),
    ...corners(land, melt(fronds(86, '#EED48C').at(4, -8), fronds(56, GREEN).at(36, -10))),
  ];
});

/**
 * Petals are turned round the origin before they move up to the head; the other order would swing
 * them round the foot of the stem. The head keeps its size at any height.
 */
const sunflower = (height: number): Art =>
  melt(
    block(0, 0, 5, height, DEEP_GREEN),
    ...[-1, 1].map((side) => blob(side * 14, height * (0.55 + side * 0.08), 28, 13, DEEP_GREEN)),
    ...steps(0, 360, 40).map((angle) => blob(0, 18, 13, 20, '#FBDF8A').turn(angle).at(0, height)),
    dot(0, height, 23, '#CFA57E'),
  );

export const garden = outdoors(timesAndAutumn, 'wisps', (land) => {
  // Leaves lie 56 from the middle of the arc, whose radius is 54. The end of 130 lets in the last
  // angle, 120, so foliage hangs a little below the arc on both sides.
  const roseArch = melt(
    stroke('M-54 0V-160A54 54 0 0 1 54 -160V0', 12, 'white'),
    ...steps(-120, 130, 24).map((angle, i) =>
      melt(dot(0, 56, 34, i % 2 ? GREEN : DEEP_GREEN), dot(3, cycle([50, 62], i), 12, '#F8B9C8'))
        .turn(angle)
        .at(0, 160),
    ),
  );
  return [
    ...spread(land, 190, () => roundTree(230, FAR_GREEN)),
    ...spread(land, 84, () => shrub(190, '#B7E0B2')),
    ...lawn(land),
    ...pickets(land, 78, '#FFFDF6'),
    ...flanking(land, 40, roseArch, melt(sunflower(190), sunflower(136).at(-42, 0)), roundTree(270, '#F8CFDA')),
    ...spread(land, 78, (i) => shrub(66, i % 2 ? GREEN : '#9BD496', cycle(PETALS, i)).at(0, -10)),
    bough(land, GREEN, '#FBD0DA').flip(),
    ...flowerCorners(land),
  ];
});

export const village = outdoors(timesAndAutumn, 'puffs', (land) => {
  const home = (i: number) =>
    cottage(cycle(['#FFF3DD', ...FRONTS], i), cycle(['#E9A999', '#A9BEDB', '#E3C185'] as const, i));
  // The band covers the feet of the distant homes, which are raised by 26. `land.bottom` is
  // negative, hence the minus in the height of the path: at -200 it is 124 high around -110.
  return [
    ridge(land, 240, 520, '#D3E9F1'),
    ridge(land, 150, 440, FAR_GREEN),
    ...spread(land, 118, (i) => melt(home(i).scale(0.42), roundTree(64, GREEN).at(46, 0)).at(0, 26)),
    ridge(land, 44, 700, '#C3E6B2'),
    band(land, 0, 30, '#C3E6B2'),
    ...lawn(land),
    blob(0, land.bottom * 0.55, land.width * 1.5, -land.bottom * 0.62, '#F3E8C4'),
    ...flanking(
      land,
      36,
      ...steps(0, 5).map((i) =>
        melt(
          roundTree(250).at(i % 2 ? 44 : -44, 0),
          home(i).scale(1.2),
          shrub(60, GREEN, 'white').at(i % 2 ? -80 : 80, -3),
        ).at(0, -10),
      ),
    ),
    ...flowerCorners(land),
  ];
});
