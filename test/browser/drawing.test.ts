/** A frame is rendered when something visible has changed, and never otherwise. */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { invisible, visible } from '../changes';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

/** Counts in the page how often the canvas is cleared, which every rendered frame begins with. */
function countRenders(): void {
  const { clear } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.clear = function (this: WebGL2RenderingContext, mask) {
    Reflect.set(window, 'renders', Reflect.get(window, 'renders') + 1);
    clear.call(this, mask);
  };
}

describe.skipIf(!browserPath)('the canvas', { timeout: 60_000 }, () => {
  let run: Run;
  let page: GamePage;
  beforeAll(async () => {
    run = await startRun();
    page = await run.open('?scene=Changes&still', { viewport: { width: 195, height: 332 } }, (page) =>
      page.addInitScript(countRenders),
    );
    await page.page.evaluate(() => document.fonts.ready);
    await page.wait(0.1);
  }, 120_000);
  afterAll(() => run.end());

  /** How many frames are rendered for an action, up to the second `draw` after it. */
  async function rendersOf(action: () => Promise<unknown>): Promise<number> {
    await page.page.evaluate('window.renders = 0');
    await action();
    await page.wait(0.1);
    await page.wait(0.1);
    return page.page.evaluate('window.renders');
  }
  const change = (name: string) =>
    page.page.evaluate(`import('/test/changes.ts').then(({ change }) => change(${JSON.stringify(name)}))`);

  it('is not drawn while the scene rests', async () => {
    expect(await rendersOf(() => page.wait(1))).toBe(0);
  });

  it.each(Object.keys(invisible))('is not drawn for %s', async (name) => {
    expect(await rendersOf(() => change(name))).toBe(0);
  });

  it.each(Object.keys(visible))('is drawn once for %s', async (name) => {
    const before = await page.page.screenshot();
    expect(await rendersOf(() => change(name))).toBe(1);
    expect((await page.page.screenshot()).equals(before)).toBe(false);
    expect(page.errors).toEqual([]);
  });

  const events = {
    'a font that arrives': () => page.page.evaluate(() => document.fonts.dispatchEvent(new Event('loadingdone'))),
    'a page that comes back': () => page.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
    'a resized window': () => page.resize({ width: 220, height: 400 }),
    'a new scene': () => page.go('?scene=Plates'),
  };
  it.each(Object.entries(events))('is drawn once for %s', async (_, event) => {
    expect(await rendersOf(event)).toBe(1);
  });
});
