import { engine } from './engine';
import { sizeOfPicture } from './files';
import { log } from './log';
import { Node } from './node';

/** The part of a picture that is drawn, in parts of it; a negative share runs backwards. */
export interface Fill {
  readonly axis: 'x' | 'y';
  readonly from: number;
  readonly share: number;
}
/** The borders that keep their size when the picture is stretched. */
export interface Borders {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}
export interface FlipOptions {
  /** Pictures a second; 10 if 0 or absent. */
  readonly fps?: number;
  /** How often all are shown; `Infinity` for ever. */
  readonly times?: number;
  /** The length of one round, in place of `fps`. */
  readonly seconds?: number;
  readonly done?: () => void;
}

/** Shows one picture, by its address. A new picture gives the node its size. */
export class Picture extends Node {
  url: string | undefined;
  fill: Fill | undefined;
  slices: Borders | undefined;
  #flip: Flip | undefined;

  show(url: string | undefined, { keepSize = false }: { readonly keepSize?: boolean } = {}): void {
    if (!url) {
      log.warn(`"${this.name}" was given no picture`);
      return;
    }
    this.url = url;
    if (!keepSize) this.fitTo(url);
  }
  /** Takes the size of a picture without showing it. */
  fitTo(url: string): void {
    const size = sizeOfPicture(url);
    if (size) Object.assign(this, size);
    else log.warn(`The size of "${url}" is not known`);
  }

  /** Shows these one after the other, in place of what it was flipping; the last one stays. */
  flip(urls: readonly (string | undefined)[], options: FlipOptions = {}): Flip {
    this.#flip?.stop();
    this.#flip = new Flip(this, urls, options);
    engine.flip(this.#flip);
    return this.#flip;
  }
}

/** A flip-book: pictures one after the other, a stretch of time with each tick. */
export class Flip {
  over = false;
  readonly #pages: readonly string[];
  readonly #each: number;
  readonly #count: number;
  #time = 0;

  constructor(
    private readonly picture: Picture,
    urls: readonly (string | undefined)[],
    private readonly options: FlipOptions,
  ) {
    this.#pages = urls.filter((url) => url !== undefined);
    this.#each = options.seconds ? options.seconds / Math.max(1, this.#pages.length) : 1 / (options.fps || 10);
    this.#count = this.#pages.length * (options.times ?? 1);
    this.#turn();
  }
  get playing(): boolean {
    return !this.over;
  }
  stop(): void {
    this.over = true;
  }
  pass(seconds: number): void {
    if (!this.picture.alive) this.stop();
    if (this.over) return;
    this.#time += seconds;
    this.#turn();
  }
  #turn(): void {
    const page = Math.floor(this.#time / this.#each + 1e-6);
    if (page < this.#count) {
      this.picture.url = this.#pages[page % this.#pages.length];
      return;
    }
    this.stop();
    this.options.done?.();
  }
}

/** A picture of a scene, which speaks of its looks by their names there: `girl.picture = 'girl2'`. */
export class ScenePicture<Look extends string = string> extends Picture {
  #look: Look;

  constructor(
    readonly looks: readonly Look[],
    private readonly addressOf: (look: string) => string | undefined,
  ) {
    super();
    this.#look = looks[0] as Look;
    const first = addressOf(this.#look);
    if (first) this.fitTo(first);
  }
  get picture(): Look {
    return this.#look;
  }
  set picture(look: Look) {
    this.#look = look;
    this.showLook();
  }
  /** Shows the look that it has now. */
  showLook(): void {
    this.show(this.addressOf(this.#look));
  }
  /** The addresses of all its looks. */
  get addresses(): readonly (string | undefined)[] {
    return this.looks.map(this.addressOf);
  }
  override flip(looks: readonly Look[], options?: FlipOptions): Flip {
    return super.flip(looks.map(this.addressOf), options);
  }
}
