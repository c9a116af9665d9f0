/** The finished level as a photo, above the paper on which a prompt and then the result appear. */
import { eased, fadeTo, moveTo, scaleTo, together, turnTo } from '#engine/actions';
import { engine, HEIGHT } from '#engine/engine';
import { around, type Box, cornersOf, holds, type Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { fitAround } from '#engine/layout';
import { Mask } from '#engine/mask';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { curtain, INK, layer, picture, plate, scene } from '#engine/scene';
import { Dialog, paper } from '../overlays/dialog';
import { isOverlay, resultNodeLocalZOrder } from '../overlays/loadOverlays';
import { celebrate, rise } from './entrance';

/** The y of the paper's top edge while all buttons on it stand in one row. */
export const TOP = -252;

/** The units of background that are kept round the level's things. */
const MARGIN = 16;
/** The width of the photo's white border, in units. */
const BORDER = 16;
/** The largest scale, so that a small scene recedes too. */
const LARGEST = 0.86;
const GLIDE_SECONDS = 0.55;
/** The least size of a card, the picture that a whole scene stands on, in units. */
const CARD = { width: 500, height: 780 };
/** The greatest width of the photo, in units. */
const WIDEST_PHOTO = 700;
/** The paper reaches below the screen even when its top edge is at its highest. */
const PAPER_HEIGHT = 820;
/** The colours behind the photo of a win. They take turns, level by level. */
const WIN_TINTS = [0xffd96a, 0x9fdcff, 0xffbcd0, 0xb4e88f, 0xffc596];
const LOSS_TINT = 0xd5cdea;
/** The degrees by which the photo leans, to the left and to the right in turn. */
const TILTS = [-1.5, 1.5];

/** The item of `list` whose turn it is at this level number. */
export const inTurnAt = <T>(level: number, list: readonly T[]): T => list[Math.abs(level - 1) % list.length] as T;

const EMPTY = { width: 0, height: 0 };
const photo = scene({
  backdrop: curtain({ opacity: 255 }),
  rays: picture('rays', { y: 160, scale: 2.4, active: false }),
  photoFrame: layer({
    shadow: plate({ ...EMPTY, x: 5, y: -9, cornerRadius: 18, tint: INK, opacity: 45 }),
    border: plate({ ...EMPTY, cornerRadius: 14 }),
    view: layer({ things: layer({}), flash: plate({ ...EMPTY, opacity: 0 }) }),
    tape: picture('tape', { opacity: 0 }),
  }),
  confetti: Array.from({ length: 28 }, (_, i) => picture(i % 3 ? 'strip' : 'spark', { y: TOP - 30, opacity: 0 })),
  sheet: layer({ background: { ...paper(PAPER_HEIGHT, 520), place: { y: TOP - PAPER_HEIGHT / 2 } } }),
});

/** Shows a level in a white border. The level's own nodes are moved into it, so they go on moving there. */
export class Photo extends Dialog.on(photo) {
  /** The one photo of `level`. It is hidden until `take`; ask for it early, so that its pictures are there by then. */
  static of(level: Node): Photo {
    const made = level.children.map((child) => child.get(Photo)).find(Boolean);
    if (made) return made;
    const node = Object.assign(new Node(), { active: false });
    return level.add(node, { z: resultNodeLocalZOrder - 1 }).attach(Photo, { kind: 'Photo' });
  }

  /** The degrees by which the photo leans, clockwise. */
  #tilt = 0;
  /** The part of the level that the photo shows, in the level's space. */
  #crop: Box | undefined;
  /** How far the border has closed in from the edges of the screen to `#crop`, from 0 to 1. */
  #closed = 0;
  #screen: Box = { x: 0, y: 0, ...EMPTY };

  /** The level must not vanish while the tape and the paper wait for their pictures. */
  override onLoad(): void {
    this.node.appearsWhole = false;
  }

  /** Whether the photo has been taken. */
  get taken(): boolean {
    return this.#crop !== undefined;
  }
  /**
   * Moves everything of the level but its overlays into the photo, which covers the screen until `glideAbove`. The
   * paper rises, and a win is celebrated.
   * @param number the level's number, which chooses colour and tilt
   */
  take(number: number, won: boolean): void {
    const level = this.node.parent as Node;
    this.node.active = true;
    this.#tilt = inTurnAt(number, TILTS);
    this.backdrop.tint = won ? inTurnAt(number, WIN_TINTS) : LOSS_TINT;
    rise(this.sheet);
    if (won) celebrate(this);
    const things = level.children.filter((child) => !isOverlay(child));
    this.#screen = level.rectangle;
    this.#crop = cropOf(things, level);
    this.photoFrame.ignoresTouches = this.view.clips = true;
    for (const thing of things) this.things.add(thing);
    this.#show(this.#screen);
    Object.assign(this.flash, { width: level.width, height: level.height, opacity: 110 }).run(fadeTo(0, 0.3));
    this.tape.run(eased(fadeTo(255, GLIDE_SECONDS), 'in', 4));
  }

  /**
   * Moves the paper's top edge to the height `top`, and the photo into the room above it, as large as fits. Paper that
   * lies there already grows as smoothly as the photo glides.
   */
  glideAbove(top: number): void {
    if (!this.#crop) return;
    const { background } = this;
    const y = top - PAPER_HEIGHT / 2;
    if (this.#closed === 0) background.y = y;
    else glideFrom(background, background.y, y);
    const [bottom, ceiling] = [top + 44, HEIGHT / 2 - 26];
    const room = { width: Math.min(WIDEST_PHOTO, engine.stage.width - 28), height: ceiling - bottom };
    const [width, height] = [this.#crop.width + 2 * BORDER, this.#crop.height + 2 * BORDER];
    const lean = Math.abs(Math.sin((this.#tilt * Math.PI) / 180));
    const scale = Math.min(LARGEST, room.width / (width + lean * height), room.height / (height + lean * width));
    const glide = [moveTo({ x: 0, y: (bottom + ceiling) / 2 }, GLIDE_SECONDS), scaleTo(scale, GLIDE_SECONDS)];
    this.photoFrame.runAs(
      'glide',
      together(...glide.map((action) => eased(action, 'out', 3)), eased(turnTo(this.#tilt, GLIDE_SECONDS), 'backOut')),
    );
  }

  /** Closes the border in on the level's things, at the pace of the glide. */
  override update(seconds: number): void {
    const [from, to] = [this.#screen, this.#crop];
    if (!to || this.#closed === 1) return;
    this.#closed = Math.min(1, this.#closed + seconds / GLIDE_SECONDS);
    const mix = (key: keyof Box) => to[key] + (from[key] - to[key]) * (1 - this.#closed) ** 3;
    this.#show({ x: mix('x'), y: mix('y'), width: mix('width'), height: mix('height') });
  }

  /** Shows this box of the level, centred on the frame. */
  #show(box: Box): void {
    const { view, things, border, shadow, tape } = this;
    const { x, y } = middleOf(box);
    Object.assign(view, { width: box.width, height: box.height });
    things.position = { x: -x, y: -y };
    fitAround(border, view, BORDER);
    fitAround(shadow, border);
    tape.y = border.height / 2 + 2;
  }
}

/** Moves `node` from one height to another at the pace of the photo. */
export function glideFrom(node: Node, from: number, to: number): void {
  node.y = from;
  node.runAs('glide', eased(moveTo({ y: to }, GLIDE_SECONDS), 'out', 3));
}

const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/** The box round all that the player sees of `things`, without the background, in the level's space. */
function cropOf(things: readonly Node[], level: Node): Box {
  const screen = level.rectangle;
  const seen = things.filter(({ name }) => name !== 'background').flatMap((thing) => drawnBoxes(thing, level, screen));
  if (seen.length === 0) return screen;
  // Looks that share one box leave empty room in it, which must not lengthen the photo beyond the card they stand on.
  const card = seen.find(({ width, height }) => width >= CARD.width && height >= CARD.height);
  const { y: cardY, height: cardHeight } = card ?? screen;
  const boxes = seen.map((box) =>
    card && holds(card, middleOf(box)) ? (shared(box, { ...box, y: cardY, height: cardHeight }) ?? box) : box,
  );
  const { x, y, width, height } = around(boxes.flatMap(cornersOf));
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
