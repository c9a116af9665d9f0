import type { Node } from '#engine/node';

/** How the top bar writes the level's number, and how its hint button follows the number of keys. */
export const LevelTopBarStyle = {
  /** Returns a level's number as players read it. */
  getLevelIndexRichText: (level: number): string => `第${level}关`,
  /** Does nothing: the hint button looks the same with and without keys. */
  handelPreferredUseTipsCardTipsButtonByTipsCardCount(_button: Node, _keys: number): void {},
};
