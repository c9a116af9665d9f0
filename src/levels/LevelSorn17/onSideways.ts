import type { KaLevel } from '#kit';
import { leaning } from '#kit';

const leans = [leaning('left'), leaning('right')];

/**
 * Calls back each time the phone comes to lie on one of its long edges, for a level that is about another pose: whoever
 * turns the phone upside down sees halfway that it matters. Ends no other `tilt`, and ends with them.
 */
export function onSideways(level: Pick<KaLevel, 'tilt'>, answer: () => void): void {
  let sideways = false;
  level.tilt(
    (reading) => {
      const was = sideways;
      sideways = leans.some((pose) => pose(reading));
      if (sideways && !was) answer();
      return false;
    },
    () => {},
  );
}
