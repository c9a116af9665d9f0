/** Wild places: dry, cold and rocky ones. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { cottage } from './buildings';
import { outdoors, timesAndAutumn, timesOfDay } from './daylight';
import {
  above,
  arch,
  band,
  below,
  blob,
  block,
  coloured,
  corners,
  cycle,
  flanking,
  ridge,
  spread,
  strewn,
} from './land';
import { crag, FAR_GREEN, fir, fronds, GREEN, shrub, TRUNK, tufts } from './plants';

/**
 * Drawn 200 high and 340 wide, then scaled, so a height of 250 gives a width of 425. The snow
 * cap's outer corners lie on the slopes: at height 133 the flank is 16 + 57 × 154 / 190, about 62,
 * from the middle. Move the slopes and the cap must follow.
 */
const mountain = (height: number, colour: Colour): Art =>
  melt(
    fill('M-170 0L-16 -190Q0 -208 16 -190L170 0Z', colour),
    fill('M8 -197L16 -190L170 0H50L14 -90L28 -132Z', darker(colour, 0.04)),
    fill('M-62 -133L-16 -190Q0 -208 16 -190L62 -133L32 -144L14 -122L-10 -146L-32 -124Z', '#FBFDFF'),
  ).scale(height / 200);

/**
 * The arms start at x = 0 and are drawn before the stem, which hides where they join. The sand
 * patch comes last and covers the foot.
 */
const cactus = (height: number): Art =>
  melt(
    stroke('M0 -66H-24Q-40 -66 -40 -84V-118M0 -92H24Q40 -92 40 -110V-140', 22, '#A3CF9F'),
    arch(0, 0, 36, 184, '#A3CF9F'),
    stroke('M-7 -14V-162M7 -14V-150M-40 -90V-116M40 -114V-138', 3, '#BFE0B4'),
    blob(0, 0, 84, 14, '#F3D7A2'),
  ).scale(height / 184);

export const desert = outdoors(timesOfDay, 'wisps', (land) => {
  const mesa = melt(
    fill('M-110 0L-72 -70L-62 -160H40L50 -104H76L88 -60L120 0Z', '#F2CDB4', 10),
    stroke('M-58 -136H36M-62 -84H70', 7, '#F7DCC6'),
  );
  // The two ridges cover the feet of the mesas. The smallest mesa is 160 × 0.7 = 112 high, so its
  // top still clears the far ridge of 96. A negative x scale mirrors a mesa as it shrinks it.
  return [
    ...flanking(land, 60, mesa.scale(-0.8, 0.9), mesa.scale(1.15), mesa.scale(0.7)),
    ridge(land, 96, 520, '#F9E2BC'),
    ridge(land, 52, 400, '#F5D7A4'),
    below(land, '#FDEDC8', '#FADFAC'),
    ...strewn(land, land.bottom, -30, 130, () => stroke('M-30 0q15 -8 30 0t30 0', 3, '#F2D5A0')),
    ...flanking(land, 36, cactus(210).at(0, -20), cactus(110).flip().at(0, -14), crag(110, '#E9C3A2').at(0, -10)),
    ...corners(land, fronds(62, '#B9D3A0').at(12, -6)),
  ];
});

export const savannah = outdoors(timesOfDay, 'wisps', (land) => {
  // Takes its colours as arguments so that one drawing serves both distances: pale at 0.3 of its
  // size on the horizon, stronger at 1.2 in front. The three boughs end inside the leaf blobs,
  // which are drawn after them and hide the tips.
  const acacia = (leaves: Colour, trunk: Colour) =>
    melt(
      stroke('M0 0Q6 -80 -4 -120L-56 -204M-2 -110Q30 -150 62 -186M-4 -120L8 -220', 12, trunk),
      blob(62, 192, 130, 34, leaves),
      blob(-52, 210, 140, 38, leaves),
      blob(8, 232, 170, 46, lighter(leaves, 0.15)),
    );
  return [
    ...flanking(land, 130, blob(0, 0, 420, 130, '#E3E4E0'), mountain(210, '#D9DDEE').scale(1.5, 1)),
    ridge(land, 50, 520, '#EBE5B6'),
    ...spread(land, 170, () => acacia('#CFDCA6', '#DCCBA8').scale(0.3)),
    below(land, '#F8EDBC', '#F0DC9A'),
    ...tufts(land, '#E2CB82'),
    ...flanking(
      land,
      22,
      acacia('#B2CE86', TRUNK).scale(1.2).at(0, -14),
      melt(crag(130, '#DEC7A8'), fronds(56, '#DCCB80').at(-60, 0)).at(0, -14),
    ),
    ...corners(land, melt(fronds(96, '#DEC676').at(4, -8), fronds(60, '#CFCB7E').at(40, -8))),
  ];
});

