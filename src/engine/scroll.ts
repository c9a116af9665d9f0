/** Views whose content is moved with a finger: freely, or page by page. */
import { moveTo } from './actions';
import { Component } from './component';
import { engine, TICK } from './engine';
import { type Finger, type FingerEvent, phases } from './fingers';
import { Node } from './node';

/** Design units that a finger moves along the axis before the view takes it over from the item it came down on. */
const DRAG_THRESHOLD = 10;

/** Design units per second below which the content stops gliding. */
const MIN_SPEED = 20;

/**
 * Lets a finger scroll `content` inside the node's rectangle. The node is told `'scrollEnded'` when a glide comes to
 * rest.
 */
export class ScrollView extends Component {
  /** The direction of scrolling. Default: `'y'`. */
  axis: 'x' | 'y' = 'y';
  /** The node to add the items to. Set its size: that decides how far it scrolls. */
  readonly content = new Node();
  /** Design units that the finger has moved along the axis since it came down. */
  #dragged = 0;
  /** Design units per second along the axis. */
  #speed = 0;
  /** The finger that moved the content last. */
  #finger: Finger | undefined;

  override onLoad(): void {
    const { node, content } = this;
    node.clips = true;
    content.name = 'content';
    node.add(content);
    node.on(phases, (event) => this.#onTouch(event), { capture: true, owner: this });
    // With a listener of its own the view also owns a finger that comes down between its items.
    node.on(phases, (event) => event.stop(), { owner: this });
  }
  override update(seconds: number): void {
    if (Math.abs(this.#speed) < MIN_SPEED || this.content.busy) return;
    if (this.#finger?.down) {
      // The content only glides after the lift; a finger that rests first lets the speed die away.
      this.#speed *= 0.8;
      return;
    }
    this.scrollTo(this.content[this.axis] + this.#speed * seconds);
    this.#speed *= 0.94;
    if (Math.abs(this.#speed) < MIN_SPEED) this.node.tell('scrollEnded');
  }

  /** The content's positions along the axis, in design units, when scrolled to its start and to its end. */
  get range(): readonly [number, number] {
    const { node, content } = this;
    const overflow =
      this.axis === 'y' ? Math.max(0, content.height - node.height) : Math.max(0, content.width - node.width);
    // The content's top, or its left edge, is shown first.
    return this.axis === 'y' ? [-overflow / 2, overflow / 2] : [overflow / 2, -overflow / 2];
  }

  /** Puts the content at a position along the axis at once, in design units, kept within `range`. */
  scrollTo(position: number): void {
    const [a, b] = this.range;
    this.content[this.axis] = Math.min(Math.max(a, b), Math.max(Math.min(a, b), position));
  }

  /** Shows the content's top or left edge at once, and stops any glide. */
  toStart(): void {
    this.#speed = 0;
    this.scrollTo(this.range[0]);
  }

  #onTouch(event: FingerEvent): void {
    const { phase, finger, step } = event;
    if (phase === 'start') {
      this.#dragged = this.#speed = 0;
      this.content.stopRuns('turn');
    } else if (phase === 'move') {
      const moved = step[this.axis];
      this.#dragged += moved;
      if (engine.fingers.ownerOf(finger) !== this.node) {
        if (Math.abs(this.#dragged) < DRAG_THRESHOLD) return;
        engine.fingers.takeOver(finger, this.node);
        event.stop();
      }
      this.#finger = finger;
      this.#speed = moved / TICK;
      this.onDrag(moved);
    } else if (!event.taken || event.owner === this.node) {
      // A finger that was taken away turns no page, but leaves none half way.
      this.onRelease(event.taken ? 0 : this.#dragged);
    }
  }

  /** Called with each move of the finger, in design units along the axis. */
  protected onDrag(by: number): void {
    this.scrollTo(this.content[this.axis] + by);
  }

  /** Called when the finger has gone, with the design units that it moved along the axis; 0 if it was taken away. */
  protected onRelease(_distance: number): void {}
  /** Keeps the content from gliding on. */
  protected stopGliding(): void {
    this.#speed = 0;
  }
}

/**
 * Shows one page at a time; a swipe of more than a sixth of its width turns to the next. The node is told
 * `'scrollEnded'`, with the page's index, after each turn.
 */
export class PageView extends ScrollView {
  override axis: 'x' | 'y' = 'x';
  #page = 0;

  /** The index of the page that is shown or being turned to, from 0. */
  get page(): number {
    return this.#page;
  }

  /** The pages from left to right. */
  get pages(): readonly Node[] {
    return this.content.children.filter(({ alive }) => alive);
  }

  /** Adds a page at the right end, and gives it the view's size. */
  addPage(page: Node): void {
    const { node } = this;
    Object.assign(page, { width: node.width, height: node.height, x: this.pages.length * node.width, y: 0 });
    this.content.add(page);
  }

  /** Destroys all pages and goes back to the start. */
  removePages(): void {
    for (const page of this.pages) page.destroy();
    this.content.x = this.#page = 0;
  }

  /** Turns to the page with this index, or the nearest there is, in so many seconds. Default: at once. */
  turnTo(page: number, seconds = 0): void {
    this.#page = Math.max(0, Math.min(this.pages.length - 1, page));
    this.stopGliding();
    const x = -this.#page * this.node.width;
    if (seconds > 0)
      this.content.runAs('turn', moveTo({ x }, seconds), () => this.node.tell('scrollEnded', this.#page));
    else {
      this.content.x = x;
      this.node.tell('scrollEnded', this.#page);
    }
  }
  protected override onDrag(by: number): void {
    this.content.x += by;
    this.stopGliding();
  }
  protected override onRelease(distance: number): void {
    const threshold = this.node.width / 6;
    this.turnTo(this.#page + (distance < -threshold ? 1 : distance > threshold ? -1 : 0), 0.2);
  }
}
