// Runs a tool, also in TypeScript, which Node.js 20 cannot read by itself:
//   node tools/run.js find 汽车                   tools/find.ts
//   node tools/run.js pictures/make/glyphs        any other file, named from the root of the project
// With --help it prints the comment at the top of the tool's file instead.
//
// The tool's arguments begin at process.argv[2]. All its work has to be awaited at its top level.
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { COMPLETE_LEVEL, levelModule } from '../pictures/levelModule.js';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Lets a tool import the game. Loading vite.config.ts for its plugin would double the time that a tool takes to start. */
const pictures = {
  name: 'pictures',
  resolveId: { filter: { id: /^virtual:pictures\/(levels|screens)$/ }, handler: (id) => `\0${id}` },
  load: {
    filter: { id: [/^\0virtual:pictures\//, COMPLETE_LEVEL] },
    handler: (id) =>
      COMPLETE_LEVEL.test(id)
        ? levelModule(id)
        : `import { PictureStore } from '/pictures/store.ts';
           export default (await new PictureStore().read()).measured.${id.split('/')[1]};`,
  },
};

// `head` closes the pipe as soon as it has read enough.
process.stdout.on('error', () => process.exit());

const [, , name = '', ...args] = process.argv;
const path = resolve(root, name.includes('/') ? name : `tools/${name}`);
const file = [`${path}.ts`, `${path}.js`].find(existsSync);
if (!file) {
  console.error(`There is no tool "${name}"`);
  process.exitCode = 2;
} else if (args.includes('--help') || args.includes('-h')) {
  const [comment] = /^(\/\/.*\n)*/.exec(readFileSync(file, 'utf8'));
  console.log(comment.replace(/^\/\/ ?/gm, '').trimEnd());
} else {
  process.argv.splice(1, 2, file);
  await run().catch((error) => {
    if (!String(error.code).startsWith('ERR_PARSE_ARGS')) throw error;
    // Its second sentence only explains how to pass a name that begins with "-".
    console.error(`${error.message.split('. ')[0]}; see --help`);
    process.exitCode = 2;
  });
}

async function run() {
  if (file.endsWith('.js')) return import(pathToFileURL(file).href);
  // Vite takes half a second to load, which help and plain JavaScript need not wait for.
  const { runnerImport } = await import('vite');
  return runnerImport(file, { root, logLevel: 'warn', plugins: [pictures] });
}
