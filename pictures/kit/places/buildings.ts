/** The pale buildings in the scenery of places. Each stands on the origin. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { GLASS } from './daylight';
import { arch, band, block, cycle, dot, type Land, noise, repeated } from './land';

export const FRONTS: readonly Colour[] = ['#F9D9C4', '#CFE2F3', '#FBEBC0', '#D3EBD9', '#F5D3DA', '#DED7F0'];

export const cottage = (walls: Colour, roof: Colour): Art =>
  melt(
    block(34, 110, 18, 46, darker(walls, 0.12), 2),
    block(0, 0, 132, 90, walls),
    block(0, 76, 132, 10, darker(walls, 0.07)),
    fill('M-76 -88L-46 -138H46L76 -88Z', roof, 8),
    stroke('M-58 -103H58M-48 -121H48', 3, lighter(roof, 0.25), { dash: [14, 9] }),
    arch(-28, 0, 32, 58, darker(roof, 0.06)),
    block(26, 28, 42, 38, lighter(roof, 0.3), 5),
    ...[17, 35].map((x) => block(x, 32, 15, 30, GLASS, 2)),
  );

/** A town house. Its colour, height and roof depend on `index`. */
export function townHouse(index: number): Art {
  const walls = cycle(FRONTS, index);
  const trim = darker(walls, 0.12);
  const floors = cycle([3, 4, 3, 2, 3, 4, 2], index);
  const height = 34 + floors * 52;
  const roofs = ['M-58 0L0 -48L58 0Z', 'M-58 0V-12H58V0Z', 'M-58 0L-40 -32H40L58 0Z'];
  const pane = (x: number, y: number, i: number) =>
    melt(arch(x, y, 22, 32, noise(i, index) < 0.6 ? GLASS : lighter(walls, 0.55)), block(x, y - 4, 28, 4, trim, 2));
  return melt(
    block(0, 0, 112, height, walls),
    block(51, 0, 10, height, darker(walls, 0.04)),
    fill(cycle(roofs, index), trim, 4).at(0, height),
    ...steps(1, floors).flatMap((floor) => [-25, 23].map((x, i) => pane(x, 32 + floor * 52, floor * 2 + i))),
    arch(-26, 0, 28, 50, trim),
    block(20, 16, 44, 36, GLASS, 3),
    ...steps(0, 5).map((i) =>
      block(i * 10, 44, 10, 18, i % 2 ? 'paper' : cycle(['#F2A9A2', '#9FCFC6'] as const, index), 4),
    ),
  );
}

/** The outlines of far towers across the whole place. */
export const skyline = (land: Land, height: number, colour: Colour): Art[] =>
  repeated(land, 62, (i) => {
    const top = height * (0.5 + 0.5 * noise(i, 3));
    const panes = [24, 46].map((down) =>
      stroke('M-17 0H20', 9, lighter(colour, 0.35), { flat: true, dash: [8, 6] }).at(0, top - down),
    );
    return melt(block(0, 0, 64, top, colour, 4), ...panes);
  });

export const streetLight = (colour: Colour = '#9FA9C0'): Art =>
  melt(
    block(0, 0, 7, 190, colour),
    block(0, 0, 17, 34, colour, 5),
    fill('M-10 -190L-16 -222H16L10 -190Z', colour, 6),
    fill('M-8 -192L-13 -219H13L8 -192Z', GLASS),
    fill('M-20 -223L0 -238L20 -223Z', colour, 4),
  );

export const barn = (): Art =>
  melt(
    block(-92, 0, 56, 170, '#DCE3EC'),
    arch(-92, 166, 60, 36, '#B5C3D6'),
    fill('M-78 0V-104L-50 -154L0 -180L50 -154L78 -104V0Z', '#EEA193'),
    stroke('M-86 -98L-54 -157L0 -184L54 -157L86 -98', 11, '#C98A86'),
    block(0, 0, 84, 84, '#E08F83'),
    stroke('M-42 -2V-84H42V-2M-42 -84L42 -2M42 -84L-42 -2', 5, 'paper'),
    dot(0, 128, 36, 'paper'),
    dot(0, 128, 26, GLASS),
  );

export function windmill(): Art {
  const sail = melt(block(0, 0, 4, 78, '#CDB299'), block(11, 20, 20, 58, 'white', 2));
  return melt(
    fill('M-32 0L-19 -112H19L32 0Z', '#F6E6D0'),
    arch(0, 110, 46, 28, '#E9AE9E'),
    arch(0, 0, 18, 30, '#D8BA9E'),
    ...[35, 125, 215, 305].map((angle) => sail.turn(angle).at(0, 114)),
    dot(0, 114, 11, '#CDB299'),
  );
}

/** A picket fence along the horizon. */
export function pickets(land: Land, height: number, colour: Colour): Art[] {
  const picket = fill(`M-9 0V${10 - height}L0 ${-height}L9 ${10 - height}V0Z`, colour, 3);
  return [
    ...[0.22, 0.62].map((share) => band(land, height * share, 8, darker(colour, 0.07))),
    ...repeated(land, 32, () => picket),
  ];
}

/** Strings of little flags under the top edge. */
export function bunting(land: Land): Art[] {
  const colours: Colour[] = ['#F5B1AC', '#FBE09A', '#A9DAC9', '#B3D2F2', '#D9C4EE'];
  const flag = (colour: Colour, i: number) =>
    fill('M-13 0H13L0 27Z', colour, 3)
      .turn(18 - i * 9)
      .at((i + 1) * 40, -cycle([14, 23, 26, 23, 14], i));
  const swag = melt(stroke('M0 0Q120 50 240 0', 2.5, '#CDBBB0'), ...colours.map(flag));
  return repeated(land, 240, () => swag.at(0, land.top - 12));
}
