// Starts a level under the next free name, such as LevelKa9_105: writes its file, its recipes, and its rows in the
// folder's texts.ts and plays.ts. It can be played at once, and then needs its two hints and a place in a level order.
//   npm run new
//   npm run new -- --class SornLevel     with other manners than those of its series (docs/levels.md)
//   npm run new -- LevelKa9_501          under another name, as when several authors work at once
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { nextLevel, scaffold } from './new/scaffold';

const { values, positionals } = parseArgs({ allowPositionals: true, options: { class: { type: 'string' } } });
try {
  const [level = nextLevel()] = positionals;
  if (positionals.length > 1) throw new Error('Name one level, or none for the next free name');
  for (const [file, text] of scaffold(level, values.class)) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
    console.log(file);
  }
  console.log(`
See it:    npm run look -- --won ${level}
Finish it: replace each TODO in these files, such as the two hints in texts.ts, and add ${level.replace('Level', '')} to the end of
           an order in src/shell/levelRows.ts. Order 1 is the main line. Then: npm run fix && npm test`);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
