import { ownPictures, type PictureTable, tableOf } from '#catalogue/resUtils';
import { Component } from '#engine/component';
import { hasPicture, loadPicture } from '#engine/loader';
import { attempt, log } from '#engine/log';
import type { ScenePicture } from '#engine/picture';
import { Toast } from './toast';

/** Seconds from the start to the first look whether all is here, and from one look to the next. */
const FIRST_LOOK = 0.15;
const NEXT_LOOK = 0.05;
const ASK_AGAIN = 3;

/** The base of screens, dialogs and levels. They become ready when all pictures of their scene are here. */
export abstract class ResRequirer extends Component {
  #pictures: readonly ScenePicture[] = [];
  #ready = false;
  readonly #waitedFor = new Set<string>();
  readonly #failed = new Set<string>();

  /** Comes with the start, before the pictures. */
  onStart?(): void;
  /** Comes once, with all pictures. Then the node sends 'onReady' with this component. */
  onReady?(): void;

  override start(): void {
    this.onStart?.();
    const stop = this.every(
      NEXT_LOOK,
      () => {
        if (![...this.#waitedFor].every(hasPicture)) return;
        stop();
        this.#becomeReady();
      },
      { first: FIRST_LOOK },
    );
  }
  isAllUsefulResHasData(): boolean {
    return this.#ready;
  }

  /** Fetches a picture and waits for it. What has no address is never waited for. */
  setNetWorkFrameTexture(url: string | undefined): void {
    if (!url) return;
    this.#waitedFor.add(url);
    this.#fetch(url);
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
    for (const { addresses } of pictures) for (const url of addresses) this.setNetWorkFrameTexture(url);
  }

  #becomeReady(): void {
    this.#ready = true;
    for (const picture of this.#pictures) if (!picture.url) picture.showLook();
    attempt(`onReady of ${this.kind}`, () => this.onReady?.());
    this.node.send('onReady', this);
  }

  #fetch(url: string): void {
    loadPicture(
      url,
      this.guard((error) => {
        if (error) this.#askAgain(url);
      }),
    );
  }
  /** The first failure of a round tells the player and sets the time of the next one. */
  #askAgain(url: string): void {
    if (this.#failed.size === 0) {
      if (this.node.inPlay) Toast.show('网络不太顺畅，正在重新加载图片');
      this.after(ASK_AGAIN, () => {
        const failed = [...this.#failed];
        this.#failed.clear();
        for (const one of failed) this.#fetch(one);
      });
    }
    this.#failed.add(url);
  }
}

const inside = (table: PictureTable[string] | undefined, key: string): PictureTable[string] | undefined =>
  (table as PictureTable | undefined)?.[key];
