import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import type { Point, Size } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type {} from '../pageApi';
import type { Hand, Player, Target } from '../sentences';
import { Fingers } from './fingers';

/** The game in a page of a real browser. It plays the sentences of `test/sentences.ts` with real presses. */
export class GamePage implements Player {
  /** The errors that the page has logged or thrown: the first line of each. */
  readonly errors: string[] = [];

  /**
   * Loads the game and waits until its first scene is ready. Rejects if the game can't start.
   * @param address the URL of the game's page; with `?level=LevelKa9_3` it opens there
   * @param phone makes the first finger a touch too, instead of the mouse
   */
  static async open(empty: Page, address: string, phone = false): Promise<GamePage> {
    const page = new GamePage(empty, phone);
    const broken = new Promise<never>((_, reject) => {
      const fail = (reason: string) => reject(new Error(`The game can't start: ${reason}`));
      empty.on('pageerror', ({ message }) => fail(message));
      empty.on('console', (message) => message.text().startsWith('The game could not begin') && fail(message.text()));
      empty.on('response', (answer) => {
        if (answer.status() >= 500 && answer.request().resourceType() === 'script')
          fail(`${new URL(answer.url()).pathname} is broken`);
      });
    });
    await Promise.race([page.page.goto(address).then(() => page.#shows()), broken]);
    await page.#begin();
    return page;
  }
  readonly #fingers: Fingers;

  private constructor(
    readonly page: Page,
    phone: boolean,
  ) {
    this.#fingers = new Fingers(page, phone);
    page.on('console', (message) => {
      const [line = ''] = message.text().split('\n');
      // The game logs a failed request itself, and names what it was for.
      if (message.type() === 'error' && !line.startsWith('Failed to load resource')) this.errors.push(line);
    });
    page.on('pageerror', (error) => this.errors.push(error.message));
  }

  /** Goes on to another level, scene or dialog: `?level=LevelKa9_3`. */
  async go(address: string): Promise<void> {
    await this.page.evaluate((address) => window.game.open(address), address);
    await this.#begin();
  }

  /** Starts a new game without loading the page again: see `Game.restart`. Follow it with `go`. */
  async restart(startUrl: string): Promise<void> {
    await this.#fingers.liftAll();
    // These errors are the old game's.
    await this.wait(0);
    this.errors.length = 0;
    await this.page.evaluate((url) => window.game.restart(url), startUrl);
  }

  /** Ends the page's `requestAnimationFrame` loops for good. A still page needs none, and they cost time while idle. */
  stopFrames(): Promise<void> {
    return this.page.evaluate(async () => {
      const request = window.requestAnimationFrame;
      window.requestAnimationFrame = () => 0;
      await new Promise(request);
      window.requestAnimationFrame = request;
    });
  }

  /** Draws the game as it is now, and returns the window as a PNG. */
  async screenshot(): Promise<Buffer> {
    await this.wait(0);
    return this.page.screenshot();
  }

  /** Loads the page again, as a player would. The storage stays. */
  async reload(): Promise<void> {
    await this.page.reload();
    await this.#shows();
    await this.#begin();
  }

  /** Gives the window this size, in CSS pixels. */
  async resize(size: Size): Promise<void> {
    if (isDeepStrictEqual(size, this.page.viewportSize())) return;
    await this.page.setViewportSize(size);
    await this.resized(size);
  }
  /** Waits until the game knows the window's new size, which is one frame later. Until then a press would miss. */
  async resized({ width, height }: Size): Promise<void> {
    await this.page.waitForFunction(([w, h]) => innerWidth === w && innerHeight === h, [width, height]);
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  get scene(): Promise<string> {
    return this.page.evaluate(() => window.game.scene());
  }
  get record(): Promise<readonly string[]> {
    return this.page.evaluate(() => [...window.game.record]);
  }
  /** The middle of a part, or of the scene, moved `by` design units. The result is in CSS pixels of the page. */
  place(part?: string, by: Point = { x: 0, y: 0 }): Promise<Point> {
    return this.page.evaluate(([part, by]) => window.game.place(part, by), [part, by] as const);
  }
  /** Runs so many seconds of the game at once, and draws the result. */
  wait(seconds: number): Promise<void> {
    return this.page.evaluate((seconds) => window.game.pass(seconds), seconds);
  }
  async press(place: Target): Promise<Hand> {
    let at = await this.#find(place);
    const [left, right] = [await this.#find({ x: 0, y: 0 }), await this.#find({ x: 100, y: 0 })];
    const unit = (right.x - left.x) / 100;
    const finger = await this.#fingers.press(at);
    await this.#tick();
    return {
      move: async (to, step) => {
        const start = at;
        const end = 'by' in to ? { x: at.x + to.by.x * unit, y: at.y - to.by.y * unit } : await this.#find(to);
        const way = { x: end.x - start.x, y: end.y - start.y };
        const steps = Math.max(1, Math.ceil(Math.hypot(way.x, way.y) / unit / step - 0.01));
        for (let i = 1; i <= steps; i += 1) {
          at = { x: start.x + (way.x * i) / steps, y: start.y + (way.y * i) / steps };
          await finger.move(at);
          await this.#tick();
        }
      },
      lift: async () => {
        await finger.lift();
        await this.#tick();
      },
    };
  }
  async type(into: string, text: string): Promise<void> {
    const { field, keys } = await this.page.evaluate(([into, text]) => window.game.typing(into, text), [
      into,
      text,
    ] as const);
    if (field) {
      await this.page.mouse.click(field.x, field.y);
      await this.page.keyboard.insertText(text);
      await this.page.keyboard.press('Enter');
    }
    for (const { x, y } of keys) {
      await this.page.mouse.click(x, y);
      await this.#tick();
    }
  }
  async tilt(reading: Motion): Promise<void> {
    await this.page.evaluate((reading) => window.game.tilt(reading), reading);
    await this.wait(0.1);
  }

  #shows(): Promise<unknown> {
    return this.page.waitForFunction(() => window.game?.scene());
  }
  /** The scene's pictures arrive during the first wait, and it becomes ready during the second. */
  async #begin(): Promise<void> {
    await this.wait(0.2);
    await this.wait(0.2);
  }
  #tick(): Promise<void> {
    return this.page.evaluate(() => window.game.tick());
  }
  #find({ part, x, y }: Target): Promise<Point> {
    return this.place(part, { x, y });
  }
}
