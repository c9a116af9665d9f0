import { log } from '#engine/log';
import { recordIn } from '#shell/saved/stored';
import { LevelOrderManager } from './levelOrderManager';

/** The texts round a level: when it is won, when it is lost, a clue, the way to solve it, the title when shared. */
type Line = readonly [win: string, over: string, clue: string, solution: string, share?: string];

/** By scene name. Each folder of levels has such a table. */
export type LevelTexts = Readonly<Record<string, Line>>;

const entry = ([win, over, clue, solution, share = '']: Line) =>
  ({ win, over, tips: [clue, solution], share }) as const;
type Entry = ReturnType<typeof entry>;

/** Finds a level's texts by its name, or by its number in the level order in play. */
export class TextManager {
  static instance: TextManager;

  static start(): void {
    TextManager.instance = new TextManager();
  }

  /** Comes with the levels. */
  textMap?: ReadonlyMap<string, Entry>;

  loadData(texts: LevelTexts): void {
    if (this.textMap || !recordIn(texts)) return;
    this.textMap = new Map(Object.entries(texts).map(([scene, line]) => [scene, entry(line)]));
  }

  winText(level: string | number): string {
    return this.#of(level).win;
  }

  overText(level: string | number): string {
    return this.#of(level).over;
  }

  tipsText(level: string | number): readonly [clue: string, solution: string] {
    return this.#of(level).tips;
  }

  /** Empty where the level has no title of its own. */
  shareText(level: string | number): string {
    return this.#of(level).share;
  }

  #of(level: string | number): Entry {
    const scene = typeof level === 'number' ? sceneOf(level) : level;
    return this.textMap?.get(scene ?? '') ?? entry(['', '', '', '']);
  }
}

function sceneOf(level: number): string | undefined {
  log.info('数字: ', level);
  return LevelOrderManager.getCurrentLevelOrder().getLevelTextKeyByLevel(level);
}
