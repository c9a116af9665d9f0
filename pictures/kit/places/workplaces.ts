/** Rooms where people learn and work. */
import { darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { bunting, skyline } from './buildings';
import {
  casement,
  cupboard,
  jars,
  painting,
  pendant,
  pinboard,
  planter,
  radiator,
  rug,
  shelving,
  spines,
} from './fittings';
import { cornice, floorboards, floorTiles, IVORY, indoors, panelling, STEEL, WOOD } from './interior';
import { arch, band, block, dot, flanking, repeated } from './land';

export const classroom = indoors('mint', (land, { trim, accent }) => {
  const board = melt(
    block(0, 150, 290, 190, WOOD, 8),
    block(0, 160, 270, 170, '#8FBFA8', 3),
    stroke('M-112 -304q14 -8 28 0t28 0M60 -182h50', 9, '#9CC8B3'),
    block(0, 142, 304, 10, lighter(WOOD, 0.25), 4),
  );
  const sides = flanking(
    land,
    6,
    melt(casement().at(0, 170), radiator()),
    melt(shelving(2, WOOD, spines), pinboard().scale(0.9).at(-4, 250)),
    melt(cupboard(130, 110, accent), painting(WOOD).at(0, 240)),
  );
  // Side furniture is dropped if its box reaches between -100 and 100, where the board hangs. The
  // board is 290 wide and so extends to 145 each way; it comes after the furniture and covers
  // whatever lies behind its outer parts.
  return [
    ...panelling(land, 100, trim),
    ...floorboards(land),
    ...sides.filter(({ box }) => box.right < -100 || box.left > 100).map((part) => part.at(0, -8)),
    board,
    ...bunting(land),
  ];
});

export const office = indoors('blue', (land, { trim, accent }) => {
  // `skyline` gets a copy of the land with a nearer right edge, and the room's own `land` stays as
  // it was. The blind has slats at 136, 148, 160 and 172, each 9 high, so strips of 3 show between
  // them. The middle bar comes last, in front of the blind.
  const view = melt(
    block(0, -8, 200, 196, IVORY, 5),
    block(0, 0, 184, 180, '#D3EDFB'),
    ...skyline({ ...land, right: 60 }, 120, '#B9D3EA').map((tower) => tower.scale(0.96)),
    ...steps(136, 180, 12).map((y) => block(0, y, 188, 9, 'white', 2)),
    block(0, 0, 6, 180, IVORY),
  ).at(0, 150);
  // Drawers are 47 high and 55 apart, which leaves gaps of 8, and the top one ends at 167, inside
  // the cabinet's 176. The chart's bars share a base at 244, and their x runs from -33 to 33 so
  // that they stay centred.
  const files = melt(
    block(0, 0, 92, 176, STEEL, 5),
    ...[10, 65, 120].map((y) =>
      melt(block(0, y, 76, 47, lighter(STEEL, 0.35), 3), block(0, y + 26, 28, 7, darker(STEEL, 0.1), 3)),
    ),
    block(0, 230, 110, 96, 'white', 5),
    ...[24, 44, 34, 66].map((height, i) => block(i * 22 - 33, 244, 15, height, i % 2 ? accent : trim, 2)),
  );
  // The parts stack by height: the top spans 80 to 91, the monitor's foot starts at 91 and ends at
  // 109, and the screen starts at 104 to hide the joint. Raising the desk means raising all of
  // them.
  const desk = melt(
    block(-66, 0, 9, 84, WOOD),
    cupboard(60, 80, WOOD).at(46, 0),
    block(0, 80, 168, 11, lighter(WOOD, 0.2), 4),
    block(20, 91, 12, 18, STEEL),
    block(20, 104, 78, 54, darker(STEEL, 0.1), 6),
    block(20, 110, 66, 42, '#E6F5FD', 2),
  );
  return [
    band(land, 0, 90, lighter(trim, 0.3)),
    band(land, land.top - 26, 26, IVORY),
    ...repeated(land, 190, () =>
      melt(block(0, land.top - 38, 110, 14, '#FFF8D2', 6), block(0, land.top - 29, 120, 7, STEEL, 3)),
    ),
    ...floorTiles(land, STEEL),
    ...flanking(
      land,
      44,
      melt(view.at(0, 36), desk.at(6, 0)),
      files,
      melt(view, radiator()),
      melt(cupboard(150, 100, WOOD), pinboard().at(0, 230)),
      shelving(4, STEEL, spines),
    ).map((part) => part.at(0, -10)),
  ];
});

export const clinic = indoors('mint', (land, { trim, accent }) => {
  // Six panels, 20 apart but 21 wide, overlap by 1 so that no gap shows between them. Even ones
  // are the darker tone.
  const screen = melt(
    stroke('M-66 0V-216H66V0', 6, STEEL),
    ...steps(0, 6).map((i) => block(i * 20 - 50, 34, 21, 174, lighter(accent, i % 2 ? 0.45 : 0.2), 8)),
  );
  // Row i is scaled to 1, 0.75 and 0.5, and each sign is turned a quarter more than its neighbour.
  // Scaling and turning come before `at`, because afterwards they would also move the sign's place
  // on the chart.
  const eyeChart = melt(
    block(0, 0, 76, 108, 'white', 5),
    ...[[0], [-16, 16], [-22, 0, 22]].flatMap((row, i) =>
      row.map((x, j) =>
        stroke('M9 -10H-9V10H9M-9 0H7', 4.5, '#A9B2C6')
          .scale(1 - i * 0.25)
          .turn((i + j) * 90)
          .at(x, 84 - i * 32),
      ),
    ),
  );
  const medicines = melt(cupboard(136, 96, trim), shelving(2, IVORY, jars).at(0, 100));
  return [
    band(land, 0, 110, lighter(trim, 0.3)),
    band(land, 110, 12, trim),
    band(land, land.top - 20, 20, trim),
    melt(dot(0, 0, 64, 'white'), block(0, -20, 14, 40, '#9CD3B4', 3), block(0, -7, 40, 14, '#9CD3B4', 3)).at(
      0,
      land.top - 66,
    ),
    ...floorTiles(land, trim),
    ...flanking(
      land,
      40,
      melt(screen, eyeChart.at(14, 246)),
      medicines,
      melt(casement().at(0, 180), radiator()),
      planter(accent),
    ).map((part) => part.at(0, -12)),
  ];
});

export const library = indoors('cream', (land, { trim, accent }) => {
  // Fits one shelf per 62 of height after keeping 70 free, with at least two: a top of 400 gives
  // floor(330 / 62) = 5. `first` shifts the numbers passed to `spines`, so that cases side by side
  // don't start with the same row.
  const bookcase = (first: number) =>
    shelving(Math.max(2, Math.floor((land.top - 70) / 62)), WOOD, (shelf) => spines(shelf + first));
  // The rails lean 20 to the left over a height of 280. A rung every 40 must therefore shift by
  // nearly 3, which is what `-i * 3` does to keep its ends on the rails.
  const ladder = stroke(
    `M0 0L-20 -280M40 0L20 -280${steps(1, 7)
      .map((i) => `M${-i * 3} ${-i * 40}h40`)
      .join('')}`,
    6,
    darker(WOOD, 0.16),
  );
  return [
    ...panelling(land, 100, trim),
    ...repeated(land, 420, () =>
      melt(
        arch(0, 150, 150, 220, IVORY),
        arch(0, 160, 130, 200, '#DDF1FB'),
        stroke('M0 -160V-360M-65 -226H65M-65 -292H65', 5, IVORY),
      ),
    ),
    ...cornice(land, WOOD),
    ...floorboards(land, '#EBCBA6'),
    rug(land, accent),
    ...flanking(
      land,
      34,
      melt(bookcase(0), ladder.at(6, -8)),
      bookcase(3),
      melt(bookcase(1).at(-68, 0), bookcase(7).at(68, 0)),
    ).map((part) => part.at(0, -10)),
  ];
});

export const shop = indoors('cream', (land, { trim, accent }) => {
  // Only zero or non-zero matters in `i`: it picks the colour of the contents. The round goods are
  // centred at 42, just above the rim at 40, and drawn first so that the crate's front hides their
  // lower halves.
  const crate = (i: number) =>
    melt(
      ...steps(-44, 45, 22).map((x) => dot(x, 42, 25, i ? '#F5A898' : '#BFE0A0')),
      fill('M-56 0L-62 -40H62L56 0Z', WOOD, 3),
      block(0, 12, 34, 17, IVORY, 3),
    );
  // The upper crate stands at 78, just above the board that spans 70 to 77. The back panel is
  // smaller than the block behind it, which leaves a frame of 9 at the sides and 10 at the top.
  const stand = melt(
    shelving(2, trim, (shelf) => jars(shelf + 3)).at(0, 150),
    block(0, 0, 136, 152, trim),
    block(0, 0, 118, 142, lighter(trim, 0.6)),
    block(0, 70, 130, 7, trim),
    crate(1).at(0, 78),
    crate(0),
  );
  // The awning is made of strips exactly as wide as their spacing, so they touch. A radius of 25,
  // half the width, gives each a round lower end, while the upper end rises 38 past the top of the
  // land. It comes last, in front of the lamps and shelves.
  return [
    ...panelling(land, 90, lighter(trim, 0.2)),
    ...floorTiles(land, trim),
    ...flanking(
      land,
      40,
      shelving(5, trim, jars),
      stand,
      shelving(4, accent, (shelf) => jars(shelf + 1)),
      melt(casement().at(0, 160), cupboard(170, 100, WOOD)),
    ).map((part) => part.at(0, -10)),
    ...flanking(land, 140, pendant(land, 84, trim)),
    ...repeated(land, 50, (i) => block(0, land.top - 62, 50, 100, i % 2 ? IVORY : accent, 25)),
  ];
});
