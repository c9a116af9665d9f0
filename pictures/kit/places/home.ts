/** The rooms of a home. */

import { darker, lighter, mix } from '../palette';
import { fill, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { bunting } from './buildings';
import { casement, cupboard, jars, painting, pendant, planter, radiator, rug, shelving, spines } from './fittings';
import {
  cornice,
  floorboards,
  floorTiles,
  IVORY,
  indoors,
  panelling,
  STEEL,
  stripes,
  WOOD,
  wallTiles,
} from './interior';
import { arch, band, below, blob, block, coloured, dot, flanking, repeated, scallops, strewn } from './land';
import { bricks, paving } from './surfaces';

/** An unfurnished room, for a level that brings its own furniture. */
export const room = indoors('cream', (land, scheme) => [
  ...stripes(land, scheme),
  ...repeated(land, 64, () => stroke(`M32 -130V${-land.top}`, 6, lighter(scheme.trim, 0.2), { dash: [0.1, 46] })),
  ...panelling(land, 96, lighter(scheme.trim, 0.15)),
  ...cornice(land, scheme.trim),
  ...floorboards(land),
]);

export const livingRoom = indoors('cream', (land, scheme) => {
  const { trim, accent } = scheme;
  const armchair = melt(
    ...[-44, 44].map((x) => block(x, 0, 10, 20, WOOD, 3)),
    block(0, 20, 104, 112, accent, 30),
    block(0, 14, 112, 30, darker(accent, 0.06), 8),
    block(0, 40, 88, 22, lighter(accent, 0.3), 10),
    ...[-54, 54].map((x) => block(x, 14, 26, 68, darker(accent, 0.04), 13)),
  );
  const fireplace = melt(
    bricks(150, 130, '#F0C3AC', '#F9E4D4').at(0, 65),
    arch(0, 0, 84, 92, '#C4A69E'),
    block(0, 128, 174, 14, IVORY, 4),
    painting(WOOD).at(0, 220),
  );
  return [
    ...stripes(land, scheme),
    ...cornice(land, trim),
    ...floorboards(land),
    rug(land, accent),
    ...flanking(
      land,
      44,
      melt(casement(accent).at(14, 180), armchair.at(18, -12)),
      fireplace.at(-10, 0),
      shelving(4, WOOD, spines),
      melt(casement(accent).at(0, 180), radiator()),
      planter(trim),
    ).map((part) => part.at(0, -8)),
    pendant(land, 50, accent),
  ];
});

export const bedroom = indoors('lilac', (land, { wall, trim, accent }) => {
  const star = fill('M0 -9L3 -3L9 -3L4 2L6 8L0 5L-6 8L-4 2L-9 -3L-3 -3Z', mix(wall, trim, 0.45), 2);
  const bed = melt(
    block(-10, 34, 170, 36, IVORY, 10),
    block(46, 64, 56, 26, 'white', 13),
    block(-38, 22, 124, 58, accent, 14),
    block(16, 22, 20, 58, lighter(accent, 0.5), 8),
    block(80, 0, 15, 130, WOOD, 7),
    block(-100, 0, 15, 92, WOOD, 7),
  );
  const wardrobe = melt(blob(0, 272, 120, 50, trim), cupboard(136, 270, trim));
  return [
    ...strewn(land, 40, land.top - 50, 84, () => star),
    scallops(land, 18, 44, trim).at(0, land.top),
    ...floorboards(land),
    rug(land, trim),
    ...flanking(
      land,
      26,
      wardrobe,
      melt(casement(accent).at(-30, 184), bed.at(-62, -12)),
      melt(cupboard(120, 100, WOOD), painting(accent).at(0, 200)),
      shelving(2, trim, spines),
    ).map((part) => part.at(0, -10)),
  ];
});

export const kitchen = indoors('mint', (land, { trim, accent }) => {
  const cooker = melt(
    block(0, 0, 116, 112, IVORY, 5),
    block(0, 16, 88, 56, STEEL, 8),
    block(0, 108, 120, 8, darker(STEEL, 0.1), 3),
    ...[-36, -12, 12, 36].map((x) => dot(x, 92, 11, accent)),
    block(0, 290, 46, Math.max(0, land.top - 290), lighter(STEEL, 0.3)),
    fill('M-62 -250L-24 -300H24L62 -250Z', lighter(STEEL, 0.3), 4),
    block(0, 240, 130, 12, STEEL, 4),
  );
  const sink = melt(
    casement(accent).scale(0.9).at(0, 190),
    stroke('M10 -116V-150Q10 -166 -6 -166T-22 -148', 7, STEEL),
    block(0, 72, 96, 46, 'white', 9),
  );
  const dresser = melt(jars(2).at(0, 214), block(0, 206, 130, 8, WOOD, 3), cupboard(130, 90, trim).at(0, 280));
  return [
    ...wallTiles(land, 5, lighter(trim, 0.2)),
    ...cornice(land, trim),
    ...floorTiles(land, accent),
    ...repeated(land, 124, () => cupboard(124, 108, lighter(trim, 0.1)).at(0, -4)),
    band(land, 101, 12, lighter(WOOD, 0.25)),
    ...flanking(
      land,
      54,
      cooker.at(0, -4),
      sink,
      dresser,
      melt(
        block(0, -6, 116, 260, IVORY, 14),
        block(0, 160, 116, 4, STEEL),
        stroke('M-40 -184V-216M-40 -140V-96', 6, STEEL),
      ),
    ),
    pendant(land, 56, accent),
  ];
});

export const bathroom = indoors('blue', (land, { trim, accent }) => {
  const tub = melt(
    stroke('M-20 -80V-290Q-20 -316 10 -316T38 -296', 7, STEEL),
    arch(38, 276, 44, 24, STEEL),
    ...[-56, 62].map((x) => block(x, 0, 16, 24, accent, 7)),
    fill('M-90 -88H96Q96 -14 50 -14H-44Q-90 -14 -90 -88Z', 'white'),
    stroke('M-54 -30H56', 7, lighter(trim, 0.5)),
    block(3, 82, 204, 15, trim, 7),
  );
  const basin = melt(
    blob(0, 250, 96, 124, accent),
    blob(0, 250, 80, 108, '#F1FAFE'),
    stroke('M-20 -256L6 -284M-14 -236L18 -270', 5, '#D9EEF9'),
    stroke('M0 -116V-144H-16', 7, STEEL),
    cupboard(96, 90, trim),
    fill('M-58 -122H58Q54 -88 20 -88H-20Q-54 -88 -58 -122Z', 'white', 4),
  );
  return [
    ...wallTiles(land, 5, trim),
    scallops(land, 22, 52, lighter(trim, 0.45)).at(0, land.top),
    scallops(land, 8, 52, trim).at(0, land.top),
    ...floorTiles(land, trim),
    ...flanking(
      land,
      44,
      tub.at(10, -10),
      basin,
      melt(casement().at(0, 240), radiator()),
      cupboard(100, 220, accent),
    ).map((part) => part.at(0, -10)),
  ];
});

export const cellar = coloured({ dim: '#8F89B0', dark: '#4F4A78', brown: '#A98F84' } as const, (land, stone) => {
  const timber = mix(stone, 'bark', 0.4);
  const web = stroke(
    'M0 0L96 22M0 0L70 68M0 0L22 96M44 0Q36 6 42 10Q28 16 30 29Q16 28 10 42L0 44M80 0Q68 10 76 18Q54 30 55 54Q30 54 18 76L0 80',
    2,
    lighter(stone, 0.35),
  );
  const cask = melt(
    dot(0, 52, 108, darker(timber, 0.14)),
    dot(0, 52, 90, lighter(timber, 0.1)),
    stroke('M-22 -16V-88M0 -10V-94M22 -16V-88', 2.5, timber),
  );
  const stairs = melt(
    ...steps(0, 6).map((i) =>
      melt(
        block(i * 14, i * 30, 190 - i * 28, 30, darker(stone, 0.12)),
        block(i * 14, i * 30 + 24, 196 - i * 28, 7, lighter(stone, 0.16), 2),
      ),
    ),
  );
  const doorway = melt(arch(66, 180, 76, 140, darker(timber, 0.1)), block(66, 180, 64, 5, '#F3DFA0'));
  const vent = melt(
    arch(0, 270, 84, 62, darker(stone, 0.2)),
    arch(0, 276, 70, 50, mix(stone, 'sky', 0.5)),
    stroke('M-13 -276V-324M13 -276V-324', 5, darker(stone, 0.2)),
  );
  return [
    bricks(land.width, land.top, stone, darker(stone, 0.07)).at(0, land.top / 2),
    below(land, lighter(stone, 0.1), lighter(stone, 0.22)),
    band(land, -8, 8, darker(stone, 0.14)),
    ...strewn(land, land.bottom, -40, 150, () => paving(lighter(stone, 0.11))),
    ...flanking(
      land,
      24,
      melt(vent.at(30, 0), cask.at(-50, 0), cask.at(52, 0), cask.at(0, 90)).at(-14, -10),
      melt(doorway, stairs).at(-66, -10),
      shelving(4, timber, () => block(0, 0, 90, 36, lighter(timber, 0.12), 4)).at(0, -10),
    ),
    band(land, land.top - 28, 28, timber),
    ...repeated(land, 130, () => block(65, land.top - 46, 30, 34, darker(timber, 0.14), 3)),
    web.flip().at(land.right, land.top - 28),
  ];
});

/** A table seen close: the ground is its cloth. */
export const tableTop = indoors('cream', (land, scheme) => {
  const check = lighter(scheme.accent, 0.68);
  const chairBack = melt(
    ...[-30, 0, 30].map((x) => block(x, 0, 12, 110, lighter(WOOD, 0.2))),
    ring(128, 260, 16, WOOD, 44),
  );
  return [
    ...stripes(land, scheme),
    ...bunting(land),
    ...flanking(
      land,
      30,
      melt(casement(scheme.accent).scale(1.4).at(0, 70)),
      melt(chairBack.at(-20, 0), painting(WOOD).scale(1.3).at(-14, 250)),
    ),
    below(land, IVORY, IVORY),
    ...repeated(land, 96, () => block(0, land.bottom, 48, -land.bottom, check)),
    ...steps(72, 48 - land.bottom, 96).flatMap((down) => [
      band(land, -down, 48, check),
      ...repeated(land, 96, () => block(0, -down, 48, 48, lighter(scheme.accent, 0.52))),
    ]),
    band(land, -8, 8, scheme.accent),
  ];
});
