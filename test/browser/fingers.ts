import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '#engine/geometry';

interface Finger {
  move(at: Point): Promise<void>;
  lift(): Promise<void>;
}

/**
 * Real presses on a page, at points in CSS pixels. The first finger is the mouse, whose smallest moves the game
 * notices; further fingers are touches. On a phone all are touches.
 */
export class Fingers {
  readonly #down = new Set<Finger>();
  #mouseDown = false;
  #session: Promise<CDPSession> | undefined;
  readonly #touches = new Map<number, Point>();
  #last = 0;

  constructor(
    private readonly page: Page,
    private readonly phone: boolean,
  ) {}

  async press(at: Point): Promise<Finger> {
    const { move, lift } = await (this.phone || this.#mouseDown ? this.#touch(at) : this.#mouse(at));
    const finger: Finger = {
      move,
      lift: () => {
        this.#down.delete(finger);
        return lift();
      },
    };
    this.#down.add(finger);
    return finger;
  }

  /** Lifts every finger that is still down. */
  async liftAll(): Promise<void> {
    for (const finger of this.#down) await finger.lift();
  }

  async #mouse(at: Point): Promise<Finger> {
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
      // `touchEnd` lists the touch that lifts; the other events list all that are down.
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
