import { loadPicture } from '#engine/loader';
import type { Picture } from '#engine/picture';

/** Puts pictures on nodes once they have arrived. */
export class ImageManager {
  static instance: ImageManager;
  static start(): void {
    ImageManager.instance = new ImageManager();
  }

  readonly #latest = new WeakMap<Picture, string | undefined>();

  /** Without a target it only fetches. Of several pictures asked for one target the last one is shown. */
  setNetWorkTexture2D(url: string | undefined, target?: Picture, done: (error?: Error) => void = () => {}): void {
    if (target) this.#latest.set(target, url);
    loadPicture(url, (error) => {
      if (!error && target?.alive && this.isLatest(url, target)) target.show(url);
      done(error);
    });
  }
  /** Whether nothing else has been asked for this target since. */
  isLatest(url: string | undefined, target: Picture): boolean {
    return this.#latest.get(target) === url;
  }
}
