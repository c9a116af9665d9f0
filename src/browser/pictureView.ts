import { Container, NineSliceSprite, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Box } from '#engine/geometry';
import { hasPicture } from '#engine/loader';
import { type Fill, type Picture, ScenePicture } from '#engine/picture';
import { ShadowView } from './shadowView';
import { Snapshot } from './snapshot';
import type { Textures } from './textures';
import type { View } from './view';

/**
 * Draws a `Picture`: whole, stretched between its `slices`, cropped to its rectangle, or the part that its `fill`
 * names.
 */
export class PictureView implements View {
  readonly content = new Container();
  incomplete = false;
  readonly #source = new Snapshot();
  readonly #placement = new Snapshot();
  readonly #tint = new Snapshot();
  readonly #shadow: ShadowView;
  #sprite: Sprite | NineSliceSprite | undefined;
  /** The part of the texture that is cut out for a fill or a cropped picture. */
  #cutOut: Texture | undefined;
  /** What the scene is going to show. Undefined once it has shown a picture. */
  #firstUrl: string | undefined;

  constructor(
    private readonly picture: Picture,
    private readonly textures: Textures,
  ) {
    this.#firstUrl = picture.firstUrl;
    this.#shadow = new ShadowView(picture);
    this.content.addChild(this.#shadow.content);
  }

  update(): boolean {
    const { url, fill, slices, cropped, tint, rectangle } = this.picture;
    if (!url) {
      // The scene loads the file itself, and shows the picture once all others can be drawn too.
      const first = this.#firstUrl;
      this.incomplete = !!first;
      if (first && hasPicture(first)) this.textures.picture(first);
      this.#shadow.update(undefined);
      return this.#removeSprite();
    }
    this.#firstUrl = undefined;
    const texture = this.textures.picture(url);
    this.incomplete = !texture;
    // Until a new picture is decoded the last one stays, at its own size.
    if (!texture) return this.#updateTint(tint);
    if (!this.#sprite) this.#prepareLooks();

    const borders = [slices?.left, slices?.right, slices?.top, slices?.bottom];
    const aspect = cropped ? rectangle.width / rectangle.height : undefined;
    const replaced = this.#source.update([texture, aspect, fill?.axis, fill?.from, fill?.share, ...borders]);
    const sprite = replaced || !this.#sprite ? this.#setTexture(texture) : this.#sprite;
    const { x, y, width, height } = partOf(rectangle, fill);
    const placed = this.#placement.update([sprite, x, y, width, height]) || replaced;
    if (placed) {
      sprite.position.set(x, -y - height);
      sprite.setSize(width, height);
    }
    const shaded = this.#shadow.update(url);
    return this.#updateTint(tint) || placed || shaded;
  }
  destroy(): void {
    this.#cutOut?.destroy();
  }

  /** Has all looks decoded after the first, so that a later change of look shows at once. */
  #prepareLooks(): void {
    if (!(this.picture instanceof ScenePicture)) return;
    for (const url of this.picture.addresses) if (url) this.textures.picture(url);
  }
  /** Leaves the view empty. Returns whether it showed something. */
  #removeSprite(): boolean {
    if (!this.#sprite) return false;
    this.#sprite.destroy();
    this.#sprite = undefined;
    return true;
  }
  #updateTint(tint: number): boolean {
    if (!this.#tint.update([tint])) return false;
    this.content.tint = tint;
    return true;
  }
  /** Puts the texture on a sprite of the kind that the picture needs, and returns that sprite. */
  #setTexture(whole: Texture): Sprite | NineSliceSprite {
    const { slices, fill, cropped, rectangle } = this.picture;
    const part = cropped ? middleOf(whole, rectangle) : fill;
    this.#cutOut?.destroy();
    this.#cutOut = part && cut(whole, part);
    const texture = this.#cutOut ?? whole;
    const Kind = slices ? NineSliceSprite : Sprite;
    if (!(this.#sprite instanceof Kind)) {
      this.#sprite?.destroy();
      // Above the picture's own shadow, and below those that fall on it.
      this.#sprite = this.content.addChildAt(new Kind(texture), 1);
    }
    const sprite = this.#sprite;
    sprite.texture = texture;
    if (slices) {
      const { left, right, top, bottom } = slices;
      Object.assign(sprite, { leftWidth: left, rightWidth: right, topHeight: top, bottomHeight: bottom });
    }
    return sprite;
  }
}

/** Where a fill begins and ends, as fractions of the picture from 0 to 1. */
function span({ from, share }: Fill): readonly [number, number] {
  const clamp = (value: number) => Math.min(1, Math.max(0, value));
  return [clamp(Math.min(from, from + share)), clamp(Math.max(from, from + share))];
}
function partOf(box: Box, fill: Fill | undefined): Box {
  if (!fill) return box;
  const [a, b] = span(fill);
  return fill.axis === 'x'
    ? { ...box, x: box.x + a * box.width, width: (b - a) * box.width }
    : { ...box, y: box.y + a * box.height, height: (b - a) * box.height };
}
/** The strip from the middle of a texture that has the proportions of `box`. */
function middleOf({ width, height }: Texture, box: Box): Fill {
  const share = (box.width * height) / (box.height * width);
  return share < 1
    ? { axis: 'x', from: (1 - share) / 2, share }
    : { axis: 'y', from: (1 - 1 / share) / 2, share: 1 / share };
}
function cut(texture: Texture, fill: Fill): Texture {
  const { width, height } = texture;
  // A texture's y axis points down.
  const { x, y, ...size } = partOf({ x: 0, y: 0, width, height }, fill);
  return new Texture({
    source: texture.source,
    frame: new Rectangle(x, height - y - size.height, size.width, size.height),
  });
}
