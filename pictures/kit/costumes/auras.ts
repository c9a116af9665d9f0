/** Lights that turn behind a head or rise from the floor, without outlines. They are drawn round their middle. */
import type { Art } from '../art';
import { type Colour, lighter } from '../palette';
import { fill, oval, ring, stroke } from '../shapes';
import { steps } from '../steps';
import { group } from '../together';

const round = (count: number, distance: number, one: (i: number) => Art): readonly Art[] =>
  steps(0, count).map((i) =>
    one(i)
      .plain()
      .at(0, distance)
      .turn((360 * i) / count),
  );

/** Parts of a light that turns about its middle, as a square of this size. */
const turning = (size: number, ...parts: readonly Art[]): Art => {
  const { left, right, bottom, top } = group(...parts).box;
  const half = Math.max(-left, right, -bottom, top);
  return group(...parts)
    .boxed({ left: -half, right: half, bottom: -half, top: half })
    .scale(size / (2 * half));
};

const soft = (size: number, colour: Colour, opacity: number): Art => oval(size, size, colour).plain().fade(opacity);

const flake = (size: number, colour: Colour, thick: number): Art =>
  group(
    ...steps(0, 6).map((i) =>
      stroke(
        `M0 0V${-size}M${-size * 0.3} ${-size * 0.88}L0 ${-size * 0.55}L${size * 0.3} ${-size * 0.88}`,
        size * thick,
        colour,
      ).turn(i * 60),
    ),
  ).plain();

/** A halo of snowflakes. */
export const snowHalo = (size: number): Art =>
  turning(
    size,
    soft(180, '#9ADDFB', 0.6),
    ring(150, 150, 4, 'white').plain().fade(0.8),
    ...round(8, 76, (i) => group(flake(i % 2 ? 17 : 23, '#2F9BD6', 0.3), flake(i % 2 ? 15 : 21, 'white', 0.14))),
  );

/** A wheel of sun rays, long and short in turn. */
export const sunHalo = (size: number): Art =>
  turning(
    size,
    soft(168, 'lemon', 0.5),
    ...round(12, 0, (i) =>
      fill(i % 2 ? 'M-10 -70L0 -88L10 -70Z' : 'M-13 -68Q0 -84 0 -100Q4 -84 13 -68Z', i % 2 ? 'orange' : 'amber', 3),
    ),
    ring(144, 144, 9, 'gold').plain(),
  );

/** A full moon with a ring of stars. */
export const moonHalo = (size: number): Art =>
  turning(
    size,
    soft(190, '#C9B8FF', 0.4),
    oval(150, 150, '#FFF3B8').plain(),
    ...[
      [-46, 40, 20],
      [52, -22, 26],
      [-30, -56, 16],
      [38, 50, 14],
    ].map(([x = 0, y = 0, width = 0]) => oval(width, width, '#F2DC86').plain().at(x, y)),
    ...round(10, 86, (i) =>
      fill('M0 -9Q1.5 -1.5 9 0Q1.5 1.5 0 9Q-1.5 1.5 -9 0Q-1.5 -1.5 0 -9Z', i % 2 ? 'white' : 'gold', 1),
    ),
  );

/** The glow of dawn: rosy clouds round a golden middle. */
export const dawnHalo = (size: number): Art =>
  turning(
    size,
    ...round(12, 72, (i) => oval(i % 2 ? 44 : 56, i % 2 ? 44 : 56, i % 2 ? '#FFB3BE' : '#FF95A6')),
    ...round(12, 62, (i) => oval(i % 2 ? 48 : 40, i % 2 ? 48 : 40, '#FFB46E')),
    oval(140, 140, '#FFD873').plain(),
  );

/** An oval ring of light on the floor. */
export const floorRing = (width: number, colour: Colour): Art =>
  group(
    oval(150, 44, colour).plain().fade(0.35),
    stroke('M-72 0a72 20 0 1 0 144 0a72 20 0 1 0 -144 0', 5, colour).plain(),
    oval(110, 30, lighter(colour, 0.6)).plain().fade(0.5),
  ).scale(width / 150);

/** A column of light with rays and sparks, which stands on an oval and fades towards its top. */
export function lightColumn(width: number, height: number, colour: Colour): Art {
  const round = width * 0.14;
  const column = (share: number) => {
    const [half, top] = [(width / 2) * (0.8 + 0.2 * share), round - height * share];
    return fill(
      `M${-half} 0V${top}A${half} ${round} 0 0 1 ${half} ${top}V0A${half} ${round} 0 0 1 ${-half} 0Z`,
      colour,
    );
  };
  const rays = [0.5, 0.8, 0.62, 0.95, 0.7, 0.85, 0.55].map((share, i) => {
    const x = ((i - 3) * width) / 7.6;
    return stroke(`M${x} 0V${-height * share * 0.9}`, 5, i % 2 ? 'white' : lighter(colour, 0.5))
      .plain()
      .fade(0.55);
  });
  return group(...[1, 0.82, 0.64, 0.46].map((share) => column(share).plain().fade(0.2)), ...rays);
}
