import { bubble, type Face, group, oval, rect, sign, states, stroke, withFace } from '#draw';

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

/** A number's disc: its face is below, and leaves room for the digit. */
const disc = (face: Face) =>
  withFace(group(oval(102, 102, 'blue'), oval(88, 88, 'cyan').at(0, 3)), face, { at: [0, -18], width: 54 });

export const pictures = {
  graphic: group(
    stroke('M-90 -150L90 150M90 -150L-90 150M-180 0H180', 12, 'amber'),
    ...circles.map(([x, y]) => group(oval(118, 118, 'white'), oval(102, 102, 'smoke')).at(x, y)),
  ),
  /** What makes a Ferris wheel of the figure. Its axle is 215 units above the middle. */
  stand: group(
    stroke('M0 -215L-120 215M0 -215L120 215M-66 20H66', 18, 'rose'),
    rect(330, 26, 'wood', 10).at(0, -222),
    sign('摩天轮').fit({ width: 130 }).at(0, -110),
  ),
  ...states({ circle: disc('calm'), circleHappy: disc('happy'), circleCross: disc('pout') }),
  /** "Somebody is in the wrong seat!" */
  wrongSeat: bubble('有人坐错座位啦！', 'top'),
};
