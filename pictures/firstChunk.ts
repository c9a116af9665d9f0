/** Divides the game's code: what the start needs, what levels share, and a small chunk for every other lazy module. */
import type { Plugin, Rolldown } from 'vite';

/**
 * The first chunk is these modules and all that they import statically: the shell, the renderer and the first two
 * scenes. What is reached by `import()` alone stays out of it.
 */
const START = /\/src\/(main|development|loadingScene\/loadingScene|game\/scenes\/startScene)\.ts$/;

/** The kit that levels are written with, and what each level calls as it loads. */
const KIT = /\/src\/(mechanics\/kit|levels\/addLevel)\.ts$/;

/**
 * The top bar and the result dialog, without which a player doesn't get on. What they share with other lazy modules
 * joins the chunk of the kit, which every running level has: a retry renews only the address of the module that was
 * asked for, so another shared chunk that hangs would keep the dialog away until a reload.
 */
const NEEDED_TO_GO_ON = /\/src\/level\/(overlays\/levelTopBar|result\/levelPlayedResult)\.ts$/;

/** Knows the modules of a build, and which others import each. */
type Modules = Pick<Rolldown.PluginContext, 'getModuleInfo'>;

function isSharedByLevels(id: string, modules: Modules): boolean {
  if (KIT.test(id)) return true;
  const users = [...lazyUsers(id, modules)];
  return users.length > 1 && users.some((user) => NEEDED_TO_GO_ON.test(user));
}

/** The modules reached by `import()` that can't run without the module `id`. It may be one of them itself. */
function lazyUsers(id: string, modules: Modules): Set<string> {
  const users = new Set<string>();
  const found = new Set([id]);
  for (const one of found) {
    const info = modules.getModuleInfo(one);
    if (info?.dynamicImporters.length) users.add(one);
    for (const importer of info?.importers ?? []) found.add(importer);
  }
  return users;
}

/** PixiJS's own lists of extensions. src/browser/drawing.ts adds those that the game draws with. */
const UNUSED =
  /\/pixi\.js\/lib\/(environment-\w+\/\w+All|(rendering|spritesheet|scene\/(graphics|sprite-nine-slice))\/init)\.mjs$/;

/** Builds the code that the start needs as one chunk, which the page names, so that it takes one round trip. */
export function firstChunkPlugin(): Plugin {
  return {
    name: 'first-chunk',
    apply: 'build',
    config: () => ({
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              // Each group takes what its modules import along. What two of them need belongs to the first.
              groups: [
                { name: 'game', test: START, priority: 1 },
                { debugName: 'kit', name: (id, modules) => (isSharedByLevels(id, modules) ? 'kit' : null) },
              ],
            },
          },
        },
        // In KB before compression. `npm run bench` holds the limit on what is sent.
        chunkSizeWarningLimit: 1000,
      },
    }),
    // The build warns of a lazy panel that a static import pulls into the first chunk. The start button needs this one.
    onLog: (_, { code, message }) => !(code === 'INEFFECTIVE_DYNAMIC_IMPORT' && /newLevelLocker\.ts is/.test(message)),
    // Left in, they would be bundled into the first chunk with the rest of the renderer.
    load: { filter: { id: UNUSED }, handler: () => 'export {};' },
  };
}
