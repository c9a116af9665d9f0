/** Levels that are tilted and shaken, on a phone whose browser asks the player for the motion sensor. */
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { awaitResult } from '../road';
import { perform } from '../sentences';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

/** A page without a frame in between would notice only at the end of the wait that the sensor is missing. */
async function waitForButtons(game: GamePage): Promise<void> {
  await game.wait(1);
  await game.wait(16);
}

const smallPhone = { viewport: { width: 320, height: 568 }, hasTouch: true, isMobile: true };

describe.skipIf(!browserPath)('the motion sensor of a phone', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  async function openPage(scene: string) {
    const questions: string[] = [];
    const game = await run.open(`?scene=${scene}&still`, smallPhone, async (page) => {
      await page.exposeFunction('noteQuestion', (during: string) => questions.push(during));
      await page.addInitScript(`DeviceMotionEvent.requestPermission = async () => {
        noteQuestion(navigator.userActivation.isActive ? 'during a touch' : 'too late');
        throw new Error('refused');
      }`);
    });
    onTestFinished(() => game.page.close());
    const bar = async () => (await game.page.locator('nav:visible').allInnerTexts()).join();
    return { game, questions, bar };
  }

  it('is asked for in the first level that reads it, and if refused, buttons win the levels', async () => {
    const { game, questions, bar } = await openPage('StartScene');
    await perform(game, 'tap bt, wait 2, tap 0/0');
    expect([await bar(), questions]).toEqual(['', []]);

    await game.go('?level=LevelSorn17_156');
    await game.wait(1);
    expect(await bar()).toContain('要倾斜、摇晃手机');
    await game.page.getByText('好的').tap();
    expect(questions).toEqual(['during a touch']);
    await game.wait(1);
    // The buttons tell what there is to find out, so they don't come at once.
    await game.wait(14);
    expect(await bar()).toBe('');
    await game.wait(2);
    // The stage makes room for them, since it may have buttons of its own at its foot.
    await game.resized(smallPhone.viewport);
    const [stage, buttons] = await Promise.all(['#stage', 'nav'].map((one) => game.page.locator(one).boundingBox()));
    expect(stage!.y + stage!.height).toBeLessThanOrEqual(buttons!.y);
    // One thumb holds the phone upside down while another finger drags.
    const thumb = await game.pressButton('倒过来');
    await perform(game, 'wait 1.5, drag cellKey to lock');
    await thumb.lift();
    // The buttons of the result lie in the same place.
    expect([await awaitResult(game), await bar()]).toEqual([true, '']);

    await game.restart({});
    await game.begin('LevelKa9_47');
    await waitForButtons(game);
    await (await game.pressButton('摇一摇')).lift();
    await perform(game, 'wait 1, see boy served');

    await game.go('?level=LevelSorn17_224');
    await waitForButtons(game);
    await (await game.pressButton('只倾一半')).lift();
    await game.wait(0);
    await game.pressButton('右倾一半');
    await perform(game, 'wait 0.3, see cup level');
    expect([questions.length, game.errors]).toEqual([1, []]);
  });

  it('needs no buttons once it tells how the phone is held', async () => {
    const { game, bar } = await openPage('SmallScene');
    await game.go('?level=LevelSorn17_224');
    await game.wait(1);
    await game.page.getByText('好的').tap();
    await perform(game, 'tilt left, wait 1');
    expect(await bar()).toBe('');
    await perform(game, 'see advice wrongWay, tilt half right, wait 0.3, see cup level');
  });
});
