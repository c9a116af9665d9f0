import { ownPictures, type PictureTable, tableOf } from '#catalogue/resUtils';
import { Component } from '#engine/component';
import { hasPicture, loadPicture } from '#engine/loader';
import { attempt, log } from '#engine/log';
import { type Flip, type FlipOptions, Picture, type ScenePicture } from '#engine/picture';
import { ImageManager } from './imageManager';
import { Toast } from './toast';

/** Seconds from the start to the first look whether all is here, and from one look to the next. */
const FIRST_LOOK = 0.15;
const NEXT_LOOK = 0.05;
const ASK_AGAIN = 3;

type Done = (error?: Error) => void;
type Kind = 'Sprites' | 'Frames' | 'Animations';

/** The base of screens, dialogs and levels. They become ready when all pictures of their scene are here. */
export abstract class ResRequirer extends Component {
  static override readonly hooks = [
    ...Component.hooks,
    'onStart',
    'onDownloadedAllUsefulSprites',
    'onDownloadedAllUsefulFrames',
    'onDownloadedAllUsefulAnimations',
    'onReady',
  ];

  #pictures: readonly ScenePicture[] = [];
  #ready = false;
  /** The kinds of pictures that are not all here yet. What is registered after that is not waited for. */
  readonly #waitedFor = new Map<Kind, string[]>([
    ['Sprites', []],
    ['Frames', []],
    ['Animations', []],
  ]);
  readonly #animations = new Map<string, (string | undefined)[]>();
  readonly #askedAgain: (() => void)[] = [];

  /** Comes with the start, before the pictures. */
  onStart?(): void;
  /** Each comes once, with all pictures of its kind; then the node sends an event of that name with this component. */
  onDownloadedAllUsefulSprites?(): void;
  onDownloadedAllUsefulFrames?(): void;
  onDownloadedAllUsefulAnimations?(): void;
  /** Comes after these three, and is sent like them. */
  onReady?(): void;

  override start(): void {
    this.onStart?.();
    const stop = this.every(
      NEXT_LOOK,
      () => {
        for (const [kind, urls] of this.#waitedFor) {
          if (!urls.every(hasPicture)) continue;
          this.#waitedFor.delete(kind);
          this.#announce(`onDownloadedAllUseful${kind}`);
        }
        if (this.#waitedFor.size > 0) return;
        stop();
        this.#becomeReady();
      },
      { first: FIRST_LOOK },
    );
  }
  isAllUsefulResHasData(): boolean {
    return this.#ready;
  }

  /** Shows a picture when it comes; nothing waits for it. */
  setNetWorkTexture2D(url: string | undefined, target?: Picture, done?: Done): void {
    ImageManager.instance.setNetWorkTexture2D(url, target, done);
  }
  /** Shows a picture when it comes, and waits for it. */
  setNetWorkSpriteImage(url: string | undefined, target: Picture, done?: Done): void {
    this.#waitFor('Sprites', url, done, target);
  }
  /** Fetches a picture that is shown later, and waits for it. */
  setNetWorkFrameTexture(url: string | undefined, done?: Done): void {
    this.#waitFor('Frames', url, done);
  }
  setNetWorkAnimationFrame(url: string | undefined, name: string, index: number, done?: Done): void {
    const frames = this.#animations.get(name) ?? [];
    frames[index] = url;
    this.#animations.set(name, frames);
    this.#waitFor('Animations', url, done);
  }
  setNetWorkAnimationFrames(name: string, urls: readonly (string | undefined)[]): void {
    for (const [index, url] of urls.entries()) this.setNetWorkAnimationFrame(url, name, index);
  }

  /** Shows a picture that is here, at its size. */
  displayNetWorkSpriteImage(target: Picture, url: string | undefined): void {
    if (url && hasPicture(url)) this.setNetWorkTexture2D(url, target);
    else log.warn(`${this.kind} displayNetWorkSpriteImage not download ${url}`);
  }
  displayNetWorkSpriteImageWithUrl(url: string | undefined, target: Picture): void {
    this.displayNetWorkSpriteImage(target, url);
  }
  /** The same, at the size that the target has. */
  displayNetWorkFrame(target: Picture, url: string | undefined): void {
    const { width, height } = target;
    this.displayNetWorkSpriteImage(target, url);
    Object.assign(target, { width, height });
  }
  playNetWorkAnimation(target: Picture, name: string, options?: FlipOptions): Flip | undefined {
    const frames = this.#animations.get(name);
    if (!frames) log.error(`${this.kind} has no animation "${name}"`);
    // A scene's own pictures would take the addresses for names of their looks.
    return frames && Picture.prototype.flip.call(target, frames, options);
  }

  /** `title` is one of its own pictures, or of its level; `levelTipsImage.title` is anyone's. */
  override addressOf(look: string): string | undefined {
    const [table = '', ...keys] = look.includes('.') ? look.split('.') : [this.kind, look];
    const found = keys.reduce(inside, tableOf(table)) ?? keys.reduce(inside, ownPictures(table));
    if (typeof found === 'string') return found;
    log.error(`${this.kind} has no picture "${look}"`);
    return undefined;
  }
  override partsMade(pictures: readonly ScenePicture[]): void {
    this.#pictures = pictures;
    for (const url of new Set(pictures.flatMap(({ addresses }) => addresses)))
      if (url) this.setNetWorkFrameTexture(url);
  }

  #becomeReady(): void {
    this.#ready = true;
    for (const picture of this.#pictures) if (!picture.url) picture.showLook();
    this.#announce('onReady');
  }
  #announce(hook: 'onReady' | `onDownloadedAllUseful${Kind}`): void {
    attempt(`${hook} of ${this.kind}`, () => this[hook]?.());
    this.node.send(hook, this);
  }

  /** What has no address is never waited for. */
  #waitFor(kind: Kind, url: string | undefined, done?: Done, target?: Picture): void {
    if (!url) {
      log.error(`${this.kind} asked for a picture without an address`);
      return;
    }
    this.#waitedFor.get(kind)?.push(url);
    this.#fetch(url, target, done);
  }
  #fetch(url: string, target?: Picture, done?: Done): void {
    const answer = this.guard((error?: Error) => {
      if (error) this.#askAgain(url, target);
      done?.(error);
    });
    if (target) this.setNetWorkTexture2D(url, target, answer);
    else loadPicture(url, answer);
  }
  /** The first failure of a round tells the player and sets the time of the next one. */
  #askAgain(url: string, target?: Picture): void {
    if (this.#askedAgain.length === 0) {
      if (this.node.inPlay) Toast.show('网络不太顺畅，正在重新加载图片');
      this.after(ASK_AGAIN, () => {
        for (const ask of this.#askedAgain.splice(0)) ask();
      });
    }
    this.#askedAgain.push(() =>
      this.#fetch(url, target && ImageManager.instance.isLatest(url, target) ? target : undefined),
    );
  }
}

/** Shows each picture as soon as it is there, so that its writing never stands alone. A level shows all or nothing. */
export abstract class EagerResRequirer extends ResRequirer {
  override partsMade(pictures: readonly ScenePicture[]): void {
    super.partsMade(pictures);
    for (const one of pictures) one.showLook();
  }
}

const inside = (table: PictureTable[string] | undefined, key: string): PictureTable[string] | undefined =>
  (table as PictureTable | undefined)?.[key];
