/** Where the stage lies in the window, and what a point of the window is on the stage. */
import { engine, HEIGHT, NARROWEST, WIDEST } from '#engine/engine';
import type { Box, Point, Size } from '#engine/geometry';

/** How much of the scene's width a window of this shape shows. */
const widthFor = ({ width, height }: Size): number =>
  Math.min(WIDEST, Math.max(NARROWEST, (HEIGHT * width) / Math.max(1, height)));

export class Stage {
  readonly element = document.getElementById('stage') as HTMLElement;
  readonly #safeArea = document.getElementById('safe-area') as HTMLElement;
  /** Pixels of the page for one unit. */
  scale = 1;
  /** While motion is on, the stage stays as it lies in the hand, however the phone turns the page. */
  turnedBack = false;
  /** The box that is being typed in: it has to stand above the keyboard. */
  typingIn: Box | undefined;
  #width = 0;
  /** So much of it is in the window. */
  #seen = 0;
  #centre: Point = { x: 0, y: 0 };
  #turn = 0;

  /** Hears of each new size. */
  changed: (units: Size, scale: number) => void = () => {};

  constructor() {
    window.addEventListener('resize', () => this.fit());
    window.visualViewport?.addEventListener('resize', () => this.fit());
    window.visualViewport?.addEventListener('scroll', () => this.fit());
  }

  /** For the next scene. */
  get freeWidth(): number {
    return widthFor(this.#free());
  }

  /** Fits a new scene, or a page that has been turned. */
  follow(): void {
    if (this.#width !== engine.stage.width || (!this.typingIn && this.#turn !== this.#pageTurn())) this.fit();
  }
  /** Places the stage of the running scene in the window as it is now. */
  fit(): void {
    const { width } = engine.stage;
    const { left, top, width: safeWidth, height: safeHeight } = this.#safeArea.getBoundingClientRect();
    if (!this.typingIn) {
      this.#turn = this.#pageTurn();
      const free = this.#free();
      // A scene that was made for a wider window loses its sides, where nothing is needed.
      this.scale = Math.min(free.width / Math.min(width, widthFor(free)), free.height / HEIGHT);
      this.#seen = Math.min(width, free.width / this.scale);
      this.#centre = { x: left + safeWidth / 2, y: top + safeHeight / 2 };
    }
    this.#width = width;
    const [w, h] = [width * this.scale, HEIGHT * this.scale];
    Object.assign(this.element.style, {
      width: `${w}px`,
      height: `${h}px`,
      left: `${this.#centre.x - w / 2}px`,
      top: `${this.#centre.y - h / 2 - this.#lift}px`,
      transform: this.#turn ? `rotate(${-this.#turn}deg)` : '',
    });
    this.changed({ width, height: HEIGHT }, this.scale);
  }

  /** A point of the page as a point of the world. Outside the stage its edge counts, or a mouse would lose things there. */
  toWorld({ x, y }: Point): Point {
    const turn = (this.#turn * Math.PI) / 180;
    const [dx, dy] = [x - this.#centre.x, y - this.#centre.y + this.#lift];
    return {
      x: this.#width / 2 + within(this.#seen / 2, (dx * Math.cos(turn) - dy * Math.sin(turn)) / this.scale),
      y: HEIGHT / 2 - within(HEIGHT / 2, (dx * Math.sin(turn) + dy * Math.cos(turn)) / this.scale),
    };
  }
  toPage({ x, y }: Point): Point {
    const turn = (this.#turn * Math.PI) / 180;
    const [dx, dy] = [(x - this.#width / 2) * this.scale, (HEIGHT / 2 - y) * this.scale];
    return {
      x: this.#centre.x + dx * Math.cos(turn) + dy * Math.sin(turn),
      y: this.#centre.y - this.#lift - dx * Math.sin(turn) + dy * Math.cos(turn),
    };
  }

  /** So far the stage moves up, for what is being typed to stand above the keyboard. */
  get #lift(): number {
    const seen = window.visualViewport;
    if (!this.typingIn || !seen) return 0;
    const foot = this.#centre.y + (HEIGHT / 2 - this.typingIn.y) * this.scale;
    return Math.max(0, foot - (seen.offsetTop + seen.height) + 8);
  }
  /** The room as it lies in the hand. */
  #free(): Size {
    const { width, height } = this.#safeArea.getBoundingClientRect();
    return this.#pageTurn() % 180 === 0 ? { width, height } : { width: height, height: width };
  }
  #pageTurn(): number {
    return this.turnedBack ? (screen.orientation?.angle ?? 0) : 0;
  }
}

const within = (far: number, value: number): number => Math.max(-far, Math.min(far, value));
