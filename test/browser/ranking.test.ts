/** The video ranking, with a service host and covers of another origin. */
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, inject, it, vi } from 'vitest';
import type { Point } from '#engine/geometry';
import { perform } from '../sentences';
import { type StandIn, startStandIn } from '../standIn';
import { browserPath } from './chromium';
import { type Run, startRun } from './run';

/** The red, green and blue of one pixel. */
async function colourAt(png: Buffer, { x, y }: Point): Promise<readonly number[]> {
  const spot = { left: Math.round(x), top: Math.round(y), width: 1, height: 1 };
  return [...(await sharp(png).extract(spot).removeAlpha().raw().toBuffer())];
}

describe.skipIf(!browserPath)('the video ranking', () => {
  let run: Run;
  let server: StandIn;
  beforeAll(async () => {
    [run, server] = await Promise.all([startRun(inject('home')), startStandIn()]);
  });
  afterAll(() => Promise.all([run.end(), server.close()]));

  it('shows the covers of its videos, and leads to the level orders made after such videos', async () => {
    const page = await run.open('?scene=StartScene&still', { viewport: { width: 390, height: 664 } });
    await page.page.evaluate(async (url) => {
      const { ProductConfig } = await window.game.inside();
      Object.assign(ProductConfig, { ServeDomainName: url, isTemporaryBlankPackage: true });
    }, server.url);
    await page.go('?scene=StartScene&dialog=common/Top50Video/Top50Video');
    await perform(page, 'wait 0.5, tap Button_rank');
    await vi.waitFor(() => page.wait(0.2).then(() => page.see('zanLabel', '9000')), 60_000);
    await page.wait(0.5);

    // The first cover is a white disc on an upright yellow picture, which is cut to a square.
    const middle = await page.place('icon');
    const corner = await page.place('icon', { x: 66, y: -66 });
    const shot = await page.screenshot();
    expect([await colourAt(shot, middle), await colourAt(shot, corner)]).toEqual([
      [255, 255, 255],
      [224, 189, 82],
    ]);

    await perform(page, 'tap topVideoRank.close, wait 0.2, tap Button_game, wait 0.5, wait 0.5, wait 0.5');
    expect(await page.scene).toBe('LevelOrderSelectSceneV2');
    await perform(page, 'tap 整蛊专家, wait 0.5, tap 确定, wait 0.5, tap 整蛊专家, wait 0.5, see levelSelector shown');
    expect(page.errors).toEqual([]);
  });
});
