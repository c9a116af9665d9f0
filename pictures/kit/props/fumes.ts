/** Things that rise into the air: smoke, steam and smells. */
import type { Art } from '../art';
import { type Colour, darker } from '../palette';
import { oval, stroke } from '../shapes';
import { steps } from '../steps';
import { group, melt } from '../together';
import { assemble, dot, ellipse, mirrored, when } from './assemble';

/**
 * A puff of smoke or dust. `frame` 1 is small, 2 (the default) is full and 3 breaks up; all have one box. `colour`
 * defaults to `'smoke'`.
 */
export function smoke(size: number, { frame = 2, colour = 'smoke' }: { frame?: 1 | 2 | 3; colour?: Colour } = {}): Art {
  const puff = (x: number, y: number, across: number) =>
    group(dot(x, y, across, darker(colour, 0.12)), dot(x - across * 0.05, y - across * 0.07, across * 0.82, colour));
  const round = (reach: number, across: number) =>
    steps(0, 7).map((i) =>
      puff(reach * Math.cos(i * 0.9), reach * 0.85 * Math.sin(i * 0.9), across * (1 - (i % 3) * 0.13)),
    );
  const cloud = group(
    ...round(56, 78),
    dot(-4, -4, 100, colour),
    stroke('M-26 6q4 20 26 16M6 -26q22 -4 26 16', 5, darker(colour, 0.18)),
  );
  const shred = group(puff(-15, 5, 24), puff(15, 5, 26), puff(0, -3, 34));
  const shreds = steps(0, 5).map((i) =>
    shred.scale(1 - (i % 3) * 0.2).at(70 * Math.sin(i * 1.26), 62 * Math.cos(i * 1.26)),
  );
  return melt(when(frame === 1, cloud.scale(0.5)), when(frame === 2, cloud), when(frame === 3, ...shreds))
    .scale(size / 200)
    .ink(darker(colour, 0.45), 3)
    .centre();
}

/** Three wavy wisps side by side, 100 high. */
const wisps = (colour: Colour, width: number): Art[] =>
  [-30, 0, 30].map((x) => stroke(`M${x} ${x ? 46 : 34}q-13 -13 0 -27t0 -27t0 -26`, width, colour));

/** Three wisps of steam with a pale edge. `colour` defaults to `'white'`. */
export const steam = (height: number, { colour = 'white' }: { colour?: Colour } = {}): Art =>
  melt(...wisps(colour, 9))
    .scale(height / 100)
    .ink(darker(colour, 0.25), 2.5)
    .centre();

/** A bad smell: a green haze with wisps and two flies. */
export function stink(height: number): Art {
  const fly = group(...mirrored(oval(8, 12, 'sea').turn(35).at(5, 6)), ellipse(0, 0, 11, 9, 'ink'));
  const haze = group(dot(-26, 8, 50, 'lime'), dot(0, -16, 60, 'lime'), dot(26, 4, 54, 'lime'), dot(0, 16, 50, 'lime'));
  const smell = group(haze.plain().fade(0.35), group(...wisps('leaf', 5)).plain());
  return assemble(height / 100, [smell, fly.turn(-20).at(-54, 30).plain(), fly.turn(20).at(56, -30).plain()]);
}
