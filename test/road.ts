/** What a player meets between the levels: the start button, prompts to upgrade, the result dialog and its button. */
import type { Player } from './player';
import { perform } from './sentences';

/** The seconds of the game within which the result must show after a solution's last sentence. */
export const RESULT_SECONDS = 12;

/** The start scene's large button. */
export const START_BUTTON = 'bt';

/** The caption "下一关" of the result dialog's large button. It shows only after a win. */
export const NEXT_BUTTON = 'traitFunctionV2Next';

/** The prompts that may come between a win and its result, and the button that leads on from each. */
export const PROMPTS = {
  upgradeHeroPrefab: 'ok',
  upgradeHousePrefabTips: 'close',
  upgradeWifePrefabTips: 'close',
} as const;

/** The stored game of a player who has the highest rank and knows of all houses and wives: no prompt comes. */
export const WITHOUT_PROMPTS = { currentHeroIDKey: '24', currentHouseIDTipsKey: '23', wifeNumTipsKey: '20' };

/**
 * Waits until the result dialog shows and has settled, and closes the prompts before it. Returns false if it doesn't
 * show within `RESULT_SECONDS`.
 */
export async function awaitResult(player: Player): Promise<boolean> {
  for (let waited = 0; waited < RESULT_SECONDS; waited += 1) {
    await player.wait(1);
    for (const [prompt, button] of Object.entries(PROMPTS))
      if (await shows(player, prompt)) await perform(player, `wait 1, tap ${prompt}.${button}`);
    if (await shows(player, 'LevelPlayedResult')) {
      await player.wait(1);
      return true;
    }
  }
  return false;
}

const shows = async (player: Player, dialog: string): Promise<boolean> => {
  try {
    await player.see(`${dialog}.container`, 'shown');
    return true;
  } catch {
    return false;
  }
};
