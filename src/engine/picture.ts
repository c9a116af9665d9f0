/** Nodes that show a picture, and flip-books that animate them. */
import { engine } from './engine';
import { silhouetteOfPicture, sizeOfPicture } from './files';
import type { Silhouette, Size } from './geometry';
import { log } from './log';
import { Node } from './node';

/** The strip of a picture that is drawn, as for a progress bar. */
export interface Fill {
  /** The direction of `from` and `share`: `'x'` from left to right, `'y'` from bottom to top. */
  readonly axis: 'x' | 'y';
  /** Where the strip begins, from 0 to 1. */
  readonly from: number;
  /** The strip's length as a fraction of the picture; a negative one runs backwards from `from`. */
  readonly share: number;
}

/** The borders of a picture that keep their size when it is stretched (nine-slice scaling). */
export interface Borders {
  /** The width of the left border, in design units. */
  readonly left: number;
  /** The width of the right border, in design units. */
  readonly right: number;
  /** The height of the top border, in design units. */
  readonly top: number;
  /** The height of the bottom border, in design units. */
  readonly bottom: number;
}

/** The speed and the length of a flip-book. */
export interface FlipOptions {
  /** Pictures per second. Default, also for 0: 10. */
  readonly fps?: number;
  /** How often the whole list is shown; `Infinity` for ever. Default: 1. */
  readonly times?: number;
  /** The seconds that the whole list takes once. Overrides `fps`. */
  readonly seconds?: number;
  /** Called when the last round has ended, but not when the flip-book is stopped or replaced. */
  readonly done?: () => void;
}

/** A node that shows one picture, stretched to the node's size. */
export class Picture extends Node {
  /** The address of the picture that is shown. Setting it keeps the node's size; `show` adjusts it. */
  url: string | undefined;
  /** Draws only a strip of the picture. Default: the whole picture. */
  fill: Fill | undefined;
  /** The borders that keep their size when the picture is stretched. Default: none. */
  slices: Borders | undefined;
  /**
   * Keeps the picture's proportions: it covers the node, and what juts out is cut off. Default: false, it is stretched.
   */
  cropped = false;
  #flip: Flip | undefined;

  /** Whether a flip-book is running. */
  get flipping(): boolean {
    return this.#flip?.playing ?? false;
  }

  /**
   * The fraction of the picture that is drawn, kept within 0 and 1. It grows in the direction of `fill`, and without
   * one from the left. Default: 1.
   *
   * @example
   * bar.share = 0.4;
   */
  get share(): number {
    return Math.abs(this.fill?.share ?? 1);
  }
  set share(share: number) {
    const { axis = 'x', from = 0 } = this.fill ?? {};
    const length = Math.min(1, Math.max(0, share));
    this.fill = { axis, from, share: from === 1 ? -length : length };
  }

  /** The address of the picture that is shown, or is going to be once the scene is ready. */
  get firstUrl(): string | undefined {
    return this.url;
  }

  override get silhouette(): Silhouette | undefined {
    return this.url ? silhouetteOfPicture(this.url) : undefined;
  }

  override copy(): Picture {
    return this.copyInto(new Picture());
  }

  /** Shows the picture at this address and, unless `keepSize`, gives the node its size. Without one, only warns. */
  show(url: string | undefined, { keepSize = false }: { readonly keepSize?: boolean } = {}): void {
    if (!url) {
      log.warn(`"${this.name}" was given no picture`);
      return;
    }
    this.url = url;
    if (!keepSize) this.fitTo(url);
  }

  /** Gives the node the size of the picture at this address, without showing that picture. */
  fitTo(url: string): void {
    const size = sizeOfPicture(url);
    if (size) Object.assign(this, size);
    else log.warn(`The size of "${url}" is not known`);
  }

