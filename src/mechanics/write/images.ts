import { log } from '#engine/log';
import { type Flip, type FlipOptions, Picture } from '#engine/picture';
import { JudgedLevel } from '../core/judgedLevel';

/** A picture for the part of its own name, or for another part. */
type Shown = string | readonly [picture: string, part: string];
/** One picture for all of them, or with `numbered` one for each: `girl1`, `girl2` and so on. */
type ForEach = readonly [targets: readonly Picture[], key: string, numbered?: boolean, first?: number];
type Pairs = readonly (readonly [url: string | undefined, target: Picture])[];

/**
 * The part of `WriteLevel` that shows pictures by their keys in a table of the catalogue.
 * What a scene names is fetched and shown without these.
 */
export abstract class WritePictures extends JudgedLevel {
  /** Each is shown when it comes, and the level waits for it. */
  setImage(table: string, entries: readonly Shown[]): void {
    for (const pair of this.#byName(table, entries)) this.setNetWorkSpriteImage(...pair);
  }
  setImageArr(table: string, ...each: ForEach): void {
    for (const pair of this.#byNumber(table, ...each)) this.setNetWorkSpriteImage(...pair);
  }
  /** Shows pictures that are here already. */
  displayImage(table: string, entries: readonly Shown[]): void {
    for (const entry of entries) if (typeof entry === 'string') log.info(`imageData: ${entry}`);
    for (const pair of this.#byName(table, entries)) this.displayNetWorkSpriteImageWithUrl(...pair);
  }
  displayImageArr(table: string, ...each: ForEach): void {
    for (const pair of this.#byNumber(table, ...each)) this.displayNetWorkSpriteImageWithUrl(...pair);
  }

  /** How this flip-book runs on this picture whenever it is played from now on. */
  addNetWorkAnimationStateArg(target: Picture | undefined, name: string, values: FlipOptions): Picture | undefined {
    if (!target) {
      log.error(`${this.kind} has no animation "${name}"`);
      return undefined;
    }
    const states = this.#states.get(target);
    this.#states.set(target, { ...states, [name]: { ...states?.[name], ...values } });
    return target;
  }
  override playNetWorkAnimation(target: Picture, name: string, options?: FlipOptions): Flip | undefined {
    return super.playNetWorkAnimation(target, name, { ...this.#states.get(target)?.[name], ...options });
  }
  readonly #states = new Map<Picture, Readonly<Record<string, FlipOptions>>>();

  protected pictureNamed(name: string): Picture | undefined {
    const part: unknown = Reflect.get(this, name);
    if (part instanceof Picture) return part;
    log.error(`${this.kind} has no part "${name}" that shows a picture`);
    return undefined;
  }

  #byName(table: string, entries: readonly Shown[]): Pairs {
    return entries.flatMap((entry): Pairs => {
      const [key, part] = typeof entry === 'string' ? [entry, entry] : entry;
      const target = this.pictureNamed(part);
      return target ? [[this.addressOf(`${table}.${key}`), target]] : [];
    });
  }
  #byNumber(table: string, ...[targets, key, numbered = false, first = 1]: ForEach): Pairs {
    return targets.map((target, i) => [this.addressOf(`${table}.${key}${numbered ? first + i : ''}`), target]);
  }
}
