/** The game in a real browser, with real presses. */
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, inject, it, onTestFinished } from 'vitest';
import { Plates } from '../plates';
import { perform } from '../sentences';
import { tour } from '../smallScene';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

if (!browserPath) console.log('No Chromium on the PATH, nor in the variable CHROMIUM: the browser runs are left out.');

describe.skipIf(!browserPath)('in a browser', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  async function openPage(scene: string, prepare?: (page: Page) => Promise<unknown>): Promise<GamePage> {
    const page = await run.open(`?scene=${scene}`, { viewport: { width: 390, height: 664 } }, prepare);
    onTestFinished(() => page.page.close());
    return page;
  }

  it('plays as it does without a screen', async () => {
    const page = await openPage('SmallScene&still');
    await perform(page, tour.sentences);
    expect(await page.record).toEqual(tour.noted);
    expect(page.errors).toEqual([]);
  });

  it('lets time pass by itself, but not while the page is hidden', async () => {
    const page = await openPage('SmallScene');
    const turn = (hidden: boolean) =>
      page.page.evaluate((hidden) => {
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, hidden);
    const hand = await page.press(await page.locate('dog'));
    await perform(page, 'tap light');
    await turn(true);
    await page.page.waitForTimeout(500);
    // The finger on the dog was taken away, and the light has not gone on.
    expect(await page.record).toEqual(['the dog goes home']);
    await turn(false);
    await page.page.waitForFunction(() => window.game.record.includes('the light is green'));
    await hand.lift();
  });

  it('draws what the tree says', async () => {
    const page = await openPage('Plates&still');
    expect(await colours(page, Object.keys(Plates.colours))).toEqual(Plates.colours);
  });

  it('draws pictures, words and masks as before when the graphics card was lost', async () => {
    const page = await openPage('SmallScene&still');
    const before = await page.page.screenshot();
    await page.page.evaluate(async () => {
      const canvas = document.querySelector('canvas') as HTMLCanvasElement;
      const card = canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context');
      const back = new Promise((resolve) => canvas.addEventListener('webglcontextrestored', resolve));
      card?.loseContext();
      setTimeout(() => card?.restoreContext(), 100);
      await back;
    });
    await page.wait(0);
    expect((await page.page.screenshot()).equals(before)).toBe(true);
  });

  it('goes on in a window of another shape, and lies as the phone does while motion counts', async () => {
    const page = await openPage('SmallScene&still');
    await page.resize({ width: 800, height: 500 });
    await perform(page, 'wait 0.1, tap rabbit');
    // What was made for a wide window is no smaller in a narrow one.
    await page.go('?scene=SmallScene');
    await page.resize({ width: 390, height: 664 });
    await perform(page, 'wait 0.1, tap rabbit');
    const [middle, right] = [await page.place(), await page.place(undefined, { x: 260, y: 0 })];
    expect(right.x - middle.x).toBeCloseTo((260 * 664) / 1136, 0);
    const session = await page.page.context().newCDPSession(page.page);
    const screenOrientation = { type: 'landscapePrimary', angle: 90 } as const;
    await session.send('Emulation.setDeviceMetricsOverride', {
      ...{ width: 664, height: 390, deviceScaleFactor: 1, mobile: false },
      screenOrientation,
    });
    await page.resized({ width: 664, height: 390 });
    await page.page.evaluate(() => window.game.motion(true));
    await perform(page, 'wait 0.1, tap more, tap rabbit');
    expect(await page.record).toEqual(['the rabbit hops', 'the rabbit hops', 'click', 'the rabbit hops']);
    // The phone has turned the page to the left, so what stood on top lies at the left.
    const [dog, list] = [await page.place('dog'), await page.place('list')];
    expect(dog.x).toBeLessThan(list.x);
  });

  it('moves out of the way of a notch that is reported late', async () => {
    const page = await openPage('SmallScene&still');
    const before = await page.place();
    await page.page.addStyleTag({ content: '#safe-area { top: 40px !important }' });
    await page.page.evaluate(() => new Promise(requestAnimationFrame));
    await perform(page, 'wait 0.1, tap rabbit');
    expect((await page.place()).y).toBeCloseTo(before.y + 20, 0);
    expect(await page.record).toEqual(['the rabbit hops']);
  });

  it("shows levels and pickers above a host's banner, and the start scene in the whole window", async () => {
    const phone = { viewport: { width: 390, height: 664 }, hasTouch: true, isMobile: true };
    const page = await run.open('?scene=SmallScene&still&banner', phone);
    onTestFinished(() => page.page.close());
    const foot = async () => Math.round((await page.place(undefined, { x: 0, y: -568 })).y);
    await page.restart({});
    await page.begin('StartScene');
    expect(await foot()).toBe(664);
    await page.begin('LevelSorn17_233');
    // The lowest button, which the banner would cover.
    await perform(page, 'tap 一样高');
    expect([await page.record, await foot()]).toEqual([expect.arrayContaining(['tick']), 538]);
    await page.begin('LevelSelectSceneV2');
    await perform(page, 'tap forward, wait 1, see page 2 / 7');
    await page.begin('StartScene');
    expect([await foot(), page.errors]).toEqual([664, []]);
  });

  it('asks to turn a phone that lies on its side, but not in the middle of a word or while motion counts', async () => {
    const [upright, lying] = [
      { width: 390, height: 664 },
      { width: 844, height: 390 },
    ];
    const page = await run.open('?scene=SmallScene&still', { viewport: upright, hasTouch: true, isMobile: true });
    onTestFinished(() => page.page.close());
    const sign = page.page.getByText('把手机竖过来玩吧');
    await perform(page, 'tap answer');
    await page.resize(lying);
    await page.page.keyboard.insertText('小白');
    expect(await sign.isVisible()).toBe(false);
    await page.page.keyboard.press('Enter');
    await sign.waitFor();
    await perform(page, 'tap rabbit');
    expect(await page.record).toEqual(['called 小白']);

    await page.page.evaluate(() => window.game.motion(true));
    await perform(page, 'wait 0.1, tap rabbit');
    await page.page.evaluate(() => window.game.motion(false));
    await page.resize({ width: 1180, height: 820 });
    await perform(page, 'wait 0.1, tap rabbit');
    expect(await page.record).toEqual(['called 小白', 'the rabbit hops', 'the rabbit hops']);
  });

  it('takes the Enter that only confirms pinyin for no end of the text', async () => {
    const page = await openPage('SmallScene&still');
    await perform(page, 'tap answer');
    // Safari reports this key when the composition is over.
    const session = await page.page.context().newCDPSession(page.page);
    await session.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: 229 });
    await page.page.keyboard.insertText('小白');
    await page.page.keyboard.press('Enter');
    expect(await page.record).toEqual(['called 小白']);
  });

  it('takes a finger away when the window is turned, but not for a keyboard', async () => {
    const page = await openPage('SmallScene&still');
    const hand = await page.press(await page.locate('dog'));
    const heard: (readonly string[])[] = [];
    for (const size of [
      { width: 390, height: 400 },
      { width: 664, height: 390 },
    ]) {
      await page.resize(size);
      await page.wait(0);
      heard.push(await page.record);
    }
    await hand.lift();
    expect(heard).toEqual([[], ['the dog goes home']]);
  });

  it('keeps what a mouse takes out of the stage in reach', async () => {
    const page = await openPage('SmallScene&still');
    await page.resize({ width: 800, height: 500 });
    const hand = await page.press(await page.locate('dog'));
    await hand.move({ x: -570, y: 250 });
    const left = await page.page.evaluate(() => document.getElementById('stage')?.getBoundingClientRect().left);
    expect((await page.place('dog')).x).toBeCloseTo(left as number, 0);
  });

  describe('with something broken', () => {
    it('says which picture it lacks, asks again and then goes on', async () => {
      let refused = 0;
      const page = await openPage('SmallScene&still', (page) =>
        page.route('**/dog.png', (route) => {
          refused += 1;
          return refused > 3 ? route.continue() : route.abort();
        }),
      );
      // The rabbit's place: it takes no touch yet.
      await perform(page, 'wait 0.5, wait 0.5, tap -170/60');
      expect(await page.record).toEqual([]);
      expect(page.errors).toEqual([expect.stringMatching(/不再继续: \S*dog\.png/)]);
      await perform(page, 'wait 3, wait 0.5, tap rabbit');
      expect(await page.record).toEqual(['the rabbit hops']);
    });

    const lacks = {
      'a store that is forbidden': () => {
        Object.defineProperty(window, 'localStorage', {
          get() {
            throw new Error('forbidden');
          },
        });
      },
      'a store that is full': () => {
        Storage.prototype.setItem = () => {
          throw new Error('full');
        };
      },
      'a store full of nonsense': () => {
        Storage.prototype.getItem = () => '{"a":[';
      },
      'no sound': () => {
        Object.assign(window, { AudioContext: undefined });
      },
    };
    it.each(Object.entries(lacks))('plays with %s', async (_, spoil) => {
      const page = await openPage('SmallScene&still', (page) => page.addInitScript(spoil));
      await perform(page, 'tap rabbit');
      expect(await page.record).toEqual(['the rabbit hops']);
    });

    it('says what helps where there is no WebGL', async () => {
      const page = await run.page();
      onTestFinished(() => page.close());
      await page.addInitScript(() => {
        HTMLCanvasElement.prototype.getContext = () => null;
      });
      await page.goto(run.home);
      await page.getByText('换一个浏览器').waitFor();
    });

    it('outlives an error in a handler', async () => {
      const page = await openPage('SmallScene&still');
      await perform(page, 'tap paper, tap rabbit');
      expect(page.errors).toEqual([expect.stringMatching(/A touch on "paper" failed: Error: torn/)]);
      expect(await page.record).toEqual(['the rabbit hops']);
    });
  });
});

/** What the screen shows in the middle of these parts. */
async function colours(page: GamePage, parts: readonly string[]): Promise<Record<string, string>> {
  const picture = sharp(await page.page.screenshot()).removeAlpha();
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  const seen: Record<string, string> = {};
  for (const part of parts) {
    const { x, y } = await page.place(part);
    const first = (Math.round(y) * info.width + Math.round(x)) * info.channels;
    seen[part] = data.subarray(first, first + 3).toString('hex');
  }
  return seen;
}
