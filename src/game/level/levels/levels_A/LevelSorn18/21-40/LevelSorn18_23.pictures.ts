import { group, oval, steps, stroke } from '#draw';

/** The middles of the seven circles: a hexagon round the middle one. */
const circles = [
  [-90, 150],
  [90, 150],
  [-180, 0],
  [0, 0],
  [180, 0],
  [-90, -150],
  [90, -150],
] as const;

export const pictures = {
  graphic: group(
    stroke('M-90 -150L90 150M90 -150L-90 150M-180 0H180', 12, 'amber'),
    ...circles.map(([x, y]) => group(oval(108, 108, 'white'), oval(92, 92, 'smoke')).at(x, y)),
  ),
  circle: group(
    oval(92, 92, 'blue'),
    oval(78, 78, 'cyan').at(0, 3),
    ...steps(-20, 0, 40).map((x) => oval(20, 11, 'white').turn(-35).at(x, 27)),
  ),
};