  /**
   * Shows the pictures at these addresses in turn, in place of any running flip-book. The node keeps its size, and the
   * last picture stays. `null` is an empty page.
   */
  flip(urls: readonly (string | null | undefined)[], options: FlipOptions = {}): Flip {
    this.stopFlip();
    this.#flip = new Flip(this, urls, options);
    engine.addFlip(this.#flip);
    return this.#flip;
  }

  /** Stops the running flip-book, if there is one, at its current picture. */
  stopFlip(): void {
    this.#flip?.stop();
  }
}

/** A running flip-book, as returned by `Picture.flip`. */
export class Flip {
  /** Whether the flip-book has ended or was stopped. */
  over = false;
  readonly #pages: readonly (string | null)[];
  readonly #secondsPerPage: number;
  readonly #count: number;
  #time = 0;

  constructor(
    private readonly picture: Picture,
    urls: readonly (string | null | undefined)[],
    private readonly options: FlipOptions,
  ) {
    this.#pages = urls.filter((url) => url !== undefined);
    this.#secondsPerPage = options.seconds
      ? options.seconds / Math.max(1, this.#pages.length)
      : 1 / (options.fps || 10);
    this.#count = this.#pages.length * (options.times ?? 1);
    this.#showPage();
  }

  /** Whether the flip-book is still running. */
  get playing(): boolean {
    return !this.over;
  }

  /** Stops at the current picture; `done` is not called. */
  stop(): void {
    this.over = true;
  }

  /** Advances the flip-book by so many seconds. Called by the engine. */
  advance(seconds: number): void {
    if (!this.picture.alive) this.stop();
    if (this.over) return;
    this.#time += seconds;
    this.#showPage();
  }
  #showPage(): void {
    const page = Math.floor(this.#time / this.#secondsPerPage + 1e-6);
    if (page < this.#count) {
      this.picture.url = this.#pages[page % this.#pages.length] ?? undefined;
      return;
    }
    this.stop();
    this.options.done?.();
  }
}

/** A picture part of a scene. It has one or more named looks, and `girl.picture = 'happy'` changes between them. */
export class ScenePicture<Look extends string = string> extends Picture {
  #look: Look;
  /** Whether the scene has shown a look yet. */
  #isShown = false;

  constructor(
    /** The names of all looks; the picture starts with the first. */
    readonly looks: readonly Look[],
    /** Gives a look's address: `null` for a look that shows nothing, `undefined` for a picture that is missing. */
    private readonly addressOf: (look: string) => string | null | undefined,
    /** The width or height that all looks are stretched to. */
    private readonly fixedSize: Partial<Size> = {},
  ) {
    super();
    this.#look = looks[0] as Look;
    const first = this.addresses.find((url) => url !== undefined);
    if (first) this.fitTo(first);
  }

  override copy(): ScenePicture<Look> {
    const copy = new ScenePicture(this.looks, this.addressOf, this.fixedSize);
    copy.#look = this.#look;
    copy.#isShown = this.#isShown;
    return this.copyInto(copy);
  }

  override fitTo(url: string): void {
    super.fitTo(url);
    Object.assign(this, this.fixedSize);
  }

  /** The name of the current look. Setting it ends any flip-book, shows that look and gives the node its size. */
  get picture(): Look {
    return this.#look;
  }
  set picture(look: Look) {
    this.#look = look;
    this.stopFlip();
    this.showLook();
  }

  /** Shows the current look, at its own size. A look without a picture leaves the size as it is. */
  showLook(): void {
    this.#isShown = true;
    const url = this.addressOf(this.#look);
    if (url === null) this.url = undefined;
    else this.show(url);
  }

  override get firstUrl(): string | undefined {
    return this.url ?? (this.#isShown ? undefined : (this.addressOf(this.#look) ?? undefined));
  }

  /** The addresses of all looks, in the order of `looks`. */
  get addresses(): readonly (string | undefined)[] {
    return this.looks.map((look) => this.addressOf(look) ?? undefined);
  }

  /**
   * Shows these looks in turn, in place of any running flip-book. The last one stays on the screen, but `picture` and
   * the node's size don't change.
   *
   * @example
   * bird.flip(['wingsUp', 'wingsDown'], { fps: 6, times: Infinity });
   */
  override flip(looks: readonly Look[], options?: FlipOptions): Flip {
    return super.flip(looks.map(this.addressOf), options);
  }
}
