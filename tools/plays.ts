// Runs the plays of levels, which stand in their plays.ts, without a browser:
//   npm run plays -- LevelKa9_15       one level, or its number in the main line: 68
//   npm run plays -- LevelKa9/1-20     one folder; also a whole series, or several names
//   npm run plays                      all levels
import { parseArgs } from 'node:util';
import { startVitest } from 'vitest/node';
import { levelsNamed } from './levelsNamed';

const chosen = (await Promise.all(parseArgs({ allowPositionals: true }).positionals.map(levelsNamed))).flat();
const files = [...new Set(chosen.map(({ file }) => file))];
const filter = chosen.length > 0 ? { testNamePattern: `^(${chosen.map(({ level }) => level).join('|')}) ` } : {};
await startVitest('test', files, { run: true, project: 'plays', hideSkippedTests: true, ...filter });
