// Runs a TypeScript tool, which Node.js 20 cannot read by itself:
//   node tools/run.js find 汽车                   tools/find.ts
//   node tools/run.js pictures/make/glyphs        any other file, named from the root of the project
// The tool's arguments begin at process.argv[2]. All its work has to be awaited at its top level.
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));
const name = process.argv[2];
if (!name) {
  console.error('Which tool? node tools/run.js <name> [arguments]');
  process.exit(2);
}
const file = resolve(root, name.includes('/') ? `${name}.ts` : `tools/${name}.ts`);
process.argv.splice(1, 2, file);

/** Lets a tool import the game. Loading vite.config.ts for its plugin would double the time that a tool takes to start. */
const pictureSizes = {
  name: 'picture-sizes',
  resolveId: { filter: { id: /^virtual:pictures\/(levels|screens)$/ }, handler: (id) => `\0${id}` },
  load: {
    filter: { id: /^\0virtual:pictures\// },
    handler: (id) => `
      import { PictureStore } from '/pictures/store.ts';
      export default (await new PictureStore().read()).sizes.${id.split('/')[1]};`,
  },
};

await runnerImport(file, { root, logLevel: 'warn', plugins: [pictureSizes] });
