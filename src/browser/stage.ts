/** Fits the stage into the window, and converts between their coordinates. */
import { engine, HEIGHT, NARROWEST, WIDEST } from '#engine/engine';
import type { Box, Point, Size } from '#engine/geometry';
import type { Node } from '#engine/node';

/** How many design units of a scene's width a window of this shape shows. */
const widthFor = ({ width, height }: Size): number =>
  Math.min(WIDEST, Math.max(NARROWEST, (HEIGHT * width) / Math.max(1, height)));

/** The greatest width of the fade at each side of the stage, in design units. */
const FADE = 70;

/** The page's element that holds the canvas. It is centred in the safe area and made as large as fits. */
export class Stage {
  readonly element = document.getElementById('stage') as HTMLElement;
  readonly #safeArea = document.getElementById('safe-area') as HTMLElement;
  /** CSS pixels a design unit. */
  scale = 1;
  /** Undoes the page's rotation, so that the stage turns with the phone. Set while a level reads the motion sensor. */
  rotationLocked = false;
  /**
   * The rectangle of the text box being typed in, in design units. The stage moves up to keep it above the keyboard.
   */
  typingIn: Box | undefined;
  /**
   * The share of the window's height that a banner covers at the foot. Everything on the page ends above it, but not
   * before the running scene can be seen: until then the canvas shows the last one, which stays as it is. Default: 0.
   */
  bannerShare = 0;
  /** The share that the page leaves free now. */
  #freeShare = 0;
  /** The scene that the canvas shows. */
  #scene: Node | undefined;
  #width = 0;
  /** How much of the stage's width is inside the window, in design units. */
  #visibleWidth = 0;
  #centre: Point = { x: 0, y: 0 };
  #rotation = 0;
  /** Whether the window or its safe area may have changed since the last `fit`. */
  #outdated = false;
  /** The width that the stage had for itself at the last `fit`, in CSS pixels. */
  #availableWidth = 0;

  /**
   * Called when the stage has jumped away under the fingers: the window was turned, or has another width. Its height
   * changes too when a keyboard or the browser's address bar comes and goes, and then the fingers stay.
   */
  onTurn: () => void = () => {};
  /** Called after each `fit` with the stage's size in design units and its `scale`. */
  onResize: (units: Size, scale: number) => void = () => {};

