import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';
import { gameFonts, latinRange } from './kit/gameFonts.ts';

const { resolve } = createRequire(import.meta.url);

/**
 * The two house fonts as one family, by `import 'virtual:fonts'`: whole in development,
 * in the build only what the sources write. What players type beyond that comes in the font of their device.
 */
export function fontsPlugin(): Plugin {
  let root = '';
  let building = false;

  return {
    name: 'fonts',

    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
    },

    resolveId: (id) => (id === 'virtual:fonts' ? '\0virtual:fonts.css' : undefined),

    async load(id) {
      if (id !== '\0virtual:fonts.css') return;
      const files = { chinese: resolve(gameFonts.chinese.file), latin: resolve(gameFonts.latin.file) };
      if (building) {
        const text = await writtenIn(join(root, 'src'));
        for (const [name, file] of Object.entries(files) as [keyof typeof files, string][]) {
          files[name] = join(root, `.cache/fonts/${name}.woff2`);
          await mkdir(join(root, '.cache/fonts'), { recursive: true });
          await writeFile(files[name], await subsetFont(await readFile(file), text, { targetFormat: 'woff2' }));
        }
      }
      // Of two faces that have a character, the later one writes it.
      return `
        @font-face { font-family: Quorvane; src: url(${files.chinese}) }
        @font-face { font-family: Quorvane; src: url(${files.latin}); unicode-range: ${latinRange} }
      `;
    },
  };
}

/** All characters in the files of a folder, and those that players can always type. */
async function writtenIn(folder: string): Promise<string> {
  const signs = new Set(Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)));
  for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    for (const sign of await readFile(join(entry.parentPath, entry.name), 'utf8')) signs.add(sign);
  }
  return [...signs].join('');
}
