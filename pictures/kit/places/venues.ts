/** Public rooms and halls. */

import type { Art } from '../art';
import { darker, lighter, mix } from '../palette';
import { fill, poly, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { bunting } from './buildings';
import { casement, cupboard, jars, painting, pendant, planter } from './fittings';
import { cornice, floorboards, floorTiles, IVORY, indoors, panelling, STEEL, WOOD, wallTiles } from './interior';
import { above, arch, band, blob, block, coloured, dot, flanking, repeated, scallops } from './land';

/**
 * Parts come back from far to near, since later ones cover earlier ones. The wall and floor must
 * stay ahead of the furniture in the list.
 */
export const restaurant = indoors('pink', (land, { trim, accent }) => {
  const chair = stroke('M-18 0V-104M-18 -46H18V0', 8, darker(WOOD, 0.06));
  // The chair is drawn with its back on the left, so the copy on the right is flipped to face the
  // table. The cloth's hem is four scallops of 29 each, running from x = 58 to 58 - 116 = -58. If
  // the count changes, the width must change with it, or the closing edge will slant.
  const table = melt(
    chair.at(-70, 0),
    chair.flip().at(70, 0),
    block(0, 0, 10, 60, WOOD),
    block(0, 0, 50, 8, WOOD, 4),
    fill('M-50 -88H50L58 -48q-14 12 -29 0q-14 12 -29 0q-14 12 -29 0q-14 12 -29 0Z', 'white', 4),
    block(0, 80, 106, 10, accent, 5),
  );
  // The inner panel leaves a frame of 8 all round: (96 - 80) / 2 at the sides and 198 - 190 below.
  // Path strings count y downwards while `at` and `block` count it upwards, so the writing at -286
  // to -222 lands inside the panel.
  const menu = melt(
    block(0, 190, 96, 124, WOOD, 6),
    block(0, 198, 80, 108, '#9DB5AE', 3),
    stroke('M-18 -286H18M-28 -262H8M22 -262H28M-28 -242H2M22 -242H28M-28 -222H10M22 -222H28', 4, '#E6F0EA'),
  );
  return [
    ...panelling(land, 120, trim),
    ...cornice(land, trim),
    ...floorTiles(land, WOOD),
    ...flanking(
      land,
      40,
      melt(casement(accent).at(0, 180), table.at(22, -8)),
      melt(menu, cupboard(150, 110, WOOD), jars(0).at(0, 117)),
      melt(painting(WOOD).at(0, 240), table),
      planter(accent),
    ).map((part) => part.at(0, -12)),
    ...repeated(land, 130, (i) => pendant(land, i % 2 ? 36 : 62, accent)),
  ];
});

export const washroom = indoors('mint', (land, { trim, accent }) => {
  const cubicle = melt(
    block(0, 0, 132, 262, darker(trim, 0.05), 4),
    block(0, 0, 108, 250, darker(trim, 0.16)),
    block(0, 22, 104, 216, lighter(accent, 0.2), 5),
    block(36, 116, 18, 8, IVORY, 4),
    melt(dot(0, 0, 44, IVORY), dot(0, 9, 11, trim), arch(0, -14, 18, 16, trim)).at(0, 190),
  );
  // The bowl comes last because it hides two joints: the tap starts at 110, just under the rim at
  // 114, and the waste pipe starts at the bowl's underside at 80.
  const basin = melt(
    block(0, 170, 96, 116, trim, 14),
    block(0, 177, 82, 102, '#F1FAFE', 9),
    stroke('M-22 -230L4 -258M-14 -208L20 -244', 5, '#D9EEF9'),
    stroke('M0 -110V-138H-16M0 -80V-44H18V-60', 7, STEEL),
    fill('M-52 -114H52Q48 -80 18 -80H-18Q-48 -80 -52 -114Z', 'white', 4),
  );
  // The paired cubicles stand 128 apart but are 132 wide, so their frames overlap by 4 and read as
  // one shared post.
  return [
    ...wallTiles(land, 4, trim),
    ...cornice(land, trim),
    ...floorTiles(land, STEEL),
    ...flanking(land, 52, cubicle.at(0, -10), basin, melt(cubicle.at(-64, -10), cubicle.at(64, -10)), basin),
    ...flanking(land, 150, pendant(land, 40, accent)),
  ];
});

export const gym = indoors('blue', (land, { trim, accent }) => {
  // The rungs sit at 30, 60 and so on up to 270. The next would be 300, past the limit of 290,
  // which leaves the posts standing 20 above the top rung.
  const wallBars = stroke(
    `M-48 0V-290M48 0V-290${steps(30, 290, 30)
      .map((y) => `M-48 ${-y}H48`)
      .join('')}`,
    8,
    WOOD,
  );
  const mats = melt(
    ...[accent, trim, accent].map((colour, i) => block((i % 2) * 8, i * 22, 140, 21, darker(colour, 0.04), 8)),
  );
  const scoreboard = melt(
    block(0, 200, 116, 76, '#A9B4CC', 8),
    ...[-26, 26].map((x) => ring(26, 42, 6, '#FBEBB0', 8).at(x, 238)),
  );
  const paint = '#FFF8EA';
  // `land.bottom` is negative, so this is a positive distance that can go straight into path
  // strings, where y grows downwards.
  const depth = -land.bottom;
  // The windows never sink below 286, which keeps them above the wall bars: those are 290 tall and
  // are lowered by 8, to 282. On the floor, the centre ring lies at 0.54 of the depth, midway
  // between the lines at 0.16 and 0.92. It is drawn as two half arcs because a single arc that
  // ends where it starts draws nothing.
  return [
    band(land, 0, 110, trim),
    band(land, 116, 10, accent),
    ...repeated(land, 130, () =>
      melt(block(0, 0, 108, 60, IVORY, 5), ...[-25, 25].map((x) => block(x, 7, 44, 46, '#C9EAFB', 2))).at(
        0,
        Math.max(286, land.top - 140),
      ),
    ),
    ...bunting(land),
    ...floorboards(land, '#F5D9A8'),
    stroke(
      `M${land.left} ${depth * 0.16}H${land.right}M${land.left} ${depth * 0.92}H${land.right}M0 ${depth * 0.16}V${depth * 0.92}M-110 ${depth * 0.54}a110 ${depth * 0.2} 0 1 0 220 0a110 ${depth * 0.2} 0 1 0 -220 0`,
      5,
      paint,
    ),
    ...flanking(
      land,
      46,
      wallBars,
      melt(scoreboard.at(-20, -16), mats),
      melt(wallBars.at(-48, 0), wallBars.at(48, 0)),
      mats,
    ).map((part) => part.at(0, -8)),
  ];
});

export const stage = coloured(
  { red: ['#E9908F', '#F3E2EE'], blue: ['#8AAADF', '#E4ECFA'], purple: ['#B596D9', '#F7E8F0'] } as const,
  (land, [velvet, cloth]) => {
    const { top, left, right } = land;
    const gold = '#F6DA92';
    // Drawn for the left side, with x = 0 on the edge of the picture; the right side uses a
    // flipped copy. The cloth is narrowest at 0.32 of the height, and the tie is centred there:
    // with a top of 500 it covers 153 to 167.
    const drape = melt(
      fill(`M0 ${-top}H116Q110 ${-top * 0.55} 44 ${-top * 0.32}Q74 ${-top * 0.14} 72 22Q36 32 0 22Z`, velvet),
      stroke(
        `M80 ${-top}Q76 ${-top * 0.58} 28 ${-top * 0.33}Q48 ${-top * 0.14} 46 16M38 ${-top}Q38 ${-top * 0.6} 12 ${-top * 0.33}L18 16`,
        7,
        darker(velvet, 0.1),
      ),
      block(20, top * 0.32 - 7, 60, 14, gold, 7),
    );
    // Keeps a copy as long as some of it shows between the left and right edges. Beams and light
    // pools both go through here with the same spacing, so each pool stays under its beam.
    const spotlit = (part: Art) =>
      repeated(land, 560 / land.zoom, () => part).filter(({ box }) => box.right > left && box.left < right);
    const beam = poly(
      [
        [-14, top],
        [14, top],
        [170, 0],
        [-170, 0],
      ],
      lighter(cloth, 0.55),
    );
    // The pools must follow the floorboards or the floor would hide them. The two valances share a
    // spacing of 104, and the upper one is 8 shorter, so a gold fringe shows beneath the velvet.
    // They come after the drapes to cover their upper ends.
    return [
      above(land, mix(cloth, velvet, 0.4), cloth),
      ...repeated(land, 46, () => block(0, 0, 5, top, mix(cloth, velvet, 0.26))),
      ...spotlit(beam),
      ...floorboards(land),
      ...spotlit(blob(0, land.bottom * 0.42, 420, Math.min(190, -land.bottom * 0.5), '#FCEFD4')),
      drape.at(left, 0),
      drape.flip().at(right, 0),
      scallops(land, 42, 104, gold).at(0, top),
      scallops(land, 34, 104, darker(velvet, 0.06)).at(0, top),
      band(land, land.bottom, 22, darker(WOOD, 0.14)),
      ...repeated(land, 90, () =>
        melt(dot(0, land.bottom + 28, 24, '#FFF8D2'), arch(0, land.bottom + 12, 34, 20, gold)),
      ),
    ];
  },
);

export const palace = coloured(
  {
    red: ['#E9968A', '#FDE9D2', '#8CC7B8'],
    jade: ['#93CBB2', '#F3F5DC', '#EBA99A'],
    marble: ['#D5CDE8', '#F6F1FA', '#A5BCE6'],
  } as const,
  (land, [lacquer, wall, frieze]) => {
    const { top, bottom } = land;
    const gold = '#F5D587';
    const pillar = melt(
      block(0, -16, 46, top + 16, lacquer),
      block(-10, -16, 8, top + 16, lighter(lacquer, 0.22)),
      block(0, -26, 68, 26, IVORY, 8),
      block(0, 0, 52, 10, gold, 3),
      fill('M-70 0H70Q60 26 26 34H-26Q-60 26 -70 0Z', gold).at(0, top - 52),
    );
    // After scaling, the cord reaches 54 × 0.85, about 46, above the lantern's centre, which is
    // top - 50. The beam drawn later starts at top - 52 and hides the cord's end.
    const lantern = melt(
      block(0, -86, 3, 140, gold),
      block(0, -28, 26, 56, gold, 3),
      blob(0, 0, 56, 46, lacquer),
      blob(0, 0, 26, 46, lighter(lacquer, 0.22)),
      block(0, -92, 8, 44, lacquer, 3),
    )
      .scale(0.85)
      .at(0, top - 96);
    const tracery = mix(wall, gold, 0.55);
    const lattice = melt(
      block(0, 120, 110, 180, lighter(wall, 0.55), 6),
      ring(110, 180, 5, tracery, 6).at(0, 210),
      ring(58, 58, 4, tracery).at(0, 210),
      stroke('M0 -124V-180M0 -240V-296M-52 -210H-30M30 -210H52', 4, tracery),
    );
    // The front edge is 1.7 times as wide as the back one, for perspective. Calling it with 92 and
    // then 84 leaves a border that widens from 8 at the back to 13.6 in front.
    const carpet = (half: number) =>
      [
        [-half, 0],
        [half, 0],
        [half * 1.7, bottom],
        [-half * 1.7, bottom],
      ] as const;
    // The frieze is 7 lower in height than the gold beam and ends at the same top, so a gold strip
    // of 7 stays visible under it.
    return [
      above(land, wall, wall),
      ...repeated(land, 132, () => lattice),
      ...panelling(land, 84, mix(wall, lacquer, 0.25)),
      ...floorTiles(land, '#EDCFA0'),
      poly(carpet(92), gold),
      poly(carpet(84), lighter(lacquer, 0.45)),
      ...flanking(land, 26, melt(lantern.at(76, 0), pillar), melt(lantern.at(-76, 0), pillar)),
      band(land, top - 52, 52, gold),
      band(land, top - 45, 45, frieze),
      ...repeated(land, 56, () => stroke('M-18 10V-10H16V10H-4V0H5', 3.5, lighter(frieze, 0.55)).at(0, top - 23)),
    ];
  },
);
