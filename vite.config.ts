import { defineConfig } from 'vitest/config';
import { creditsPlugin } from './pictures/credits.ts';
import { firstChunkPlugin } from './pictures/firstChunk.ts';
import { fontsPlugin } from './pictures/fonts.ts';
import { picturesPlugin } from './pictures/plugin.ts';
import { BUILD_TARGETS } from './test/browser/oldestBrowsers.ts';
import { developmentEntryPlugin } from './test/developmentEntry.ts';
import { noTestCodePlugin } from './test/noTestCode.ts';
import { SlowestFirst } from './test/slowestFirst.ts';

/** The tests that drive Chromium. */
const browserTests = ['test/browser/*.test.ts', 'tools/look.test.ts', 'tools/playthrough/*.test.ts'];

/** The tests that play the game without a screen. */
const gameTests = ['src/{game,growSystem,level,levels,loadingScene,mechanics}/**/*.test.ts', 'test/*.test.ts'];

export default defineConfig({
  // The built game runs in whatever folder it is put into.
  base: './',
  // Worktrees share `node_modules` and `.cache`; what belongs to one checkout lies in `.tmp`.
  cacheDir: '.tmp/vite',
  plugins: [
    developmentEntryPlugin(),
    picturesPlugin(),
    fontsPlugin(),
    creditsPlugin(),
    firstChunkPlugin(),
    noTestCodePlugin(),
  ],
  build: {
    ...BUILD_TARGETS,
    license: { fileName: 'licenses.md' },
    // Some browsers remember a failed module preload, and then refuse that module until the page is reloaded.
    modulePreload: false,
  },
  test: {
    environment: 'node',
    // A list, so that a project can add to it.
    setupFiles: ['test/settings.ts'],
    // Only what hangs takes so long, even on a slow machine.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    expect: { poll: { timeout: 60_000 } },
    sequence: { sequencer: SlowestFirst },
    // A browser test keeps more than one core busy.
    maxWorkers: '75%',
    projects: [
      {
        extends: true,
        test: {
          name: 'code',
          // Threads start sooner than processes.
          pool: 'threads',
          include: ['{src,test,pictures,tools}/**/*.test.ts'],
          exclude: [...browserTests, ...gameTests],
        },
      },
      {
        extends: true,
        // Each of these tests starts the game anew, so the files can share its modules and need not load them again.
        test: { name: 'game', include: gameTests, isolate: false, restoreMocks: true },
      },
      {
        extends: true,
        test: { name: 'browser', include: browserTests, globalSetup: 'test/browser/sharedServer.ts' },
      },
      {
        extends: true,
        // Each play starts the game anew too.
        test: { name: 'plays', include: ['src/**/plays.ts'], setupFiles: 'test/playsSetup.ts', isolate: false },
      },
    ],
  },
});
