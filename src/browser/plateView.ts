import { Graphics } from 'pixi.js';
import type { Plate } from '#engine/plate';
import type { View } from './view';

/** A coloured rectangle. */
export class PlateView implements View {
  readonly content = new Graphics();
  #drawn = '';

  constructor(private readonly plate: Plate) {}

  update(): void {
    const { rectangle, cornerRadius, tint } = this.plate;
    const { x, y, width, height } = rectangle;
    const shape = [x, -y - height, width, height, cornerRadius] as const;
    if (shape.join() !== this.#drawn) {
      this.#drawn = shape.join();
      this.content
        .clear()
        .roundRect(...shape)
        .fill(0xffffff);
    }
    this.content.tint = tint;
  }
  destroy(): void {}
}
