/** The game in a real browser: the words of the headless driver, with real presses. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { Player } from '../steps';
import type {} from '../visit';

type Way = { readonly by: { readonly x: number; readonly y: number } };

/** Pixels between two moves: less than ten units on every screen, as bounded drags ask. */
const STEP = 4;
const TICK = 1 / 60;

export class GamePage implements Player {
  /** What the page complained of. */
  readonly errors: string[] = [];

  /** @param address of the game's page; with `?level=LevelKa9_3` it opens there */
  static async open(browser: Browser, address: string, how: BrowserContextOptions = {}): Promise<GamePage> {
    const page = new GamePage(await browser.newPage(how));
    const broken = new Promise((_, reject) => {
      page.page.on('response', (answer) => {
        if (answer.status() >= 500)
          reject(new Error(`The game can't start: ${new URL(answer.url()).pathname} is broken`));
      });
    });
    await page.page.goto(address);
    await Promise.race([page.page.waitForFunction(() => window.game?.scene()), broken]);
    await page.wait(0.5);
    return page;
  }
  private constructor(readonly page: Page) {
    page.on('console', (message) => {
      const [line = ''] = message.text().split('\n');
      // The game itself says better what it didn't get.
      if (message.type() === 'error' && !line.startsWith('Failed to load resource')) this.errors.push(line);
    });
    page.on('pageerror', (error) => this.errors.push(error.message));
  }

  /** Goes on to another level, scene or dialog: `?level=LevelKa9_3`. */
  async go(address: string): Promise<void> {
    await this.page.evaluate((address) => window.game.open(address), address);
    await this.wait(0.5);
  }

  get record(): Promise<readonly string[]> {
    return this.page.evaluate(() => [...window.game.record]);
  }
  place(part: string, by?: Way['by']): Promise<{ x: number; y: number }> {
    return this.page.evaluate(([part, by]) => window.game.place(part, by), [part, by] as const);
  }

  /** The game's time, not ours: what comes with it comes at once. */
  wait(seconds: number): Promise<void> {
    return this.page.evaluate((seconds) => window.game.pass(seconds), seconds);
  }
  async tap(at: string): Promise<void> {
    const { x, y } = await this.place(at);
    await this.page.mouse.click(x, y);
    await this.wait(TICK);
  }
  async hold(at: string, seconds: number): Promise<void> {
    await this.#press(at);
    await this.wait(seconds);
    await this.page.mouse.up();
  }
  async drag(from: string, to: string | Way): Promise<void> {
    const end = await (typeof to === 'string' ? this.place(to) : this.place(from, to.by));
    const start = await this.#press(from);
    const steps = Math.max(1, Math.ceil(Math.hypot(end.x - start.x, end.y - start.y) / STEP));
    for (let i = 1; i <= steps; i += 1) {
      const part = i / steps;
      await this.page.mouse.move(start.x + (end.x - start.x) * part, start.y + (end.y - start.y) * part);
      await this.wait(TICK);
    }
    await this.page.mouse.up();
  }
  async type(at: string, text: string): Promise<void> {
    await this.tap(at);
    await this.page.keyboard.insertText(text);
    await this.page.keyboard.press('Enter');
  }

  async #press(at: string): Promise<{ x: number; y: number }> {
    const start = await this.place(at);
    await this.page.mouse.move(start.x, start.y);
    await this.page.mouse.down();
    return start;
  }
}