export const snow = outdoors(timesOfDay, 'wisps', (land) => {
  const snowyFir = (height: number) => fir(height, '#9CCBBE', '#FBFDFF');
  // `cycle` repeats the heights, so the fourth mountain is 250 again. The snowflakes measure 4, 5
  // or 6 and start at 180. They come after the trees so that they fall in front of them. In the
  // corners, the white heap is smaller than the blue one below it, which leaves a shaded rim.
  return [
    ...spread(land, 230, (i) => mountain(cycle([250, 190, 220], i), '#CFE0F3')),
    ...spread(land, 84, () => fir(84, '#C2DDE2', '#EEF6FC').at(0, 10)),
    ridge(land, 52, 420, '#E8F2FB'),
    below(land, '#FBFDFF', '#EDF5FC'),
    ...strewn(land, land.bottom, -40, 160, () => stroke('M-34 0Q0 -12 34 0', 4, '#DFECF8')),
    ...flanking(
      land,
      26,
      melt(snowyFir(270), snowyFir(150).at(56, -6)),
      melt(snowyFir(220).at(30, 0), cottage('#E3C3A4', '#F4F9FE').scale(0.75).at(-22, 0)),
      snowyFir(200),
    ).map((part) => part.at(0, -14)),
    ...strewn(land, 180, land.top, 84, (i) => blob(0, 0, 4 + (i % 3), 4 + (i % 3), 'white')),
    ...corners(land, melt(blob(0, 0, 220, 84, '#DCEAF7'), blob(-6, -6, 200, 76, 'white'))),
  ];
});

export const gorge = outdoors(timesAndAutumn, 'wisps', (land) => {
  // The gap between the cliffs is centred on x = 0 and is 170 / zoom wide, so `brink` is the lip
  // of the left cliff.
  const [brink, depth] = [-85 / land.zoom, -land.bottom];
  const reach = brink - land.left;
  // Built with its lip at x = 0 and the land's left edge at x = -reach, then moved to the brink as
  // a whole. The grass block runs from -reach - 20 to exactly 0, which puts its rounded outer
  // corner outside the picture. The rock face slopes back from -4 at the top to -36 at the bottom,
  // so the gorge widens as it goes down.
  const cliff = melt(
    fill(
      `M${-reach} 0H-4L-14 ${depth * 0.22}L-5 ${depth * 0.36}L-26 ${depth * 0.58}L-16 ${depth * 0.76}L-36 ${depth}H${-reach}Z`,
      '#CDAE94',
    ),
    fill(
      `M${-reach} 0H-26L-38 ${depth * 0.24}L-26 ${depth * 0.38}L-52 ${depth * 0.6}L-40 ${depth * 0.78}L-62 ${depth}H${-reach}Z`,
      '#E6CBAC',
    ),
    ...steps(64, depth, 56).map((y, i) =>
      stroke(`M${-76 - (i % 2) * 30} ${y}H${-reach}`, 5, '#DBBD9C', { dash: [70, 34, 24, 40] }),
    ),
    block(-reach / 2 - 10, -22, reach + 20, 22, '#B5E096', 10),
    ...steps(18, reach + 30, 34).map((x) => blob(-x, -20, 36, 22, '#B5E096')),
  ).at(brink, 0);
  // Trees that reach into the gap are filtered out, as they would hang over it. The cliffs follow
  // the trees so that the grass covers their feet. Flipping mirrors the placed cliff about x = 0,
  // so it reaches the right edge only if the land extends equally far both ways.
  return [
    ...spread(land, 250, (i) => mountain(cycle([240, 180], i), '#D3E4F2')),
    ridge(land, 70, 360, FAR_GREEN),
    below(land, FAR_GREEN, '#A5BEDA'),
    ridge(land, 44, 150, '#D9EAF6').at(0, land.bottom),
    ...flanking(land, 14, fir(220, '#8FCBA4'), melt(fir(170, '#8FCBA4'), shrub(64, GREEN).at(-36, 0))).filter(
      ({ box }) => box.right < brink || box.left > -brink,
    ),
    cliff,
    cliff.flip(),
  ];
});

