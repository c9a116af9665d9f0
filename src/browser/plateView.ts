/*
 * Keeps one PixiJS graphic in step with a plate: each update compares shape and tint with those
 * last drawn, and redoes only what differs.
 */
import { Graphics } from 'pixi.js';
import type { Plate } from '#engine/plate';
import { Snapshot } from './snapshot';
import type { View } from './view';

/** Draws a `Plate`: a coloured rectangle with round corners. */
export class PlateView implements View {
  readonly content = new Graphics();
  readonly #shape = new Snapshot();
  readonly #tint = new Snapshot();

  constructor(private readonly plate: Plate) {}

  update(): boolean {
    const { content } = this;
    const { rectangle, cornerRadius, tint } = this.plate;
    const { x, y, width, height } = rectangle;
    // The plate's y is its lower edge and points up: y = 10 with height 30 starts at -40 here.
    const shape = [x, -y - height, width, height, cornerRadius] as const;
    const reshaped = this.#shape.update(shape);
    if (reshaped) {
      content.clear();
      // White, so that the tint alone gives the colour and can change without a redraw.
      content.roundRect(...shape).fill(0xffffff);
    }
    const tinted = this.#tint.update([tint]);
    if (tinted) content.tint = tint;
    return reshaped || tinted;
  }
  destroy(): void {}
}
