/** The road of a player through the whole game, on a phone. */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { perform } from '../sentences';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

const phone = { viewport: { width: 390, height: 664 }, hasTouch: true, isMobile: true };

describe.skipIf(!browserPath)('on a phone', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  async function openPage(scene: string, prepare: (page: Page) => Promise<unknown>): Promise<GamePage> {
    const page = await run.open(`?scene=${scene}&still`, phone, prepare);
    onTestFinished(() => page.page.close());
    return page;
  }

  it('goes on where the player was when the page was loaded anew', async () => {
    const page = await openPage('LoadingScene', (page) =>
      page.addInitScript(() => {
        localStorage.lastLevel2 ??= '20';
      }),
    );
    const walk = async (way: string) => {
      await perform(page, way);
      return page.scene;
    };
    // Code, then pictures arrive after a wait, and a new scene takes no touch at first.
    const opens = 'wait 0.5, wait 0.5, wait 0.5';
    const start = `wait 2, ${opens}, tap bt, ${opens}`;
    // A mistake, and the win; its dialog is open.
    expect(await walk(`${start}, tap parrot, wait 1, drag crowd -220 0, wait 2`)).toBe('LevelSorn17_257');
    await page.reload();
    expect(
      await walk(
        `${start}, tap tangerine, wait 1, wait 3, tap upgradeHeroPrefab.ok, wait 1, tap traitFunction, ${opens}`,
      ),
    ).toBe('LevelKa9_3');
    expect(await walk(`tap back, ${opens}, tap 21~40, tap backBtn, tap 1~20, wait 0.4, tap 1, ${opens}`)).toBe(
      'LevelSorn17_305',
    );
    await page.reload();
    expect(await walk(start)).toBe('LevelKa9_3');
    expect(await walk(`tap back, ${opens}, tap backBtn, wait 1`)).toBe('StartScene');
    expect(page.errors).toEqual([]);
  });

  it('opens a level at the second press once the network is back', async () => {
    let gone = true;
    const page = await openPage('StartScene', (page) =>
      page.route('**/LevelSorn17_305-*.js*', (route) => (gone ? route.abort() : route.continue())),
    );
    await perform(page, 'tap bt, wait 0.5');
    expect([await page.scene, await page.place('Toast')]).toEqual(['StartScene', expect.anything()]);
    gone = false;
    await perform(page, 'tap bt, wait 0.5');
    expect(await page.scene).toBe('LevelSorn17_305');
  });
});
