import { LevelOrderManager } from './levelOrderManager';

/** The texts round a level: when it is won, when it is lost, a clue, the way to solve it, the title when shared. */
type Texts = readonly [win: string, over: string, clue: string, solution: string, share?: string];

/** By scene name. Each folder of levels has such a table. */
export type LevelTexts = Readonly<Record<string, Texts>>;

/** Finds a level's texts by its name, or by its number in the level order in play. */
export class TextManager {
  static instance: TextManager;

  static start(): void {
    TextManager.instance = new TextManager();
  }

  #texts: LevelTexts = {};

  loadData(texts: LevelTexts): void {
    this.#texts = texts;
  }

  winText(level: string | number): string {
    return this.#of(level)[0];
  }

  overText(level: string | number): string {
    return this.#of(level)[1];
  }

  tipsText(level: string | number): [clue: string, solution: string] {
    const [, , clue, solution] = this.#of(level);
    return [clue, solution];
  }

  /** Empty where the level has no title of its own. */
  shareText(level: string | number): string {
    return this.#of(level)[4] ?? '';
  }

  #of(level: string | number): Texts {
    const scene =
      typeof level === 'number' ? LevelOrderManager.getCurrentLevelOrder().getLevelTextKeyByLevel(level) : level;
    return this.#texts[scene ?? ''] ?? ['', '', '', ''];
  }
}
