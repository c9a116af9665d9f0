import { moveTo } from './actions';
import { Component } from './component';
import { engine, TICK } from './engine';
import { type Finger, type FingerEvent, phases } from './fingers';
import { Node } from './node';

/** So far along its axis a finger goes before the view takes it over from what it came down on. */
const GRIP = 10;

/** Units a second; whatever is slower has come to rest. */
const SLOWEST = 20;

/** A window onto something larger. Its node is the window; `content` moves in it. */
export class ScrollView extends Component {
  axis: 'x' | 'y' = 'y';
  readonly content = new Node();
  #way = 0;
  #speed = 0;
  /** What moves it. */
  #finger: Finger | undefined;

  override onLoad(): void {
    const { node, content } = this;
    node.clips = true;
    content.name = 'content';
    node.add(content);
    node.on(phases, (event) => this.#listener(event), { capture: true, owner: this });
    // It listens itself too, so that a finger between its things moves it.
    node.on(phases, (event) => event.stop(), { owner: this });
  }
  override update(seconds: number): void {
    if (Math.abs(this.#speed) < SLOWEST || this.content.busy) return;
    if (this.#finger?.down) {
      // It glides on after the lift alone, and not if the finger rested before.
      this.#speed *= 0.8;
      return;
    }
    this.scrollTo(this.content[this.axis] + this.#speed * seconds);
    this.#speed *= 0.94;
    if (Math.abs(this.#speed) < SLOWEST) this.node.tell('scrollEnded');
  }

  /** The places between which the content stays: its start first, its end last. */
  get range(): readonly [number, number] {
    const { node, content } = this;
    const room =
      this.axis === 'y' ? Math.max(0, content.height - node.height) : Math.max(0, content.width - node.width);
    // Its top, or its left edge, is shown first.
    return this.axis === 'y' ? [-room / 2, room / 2] : [room / 2, -room / 2];
  }
  scrollTo(place: number): void {
    const [a, b] = this.range;
    this.content[this.axis] = Math.min(Math.max(a, b), Math.max(Math.min(a, b), place));
  }
  toStart(): void {
    this.#speed = 0;
    this.scrollTo(this.range[0]);
  }

  #listener(event: FingerEvent): void {
    const { phase, finger, step } = event;
    if (phase === 'start') {
      this.#way = this.#speed = 0;
      this.content.stopRuns('turn');
    } else if (phase === 'move') {
      const moved = step[this.axis];
      this.#way += moved;
      if (engine.fingers.ownerOf(finger) !== this.node) {
        if (Math.abs(this.#way) < GRIP) return;
        engine.fingers.takeOver(finger, this.node);
        event.stop();
      }
      this.#finger = finger;
      this.#speed = moved / TICK;
      this.moved(moved);
    } else if (!event.taken || event.owner === this.node) {
      // A finger that was taken away turns no page, but leaves none half way.
      this.released(event.taken ? 0 : this.#way);
    }
  }
  protected moved(by: number): void {
    this.scrollTo(this.content[this.axis] + by);
  }
  protected released(_way: number): void {}
  protected rest(): void {
    this.#speed = 0;
  }
}

/** Shows one page at a time; pages lie side by side, each as large as the window. */
export class PageView extends ScrollView {
  override axis: 'x' | 'y' = 'x';
  #page = 0;

  get page(): number {
    return this.#page;
  }
  get pages(): readonly Node[] {
    return this.content.children.filter(({ alive }) => alive);
  }
  addPage(page: Node): void {
    const { node } = this;
    Object.assign(page, { width: node.width, height: node.height, x: this.pages.length * node.width, y: 0 });
    this.content.add(page);
  }
  removePages(): void {
    for (const page of this.pages) page.destroy();
    this.content.x = this.#page = 0;
  }
  turnTo(page: number, seconds = 0): void {
    this.#page = Math.max(0, Math.min(this.pages.length - 1, page));
    this.rest();
    const x = -this.#page * this.node.width;
    if (seconds > 0)
      this.content.runAs('turn', moveTo({ x }, seconds), () => this.node.tell('scrollEnded', this.#page));
    else {
      this.content.x = x;
      this.node.tell('scrollEnded', this.#page);
    }
  }
  protected override moved(by: number): void {
    this.content.x += by;
    this.rest();
  }
  protected override released(way: number): void {
    const far = this.node.width / 6;
    this.turnTo(this.#page + (way < -far ? 1 : way > far ? -1 : 0), 0.2);
  }
}
