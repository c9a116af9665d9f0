import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { fill, line, rect, shade, stroke } from '../shapes';
import { steps } from '../steps';
import { frame, group } from '../together';

export interface WaterOptions {
  /** Draws cracked ice instead, in its own colours. Default: false. */
  ice?: boolean;
  /** The colour of the water. Default: `'sea'`. */
  colour?: Colour;
}

/** A rectangle of water with ripples, centred on the origin and without an outline. */
export function water(width: number, height: number, { ice = false, colour = 'sea' }: WaterOptions = {}): Art {
  return ice
    ? frame(width, height, shade(width, height, '#CDEBFA', '#A9DBF3'), ...cracks(width, height))
    : frame(width, height, shade(width, height, colour, darker(colour, 0.06)), ...ripples(width, height, colour));
}

function ripples(width: number, height: number, colour: Colour): Art[] {
  const ripple = stroke('M0 0Q10 -7 15 -3.5Q20 0 25 -3.5Q30 -7 40 0', 5, lighter(colour, 0.5));
  return steps(22 - height / 2, height / 2 - 8, 34).flatMap((down, row) =>
    steps(24 - width / 2 + (row % 2) * 46, width / 2 - 50, 104).map((x) => ripple.at(x, -down)),
  );
}

/** The gleams, cracks and snowy edge of ice. Positions are shares of its size. */
function cracks(width: number, height: number): Art[] {
  const gleam = (x: number, share: number) => {
    const lean = height * 0.42;
    const [left, right, bottom] = [x * width, (x + share) * width, height / 2];
    return fill(`M${left} ${-bottom}H${right}L${right - lean} ${bottom}H${left - lean}Z`, '#EFFAFF');
  };
  const crack = (...points: Point[]) =>
    line(
      points.map(([x, y]) => [x * width, y * height]),
      3,
      '#8CC9E6',
    );
  return [
    gleam(-0.34, 0.1),
    gleam(-0.2, 0.04),
    gleam(0.16, 0.14),
    crack([0.02, 0.2], [0.1, 0.04], [0.05, -0.08], [0.18, -0.24]),
    crack([0.1, 0.04], [0.26, 0.02], [0.34, -0.06]),
    crack([-0.34, -0.2], [-0.22, -0.28], [-0.16, -0.4]),
    rect(width, 14, 'white', 7).at(0, height / 2 - 5),
  ];
}

/** The floating leaf of a water lily, seen from the bank, round the origin. Its notch points to the lower right. */
export const lilyPad = (width: number, height: number): Art =>
  group(
    fill('M12 2L52 25.6A100 30 0 0 1 -100 0A100 30 0 0 1 100 0A100 30 0 0 1 86 15.3Z', 'green'),
    stroke('M0 0H-80M0 0L-52 -18M0 0L-48 19M0 0L6 -23M0 0L62 -16M0 0L12 23', 3, 'lime'),
  ).scale(width / 200, height / 60);
