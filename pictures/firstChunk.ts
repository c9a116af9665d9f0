import type { Plugin, Rolldown } from 'vite';

/**
 * The first chunk is these modules and all that they import statically: the shell, the renderer, the first two scenes
 * and the kit that levels are written with. A panel or a level that is reached by `import()` alone stays out of it.
 */
const ROOTS = /\/src\/(main|development|loadingScene\/loadingScene|game\/scenes\/startScene|mechanics\/kit)\.ts$/;

/**
 * The top bar and the result dialog, without which a player doesn't get on. What they share with other lazy modules joins
 * the first chunk too: a retry renews only the address of the module that was asked for, so a shared chunk that hangs
 * would keep the dialog away until a reload.
 */
const NEEDED_TO_GO_ON = /\/src\/level\/(overlays\/levelTopBar|result\/levelPlayedResult)\.ts$/;

/** Knows the modules of a build, and which others import each. */
type Modules = Pick<Rolldown.PluginContext, 'getModuleInfo'>;

function isInFirstChunk(id: string, modules: Modules): boolean {
  if (ROOTS.test(id)) return true;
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

/** The renderer's optional extensions. The game never loads them (`skipExtensionImports` in src/browser/drawing.ts). */
const UNUSED = /\/pixi\.js\/lib\/environment-\w+\/\w+All\.mjs$/;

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
              groups: [{ debugName: 'game', name: (id, modules) => (isInFirstChunk(id, modules) ? 'game' : null) }],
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
