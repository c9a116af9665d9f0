/** Places by, on and under water. */

import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, lighter, mix } from '../palette';
import { fill, poly, shade, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { GLASS, outdoors, timesAndAutumn, timesOfDay } from './daylight';
import {
  above,
  arch,
  band,
  below,
  blob,
  block,
  coloured,
  corners,
  flanking,
  type Land,
  repeated,
  ridge,
  scallops,
  spread,
  strewn,
} from './land';
import { crag, DEEP_GREEN, FAR_GREEN, fir, fronds, GREEN, lawn, palm, reeds, roundTree, shrub } from './plants';

/**
 * Call it inside an arrow function when passing it to `strewn`, which hands its callback an index;
 * given directly, that index would arrive as the colour.
 */
const ripple = (colour: Colour = '#DDF5FD') => stroke('M-20 0q10 7 20 0q10 7 20 0', 3.5, colour);

/**
 * The tower narrows from a half width of 19 at height 20 to 12 at height 116, and the corners of
 * the coloured bands follow that slope: at 62 it is 19 - 42 × 7 / 96, about 16. Changing the taper
 * means working out the bands again.
 */
const lighthouse = (): Art =>
  melt(
    fill('M-19 -20L-12 -116H12L19 -20Z', '#FBEBDD'),
    fill('M-17.5 -42L-16 -62H16L17.5 -42ZM-14.6 -82L-13.2 -100H13.2L14.6 -82Z', '#F2A9A2'),
    block(0, 116, 20, 18, GLASS),
    block(0, 113, 34, 5, '#F2A9A2', 2),
    arch(0, 133, 26, 14, '#F2A9A2'),
    crag(100, '#C9CFDC').scale(1.2, 0.5),
  );

/**
 * The mound crests at 22, half the height of its control point. The palm is placed at 14 and drawn
 * first, so the sand covers its foot.
 */
const island = (): Art => melt(palm(84).at(-8, 14), fill('M-70 0Q0 -44 70 0Z', '#F5E3B8'));

export const river = outdoors(timesAndAutumn, 'puffs', (land) => {
  // Half the river's width shrinks as the zoom grows: 95 at zoom 1, 47.5 at zoom 2. `depth` is
  // positive because `land.bottom` is negative.
  const [half, depth] = [95 / land.zoom, -land.bottom];
  // The river winds in the distance and runs straight in front, where a level crosses it.
  const course = (extra: number, colour: Colour) => {
    // Traces one bank from the horizon (`near` = 0) to the front edge (`near` = 1) in 41 points.
    // `side` is -1 or 1, and both banks share the same bend, so the river keeps its width while it
    // winds.
    const bank = (side: number) =>
      steps(0, 41).map((i): Point => {
        const near = i / 40;
        // The bend dies out at `near` = 1 / 1.7, about 0.59, and the rest runs straight.
        // `Math.max` is essential: a negative number raised to 1.5 is NaN, which would spoil the
        // outline.
        const bend = Math.sin(near * 11) * half * 0.8 * Math.max(0, 1 - near * 1.7) ** 1.5;
        // The half width grows from 0.22 of its base at the horizon to 0.22 + 0.86 = 1.08 of it in
        // front. `extra` is scaled too, so a sandy margin of 14 is about 3 wide far off and 15
        // close by.
        return [bend + side * (half + extra) * (0.22 + 0.86 * Math.sin((near * Math.PI) / 2) ** 0.8), -near * depth];
      });
    // The second bank is reversed so that the outline goes down one side and back up the other;
    // otherwise the polygon would cross itself.
    return poly([...bank(-1), ...bank(1).reverse()], colour);
  };
  // The sandy course goes under the water and shows only as a margin. Trees whose box reaches into
  // the strip from -half to half are dropped, so none stands in the river.
  return [
    ridge(land, 210, 440, '#D3E9F1'),
    ridge(land, 110, 380, FAR_GREEN),
    ...spread(land, 80, () => shrub(80, '#B7E0B2').at(0, -2)),
    ...lawn(land),
    course(14, '#F0E3BA'),
    course(0, '#A5E0F6'),
    ...[0.1, -0.25, 0.3, -0.3, 0.4].map((x, i) => ripple().at(x * half, -depth * (0.24 + i * 0.16))),
    ...flanking(
      land,
      22,
      roundTree(250).at(0, -12),
      melt(fir(230, '#8FCBA4'), fir(150, GREEN).at(-56, 0)).at(0, -12),
    ).filter(({ box }) => box.left > half || box.right < -half),
    ...corners(land, reeds(96).at(20, -4)),
  ];
});

export const pond = outdoors(timesAndAutumn, 'wisps', (land) => {
  // The pond takes 92% of the land's width up to a cap of 1100, which applies from a width of
  // about 1196.
  const [width, depth] = [Math.min(land.width * 0.92, 1100), -land.bottom];
  // The strands spread outwards from 0.6 of their final x, and `i % 3` ends them at heights 70, 88
  // and 106 so that their tips don't form a line.
  const willow = melt(
    roundTree(280, GREEN),
    ...[-92, -68, -42, 44, 70, 94].map((x, i) =>
      stroke(`M${x * 0.6} -230Q${x} -200 ${x} ${-70 - (i % 3) * 18}`, 17, i % 2 ? GREEN : '#9BD496'),
    ),
  );
  return [
    ridge(land, 130, 480, '#D2ECE2'),
    ...spread(land, 96, () => shrub(130, '#BCE2B6').at(0, -2)),
    ...lawn(land),
    ...flanking(land, 14, willow.at(0, -8), shrub(130, DEEP_GREEN, 'white').at(0, -8), roundTree(210)),
    blob(0, -depth * 0.48, width + 24, depth * 0.74 + 16, '#EDE3B8'),
    blob(0, -depth * 0.48, width, depth * 0.74, '#93D5EF'),
    blob(0, -depth * 0.5, width - 14, depth * 0.7, '#B1E5F7'),
    ...[-0.26, 0.04, 0.28].map((x, i) => ripple().at(x * width, -depth * (i % 2 ? 0.68 : 0.38))),
    reeds(110).at(width * 0.44, -depth * 0.36),
    reeds(76).at(-width * 0.46, -depth * 0.4),
    ...corners(land, fronds(70).at(10, -8)),
  ];
});

/**
 * The far scenery is raised to 102, just under the sea's upper edge at 104, so it stands on the
 * horizon. The three scallops along the shore share a spacing of 96 and must keep their order:
 * each is shallower and set higher than the one before, leaving rims of wet sand and foam.
 */
export const beach = outdoors(timesOfDay, 'wisps', (land) => [
  band(land, 0, 104, '#A3DFF5'),
  band(land, 0, 48, '#B9EBF3'),
  ...strewn(land, 22, 96, 110, () => ripple().scale(0.8)),
  ...flanking(land, 64, crag(60, '#C9D8E6').scale(1.3, 0.5), lighthouse().scale(0.8), island()).map((part) =>
    part.at(0, 102),
  ),
  below(land, '#FDEFCF', '#FAE2B4'),
  scallops(land, 12, 96, '#F3DFB6'),
  scallops(land, 6, 96, 'white').at(0, 4),
  scallops(land, 2, 96, '#B9EBF3').at(0, 10),
  ...strewn(land, land.bottom, -70, 140, () => stroke('M-16 0Q0 -6 16 0', 3, '#F1D6A2')),
  melt(palm(330), blob(0, 0, 90, 18, '#F3D7A2')).at(land.left + 8, -56),
  ...corners(land, melt(blob(0, 0, 190, 56, '#F3D7A2'), fronds(56, GREEN).at(14, 12))),
]);

/**
 * The water follows the islands and covers their feet. The front waves are scallops turned upside
 * down to make crests. Their `at(0, 4)` comes before the flip, so it ends up lowering them by 4.
 */
export const sea = outdoors(timesOfDay, 'towers', (land) => [
  ...flanking(land, 70, island(), lighthouse(), crag(90, '#C9D8E6').scale(1.3, 0.6), island().flip()),
  below(land, '#B9E9F8', '#86D2F0'),
  ...strewn(land, land.bottom + 50, -14, 100, () => ripple()),
  ...[scallops(land, 60, 70, '#C9EFFB').at(0, 4), scallops(land, 54, 70, '#7CCBEE').at(0, 4)].map((wave) =>
    wave.scale(1, -1).at(0, land.bottom - 36),
  ),
]);

/**
 * Drawn about 200 high and scaled from there, so `kelp(300)` is 1.5 times the drawing. The second
 * strand reaches only 120, or 60% of the height. Each `t` mirrors the curve before it, which makes
 * the strand sway from side to side.
 */
const kelp = (height: number, colour: Colour): Art =>
  melt(
    stroke('M0 0q-20 -34 0 -66t0 -66t0 -66', 15, colour),
    stroke('M24 0q18 -30 2 -58t2 -62', 13, lighter(colour, 0.2)),
  ).scale(height / 200);

const coral = (colour: Colour): Art =>
  stroke('M0 0V-88M0 -22Q-38 -24 -36 -66M0 -38Q32 -40 32 -78M-32 -42L-54 -48M28 -54L50 -58', 15, colour);

/** Shafts of sunlight that fade into the water's colour `low` at the horizon. */
const lightRays = (land: Land, high: Colour, low: Colour): Art[] =>
  repeated(land, 170, (i) =>
    shade(26 + (i % 2) * 30, land.top * 1.1, lighter(high, 0.4), low)
      .at(0, land.top / 2)
      .turn(12),
  );

/**
 * Kelp, coral and rocks all have some of `low` mixed in, so they take on the water's tint in each
 * scheme without colours of their own. A new scheme needs just these three colours, in the order
 * high water, low water, sand.
 */
export const underwater = coloured(
  {
    blue: ['#C2EEFA', '#8FD3EE', '#F4E6C2'],
    lagoon: ['#CFF7EC', '#93DDD3', '#FBF0D2'],
    deep: ['#6FA6DA', '#4F72B6', '#9AA3C8'],
  } as const,
  (land, [high, low, sand]) => [
    above(land, high, low),
    ...lightRays(land, high, low),
    scallops(land, 10, 80, lighter(high, 0.55)).at(0, land.top),
    ridge(land, 140, 300, mix(low, 'navy', 0.08)),
    ...spread(land, 130, () => kelp(130, mix(low, 'teal', 0.12))),
    below(land, lighter(mix(sand, low, 0.2), 0.2), sand),
    ridge(land, 26, 320, lighter(mix(sand, low, 0.2), 0.2)),
    ...strewn(land, land.bottom, -30, 130, () => ripple(mix(sand, low, 0.4))),
    ...flanking(
      land,
      26,
      melt(
        kelp(300, mix(low, 'green', 0.35)),
        coral(mix('#F7AFB8', low, 0.15)).at(34, 0),
        crag(100, mix(low, 'purple', 0.3)).at(-14, -12),
      ),
      melt(
        kelp(220, mix(low, 'green', 0.3)),
        coral(mix('#FBC898', low, 0.15))
          .scale(-0.8, 0.8)
          .at(-34, -8),
      ),
      melt(coral(mix('#D5B5EE', low, 0.15)).scale(1.3), crag(130, mix(low, 'purple', 0.22)).at(50, -10)),
    ),
    ...corners(land, fronds(80, mix(low, 'green', 0.3)).at(8, -8)),
  ],
);
