// Formats, sorts imports, applies safe lint fixes, and wraps comments at 120 characters:
//   npm run fix                  everywhere
//   npm run fix -- src/levels    in these folders or files
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { wrapComments } from './wrapComments';

const { positionals: paths } = parseArgs({ allowPositionals: true });
const listed = execFileSync('git', ['ls-files', '-z', '--cached', '--others', '--exclude-standard', '--', ...paths]);
for (const file of new Set(String(listed).split('\0'))) {
  if (!file.endsWith('.ts') || !existsSync(file)) continue;
  const source = readFileSync(file, 'utf8');
  const wrapped = wrapComments(source);
  if (wrapped !== source) writeFileSync(file, wrapped);
}
process.exitCode = spawnSync('biome', ['check', '--write', ...paths], { stdio: 'inherit' }).status ?? 1;
