/** What a player meets between the levels: the start button, the result dialog and its button. */
import type { Player } from './player';

/** The seconds of the game within which the result must show after a solution's last sentence. */
export const RESULT_SECONDS = 12;

/** The start scene's large button. */
export const START_BUTTON = 'bt';

/** The caption "下一关" of the result dialog's large button. It shows only after a win. */
export const NEXT_BUTTON = 'traitFunctionV2Next';

/** Waits until the result dialog shows and has settled. Returns false if it doesn't within `RESULT_SECONDS`. */
export async function awaitResult(player: Player): Promise<boolean> {
  for (let waited = 0; waited < RESULT_SECONDS; waited += 1) {
    await player.wait(1);
    try {
      await player.see('LevelPlayedResult.container', 'shown');
    } catch {
      continue;
    }
    await player.wait(1);
    return true;
  }
  return false;
}
