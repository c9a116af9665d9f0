import { Graphics } from 'pixi.js';
import { sizeOfPicture } from '#engine/files';
import { groundShadow, groundShadows } from '#engine/groundShadow';
import type { Picture } from '#engine/picture';
import { Snapshot } from './snapshot';

/** The slope at which a tilted thing begins to lose its shadow, and the one at which it has none. */
const TILTED = [0.1, 0.25] as const;

/** Draws the shadows on the ground that belong to a picture. A thing that is tilted or lies on its side has none. */
export class ShadowView {
  readonly content = new Graphics();
  readonly #source = new Snapshot();

  constructor(private readonly picture: Picture) {}

  /** Shows the shadows of the picture at `url`, if there is one. Returns whether anything has changed. */
  update(url: string | undefined): boolean {
    const { slices, fill, cropped, rectangle } = this.picture;
    const shadows = url && !slices && !fill && !cropped ? groundShadows.get(url) : undefined;
    const size = shadows && sizeOfPicture(url!);
    const alpha = size ? uprightness(this.picture) : 0;
    const { x, y, width, height } = rectangle;
    if (!this.#source.update(alpha ? [shadows, alpha, x, y, width, height] : [])) return false;
    this.content.clear();
    if (!size || !alpha) return true;
    this.content.alpha = alpha;
    this.content.position.set(x + width / 2, -y - height / 2);
    this.content.scale.set(width / size.width, height / size.height);
    for (const shadow of shadows ?? []) draw(this.content, shadow);
    return true;
  }
}

function draw(graphics: Graphics, [x, y, width]: readonly [number, number, number]): void {
  const { colour: color, opacity: alpha, shares, heightOf } = groundShadow;
  const halves = [width / 2, heightOf(width) / 2] as const;
  for (const share of shares) graphics.ellipse(x, -y, halves[0] * share, halves[1] * share).fill({ color, alpha });
}

/** How upright a picture is on the screen: 1 if it stands, 0 if it doesn't. */
function uprightness(picture: Picture): number {
  const middle = picture.toWorld({ x: 0, y: 0 });
  const right = picture.toWorld({ x: 1, y: 0 });
  if (picture.toWorld({ x: 0, y: 1 }).y <= middle.y) return 0;
  const slope = Math.abs((right.y - middle.y) / (right.x - middle.x));
  return Math.min(1, Math.max(0, (TILTED[1] - slope) / (TILTED[1] - TILTED[0])));
}
