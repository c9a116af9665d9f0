// Checks types and lint, and changes no file:
//   npm run check
//
// Stops at the first of them that finds something. `npm run fix` mends what it safely can.
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';

parseArgs();
const projects = ['tsconfig.json', 'tsconfig.browser.json', 'tsconfig.tools.json'];
for (const command of [...projects.map((project) => `tsc -p ${project}`), 'biome check'])
  if (spawnSync(command, { shell: true, stdio: 'inherit' }).status !== 0) process.exit(1);
