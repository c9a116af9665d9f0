/** The base classes of components that wait for their pictures. */
import { ownPictures, type PictureTable, ResUtils, tableOf } from '#catalogue/resUtils';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { hasPicture, isDecoded } from '#engine/loader';
import { attempt, log } from '#engine/log';
import type { Node } from '#engine/node';
import { type Flip, type FlipOptions, Picture, type ScenePicture } from '#engine/picture';
import { AudioManager } from './audioManager';
import { ImageManager } from './imageManager';
import { Toast } from './toast';
import { showWait } from './waitingSign';

/** Seconds from `start` to the first check whether all pictures have arrived. */
const FIRST_POLL = 0.15;
/** Seconds between two checks. */
const POLL_INTERVAL = 0.05;
/** Seconds until pictures that failed are requested again. */
const RETRY_DELAY = 3;

type Done = (error?: Error) => void;
type Kind = 'Sprites' | 'Frames' | 'Animations';

/**
 * The base of screens, dialogs and levels. It loads the pictures of its scene, retries those that fail, and shows them
 * and calls `onReady` when all that the player is to see can be drawn.
 */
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
  /** Whether the player has been told that pictures are missing. */
  #told = false;
  /** The addresses to wait for, by kind. A kind is removed once complete; later requests of it are not waited for. */
  readonly #waitedFor = new Map<Kind, string[]>([
    ['Sprites', []],
    ['Frames', []],
    ['Animations', []],
  ]);
  readonly #animations = new Map<string, (string | undefined)[]>();
  /** The flip-books that were put on each picture, as their options by name. */
  readonly #clips = new Map<Picture, Readonly<Record<string, FlipOptions>>>();
  readonly #retries: (() => void)[] = [];

  /** Called at the start, before the pictures have arrived. Override this in place of `start`. */
  onStart?(): void;
  /**
   * Called once when all pictures of `setNetWorkSpriteImage` have arrived. The node then sends an event of this name.
   */
  onDownloadedAllUsefulSprites?(): void;
  /**
   * Called once when the scene's pictures and those of `setNetWorkFrameTexture` have arrived; also sent as an event.
   */
  onDownloadedAllUsefulFrames?(): void;
  /** Called once when all pictures of `setNetWorkAnimationFrame` have arrived; also sent as an event. */
  onDownloadedAllUsefulAnimations?(): void;
  /** Called once when all pictures are here and can be drawn, 0.15 s after the start at the earliest; also an event. */
  onReady?(): void;

  /** The catalogue of the pictures' addresses. */
  get resUtils(): typeof ResUtils {
    return ResUtils;
  }
  /** The game's sounds: `this.audioManager.Instance.playEffectWX('click')`. */
  get audioManager(): typeof AudioManager {
    return AudioManager;
  }

  override start(): void {
    this.callPropertFunction('onStart');
    if (this.#isAwaited) showWait(() => !this.#ready, !(this instanceof EagerResRequirer));
    const stop = this.every(
      POLL_INTERVAL,
      () => {
        for (const kind of this.#waitedFor.keys()) {
          if (!this.#hasAll(kind)) continue;
          this.#waitedFor.delete(kind);
          this.#announce(`onDownloadedAllUseful${kind}`);
        }
        if (this.#waitedFor.size > 0 || !canBeDrawn(this.node)) return;
        stop();
        this.#becomeReady();
      },
      { first: FIRST_POLL },
    );
  }
  /** Calls the method of this name without arguments. Returns whether there is one. */
  callPropertFunction(name: string): boolean {
    const method: unknown = Reflect.get(this, name);
    if (typeof method !== 'function') {
      log.info(`${this.kind}没有实现方法`, name);
      return false;
    }
    method.call(this);
    return true;
  }
  /** Whether all pictures have arrived and the component has become ready. */
  isAllUsefulResHasData(): boolean {
    return this.#ready;
  }

  /** Whether all pictures of `setNetWorkSpriteImage` have arrived. */
  isAllUsefulSpritesHasImage(): boolean {
    return this.#hasAll('Sprites');
  }
  /** Whether the scene's pictures and those of `setNetWorkFrameTexture` have arrived. */
  isAllUsefulFramesHasTexture(): boolean {
    return this.#hasAll('Frames');
  }
  /** Whether all pictures of `setNetWorkAnimationFrame` have arrived. */
  isAllUsefulAnimationsHasFrame(): boolean {
    return this.#hasAll('Animations');
  }

  /** Loads a picture and shows it on `target`. `onReady` doesn't wait for it. */
  setNetWorkTexture2D(url: string | undefined, target?: Picture, done?: Done): void {
    ImageManager.instance.setNetWorkTexture2D(url, target, done);
  }
  /** Loads a picture and shows it on `target`. `onReady` waits for it. */
  setNetWorkSpriteImage(url: string | undefined, target: Picture, done?: Done): void {
    this.#waitFor('Sprites', url, done, target);
  }
  /** Loads a picture that is to be shown later. `onReady` waits for it. */
  setNetWorkFrameTexture(url: string | undefined, done?: Done): void {
    this.#waitFor('Frames', url, done);
  }
  /** Loads frame `index`, counted from 0, of the animation `name`. `onReady` waits for it. */
  setNetWorkAnimationFrame(url: string | undefined, name: string, index: number, done?: Done): void {
    const frames = this.#animations.get(name) ?? [];
    frames[index] = url;
    this.#animations.set(name, frames);
    this.#waitFor('Animations', url, done);
  }
  /** Loads all frames of the animation `name`. `onReady` waits for them. */
  setNetWorkAnimationFrames(name: string, urls: readonly (string | undefined)[]): void {
    for (const [index, url] of urls.entries()) this.setNetWorkAnimationFrame(url, name, index);
  }

  /** Shows a loaded picture on `target`, at the picture's size. For one that is not loaded it only logs a warning. */
  displayNetWorkSpriteImage(target: Picture, url: string | undefined): void {
    if (url && hasPicture(url)) this.setNetWorkTexture2D(url, target);
    else log.warn(`${this.kind} displayNetWorkSpriteImage not download ${url}`);
  }
  /** `displayNetWorkSpriteImage` with the address first. */
  displayNetWorkSpriteImageWithUrl(url: string | undefined, target: Picture): void {
    this.displayNetWorkSpriteImage(target, url);
  }
  /** Shows a loaded picture on `target`, which keeps its size. */
  displayNetWorkFrame(target: Picture, url: string | undefined): void {
    const { width, height } = target;
    this.displayNetWorkSpriteImage(target, url);
    Object.assign(target, { width, height });
  }
  /**
   * Prepares the frames that were loaded under `name` as a flip-book of `target`, in place of an earlier one of that
   * name, for a later `playNetWorkAnimation(target, name)`. Returns `target`. An unknown name logs an error.
   */
  addNetWorkAnimation(target: Picture, name: string, options: FlipOptions = {}): Picture | undefined {
    return this.#framesOf(name) && this.setFlipOptions(target, name, options);
  }
  /** Plays on `target` the frames that were loaded under `name`. `options` come before those it was prepared with. */
  playNetWorkAnimation(target: Picture, name: string, options?: FlipOptions): Flip | undefined {
    const frames = this.#framesOf(name);
    // `ScenePicture.flip` would take these addresses for names of looks.
    return frames && Picture.prototype.flip.call(target, frames, { ...this.flipOptions(target, name), ...options });
  }

  /** The address of a look: `title` from this component's own pictures, `levelTipsImage.title` from a named table. */
  override addressOf(look: string): string | undefined {
    const [table = '', ...keys] = look.includes('.') ? look.split('.') : [this.kind, look];
    const found = keys.reduce(inside, tableOf(table)) ?? keys.reduce(inside, ownPictures(table));
    if (typeof found === 'string') return found;
    log.error(`${this.kind} has no picture "${look}"`);
    return undefined;
  }
  override partsMade(pictures: readonly ScenePicture[]): void {
    this.#pictures = pictures;
    this.node.appearsWhole = true;
    for (const url of new Set(pictures.flatMap(({ addresses }) => addresses)))
      if (url) this.setNetWorkFrameTexture(url);
  }

  /** The options that the flip-book `name` of `target` was prepared with. */
  protected flipOptions(target: Picture, name: string): FlipOptions | undefined {
    return this.#clips.get(target)?.[name];
  }
  /** Sets the options of the flip-book `name` of `target`, and returns `target`. */
  protected setFlipOptions(target: Picture, name: string, options: FlipOptions): Picture {
    this.#clips.set(target, { ...this.#clips.get(target), [name]: options });
    return target;
  }
  #framesOf(name: string): readonly (string | undefined)[] | undefined {
    const frames = this.#animations.get(name);
    if (!frames) log.error(`${this.kind} has no animation "${name}"`);
    return frames;
  }

  /**
   * Whether the player can do nothing until this is ready, because it is the running scene. The loading scene lies
   * below the page's own title, and goes on without its pictures.
   */
  get #isAwaited(): boolean {
    return !this.#ready && this.node === engine.root && this.kind !== 'LoadingScene';
  }
  #hasAll(kind: Kind): boolean {
    return this.#waitedFor.get(kind)?.every(hasPicture) ?? true;
  }
  #becomeReady(): void {
    this.#ready = true;
    for (const picture of this.#pictures) if (!picture.url) picture.showLook();
    this.#announce('onReady');
  }
  #announce(hook: 'onReady' | `onDownloadedAllUseful${Kind}`): void {
    attempt(`${hook} of ${this.kind}`, () => this.callPropertFunction(hook));
    this.node.send(hook, this);
  }

  /** Loads a picture and makes `onReady` wait for it. A missing address is logged and not waited for. */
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
      if (error) this.#retryLater(url, target);
      done?.(error);
    });
    this.setNetWorkTexture2D(url, target, answer);
  }
  /**
   * Queues a failed picture for the next round of retries. A scene that can't begin without it tells the player once.
   * Such a scene and a dialog announce themselves as `'missing'` in each round: a new release may have renamed the
   * picture.
   */
  #retryLater(url: string, target?: Picture): void {
    if (this.#retries.length === 0) {
      if (this.#isAwaited) {
        if (!this.#told) Toast.show('网络不太顺畅，\n正在重新加载图片');
        this.#told = true;
      }
      if (this.#isAwaited || this.node !== engine.root) gameEvents.send('missing', this.kind);
      this.after(RETRY_DELAY, () => {
        for (const retry of this.#retries.splice(0)) retry();
      });
    }
    this.#retries.push(() =>
      this.#fetch(url, target && ImageManager.instance.isLatest(url, target) ? target : undefined),
    );
  }
}

/** Whether all that a node begins with is decoded. Panels in it wait for their own pictures. */
const canBeDrawn = (node: Node): boolean => [...firstPictures(node)].filter((url) => !isDecoded(url)).length === 0;

function* firstPictures(node: Node): Iterable<string> {
  if (!node.active || node.opacity === 0) return;
  if (node instanceof Picture && node.firstUrl) yield node.firstUrl;
  for (const child of node.children) if (!child.appearsWhole) yield* firstPictures(child);
}

/**
 * A `ResRequirer` that shows the pictures that are here if others are still missing after a second, so that a screen or
 * a dialog can be used. Levels don't use it: a part of their pictures could give the answer away.
 */
export abstract class EagerResRequirer extends ResRequirer {
  override partsMade(pictures: readonly ScenePicture[]): void {
    super.partsMade(pictures);
    for (const one of pictures) one.showLook();
  }
}

const inside = (table: PictureTable[string] | undefined, key: string): PictureTable[string] | undefined =>
  (table as PictureTable | undefined)?.[key];
