import { loadPicture } from '#engine/loader';
import type { Picture } from '#engine/picture';

/** Loads pictures and shows them on nodes once they have arrived. */
export class ImageManager {
  /** The one manager of the running game, made by `start`. */
  static instance: ImageManager;
  /** Makes a new `instance`. */
  static start(): void {
    ImageManager.instance = new ImageManager();
  }

  readonly #latest = new WeakMap<Picture, string | undefined>();

  /**
   * Loads a picture and shows it on `target`, if given, at the picture's size. Of several pictures requested for one
   * target only the last is shown. `done` receives the error if loading fails.
   */
  setNetWorkTexture2D(url: string | undefined, target?: Picture, done: (error?: Error) => void = () => {}): void {
    if (target) this.#latest.set(target, url);
    loadPicture(url, (error) => {
      if (!error && target?.alive && this.isLatest(url, target)) target.show(url);
      done(error);
    });
  }
  /** Whether `url` is the last picture that was requested for `target`. */
  isLatest(url: string | undefined, target: Picture): boolean {
    return this.#latest.get(target) === url;
  }
}
