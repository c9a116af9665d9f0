import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { folderOf, LEVELS, parseLevelName } from '../../test/levelFolders';
import { baseClasses, baseClassOf } from './baseClass';
import { emptyPlays, emptyTexts, levelFile, playsRow, recipesFile, textsRow } from './templates';

/** The series that new levels join: it has the simplest manners. */
const SERIES = 'LevelKa9';

/** The name for a new level: the next free number of `SERIES`. */
export function nextLevel(): string {
  const files = readdirSync(`${LEVELS}/${SERIES}`, { recursive: true, encoding: 'utf8' });
  return `${SERIES}_${Math.max(...files.map((file) => numberOf(basename(file, '.ts')))) + 1}`;
}

/**
 * The four files that a new level adds or changes: their whole text, by their path from the root of the project. Writes
 * nothing. Throws for a bad name, an unknown class, or a level of which any piece exists.
 *
 * @param className the base class. Default: that of the level's series.
 */
export function scaffold(level: string, className: string | undefined = baseClassOf(level)): Map<string, string> {
  const folder = `${LEVELS}/${folderOf(level)}`;
  const base = baseClasses.find((name) => name === className);
  if (!base) {
    const problem = className ? `"${className}" is no base class` : `The series of ${level} is unknown`;
    throw new Error(`${problem}. --class takes one of ${baseClasses.join(', ')}`);
  }
  const own = new Map([
    [`${folder}/${level}.ts`, levelFile(level, base)],
    [`${folder}/${level}.pictures.ts`, recipesFile],
  ]);
  for (const file of own.keys()) if (existsSync(file)) throw new Error(`${file} exists already`);
  return new Map([
    ...own,
    withRow(`${folder}/texts.ts`, emptyTexts, level, textsRow(level)),
    withRow(`${folder}/plays.ts`, emptyPlays, level, playsRow(level, base)),
  ]);
}

/** A folder's table with one more row, in the order of the levels' numbers. `empty` stands in for a missing file. */
function withRow(file: string, empty: string, level: string, row: string): [file: string, text: string] {
  const text = existsSync(file) ? readFileSync(file, 'utf8').replace(/= \{\};\n$/, '= {\n};\n') : empty;
  // A comment above a row stays with that row.
  const rows = [...text.matchAll(/^(?: {2}(?:\/\/|\/\*| \*).*\n)* {2}(Level\w+):/gm)];
  if (rows.some(([, name]) => name === level)) throw new Error(`${file} has a row for ${level} already`);
  const next = rows.find(([, name = '']) => numberOf(name) > numberOf(level));
  const at = next?.index ?? text.lastIndexOf('\n};') + 1;
  if (at === 0) throw new Error(`${file} has no table that ends in a line "};"`);
  return [file, text.slice(0, at) + row + text.slice(at)];
}

const numberOf = (level: string): number => parseLevelName(level)?.number ?? 0;
