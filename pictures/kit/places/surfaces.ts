/** Patterns for walls and grounds, centred on the origin. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { rect } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { block, noise } from './land';

/** Courses of bricks, each brick about 64 by 30. Bricks at the sides are cut short, so none sticks out. */
export function bricks(width: number, height: number, colour: Colour, mortar: Colour): Art {
  const course = height / Math.max(1, Math.round(height / 30));
  const length = width / Math.max(1, Math.round(width / 64));
  const tones = [colour, colour, lighter(colour, 0.06), darker(colour, 0.035)];
  const laid = steps(0, height - 1, course).flatMap((y, row) =>
    steps(row % 2 ? -length / 2 : 0, width - 1, length).map((x, i) => {
      const [from, to] = [Math.max(0, x), Math.min(width, x + length)];
      const tone = tones[Math.floor(noise(i, row) * tones.length)]!;
      return block((from + to - width) / 2, y + 2 - height / 2, to - from - 4, course - 4, tone, 4);
    }),
  );
  return melt(rect(width, height, mortar), ...laid);
}

/** A finish line: two columns of squares, white and `colour` in turn. */
export function chequers(width: number, height: number, colour: Colour): Art {
  const side = height / Math.max(1, Math.round((2 * height) / width));
  return melt(
    rect(width, height, 'white'),
    ...steps(0, height - 1, side).map((y, i) =>
      block(((i % 2 ? 1 : -1) * width) / 4, y - height / 2, width / 2, side, colour),
    ),
  );
}

/** A patch of three faint paving stones. */
export const paving = (colour: Colour): Art =>
  melt(block(-22, -13, 40, 11, colour, 4), block(22, -13, 40, 11, colour, 4), block(0, 2, 40, 11, colour, 4));
