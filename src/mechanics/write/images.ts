/** The operations of `WriteLevel` that show pictures by their catalogue keys, and that set up flip-books. */
import { log } from '#engine/log';
import { type FlipOptions, Picture } from '#engine/picture';
import { JudgedLevel } from '../core/judgedLevel';

/** A picture key that is also the name of the part that shows it, or a key and the name of another part. */
type ImageEntry = string | readonly [picture: string, part: string];
/**
 * The targets and their picture key. With `numbered`, a number is added to the key for each target, from `first` on.
 */
type ImageListArgs = readonly [targets: readonly Picture[], key: string, numbered?: boolean, first?: number];
type UrlsAndTargets = readonly (readonly [url: string | undefined, target: Picture])[];

/**
 * The part of `WriteLevel` that shows pictures by their keys in a table of the catalogue. Few levels need it: the looks
 * that a scene names are loaded by themselves, and `part.picture = 'look'` shows one.
 */
export abstract class WriteImages extends JudgedLevel {
  /**
   * Loads pictures and shows each on its part when it arrives. Called in `onLoad`, it makes the level wait for them.
   * @param table The name of the catalogue's table, such as `'levelSorn7_36'`.
   * @param entries For each picture its key, which is also the part's name, or `[key, partName]`.
   */
  setImage(table: string, entries: readonly ImageEntry[]): void {
    for (const pair of this.#byName(table, entries)) this.setNetWorkSpriteImage(...pair);
  }

  /**
   * Loads the picture `key` and shows it on all `targets`. Called in `onLoad`, it makes the level wait for it. With
   * `numbered` (default: false) they get `key1`, `key2` and so on, counted from `first` (default: 1).
   */
  setImageArr(table: string, ...args: ImageListArgs): void {
    for (const pair of this.#byNumber(table, ...args)) this.setNetWorkSpriteImage(...pair);
  }

  /**
   * Shows pictures that are loaded already; for any other it logs a warning and changes nothing. For a look that the
   * scene names, write `part.picture = 'look'` instead.
   * @param table The name of the catalogue's table, such as `'levelSorn7_36'`.
   * @param entries For each picture its key, which is also the part's name, or `[key, partName]`.
   */
  displayImage(table: string, entries: readonly ImageEntry[]): void {
    for (const entry of entries) if (typeof entry === 'string') log.info(`imageData: ${entry}`);
    for (const pair of this.#byName(table, entries)) this.displayNetWorkSpriteImageWithUrl(...pair);
  }

  /**
   * Shows the picture `key`, which must be loaded already, on all `targets`. With `numbered` (default: false) they get
   * `key1`, `key2` and so on, counted from `first` (default: 1).
   */
  displayImageArr(table: string, ...args: ImageListArgs): void {
    for (const pair of this.#byNumber(table, ...args)) this.displayNetWorkSpriteImageWithUrl(...pair);
  }

  /**
   * Adds options to the flip-book `name` of `target`, for each later `playNetWorkAnimation`. Takes what
   * `addNetWorkAnimation` returns: without a target it only logs an error.
   */
  addNetWorkAnimationStateArg(target: Picture | undefined, name: string, values: FlipOptions): Picture | undefined {
    if (target) return this.setFlipOptions(target, name, { ...this.flipOptions(target, name), ...values });
    log.error(`${this.kind} has no animation "${name}"`);
    return undefined;
  }

  /** Returns the level's picture part of this name. If there is none, logs an error and returns undefined. */
  protected pictureNamed(name: string): Picture | undefined {
    const part: unknown = Reflect.get(this, name);
    if (part instanceof Picture) return part;
    log.error(`${this.kind} has no part "${name}" that shows a picture`);
    return undefined;
  }

  #byName(table: string, entries: readonly ImageEntry[]): UrlsAndTargets {
    return entries.flatMap((entry): UrlsAndTargets => {
      const [key, part] = typeof entry === 'string' ? [entry, entry] : entry;
      const target = this.pictureNamed(part);
      return target ? [[this.addressOf(`${table}.${key}`), target]] : [];
    });
  }
  #byNumber(table: string, ...[targets, key, numbered = false, first = 1]: ImageListArgs): UrlsAndTargets {
    return targets.map((target, i) => [this.addressOf(`${table}.${key}${numbered ? first + i : ''}`), target]);
  }
}
