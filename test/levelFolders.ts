/** Where the files of a level belong, for the tests and for the tools. */
import { builtInLevels } from '#shell/levelRows';

/** The folder of all levels, from the root of the project. */
export const LEVELS = 'src/levels';

/** Splits a level's name: `LevelKa9_15` is number 15 of the series `LevelKa9`. Undefined for any other word. */
export function parseLevelName(level: string): { series: string; number: number } | undefined {
  const [, series, number] = /^(Level\w*)_([1-9]\d*)$/.exec(level) ?? [];
  return series ? { series, number: Number(number) } : undefined;
}

/** The level with this number in the main line, if `word` is a number; else `word` itself. */
export const levelAt = (word: string): string => (/^\d+$/.test(word) && builtInLevels(1)[Number(word) - 1]) || word;

/** A level's folder below `LEVELS`. Each holds twenty numbers of one series: `LevelKa9/1-20`. */
export function folderOf(level: string): string {
  const name = parseLevelName(level);
  if (!name) throw new Error(`"${level}" is not a level's name, such as LevelKa9_15`);
  const first = Math.floor((name.number - 1) / 20) * 20 + 1;
  return `${name.series}/${first}-${first + 19}`;
}
