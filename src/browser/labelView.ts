import { Sprite, type Texture } from 'pixi.js';
import { indent, type Label } from '#engine/label';
import { RichLabel } from '#engine/richLabel';
import { DENSITY, type Textures } from './textures';
import type { View } from './view';
import { MARGIN, pageColour, write } from './writing';

/** The tallest picture that every graphics card takes. */
const TALLEST = 4096;

/** A label's words, drawn anew when they change. */
export class LabelView implements View {
  readonly content = new Sprite();
  #texture: Texture | undefined;
  #written: readonly unknown[] = [];
  #size = { width: 0, height: 0 };

  constructor(
    private readonly label: Label,
    private readonly textures: Textures,
  ) {}

  update(): void {
    const { label, content } = this;
    const { text, fontSize, lineHeight, maxWidth, align, tint, rectangle } = label;
    // Words with a colour of their own must keep it, so the others get theirs in the drawing.
    const rich = label instanceof RichLabel;
    const wanted = [text, fontSize, lineHeight, maxWidth, align, rich && tint];
    if (wanted.some((value, i) => value !== this.#written[i])) {
      this.#written = wanted;
      this.#write(pageColour(rich ? tint : 0xffffff));
    }
    content.tint = rich ? 0xffffff : tint;
    const { width, height } = this.#size;
    const left = rectangle.x + indent(align, rectangle.width - width);
    content.position.set(left - MARGIN, -rectangle.y - (rectangle.height + height) / 2 - MARGIN);
  }
  destroy(): void {
    this.#texture?.destroy(true);
  }

  #write(colour: string): void {
    this.#texture?.destroy(true);
    this.#texture = undefined;
    this.content.visible = this.label.text.trim() !== '';
    if (!this.content.visible) return;
    const { lines, lineHeight, align } = this.label;
    this.#size = { width: Math.max(...lines.map(({ width }) => width)), height: lines.length * lineHeight };
    const density = Math.min(DENSITY, TALLEST / (this.#size.height + 2 * MARGIN));
    this.#texture = this.textures.from(write({ lines, lineHeight, align, colour }, density), density);
    this.content.texture = this.#texture;
  }
}
