/** The game in a real browser, with real presses. */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { openScene } from '#engine/loader';
import { open } from '#play';
import { headless } from '../player';
import { perform } from '../sentences';
import { offerSmallScene } from '../smallScene';
import { browserPath } from './chromium';
import { type Run, startRun } from './run';

if (!browserPath) console.log('No Chromium on the PATH, nor in the variable CHROMIUM: the browser runs are left out.');

describe.skipIf(!browserPath)('in a browser', { timeout: 60_000 }, () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun();
  });
  afterAll(() => run.end());

  it('plays as it does without a screen', async () => {
    const steps = `
      tap rabbit, wait 1, drag rabbit 30 0, wait 1, drag dog -60 40, wait 0.5, drag dog to paper,
      tap more, tap more, hold more 0.5, tap light, wait 0.5, tap line2, drag list 0 200, wait 1, tap line8,
      type answer 小白兔, wait 1`;
    const play = await open('LoadingScene');
    await offerSmallScene();
    openScene('SmallScene');
    await play.scene();
    play.ready();
    await perform(headless(play), steps);
    const page = await run.open('?scene=SmallScene');
    await perform(page, steps);
    expect(await page.record).toEqual(play.record);
    expect(page.errors).toEqual([]);
  });
});
