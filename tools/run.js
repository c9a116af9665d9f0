// Runs a TypeScript tool, which Node.js 20 cannot read by itself:
//   node tools/run.js find 汽车                   tools/find.ts
//   node tools/run.js pictures/make/glyphs        any other file, named from the root of the project
// The tool finds its own words from process.argv[2] on. All it does has to be awaited at its top level.
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { loadConfigFromFile, runnerImport } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));
const name = process.argv[2];
if (!name) {
  console.error('Which tool? node tools/run.js <name> [words]');
  process.exit(2);
}
const file = resolve(root, name.includes('/') ? `${name}.ts` : `tools/${name}.ts`);
process.argv.splice(1, 2, file);

// The plugins of the project's own configuration, so that a tool may import the whole game.
const loaded = await loadConfigFromFile({ command: 'serve', mode: 'development' }, undefined, root);
await runnerImport(file, { ...loaded?.config, root, logLevel: 'warn' });
