import { range } from '#catalogue/ranges';
import { log } from '#engine/log';
import { levelCount } from '#shell/byOrder';
import { ProductConfig } from '#shell/productConfig';
import { recordIn, type Stored, storedRecord } from '#shell/saved/stored';
import { levelRows } from './levelRows';

/** Level number → scene name, which is also the key of the level's texts. */
type LevelTable = Readonly<Record<string, unknown>>;

/** The levels of one order, by number and by name. A stored table goes before the built-in one. */
export class LevelOrder {
  readonly #tag: string;
  readonly #stored: Stored<LevelTable | undefined>;
  #table: LevelTable;
  #takesAtOnce = true;

  constructor(readonly order: number) {
    this.#tag = order === 1 ? '' : `(${order})`;
    this.#stored = storedRecord(`LevelOrderMap${order === 1 ? '' : order}`, recordIn);
    this.#table = builtIn(order);
    if (!this.#isWhole(this.#table)) log.error(`默认关卡排序有误${this.#tag}`);
    const stored = this.#stored.get();
    if (!stored) return;
    this.#tell(`读到本地关卡排序${this.#tag}为：`, JSON.stringify(stored));
    if (this.#isWhole(stored)) this.#table = stored;
    else log.warn(`因本地关卡排序有误（如是本次升级增加关卡引起，请忽略警告），将使用默认排序${this.#tag}`);
  }

  getLevelClassFileByLevel(level: number): string | undefined {
    const scene = this.#table[level];
    return scene == null ? undefined : String(scene);
  }

  getLevelTextKeyByLevel(level: number): string | undefined {
    return this.getLevelClassFileByLevel(level);
  }

  /** -1 for a scene of another order. */
  getLevelByLevelClassFile(scene: string): number {
    const level = Object.keys(this.#table).find((key) => String(this.#table[key]) === scene);
    if (level) return Number(level);
    log.warn(`没有找到场景${scene}的关卡排序序号${this.#tag}`);
    return -1;
  }

  /** From now on a new table counts from the next start: a level is being played by this one. */
  disableSetMapRealTime(): void {
    log.warn(`已关闭重置最新关卡排序的实时性${this.#tag}，会记录最新排序但要重启后生效`);
    this.#takesAtOnce = false;
  }

  setMap(table: unknown): void {
    this.#tell(`将准备重置最新关卡排序${this.#tag}为：`, table);
    const next = recordIn(table);
    if (!next || !this.#isWhole(next)) {
      log.error(`关卡排序${this.#tag}有误，拒绝更新排序`);
      return;
    }
    this.#stored.set(next);
    if (!this.#takesAtOnce) {
      log.error(`重置最新关卡排序${this.#tag}，但要重启后生效`);
      return;
    }
    this.#table = next;
    log.info(`重置最新关卡排序${this.#tag}，本次实时生效`);
  }

  /** Only the main order and the themed ones write their tables into the log. */
  #tell(what: string, table: unknown): void {
    if (this.order <= ProductConfig.LevelOrderCount) log.info(what, table);
  }

  #isWhole(table: LevelTable): boolean {
    for (let level = 1; level <= levelCount(this.order); level++) {
      if (table[level] != null) continue;
      log.error(`检测关卡排序有错误${this.#tag}：没有找到　${level}关`);
      return false;
    }
    return true;
  }
}

function builtIn(order: number): LevelTable {
  const names = levelRows[order]?.split(/\s+/).filter(Boolean).flatMap(range) ?? [];
  return Object.fromEntries(names.map((name, i) => [i + 1, `Level${name}`]));
}