  constructor() {
    // The next frame fits the stage, once for all changes. Fitted at once, an empty canvas would show until then.
    const outdate = () => {
      this.#outdated = true;
    };
    // The safe area changes with the window, and alone where the notch or the home bar is reported late.
    new ResizeObserver(outdate).observe(this.#safeArea);
    // The keyboard changes only the visible part of the window.
    window.visualViewport?.addEventListener('resize', outdate);
    window.visualViewport?.addEventListener('scroll', outdate);
  }

  /** The width in design units for a scene that is built now. */
  get nextSceneWidth(): number {
    // The page doesn't leave room for the banner before the scene can be seen, so it does so for this moment.
    leaveRoom(this.bannerShare);
    const width = widthFor(this.#availableSize());
    leaveRoom(this.#freeShare);
    return width;
  }

  /** Calls `fit` if the window, the scene's width or the page's rotation has changed. Call once a frame. */
  follow(): void {
    const turned = !this.typingIn && this.#rotation !== this.#pageRotation();
    const outgrown =
      this.#scene === engine.root && (this.#width !== engine.stage.width || this.#freeShare !== this.bannerShare);
    if (outgrown) {
      this.#freeShare = this.bannerShare;
      leaveRoom(this.#freeShare);
    }
    if (this.#outdated || outgrown || turned) this.fit();
  }
  /** Fits the stage for the running scene, which the canvas shows from now on. */
  meetScene(): void {
    this.#scene = engine.root;
    this.follow();
  }
  /** Places the stage of the running scene in the window as it is now. */
  fit(): void {
    this.#outdated = false;
    const { width } = engine.stage;
    const { left, top, width: safeWidth, height: safeHeight } = this.#safeArea.getBoundingClientRect();
    if (!this.typingIn) {
      this.#rotation = this.#pageRotation();
      const available = this.#availableSize();
      // A scene that was made for a wider window loses its sides, where nothing is needed.
      this.scale = Math.min(available.width / Math.min(width, widthFor(available)), available.height / HEIGHT);
      this.#visibleWidth = Math.min(width, available.width / this.scale);
      this.#centre = { x: left + safeWidth / 2, y: top + safeHeight / 2 };
      if (available.width !== this.#availableWidth) this.onTurn();
      this.#availableWidth = available.width;
    }
    this.#width = width;
    const [w, h] = [width * this.scale, HEIGHT * this.scale];
    Object.assign(this.element.style, {
      width: `${w}px`,
      height: `${h}px`,
      left: `${this.#centre.x - w / 2}px`,
      top: `${this.#centre.y - h / 2 - this.#keyboardShift}px`,
      transform: this.#rotation ? `rotate(${-this.#rotation}deg)` : '',
    });
    this.element.classList.toggle('turned', this.#rotation % 180 !== 0);
    this.#fadeSides(w);
    this.onResize({ width, height: HEIGHT }, this.scale);
  }

  /**
   * Converts a point of the page, in CSS pixels, to design units. A point outside the stage is moved to its edge, so
   * that a mouse cannot drag anything out of reach.
   */
  toWorld({ x, y }: Point): Point {
    const radians = (this.#rotation * Math.PI) / 180;
    const [dx, dy] = [x - this.#centre.x, y - this.#centre.y + this.#keyboardShift];
    return {
      x:
        this.#width / 2 + clamp(this.#visibleWidth / 2, (dx * Math.cos(radians) - dy * Math.sin(radians)) / this.scale),
      y: HEIGHT / 2 - clamp(HEIGHT / 2, (dx * Math.sin(radians) + dy * Math.cos(radians)) / this.scale),
    };
  }
  /** Converts a point of the stage, in design units, to CSS pixels of the page. */
  toPage({ x, y }: Point): Point {
    const radians = (this.#rotation * Math.PI) / 180;
    const [dx, dy] = [(x - this.#width / 2) * this.scale, (HEIGHT / 2 - y) * this.scale];
    return {
      x: this.#centre.x + dx * Math.cos(radians) + dy * Math.sin(radians),
      y: this.#centre.y - this.#keyboardShift - dx * Math.sin(radians) + dy * Math.cos(radians),
    };
  }

  /** Lets the stage's sides fade into the page, as far as the window is wider than its `width` in CSS pixels. */
  #fadeSides(width: number): void {
    const spare = Math.min(window.innerWidth - width, width - NARROWEST * this.scale) / 2;
    const fade = this.#rotation ? 0 : Math.min(FADE * this.scale, spare);
    this.element.classList.toggle('fades', fade >= 1);
    this.element.style.setProperty('--fade', `${fade}px`);
  }
  /** How far the stage moves up to keep `typingIn` above the keyboard, in CSS pixels. */
  get #keyboardShift(): number {
    const viewport = window.visualViewport;
    if (!this.typingIn || !viewport) return 0;
    const bottom = this.#centre.y + (HEIGHT / 2 - this.typingIn.y) * this.scale;
    return Math.max(0, bottom - (viewport.offsetTop + viewport.height) + 8);
  }
  /** The safe area's size in CSS pixels, with width and height swapped where the stage is turned against the page. */
  #availableSize(): Size {
    const { width, height } = this.#safeArea.getBoundingClientRect();
    return this.#pageRotation() % 180 === 0 ? { width, height } : { width: height, height: width };
  }
  #pageRotation(): number {
    // Older Safari has only `window.orientation`.
    return this.rotationLocked ? (screen.orientation?.angle ?? window.orientation ?? 0) : 0;
  }
}

/** Lets the page's body, with all that is placed in it, end above this share of the window's height. */
function leaveRoom(share: number): void {
  // The safe area already ends above the home bar, which the banner covers.
  const height = share ? `calc(100% - max(0px, ${share * 100}% - env(safe-area-inset-bottom)))` : '';
  // With this `contain`, what is fixed keeps to the body and not to the window.
  Object.assign(document.body.style, { height, contain: share ? 'layout' : '' });
}

const clamp = (limit: number, value: number): number => Math.max(-limit, Math.min(limit, value));