export const cave = coloured(
  { violet: ['#B3A6CC', '#BDEBF2'], sandy: ['#D5B392', '#FBE5A6'], icy: ['#9CC7E6', '#F4FCFF'] } as const,
  (land, [rock, gem]) => {
    // Points downwards from its root at y = 0, ready to hang from the ceiling. Spikes that stand
    // on the ground are turned over with `scale(1, -1)`.
    const spike = (length: number, colour: Colour) =>
      fill(`M-30 0Q-12 ${length * 0.4} -4 ${length}H4Q12 ${length * 0.4} 30 0Z`, colour, 6);
    const crystal = melt(
      fill('M-10 0L-13 -48L0 -66L13 -48L10 0Z', gem),
      fill('M0 0V-66L13 -48L10 0Z', mix(gem, rock, 0.3)),
    );
    // The leaning crystals are turned about their foot at the origin, so all three spring from one
    // spot. The flattened rock comes last to cover that spot.
    const crystals = melt(
      crystal.scale(0.7).turn(-32),
      crystal.scale(0.8).turn(30),
      crystal,
      crag(70, rock).scale(1, 0.4).at(0, -6),
    );
    // Heights are shares of `land.top`, so the pillar always joins floor and ceiling, while its
    // widths stay fixed. It runs a little below y = 0 to stand on the floor rather than on its far
    // edge.
    const pillar = fill(
      `M-84 22Q-30 -20 -26 ${-land.top * 0.45}Q-30 ${-land.top * 0.8} -100 ${-land.top}H100Q36 ${-land.top * 0.8} 28 ${-land.top * 0.5}Q30 -20 84 22Q0 34 -84 22Z`,
      rock,
    );
    // Nearer layers are darker: the rock is lightened by about half at the back, by 0.3 for the
    // standing spikes, and darkened by 0.06 at the ceiling. The hanging spikes have their roots at
    // top - 10, inside the band of 20 that is drawn over them.
    return [
      above(land, lighter(rock, 0.2), lighter(rock, 0.4)),
      ...spread(land, 420, () =>
        melt(arch(0, 0, 360, 350, lighter(rock, 0.45)), arch(10, 0, 250, 260, lighter(rock, 0.56))),
      ),
      ...spread(land, 96, (i) => spike(cycle([70, 36, 104, 50], i), lighter(rock, 0.3)).scale(1, -1)),
      below(land, lighter(rock, 0.62), lighter(rock, 0.42)),
      ...strewn(land, land.bottom, -40, 150, () => stroke('M-24 0H0L10 6H28', 3, lighter(rock, 0.34))),
      ...flanking(land, 0, melt(pillar, crystals.at(48, -20)), melt(pillar.flip(), crystals.scale(0.8).at(-44, -20))),
      ...spread(land, 58, (i) => spike(cycle([84, 46, 118, 60, 40], i), darker(rock, 0.06))).map((part) =>
        part.at(0, land.top - 10),
      ),
      band(land, land.top - 20, 20, darker(rock, 0.06)),
      ...corners(land, crag(130, rock).at(0, -12)),
    ];
  },
);
