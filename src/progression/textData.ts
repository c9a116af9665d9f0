/**
 * One level's texts as its author writes them: the line after a win, the line after a loss, the first hint, the second
 * hint (which gives the solution away), and optionally the title of a share.
 */
type TextRow = readonly [win: string, over: string, clue: string, solution: string, share?: string];

/** Levels' texts by scene name. Each folder of levels exports such a table from its `texts.ts`. */
export type LevelTexts = Readonly<Record<string, TextRow>>;

/** The texts of a level. */
export interface LevelEntry {
  /** The sentence after a win. */
  readonly win: string;
  /** The sentence after a loss. */
  readonly over: string;
  /** The two hints. The second gives the solution away. */
  readonly tips: readonly [clue: string, solution: string];
  /** The title under which the level is shared. An empty one stands for the game's own. */
  readonly share: string;
}

/** The texts of the levels by scene name. Each level adds its own as its code loads. */
export const TextData: Record<string, LevelEntry> = {};
