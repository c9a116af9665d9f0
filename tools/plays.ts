// Runs the plays of levels, without a browser:
//   npm run plays -- LevelKa9_15       one level
//   npm run plays -- LevelKa9/1-20     one folder; also a whole series, or several names
//   npm run plays                      all levels
import { startVitest } from 'vitest/node';
import { folderOf, LEVELS, parseLevelName } from '../test/levelFolders';
import type { LevelPlays } from '../test/plays';

const tables = import.meta.glob<LevelPlays>('/src/game/level/levels/levels_A/*/*/plays.ts', { import: 'plays' });

/** The levels that have plays and go by this name, each with its plays file. Ends the process if there is none. */
async function find(name: string): Promise<{ level: string; file: string }[]> {
  const isLevel = parseLevelName(name) !== undefined;
  const folder = isLevel ? folderOf(name) : name.replace(`${LEVELS}/`, '').replace(/\/$/, '');
  const found = [];
  for (const [file, load] of Object.entries(tables)) {
    if (!file.startsWith(`/${LEVELS}/${folder}/`)) continue;
    for (const [level, plays] of Object.entries(await load()))
      if ((!isLevel || level === name) && Object.keys(plays).length > 0) found.push({ level, file: file.slice(1) });
  }
  if (found.length > 0) return found;
  console.error(`No plays for "${name}". Name a level (LevelKa9_15), a folder (LevelKa9/1-20) or a series (LevelKa9).`);
  process.exit(1);
}

const chosen = (await Promise.all(process.argv.slice(2).map(find))).flat();
const files = [...new Set(chosen.map(({ file }) => file))];
const filter = chosen.length > 0 ? { testNamePattern: `^(${chosen.map(({ level }) => level).join('|')}) ` } : {};
await startVitest('test', files, { run: true, project: 'plays', hideSkippedTests: true, ...filter });
