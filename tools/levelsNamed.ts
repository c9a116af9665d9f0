/** Finds the levels that the arguments of `npm run plays` and `npm run playthrough` name. */
import { folderOf, LEVELS, levelAt, parseLevelName } from '../test/levelFolders';
import type { LevelPlays, Plays } from '../test/plays';

const tables = import.meta.glob<LevelPlays>('/src/levels/*/*/plays.ts', { import: 'plays' });

/** A level that has plays. */
export interface PlayedLevel {
  readonly level: string;
  /** The level's plays.ts, from the root of the project. */
  readonly file: string;
  readonly plays: Plays;
}

/**
 * The levels of a name: one level, also by its number in the main line, a folder or a series; without a name, all. Ends
 * the process if there is none.
 */
export async function levelsNamed(word = ''): Promise<PlayedLevel[]> {
  const name = levelAt(word);
  const isLevel = parseLevelName(name) !== undefined;
  const folder = isLevel ? folderOf(name) : name.replace(`${LEVELS}/`, '').replace(/\/$/, '');
  const found = [];
  for (const [file, load] of Object.entries(tables)) {
    if (folder && !file.startsWith(`/${LEVELS}/${folder}/`)) continue;
    for (const [level, plays] of Object.entries(await load()))
      if ((!isLevel || level === name) && Object.keys(plays).length > 0)
        found.push({ level, file: file.slice(1), plays });
  }
  if (found.length > 0) return found;
  console.error(
    `No plays for "${name}". Name a level (LevelKa9_15, or 68 of the main line), a folder (LevelKa9/1-20) or a series (LevelKa9).`,
  );
  process.exit(1);
}
