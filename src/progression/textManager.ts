/** The texts that belong to each level: its result lines, its two hints and its share title. */
import { log } from '#engine/log';
import { recordIn } from '#shell/saved/stored';
import { LevelOrderManager } from './levelOrderManager';

/**
 * One level's texts: the line after a win, the line after a loss, the first hint, the second hint (which gives the
 * solution away), and optionally the title of a share.
 */
type TextRow = readonly [win: string, over: string, clue: string, solution: string, share?: string];

/** Levels' texts by scene name. Each folder of levels exports such a table from its `texts.ts`. */
export type LevelTexts = Readonly<Record<string, TextRow>>;

const NO_TEXTS: TextRow = ['', '', '', ''];

/** Finds a level's texts by its scene name, or by its number in the order being played. Missing texts read as `''`. */
export class TextManager {
  /** The text manager of this run. */
  static instance: TextManager;

  /** Creates an empty `instance` for a new run. */
  static start(): void {
    TextManager.instance = new TextManager();
  }

  /** The texts by scene name; `undefined` until the levels' bundle has called `loadData`. */
  textMap?: LevelTexts;

  /** Takes the texts of all levels. Only the first call counts. */
  loadData(texts: LevelTexts): void {
    if (!this.textMap && recordIn(texts)) this.textMap = texts;
  }

  /** Returns the line shown when a level is won. `level` is a scene name or a level number. */
  winText(level: string | number): string {
    return this.#rowOf(level)[0];
  }

  /** Returns the line shown when a level is lost. `level` is a scene name or a level number. */
  overText(level: string | number): string {
    return this.#rowOf(level)[1];
  }

  /** Returns a level's two hints. `level` is a scene name or a level number. */
  tipsText(level: string | number): readonly [clue: string, solution: string] {
    const [, , clue, solution] = this.#rowOf(level);
    return [clue, solution];
  }

  /** Returns the title under which a level is shared, or `''` if it has none of its own. */
  shareText(level: string | number): string {
    return this.#rowOf(level)[4] ?? '';
  }

  #rowOf(level: string | number): TextRow {
    const { textMap = {} } = this;
    const scene = (typeof level === 'number' ? sceneOf(level) : level) ?? '';
    return (Object.hasOwn(textMap, scene) && textMap[scene]) || NO_TEXTS;
  }
}

function sceneOf(level: number): string | undefined {
  log.info('数字: ', level);
  return LevelOrderManager.getCurrentLevelOrder().getLevelTextKeyByLevel(level);
}
