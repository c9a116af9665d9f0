/** A frame is rendered when something visible has changed, and never otherwise. */
import type { Route } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { invisible, moving, outlining, visible } from '../changes';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

const viewport = { width: 195, height: 332 };

/** Counts in the page how often the canvas is cleared, which every rendered frame begins with. */
function countRenders(): void {
  const { clear } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.clear = function (this: WebGL2RenderingContext, mask) {
    Reflect.set(window, 'renders', Reflect.get(window, 'renders') + 1);
    clear.call(this, mask);
  };
}

describe.skipIf(!browserPath)('the canvas', () => {
  let run: Run;
  let page: GamePage;
  beforeAll(async () => {
    run = await startRun(inject('home'));
    page = await run.open('?scene=Changes&still', { viewport }, (page) => page.addInitScript(countRenders));
    await page.page.evaluate(() => document.fonts.ready);
    await page.wait(0.1);
  });
  afterAll(() => run.end());

  /** How many frames are rendered for an action, up to the second `draw` after it. */
  async function rendersOf(action: () => Promise<unknown>): Promise<number> {
    await page.page.evaluate('window.renders = 0');
    await action();
    await page.wait(0.1);
    await page.wait(0.1);
    return page.page.evaluate('window.renders');
  }
  const change = (name: string) => page.page.evaluate(async (name) => (await window.game.inside()).change(name), name);

  it('is not drawn while the scene rests', async () => {
    expect(await rendersOf(() => page.wait(1))).toBe(0);
  });

  it.each(Object.keys(invisible))('is not drawn for %s', async (name) => {
    expect(await rendersOf(() => change(name))).toBe(0);
  });

  it.each(['no-preference', 'reduce'] as const)(
    'follows a pull at a stuck thing and rests again: %s',
    async (motion) => {
      await page.page.emulateMedia({ reducedMotion: motion });
      await page.wait(0.1);
      const before = await page.page.screenshot();
      const finger = await page.press({ x: -60, y: 360 });
      await finger.move({ x: 0, y: 360 });
      await page.wait(0.3);
      expect((await page.page.screenshot()).equals(before)).toBe(motion === 'reduce');
      expect(await rendersOf(() => page.wait(0.5))).toBe(0);
      await finger.lift();
      await page.wait(0.8);
      expect(await rendersOf(() => page.wait(0.5))).toBe(0);
      expect((await page.page.screenshot()).equals(before)).toBe(true);
    },
  );

  it.each(Object.keys(visible))('is drawn once for %s', async (name) => {
    const before = await page.page.screenshot();
    expect(await rendersOf(() => change(name))).toBe(1);
    expect((await page.page.screenshot()).equals(before)).toBe(false);
    expect(page.errors).toEqual([]);
  });

  it.each(Object.keys(moving))('is drawn again and again for %s, unless less motion is asked for', async (name) => {
    await page.page.emulateMedia({ reducedMotion: 'no-preference' });
    await change(name);
    await page.wait(0.1);
    expect(await rendersOf(async () => {})).toBe(2);
    await page.page.emulateMedia({ reducedMotion: 'reduce' });
    await page.wait(0.1);
    expect(await rendersOf(() => page.wait(0.1))).toBe(0);
  });

  it('clips to the outline of a picture, and stops doing so', async () => {
    const looks = [await page.page.screenshot()];
    for (const name of Object.keys(outlining)) {
      await change(name);
      await page.wait(0.1);
      looks.push(await page.page.screenshot());
    }
    const [before, outlined, after] = looks as [Buffer, Buffer, Buffer];
    expect([outlined.equals(before), after.equals(before)]).toEqual([false, true]);
  });

  const events = {
    'a page that comes back': () => page.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
    'a resized window': () => page.resize({ width: 220, height: 400 }),
    'a new scene': () => page.go('?scene=Plates'),
  };
  it.each(Object.entries(events))('is drawn once for %s', async (_, event) => {
    expect(await rendersOf(event)).toBe(1);
  });

  it('is drawn for every frame that the bench measures', async () => {
    expect(await rendersOf(() => page.page.evaluate(() => window.game.frame()))).toBeGreaterThan(10);
  });

  it('shows a font that arrives late', async () => {
    const late = await run.page({ viewport });
    const held: Route[] = [];
    await late.route('**/*.woff2', (route) => held.push(route));
    // The page's load event waits for the fonts, and so do `game.pass` and Playwright's own screenshot.
    await late.goto(`${run.home}?scene=Changes`, { waitUntil: 'commit' });
    await late.waitForFunction(() => window.game?.scene());
    const session = await late.context().newCDPSession(late);
    let last = '';
    const hasChanged = async () => {
      const before = last;
      last = (await session.send('Page.captureScreenshot')).data;
      return last !== before;
    };
    const polling = { interval: 1000 };
    await expect.poll(async () => !(await hasChanged()) && held.length > 0, polling).toBe(true);
    await Promise.all(held.map((route) => route.continue()));
    await expect.poll(hasChanged, polling).toBe(true);
  });
});
