import { registerPictures } from '#catalogue/resUtils';
import { type LevelTexts, TextData } from '#progression/textData';

/**
 * Makes a level's texts and pictures known. Each level calls this as its code loads (pictures/levelModule.js).
 * @param texts its row of `texts.ts`, if it has one
 * @param pictures the tables of at least this level
 */
export function addLevel(
  level: string,
  texts: LevelTexts[string] | undefined,
  pictures: Readonly<Record<string, MeasuredPictures>>,
): void {
  if (texts) {
    const [win, over, clue, solution, share = ''] = texts;
    TextData[level] = { win, over, tips: [clue, solution], share };
  }
  // The catalogue spells some levels otherwise. What it doesn't list lies in a table with the level's own name.
  const names = [`l${level.slice(1)}`, level.toLowerCase(), level].filter((name) => Object.hasOwn(pictures, name));
  const [catalogued] = names;
  if (catalogued)
    registerPictures(Object.fromEntries(names.map((name) => [name, pictures[name]!])), { [catalogued]: {} });
}
