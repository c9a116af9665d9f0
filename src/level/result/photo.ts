/** The finished level as a photo above the result's sheet. */
import { eased, fadeTo, moveTo, scaleTo, together, turnTo } from '#engine/actions';
import { around, type Box, cornersOf, type Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { fitAround } from '#engine/layout';
import { Mask } from '#engine/mask';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { INK, layer, picture, plate, scene } from '#engine/scene';
import { Dialog } from '../overlays/dialog';
import { isOverlay } from '../overlays/loadOverlays';

/** The units of background that are kept round the level's things. */
const MARGIN = 16;
/** The width of the photo's white border, in units. */
const BORDER = 16;
/** The largest scale, so that a small scene recedes too. */
const LARGEST = 0.86;
const GLIDE_SECONDS = 0.55;

const EMPTY = { width: 0, height: 0 };
const photo = scene({
  shadow: plate({ ...EMPTY, x: 5, y: -9, cornerRadius: 18, tint: INK, opacity: 45 }),
  border: plate({ ...EMPTY, cornerRadius: 14 }),
  view: layer({ things: layer({}), flash: plate({ ...EMPTY, opacity: 0 }) }),
  tape: picture('tape', { opacity: 0 }),
});

/** Shows a level in a white border. The level's own nodes are moved into it, so they go on moving there. */
export class Photo extends Dialog.on(photo) {
  /** The part of the level that the photo shows, in the level's space. */
  #crop: Box | undefined;
  /** How far the border has closed in from the edges of the screen to `#crop`, from 0 to 1. */
  #closed = 0;
  #screen: Box = { x: 0, y: 0, ...EMPTY };

  /** Moves everything of `level` but its overlays into the photo, which covers the screen until `glideInto`. */
  take(level: Node): void {
    const things = level.children.filter((child) => !isOverlay(child));
    this.#screen = level.rectangle;
    this.#crop = cropOf(things, level);
    this.node.ignoresTouches = this.view.clips = true;
    for (const thing of things) this.things.add(thing);
    this.#frame(this.#screen);
    Object.assign(this.flash, { width: level.width, height: level.height, opacity: 110 }).run(fadeTo(0, 0.3));
    this.tape.run(eased(fadeTo(255, GLIDE_SECONDS), 'in', 4));
  }

  /**
   * Moves and shrinks the photo until it fits into `room`, a box in its parent's space. Does nothing before `take`.
   * @param tilt Degrees, clockwise.
   */
  glideInto(room: Box, tilt: number): void {
    if (!this.#crop) return;
    const [width, height] = [this.#crop.width + 2 * BORDER, this.#crop.height + 2 * BORDER];
    const lean = Math.abs(Math.sin((tilt * Math.PI) / 180));
    const scale = Math.min(LARGEST, room.width / (width + lean * height), room.height / (height + lean * width));
    const glide = [moveTo(middleOf(room), GLIDE_SECONDS), scaleTo(scale, GLIDE_SECONDS)];
    this.node.runAs(
      'glide',
      together(...glide.map((action) => eased(action, 'out', 3)), eased(turnTo(tilt, GLIDE_SECONDS), 'backOut')),
    );
  }

  /** Closes the border in on the level's things, at the pace of the glide. */
  override update(seconds: number): void {
    const [from, to] = [this.#screen, this.#crop];
    if (!to || this.#closed === 1) return;
    this.#closed = Math.min(1, this.#closed + seconds / GLIDE_SECONDS);
    const mix = (key: keyof Box) => to[key] + (from[key] - to[key]) * (1 - this.#closed) ** 3;
    this.#frame({ x: mix('x'), y: mix('y'), width: mix('width'), height: mix('height') });
  }

  /** Shows this box of the level, centred on the photo's node. */
  #frame(box: Box): void {
    const { view, things, border, shadow, tape } = this;
    const { x, y } = middleOf(box);
    Object.assign(view, { width: box.width, height: box.height });
    things.position = { x: -x, y: -y };
    fitAround(border, view, BORDER);
    fitAround(shadow, border);
    tape.y = border.height / 2 + 2;
  }
}

const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/** The box round all that the player sees of `things`, without the background, in the level's space. */
function cropOf(things: readonly Node[], level: Node): Box {
  const screen = level.rectangle;
  const seen = things.filter(({ name }) => name !== 'background').flatMap((thing) => drawnBoxes(thing, level, screen));
  if (seen.length === 0) return screen;
  const { x, y, width, height } = around(seen.flatMap(cornersOf));
  const padded = { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
  return shared(padded, screen) ?? screen;
}

/** The boxes of what `node` and its descendants draw inside `visible`. All boxes are in the level's space. */
function drawnBoxes(node: Node, level: Node, visible: Box): Box[] {
  if (!node.active || node.opacity === 0) return [];
  const own = shared(around(cornersOf(node.rectangle).map((corner) => level.fromWorld(node.toWorld(corner)))), visible);
  const clips = node.clips || (node instanceof Mask && !node.inverted && node.width > 0);
  const inner = clips ? own : visible;
  const draws = (node instanceof Picture && node.url !== undefined) || node instanceof Label || node instanceof Plate;
  const children = inner ? node.children.flatMap((child) => drawnBoxes(child, level, inner)) : [];
  return draws && own ? [own, ...children] : children;
}

/** The area that two boxes have in common, or undefined if there is none. */
function shared(a: Box, b: Box): Box | undefined {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  const width = Math.min(a.x + a.width, b.x + b.width) - x;
  const height = Math.min(a.y + a.height, b.y + b.height) - y;
  return width > 0 && height > 0 ? { x, y, width, height } : undefined;
}
