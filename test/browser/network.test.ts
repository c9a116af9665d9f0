/** The game on a network that answers late, or with the wrong thing. */
import type { Route } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { perform } from '../sentences';
import { browserPath } from './chromium';
import { GamePage } from './page';
import { startProxy } from './proxy';
import { type Run, startRun } from './run';

const viewport = { width: 390, height: 664 };
const firstHalf = (file: Buffer) => file.subarray(0, file.length / 2);

describe.skipIf(!browserPath)('on a bad network', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  it('gives up on a level whose code hangs, asks anew at the next press, and ignores the late answer', async () => {
    const requests: Route[] = [];
    const page = await run.open('?scene=LevelSelectSceneV2&still&hurry', { viewport }, (page) =>
      page.route('**/LevelSorn17_305-*.js*', (route) => requests.push(route) > 1 && route.continue()),
    );
    onTestFinished(() => page.page.close());
    await perform(page, 'tap 1~20, wait 0.4, tap 1, wait 0.5');
    expect([await page.scene, await page.place('Toast')]).toEqual(['LevelSelectSceneV2', expect.anything()]);
    await perform(page, 'tap 1, wait 0.5');
    expect([await page.scene, requests.length]).toEqual(['LevelSorn17_305', 2]);

    await page.go('?scene=SmallScene');
    await Promise.all([page.page.waitForEvent('requestfinished'), requests[0]?.continue()]);
    await page.page.waitForTimeout(200);
    await page.wait(0.5);
    expect(await page.scene).toBe('SmallScene');
  });

  it('waits for pictures that were answered with something else, and asks past the HTTP cache', async () => {
    const spoilers = new Map<string, (file: Buffer) => Buffer | Promise<Buffer>>([
      ['dog.png', () => Buffer.from('<html>Please log in</html>')],
      ['rabbit.png', () => Buffer.alloc(0)],
      ['question.png', firstHalf],
      ['sheet.png', async (file) => firstHalf(await sharp(file).jpeg().toBuffer())],
      ['green.png', (file) => file.fill(0, 8, Math.floor(file.length / 2))],
    ]);
    const spoiled = [...spoilers.keys()].sort();
    const proxy = await startProxy(run.home, undefined, (path, file) => {
      const spoil = spoilers.get(path.split('/').at(-1) ?? '');
      return spoil ? spoil(file) : file;
    });
    const empty = await run.page({ viewport });
    onTestFinished(() => empty.close().then(proxy.close));
    const page = await GamePage.open(empty, `${proxy.home}?scene=SmallScene&still`);

    // The rabbit's place: it takes no touch yet.
    await perform(page, 'wait 0.5, wait 0.5, tap -170/60');
    expect(await page.record).toEqual([]);
    const failed = page.errors.flatMap((error) => /不再继续: \S*?(\w+\.png)/.exec(error)?.[1] ?? []);
    expect([...new Set(failed)].sort()).toEqual(spoiled);
    spoilers.clear();
    await perform(page, 'wait 3, wait 0.5, tap rabbit');
    expect(await page.record).toEqual(['the rabbit hops']);
  });
});
