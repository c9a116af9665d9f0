import type { Plugin } from 'vite';

/**
 * The first chunk is these modules and all that they import statically: the shell, the renderer, the first two scenes
 * and the kit that levels are written with. A panel or a level that is reached by `import()` alone stays out of it.
 */
const ROOTS = /\/src\/(main|loadingScene\/loadingScene|game\/scenes\/startScene|mechanics\/kit)\.ts$/;

/**
 * Small modules that the top bar shares with dialogs. They join the first chunk too: a retry renews only the address of
 * the module that was asked for, so a shared chunk that hangs would keep the top bar away until a reload.
 */
const SHARED = /\/src\/level\/overlays\/(tipCards|gifts|shareForHelp)\.ts$/;

const isRoot = (id: string): boolean => ROOTS.test(id) || SHARED.test(id);

/** The renderer's optional extensions. The game never loads them (`skipExtensionImports` in src/browser/drawing.ts). */
const UNUSED = /\/pixi\.js\/lib\/environment-\w+\/\w+All\.mjs$/;

/** Builds the code that the start needs as one chunk, which the page names, so that it takes one round trip. */
export function firstChunkPlugin(): Plugin {
  return {
    name: 'first-chunk',
    apply: 'build',
    config: () => ({
      build: {
        rolldownOptions: { output: { codeSplitting: { groups: [{ name: 'game', test: isRoot }] } } },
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
