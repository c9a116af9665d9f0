/** The privacy policy, a web page inside the game. */
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { perform } from '../sentences';
import { browserPath } from './chromium';
import { type Run, startRun } from './run';

describe.skipIf(!browserPath)('the privacy policy', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  it('lies over the game without scripts, follows the window, and returns to the panel that it was opened from', async () => {
    const game = await run.open('?scene=StartScene&dialog=common/Feedback/Feedback&still', {
      viewport: { width: 390, height: 664 },
      hasTouch: true,
    });
    await game.page.evaluate(async () => {
      Object.assign((await window.game.inside()).ProductConfig, { StaticDomainName: '' });
    });
    const frame = game.page.locator('iframe');
    await perform(game, 'tap richText, wait 0.5');
    await game.page.frameLocator('iframe').getByText('进度留在你的设备上').waitFor();
    expect(await frame.getAttribute('sandbox')).toBe('');

    for (const size of [
      { width: 390, height: 664 },
      { width: 1000, height: 700 },
    ]) {
      await game.resize(size);
      await game.wait(0.1);
      const { x, y, width, height } = (await frame.boundingBox())!;
      const middle = await game.place('webview');
      expect(x + width / 2).toBeCloseTo(middle.x, 0);
      expect(y + height / 2).toBeCloseTo(middle.y, 0);
    }

    await perform(game, 'wait 0.4, tap PrivacyAgreementDetails.close, wait 0.1, see qqText shown');
    expect([await frame.count(), game.errors]).toEqual([0, []]);
  });
});
