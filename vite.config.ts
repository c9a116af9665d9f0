import { defineConfig } from 'vitest/config';
import { creditsPlugin } from './pictures/credits.ts';
import { firstChunkPlugin } from './pictures/firstChunk.ts';
import { fontsPlugin } from './pictures/fonts.ts';
import { picturesPlugin } from './pictures/plugin.ts';

export default defineConfig({
  // The built game runs in whatever folder it is put into.
  base: './',
  // Worktrees share `node_modules` and `.cache`; what belongs to one checkout lies in `.tmp`.
  cacheDir: '.tmp/vite',
  plugins: [picturesPlugin(), fontsPlugin(), creditsPlugin(), firstChunkPlugin()],
  build: {
    license: { fileName: 'licenses.md' },
    // A preload that failed unseen would shut its module for as long as the page lives.
    modulePreload: false,
  },
  ssr: { external: ['@resvg/resvg-js', 'sharp'] },
  test: {
    environment: 'node',
    // Browser runs share the machine with others.
    testTimeout: 30_000,
    include: ['src/**/*.test.ts', 'test/**/*.test.ts', 'pictures/**/*.test.ts', 'tools/**/*.test.ts'],
  },
});
