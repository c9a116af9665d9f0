/** The desktop's keys and their buttons, with a real mouse and keyboard. */
import type { BrowserContextOptions } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { meets } from '#engine/geometry';
import { browserPath } from './chromium';
import { type Run, startRun } from './run';

describe.skipIf(!browserPath)("the desktop's buttons", () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  async function openPage(options: BrowserContextOptions) {
    const game = await run.open('?scene=SmallScene&still', options);
    onTestFinished(() => game.page.close());
    await game.page.evaluate(() => window.game.motion(true));
    await game.wait(0);
    return game;
  }

  it.each([
    ['a wide window', { viewport: { width: 900, height: 700 } }, 8],
    ['a tall window', { viewport: { width: 500, height: 800 } }, 8],
    ['a tablet', { viewport: { width: 600, height: 900 }, hasTouch: true, isMobile: true }, 0],
  ])('keep off the stage in %s', async (_, options, count) => {
    const { page } = await openPage(options);
    const stage = (await page.locator('#stage').boundingBox())!;
    const buttons = await page.locator('nav button:visible').all();
    const covers = await Promise.all(buttons.map(async (button) => meets((await button.boundingBox())!, stage)));
    expect(covers).toEqual(Array(count).fill(false));
  });

  it('hold Shift from one click on its button to the next, whatever other keys do', async () => {
    const game = await openPage({ viewport: { width: 500, height: 800 } });
    const { page } = game;
    const litWithArrow = async () => {
      await page.keyboard.down('ArrowLeft');
      await game.wait(0);
      const lit = await page.locator('nav .on b').allTextContents();
      await page.keyboard.up('ArrowLeft');
      return lit;
    };
    await page.getByText('Shift').click({ force: true });
    expect(await litWithArrow()).toEqual(['同向/半倾', '左倾一半']);
    await page.getByText('Shift').click({ force: true });
    expect(await litWithArrow()).toEqual(['向左倒']);
  });
});
