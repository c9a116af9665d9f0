/** The texts that belong to each level: its result lines, its two hints and its share title. */
import { log } from '#engine/log';
import { LevelOrderManager } from './levelOrderManager';
import { type LevelEntry, TextData } from './textData';

export type { LevelTexts } from './textData';

const NO_TEXTS: LevelEntry = { win: '', over: '', tips: ['', ''], share: '' };

/**
 * Finds a level's texts by its scene name, or by its number in the order being played. The texts of a level that has
 * none, or whose code isn't loaded, read as `''`.
 */
export class TextManager {
  /** The text manager of this run. */
  static instance: TextManager;

  /** Creates `instance` for a new run. */
  static start(): void {
    TextManager.instance = new TextManager();
    TextManager.instance.loadData();
  }

  /** The texts by scene name. */
  textMap?: typeof TextData;

  /** Takes the texts of all levels. */
  loadData(): void {
    this.textMap ??= TextData;
  }

  /** Returns the line shown when a level is won. `level` is a scene name or a level number. */
  winText(level: string | number): string {
    return this.#entryOf(level).win;
  }

  /** Returns the line shown when a level is lost. `level` is a scene name or a level number. */
  overText(level: string | number): string {
    return this.#entryOf(level).over;
  }

  /** Returns a level's two hints. `level` is a scene name or a level number. */
  tipsText(level: string | number): LevelEntry['tips'] {
    return this.#entryOf(level).tips;
  }

  /** Returns the title under which a level is shared, or `''` if it has none of its own. */
  shareText(level: string | number): string {
    return this.#entryOf(level).share;
  }

  #entryOf(level: string | number): LevelEntry {
    const { textMap = {} } = this;
    const scene = (typeof level === 'number' ? sceneOf(level) : level) ?? '';
    return (Object.hasOwn(textMap, scene) && textMap[scene]) || NO_TEXTS;
  }
}

function sceneOf(level: number): string | undefined {
  log.info('数字: ', level);
  return LevelOrderManager.getCurrentLevelOrder().getLevelTextKeyByLevel(level);
}
