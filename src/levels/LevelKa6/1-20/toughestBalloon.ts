/** The rule that levels 6 and 19 share: balloons are tried one after the other, and the last one is the toughest. */
import { hide, type KaLevel, type Node, outlinesMeet, type ScenePicture, wait } from '#kit';

/** The outline of a balloon with its string, without the air in the corners. */
export const BALLOON = [
  [-75, -20],
  [-75, 95],
  [-40, 141],
  [40, 141],
  [75, 95],
  [75, -20],
  [30, -141],
  [-30, -141],
] as const;

/** The trial that a balloon survives. */
const LAST_TRIAL = 3;

/**
 * Lets the player bring the balloons to `danger`, or that to them. The first two drops each burst a balloon and lose,
 * and the third one wins.
 * @param danger What bursts them. If it has an `outline`, a balloon has to reach that.
 * @param pages The looks of a balloon that bursts. Each is shown for 0.1 s.
 * @param popped The joke of a balloon that bursts.
 * @param won Sets the ending, with the balloon that is left.
 * @param delay The seconds that the ending takes. Default: that of `right`.
 */
export function tryBalloons<Balloon extends ScenePicture>(
  level: Pick<KaLevel, 'drag' | 'right' | 'wrong'>,
  balloons: readonly Balloon[],
  danger: Node,
  pages: readonly string[],
  popped: (balloon: Balloon) => void,
  won: (balloon: Balloon) => void,
  delay?: number,
): void {
  let trials = 0;
  level.drag(balloons, {
    // One that is still bursting can be tried again.
    when: ({ active }) => active,
    to: danger,
    orBring: danger,
    fits: (balloon) => !danger.outline || outlinesMeet(balloon, danger),
    hit: (touch, balloon) => {
      trials += 1;
      balloon.stopRuns();
      if (trials === LAST_TRIAL) {
        balloon.picture = 'whole';
        level.right(touch, delay);
        return won(balloon);
      }
      level.wrong(touch);
      balloon.flip(pages, { fps: 10 });
      balloon.run(wait(pages.length / 10), hide());
      popped(balloon);
    },
  });
}
