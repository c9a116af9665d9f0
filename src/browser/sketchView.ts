import { Container, Graphics } from 'pixi.js';
import type { Point } from '#engine/geometry';
import type { Sketch, Stroke } from '#engine/sketch';
import { Snapshot } from './snapshot';
import type { View } from './view';

/** The strokes of one `Graphics`, which is built anew with each stroke that is added to it. */
const SHEET = 64;

/** Draws the lines and areas of a `Sketch`. */
export class SketchView implements View {
  readonly content = new Container();
  readonly #snapshot = new Snapshot();
  #drawn: readonly Stroke[] = [];

  constructor(private readonly sketch: Sketch) {}

  update(): boolean {
    const { strokes, tint } = this.sketch;
    if (!this.#snapshot.update([strokes, tint])) return false;
    this.content.tint = tint;
    // Draws only the new strokes if those drawn before are all still there.
    if (this.#drawn.at(-1) !== strokes[this.#drawn.length - 1]) {
      for (const sheet of this.content.removeChildren()) sheet.destroy();
      this.#drawn = [];
    }
    for (let i = this.#drawn.length; i < strokes.length; i += 1) {
      if (i % SHEET === 0) this.content.addChild(new Graphics());
      draw(this.content.children.at(-1) as Graphics, strokes[i] as Stroke);
    }
    this.#drawn = strokes;
    return true;
  }
  destroy(): void {}
}

function draw(graphics: Graphics, stroke: Stroke): void {
  if ('area' in stroke) {
    graphics.poly(flat(stroke.area)).fill(stroke.color);
    return;
  }
  const { lineWidth: width, strokeColor: color, lineCap: cap, lineJoin: join } = stroke.pen;
  graphics.poly(flat(stroke.line), false).stroke({ width, color, cap, join });
}
/** The engine's y axis points up, that of PixiJS down. */
const flat = (points: readonly Point[]): number[] => points.flatMap(({ x, y }) => [x, -y]);
