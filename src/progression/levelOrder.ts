/** The table of one level order: which level has which number. */
import { log } from '#engine/log';
import { levelCount } from '#shell/byOrder';
import { builtInLevels } from '#shell/levelRows';
import { ProductConfig } from '#shell/productConfig';
import { recordIn, type Stored, storedRecord } from '#shell/saved/stored';

/** Scene names by level number, from 1. The values are `unknown` because a table may come from storage. */
type LevelTable = Readonly<Record<string, unknown>>;

/** The levels of one level order, by number and by scene name. A complete stored table overrides the built-in one. */
export class LevelOrder {
  /** The order's number as log messages show it; empty for the main order. */
  readonly #tag: string;
  readonly #stored: Stored<LevelTable | undefined>;
  #table: LevelTable;
  #appliesAtOnce = true;

  /** @param order The number of the level order; 1 is the main one. */
  constructor(readonly order: number) {
    this.#tag = order === 1 ? '' : `(${order})`;
    this.#stored = storedRecord(`LevelOrderMap${order === 1 ? '' : order}`, recordIn);
    this.#table = builtIn(order);
    if (!this.#isComplete(this.#table)) log.error(`默认关卡排序有误${this.#tag}`);
    const stored = this.#stored.get();
    if (!stored) return;
    this.#logTable(`读到本地关卡排序${this.#tag}为：`, JSON.stringify(stored));
    if (this.#isComplete(stored)) this.#table = stored;
    else log.warn(`因本地关卡排序有误（如是本次升级增加关卡引起，请忽略警告），将使用默认排序${this.#tag}`);
  }

  /** Returns the scene name of the level with this number (from 1), such as `'LevelKa9_3'`. */
  getLevelClassFileByLevel(level: number): string | undefined {
    const scene = this.#table[level];
    return scene == null ? undefined : String(scene);
  }

  /** Returns the key of a level's texts in `TextManager`, which is its scene name. */
  getLevelTextKeyByLevel(level: number): string | undefined {
    return this.getLevelClassFileByLevel(level);
  }

  /** Returns the number (from 1) of the level with this scene name, or -1 if this order doesn't contain it. */
  getLevelByLevelClassFile(scene: string): number {
    const level = Object.keys(this.#table).find((key) => String(this.#table[key]) === scene);
    if (level) return Number(level);
    log.warn(`没有找到场景${scene}的关卡排序序号${this.#tag}`);
    return -1;
  }

  /** Freezes the table for this run: from now on `setMap` only stores. Called before a level is opened. */
  disableSetMapRealTime(): void {
    log.warn(`已关闭重置最新关卡排序的实时性${this.#tag}，会记录最新排序但要重启后生效`);
    this.#appliesAtOnce = false;
  }

  /**
   * Replaces the table by one of scene names by level number, and stores it. A table that lacks a level is refused.
   * After `disableSetMapRealTime` the new table only applies from the next start.
   */
  setMap(table: unknown): void {
    this.#logTable(`将准备重置最新关卡排序${this.#tag}为：`, table);
    const next = recordIn(table);
    if (!next || !this.#isComplete(next)) {
      log.error(`关卡排序${this.#tag}有误，拒绝更新排序`);
      return;
    }
    this.#stored.set(next);
    if (!this.#appliesAtOnce) {
      log.error(`重置最新关卡排序${this.#tag}，但要重启后生效`);
      return;
    }
    this.#table = next;
    log.info(`重置最新关卡排序${this.#tag}，本次实时生效`);
  }

  /** Logs a table, unless its order is one of the ranking's, or one that the game doesn't offer. */
  #logTable(what: string, table: unknown): void {
    if (this.order <= ProductConfig.LevelOrderCount) log.info(what, table);
  }

  /** Whether the table names every level of this order; logs the first that is missing. */
  #isComplete(table: LevelTable): boolean {
    for (let level = 1; level <= levelCount(this.order); level++) {
      if (table[level] != null) continue;
      log.error(`检测关卡排序有错误${this.#tag}：没有找到　${level}关`);
      return false;
    }
    return true;
  }
}

function builtIn(order: number): LevelTable {
  return Object.fromEntries(builtInLevels(order).map((scene, i) => [i + 1, scene]));
}
