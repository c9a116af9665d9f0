import { Sprite, type Texture } from 'pixi.js';
import { indent, type Label } from '#engine/label';
import { RichLabel } from '#engine/richLabel';
import { Snapshot } from './snapshot';
import { cssColour, drawText, MARGIN } from './textCanvas';
import { DENSITY, type Textures } from './textures';
import type { View } from './view';

/** The height in pixels of the tallest texture that every graphics card takes. */
const MAX_HEIGHT = 4096;
const WHITE = 0xffffff;

/** Draws a `Label`: its text becomes a texture, which is made anew when the text changes. */
export class LabelView implements View {
  readonly content = new Sprite();
  readonly #text = new Snapshot();
  readonly #placement = new Snapshot();
  #texture: Texture | undefined;
  #size = { width: 0, height: 0 };

  constructor(
    private readonly label: Label,
    private readonly textures: Textures,
  ) {}

  update(): boolean {
    const { label, content } = this;
    const { text, fontSize, lineHeight, maxWidth, align, rectangle } = label;
    // Tinting the sprite would also change words with a colour of their own, so rich text is coloured in its texture.
    const [colour, tint] = label instanceof RichLabel ? [label.tint, WHITE] : [WHITE, label.tint];
    const rewritten = this.#text.update([text, fontSize, lineHeight, maxWidth, align, colour, this.textures.fonts]);
    if (rewritten) this.#makeTexture(cssColour(colour));

    const x = rectangle.x + indent(align, rectangle.width - this.#size.width) - MARGIN;
    const y = -rectangle.y - (rectangle.height + this.#size.height) / 2 - MARGIN;
    if (!this.#placement.update([x, y, tint])) return rewritten;
    content.position.set(x, y);
    content.tint = tint;
    return true;
  }
  destroy(): void {
    this.#texture?.destroy(true);
  }

  #makeTexture(colour: string): void {
    this.#texture?.destroy(true);
    this.#texture = undefined;
    this.content.visible = this.label.text.trim() !== '';
    if (!this.content.visible) return;
    const { lines, lineHeight, align } = this.label;
    this.#size = { width: Math.max(...lines.map(({ width }) => width)), height: lines.length * lineHeight };
    const density = Math.min(DENSITY, MAX_HEIGHT / (this.#size.height + 2 * MARGIN));
    this.#texture = this.textures.from(drawText({ lines, lineHeight, align, colour }, density), density);
    this.content.texture = this.#texture;
  }
}
