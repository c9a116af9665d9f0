import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import type { Point, Size } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type {} from '../pageApi';
import type { Player, Pointer } from '../player';
import type { Setup } from '../sentences';
import type { Target } from '../words';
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
        if (answer.status() >= 500 && /document|script/.test(answer.request().resourceType()))
          fail(`${new URL(answer.url()).pathname} is broken`);
      });
    });
    await Promise.race([page.page.goto(address).then(() => page.#shows()), broken]);
    await page.#settle();
    return page;
  }
  readonly #fingers: Fingers;
  /** Makes the fingers' events in the page. That is quicker: a real move waits for the next frame. Default: false. */
  madeFingers = false;
  /** How many fingers have been made. */
  #made = 0;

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
    await this.#settle();
  }

  /** Starts a new game without loading the page again: see `Game.restart`. Follow it with `go` or `begin`. */
  async restart(setup: Setup, startUrl?: string): Promise<void> {
    await this.#fingers.liftAll();
    // These errors are the old game's.
    await this.wait(0);
    this.errors.length = 0;
    await this.page.evaluate(([setup, url]) => window.game.restart(setup, url), [setup, startUrl] as const);
  }

  /** Opens a scene and runs it until a play may begin: see `Game.begin`. */
  begin(scene: string): Promise<void> {
    return this.page.evaluate((scene) => window.game.begin(scene), scene);
  }

  /** Taps a button that opens a level, and runs the level until a play with this chance and date may begin. */
  async follow(button: string, level: string, setup: Setup): Promise<void> {
    await this.#fingers.liftAll();
    await this.page.evaluate(([level, setup]) => window.game.prepare(level, setup), [level, setup] as const);
    await (await this.press(await this.locate(button))).lift();
    await this.page.evaluate((level) => window.game.arrive(level), level);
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
    await this.#settle();
  }

  /** Gives the window this size, in CSS pixels. */
  async resize(size: Size): Promise<void> {
    if (isDeepStrictEqual(size, this.page.viewportSize())) return;
    await this.page.setViewportSize(size);
    await this.resized(size);
  }
  /** Waits until the game is drawn in the window's new size. Until then a press would miss. */
  async resized({ width, height }: Size): Promise<void> {
    await this.page.waitForFunction(([w, h]) => innerWidth === w && innerHeight === h, [width, height]);
    // The page hears of it in the next frame.
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
    await this.wait(0);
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
  locate(place: Target): Promise<Point> {
    return this.page.evaluate((place) => window.game.locate(place), place);
  }
  aim(place: Target, lean: Point): Promise<Point> {
    return this.page.evaluate(([place, lean]) => window.game.aim(place, lean), [place, lean] as const);
  }
  see(part: string, state: string): Promise<unknown> {
    return this.page.evaluate(([part, state]) => window.game.see(part, state), [part, state] as const);
  }
  seeAt(part: string, place: Target): Promise<unknown> {
    return this.page.evaluate(([part, place]) => window.game.seeAt(part, place), [part, place] as const);
  }
  async press(at: Point): Promise<Pointer> {
    if (!this.madeFingers) return this.#press(await this.#toPage(at));
    this.#made += 1;
    const id = this.#made;
    const tell = (event: Parameters<typeof window.game.finger>[0], at: Point) =>
      this.page.evaluate(([event, id, at]) => window.game.finger(event, id, at), [event, id, at] as const);
    await tell('pointerdown', at);
    let last = at;
    return {
      move: (to) => {
        last = to;
        return tell('pointermove', to);
      },
      lift: () => tell('pointerup', last),
    };
  }
  /** Presses one of the page's own buttons, by its caption. */
  async pressButton(caption: string): Promise<Pointer> {
    const box = await this.page.locator('nav button:visible', { hasText: caption }).boundingBox();
    if (!box) throw new Error(`There is no button "${caption}"`);
    return this.#press({ x: box.x + box.width / 2, y: box.y + box.height / 2 });
  }
  /** @param beforeLast called when all is entered but the last key, Enter or "确定" */
  async type(into: Target, text: string, beforeLast?: () => Promise<unknown>): Promise<void> {
    const { field, keys, ok } = await this.page.evaluate(([into, text]) => window.game.typing(into, text), [
      into,
      text,
    ] as const);
    const before = (await this.record).length;
    if (field) {
      await (await this.#fingers.press(field)).lift();
      await this.page.keyboard.press('ControlOrMeta+A');
      await this.page.keyboard.insertText(text);
      await beforeLast?.();
      // Enter would tap "确定" too.
      if (ok) await this.page.evaluate(() => (document.activeElement as HTMLElement).blur());
      else await this.page.keyboard.press('Enter');
    }
    for (const [i, key] of keys.entries()) {
      if (i === keys.length - 1) await beforeLast?.();
      await this.#tap(key);
    }
    if (!ok) return;
    // The clicks of the keys before "确定" are left out of the record.
    await this.page.evaluate((before) => window.game.record.splice(before), before);
    await this.#tap(ok);
  }
  tilt(reading: Motion): Promise<void> {
    return this.page.evaluate((reading) => window.game.tilt(reading), reading);
  }

  /** Presses a point of the page, in CSS pixels. */
  async #press(at: Point): Promise<Pointer> {
    const finger = await this.#fingers.press(at);
    return {
      move: async (to) => {
        await finger.move(await this.#toPage(to));
        await this.#tick();
      },
      lift: async () => {
        await finger.lift();
        await this.#tick();
      },
    };
  }
  #shows(): Promise<unknown> {
    return this.page.waitForFunction(() => window.game?.scene());
  }
  /**
   * The scene's pictures arrive during the first wait. During the second it becomes ready, and begins to take touches.
   */
  async #settle(): Promise<void> {
    await this.wait(0.2);
    await this.wait(0.6);
  }
  /** Taps a point of the page, in CSS pixels. */
  async #tap(at: Point): Promise<void> {
    await (await this.#press(at)).lift();
  }
  #tick(): Promise<void> {
    return this.page.evaluate(() => window.game.tick());
  }
  #toPage(point: Point): Promise<Point> {
    return this.page.evaluate((point) => window.game.toPage(point), point);
  }
}

/** Gives a page that is not loaded yet an audio context that never plays: even muted music costs time. */
export async function silence(page: Page): Promise<void> {
  await page.addInitScript('window.AudioContext = function () { return new OfflineAudioContext(1, 1, 44100) }');
}
