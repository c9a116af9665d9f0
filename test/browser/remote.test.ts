/** The operators' files, fetched by a page from a server of another origin. */
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { builtInLevels } from '#shell/levelRows';
import { ProductConfig } from '#shell/productConfig';
import { solutionOf } from '../levelPlays';
import { awaitResult, START_BUTTON } from '../road';
import { perform, splitSetup } from '../sentences';
import { type StandIn, startStandIn } from '../standIn';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

const pathOf = (address: string) => new URL(address).pathname.slice(1);

describe.skipIf(!browserPath)("the operators' files", () => {
  let run: Run;
  let server: StandIn;
  beforeAll(async () => {
    [run, server] = await Promise.all([startRun(inject('home')), startStandIn()]);
  });
  afterAll(() => Promise.all([run.end(), server.close()]));

  /** Opens the start scene, and has the game ask the server for its files. */
  async function openPage(): Promise<GamePage> {
    const page = await run.open('?scene=StartScene&still', { viewport: { width: 390, height: 664 } });
    onTestFinished(() => page.page.close());
    await page.page.evaluate(async (url) => {
      const { constructConfig, ProductConfig } = await window.game.inside();
      for (const [name, value] of Object.entries(ProductConfig))
        if (/^(OnlineConfig|ServeDomain)/.test(name) && /^https:/.test(String(value)))
          Object.assign(ProductConfig, { [name]: url + new URL(String(value)).pathname.slice(1) });
      constructConfig();
    }, server.url);
    return page;
  }
  const openRequests = (page: GamePage) =>
    page.page.evaluate(async () => (await window.game.inside()).OnlineConfig.Instance.getUrlLoadingCount());

  it('change the number of levels, and which level comes first', async () => {
    const levels = Object.fromEntries(builtInLevels(2).map((level, i) => [i + 1, level]));
    Object.assign(server.files, {
      [pathOf(ProductConfig.OnlineConfig2Key)]: { levelCount2: 5 },
      [pathOf(ProductConfig.OnlineConfigLevelOrder2Key)]: { ...levels, 1: 'LevelKa9_3' },
    });
    const page = await openPage();
    await expect.poll(() => openRequests(page)).toBe(0);
    await page.page.evaluate(async () => {
      const { LevelOrderManager } = await window.game.inside();
      LevelOrderManager.currentOrder = 2;
      LevelOrderManager.setCurrentGameLastLevel(1);
    });
    await page.go('?scene=LevelSelectSceneV2');
    await perform(page, 'tap 1~5, wait 0.4, tap 1, wait 1');
    expect([await page.scene, page.errors]).toEqual(['LevelKa9_3', []]);
    expect((await page.page.evaluate(() => window.game.state)).ipLocal).toBe('{"city":"杭州"}');
  });

  it.each(['garbage', 'silence'] as const)('leave the game playable when the server answers with %s', async (mode) => {
    server.mode = mode;
    const page = await openPage();
    const level = builtInLevels(1)[0] as string;
    const { setup, sentences } = splitSetup(solutionOf(level) ?? '');
    await page.follow(START_BUTTON, level, setup);
    await perform(page, sentences);
    expect([await awaitResult(page), page.errors]).toEqual([true, []]);
    // Every request ends, even without an answer.
    await expect.poll(() => openRequests(page)).toBe(0);
  });
});
