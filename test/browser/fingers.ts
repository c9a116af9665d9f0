import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '#engine/geometry';

interface Finger {
  move(at: Point): Promise<void>;
  lift(): Promise<void>;
}

/**
 * Real presses on a page: the first finger is the mouse, which trembles least; those beside it are touches.
 * A phone knows touches alone.
 */
export class Fingers {
  #mouseDown = false;
  #session: Promise<CDPSession> | undefined;
  readonly #touches = new Map<number, Point>();
  #last = 0;

  constructor(
    private readonly page: Page,
    private readonly phone: boolean,
  ) {}

  async press(at: Point): Promise<Finger> {
    if (this.phone || this.#mouseDown) return this.#touch(at);
    const { mouse } = this.page;
    this.#mouseDown = true;
    await mouse.move(at.x, at.y);
    await mouse.down();
    return {
      move: ({ x, y }) => mouse.move(x, y),
      lift: async () => {
        this.#mouseDown = false;
        await mouse.up();
      },
    };
  }

  async #touch(first: Point): Promise<Finger> {
    this.#last += 1;
    const id = this.#last;
    const tell = async (type: 'touchStart' | 'touchMove' | 'touchEnd') => {
      this.#session ??= this.page.context().newCDPSession(this.page);
      // An end names who lifts, the others name all that are down.
      const told = [...this.#touches].filter(([one]) => type !== 'touchEnd' || one === id);
      const touchPoints = told.map(([id, { x, y }]) => ({ id, x, y }));
      await (await this.#session).send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    this.#touches.set(id, first);
    await tell('touchStart');
    return {
      move: async (at) => {
        this.#touches.set(id, at);
        await tell('touchMove');
      },
      lift: async () => {
        await tell('touchEnd');
        this.#touches.delete(id);
      },
    };
  }
}
