import { hasPicture, loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import type { Picture } from '#engine/picture';
import { hosts } from '#hosts/hosts';
import { requestUntilAnswered } from './requestUntilAnswered';

/** Loads pictures and shows them on nodes once they have arrived. */
export class ImageManager {
  /** The one manager of the running game, made by `start`. */
  static instance: ImageManager;
  /** Makes a new `instance`. */
  static start(): void {
    log.info('ImageManager 构造');
    ImageManager.instance = new ImageManager();
  }

  readonly #latest = new WeakMap<Picture, string | undefined>();

  /**
   * Loads a picture and shows it on `target`, if given, at the picture's size. Of several pictures requested for one
   * target only the last is shown. `done` receives the error if loading fails. Nothing happens without an address.
   */
  setNetWorkTexture2D(url: string | undefined, target?: Picture, done: (error?: Error) => void = () => {}): void {
    if (!url) return;
    if (target) this.#latest.set(target, url);
    const answer = (error?: Error) => {
      if (!error && target?.alive && this.isLatest(url, target)) target.show(url);
      done(error);
    };
    loadPicture(url, answer, hosts.kind === 'oppo' ? requestUntilAnswered : undefined);
  }
  /** The address of a picture if its file has been loaded, and undefined otherwise. */
  getNetWorkTexture2D(url: string): string | undefined {
    return hasPicture(url) ? url : undefined;
  }
  /** Another name for `getNetWorkTexture2D`, since a picture is shown by its address alone. */
  newNetWorkSpriteFrame(url: string): string | undefined {
    return this.getNetWorkTexture2D(url);
  }
  /** Whether `url` is the last picture that was requested for `target`. */
  isLatest(url: string | undefined, target: Picture): boolean {
    return this.#latest.get(target) === url;
  }
}
