// Starts a level: writes its file, its recipes, and its rows in the folder's texts.ts and plays.ts.
//   npm run new -- LevelKa9_501
//   npm run new -- LevelKa9_501 --class SornLevel     on another base class than that of its series
// The new level can be played at once. `npm test` fails until every TODO in it is replaced.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { range } from '#catalogue/ranges';
import { levelRows } from '#shell/levelRows';
import { scaffold } from './new/scaffold';

try {
  const { values, positionals } = parseArgs({ allowPositionals: true, options: { class: { type: 'string' } } });
  const [level] = positionals;
  if (!level || positionals.length > 1) throw new Error('Name one level: npm run new -- LevelKa9_501');
  for (const [file, text] of scaffold(level, values.class)) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
    console.log(file);
  }
  const placed = Object.values(levelRows).flatMap((row) => row.trim().split(/\s+/).flatMap(range));
  if (!placed.some((name) => `Level${name}` === level))
    console.warn(`${level} stands in no level order (src/shell/levelRows.ts). Is its name right?`);
  console.log(`Replace every TODO, and see the level with: npm run look -- --won ${level}`);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
