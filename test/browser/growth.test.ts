/** The hero's rise, as a new player meets it: what each result promises comes with the next win, and stays. */
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { builtInLevels } from '#shell/levelRows';
import { solutionOf } from '../levelPlays';
import { awaitResult, NEXT_BUTTON, PROMPTS, START_BUTTON } from '../road';
import { perform, splitSetup } from '../sentences';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

const phone = { viewport: { width: 390, height: 664 }, hasTouch: true, isMobile: true };

describe.skipIf(!browserPath)('a new player', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  const shows = (page: GamePage, part: string, state: string) =>
    page.see(part, state).then(
      () => true,
      () => false,
    );
  /** The dialog that comes between a win and its result. */
  async function promptIn(page: GamePage): Promise<string | undefined> {
    for (let waited = 0; waited < 5; waited += 1) {
      await page.wait(1);
      for (const prompt of Object.keys(PROMPTS)) if (await shows(page, `${prompt}.container`, 'shown')) return prompt;
    }
    return undefined;
  }

  it('is promoted, builds and recruits as the results have promised, and keeps it all', async () => {
    const page = await run.open('?scene=StartScene&still', phone);
    await perform(page, 'wait 1, tap stone, wait 1, see heroNameLabel 书童, see tipsLabel 还差1关可晋升');
    const road = [
      ['upgradeHeroPrefab', '还差1关可买房'],
      ['upgradeHousePrefabTips', '还差1关可晋升'],
      ['upgradeHeroPrefab', '还差1关可买房'],
      ['upgradeHousePrefabTips', '还差1关可晋升'],
      ['upgradeHeroPrefab', '还差1关可招贤纳士'],
      ['upgradeWifePrefabTips', '还差1关可买房'],
    ] as const;
    for (const [i, [prompt, promise]] of road.entries()) {
      const level = builtInLevels(1)[i] as string;
      const { setup, sentences } = splitSetup(solutionOf(level) ?? '');
      await page.follow(i === 0 ? START_BUTTON : NEXT_BUTTON, level, setup);
      await perform(page, sentences);
      expect(await promptIn(page)).toBe(prompt);
      expect(await awaitResult(page)).toBe(true);
      await page.see('tipsLabel', promise);
    }

    await perform(page, 'tap goStartSceneUpgrade, wait 0.5, wait 0.5, wait 0.5');
    await perform(page, 'tap 买房, wait 3, tap 买房, wait 3');
    await perform(page, 'tap 招贤, wait 0.5, wait 0.5, wait 0.5, tap 0/180, wait 3, tap 选回家, wait 0.5');
    const { wifeInfoKey, ...home } = await page.page.evaluate(() => window.game.state);
    expect(home).toMatchObject({ currentHeroIDKey: '4', currentHouseIDKey: '3' });
    expect(JSON.parse(wifeInfoKey ?? '')).toMatchObject({ count: 1 });

    await page.reload();
    await perform(page, 'wait 1, see heroNameLabel 秀才, see wife_0 shown');
    expect(page.errors).toEqual([]);
  });
});
