/** How the races of levels 35 and 37 begin, and how a lost one ends. */
import type { ScenePicture } from '#kit';

/** Lets the runners' legs move until another look is set. Each runner has the looks `ready` and `running`. */
export function startRunning(...runners: readonly ScenePicture[]): void {
  for (const runner of runners) {
    runner.picture = 'ready';
    runner.flip(['ready', 'running'], { fps: 4, times: Infinity });
  }
}

/** Ends the runners' moves, and sets them back to where they started. */
export function backToStart(...runners: readonly ScenePicture[]): void {
  for (const runner of runners) {
    runner.stopRuns();
    runner.picture = 'ready';
    runner.position = runner.startPos;
  }
}
