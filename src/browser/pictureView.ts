import { Container, NineSliceSprite, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { type Fill, type Picture, ScenePicture } from '#engine/picture';
import type { Textures } from './textures';
import type { View } from './view';

/** A picture, or the part of it that its fill names. */
export class PictureView implements View {
  readonly content = new Container();
  #sprite: Sprite | NineSliceSprite | undefined;
  #whole: Texture | undefined;
  /** Cut out for a fill. */
  #part: Texture | undefined;
  #fill: Fill | undefined;

  constructor(
    private readonly picture: Picture,
    private readonly textures: Textures,
  ) {}

  update(): void {
    const { url, tint } = this.picture;
    if (!url) return;
    if (!this.#whole) this.#prepare();
    const texture = this.textures.picture(url);
    // Until a new picture is there the last one stays as it was.
    if (texture) this.#show(texture);
    if (this.#sprite) this.#sprite.tint = tint;
  }
  destroy(): void {
    this.#part?.destroy();
  }

  /** A thing must not vanish for a moment when it changes, so all its looks are made ready with the first. */
  #prepare(): void {
    if (!(this.picture instanceof ScenePicture)) return;
    for (const url of this.picture.addresses) if (url) this.textures.picture(url);
  }
  #show(texture: Texture): void {
    const { slices, fill } = this.picture;
    const box = partOf(this.picture.rectangle, fill);
    if (texture !== this.#whole || fill !== this.#fill) {
      this.#part?.destroy();
      this.#part = fill && cut(texture, fill);
      this.#whole = texture;
      this.#fill = fill;
    }
    const shown = this.#part ?? texture;
    if (!this.#sprite || !slices === this.#sprite instanceof NineSliceSprite) {
      this.#sprite?.destroy();
      this.#sprite = slices ? new NineSliceSprite(shown) : new Sprite(shown);
      this.content.addChild(this.#sprite);
    }
    const sprite = this.#sprite;
    sprite.texture = shown;
    if (slices && sprite instanceof NineSliceSprite) {
      const { left, right, top, bottom } = slices;
      Object.assign(sprite, { leftWidth: left, rightWidth: right, topHeight: top, bottomHeight: bottom });
    }
    sprite.position.set(box.x, -box.y - box.height);
    if (sprite.width !== box.width || sprite.height !== box.height) sprite.setSize(box.width, box.height);
  }
}

/** From and to, within the picture. */
function span({ from, share }: Fill): readonly [number, number] {
  const inside = (value: number) => Math.min(1, Math.max(0, value));
  return [inside(Math.min(from, from + share)), inside(Math.max(from, from + share))];
}
function partOf(box: Box, fill: Fill | undefined): Box {
  if (!fill) return box;
  const [a, b] = span(fill);
  return fill.axis === 'x'
    ? { ...box, x: box.x + a * box.width, width: (b - a) * box.width }
    : { ...box, y: box.y + a * box.height, height: (b - a) * box.height };
}
function cut(texture: Texture, fill: Fill): Texture {
  const { width, height } = texture;
  // The files count from the top.
  const { x, y, ...size } = partOf({ x: 0, y: 0, width, height }, fill);
  return new Texture({
    source: texture.source,
    frame: new Rectangle(x, height - y - size.height, size.width, size.height),
  });
}
