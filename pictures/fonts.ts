import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join, relative } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import { fontSlices } from './fontSlices.ts';
import { gameFonts, latinRange } from './kit/gameFonts.ts';
import { shownText } from './shownText.ts';

const { resolve } = createRequire(import.meta.url);
const MODULE = 'virtual:fonts';

/**
 * Provides the files of the font family `Quorvane` as the module `virtual:fonts`.
 *
 * In development the fonts are whole. A build cuts them to the characters that players can see, and the Chinese one
 * into slices (fontSlices.ts). The page preloads the first slice and the Latin font. Every other chunk of code asks for
 * the slices of its own text when it is loaded, so preloading a level or a dialog preloads its font too. Typed
 * characters that the game itself never shows are drawn in the device's font.
 */
export function fontsPlugin(): Plugin {
  const [chinese, latin] = [resolve(gameFonts.chinese.file), resolve(gameFonts.latin.file)];
  let root = '';
  let building = false;
  let texts: ReadonlyMap<string, string> = new Map();
  let slices: readonly string[] = [];

  return {
    name: 'fonts',

    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
    },

    resolveId: { filter: { id: new RegExp(`^${MODULE}$`) }, handler: () => `\0${MODULE}` },

    load: {
      filter: { id: new RegExp(`^\0${MODULE}$`) },
      async handler() {
        if (!building) return moduleOf([{ file: chinese }, { file: latin, unicodeRange: latinRange }]);
        texts = shownText(join(root, 'src'));
        const cut = fontSlices(texts);
        slices = cut.chinese;
        const faces: Face[] = [];
        for (const [i, characters] of slices.entries())
          faces.push({ file: await subset(root, chinese, characters, `chinese${i}`), characters });
        faces.push({ file: await subset(root, latin, cut.latin, 'latin'), unicodeRange: latinRange });
        return moduleOf(faces);
      },
    },

    renderChunk(code, { moduleIds }) {
      // The first chunk holds text for later too, and must not fetch it during the start.
      if (moduleIds.includes(`\0${MODULE}`)) return;
      const text = [...moduleIds.map((id) => texts.get(normalizePath(relative(join(root, 'src'), id)))).join('')];
      // One character of a slice is enough to fetch it.
      const sample = slices.slice(1).flatMap((slice) => text.find((character) => slice.includes(character)) ?? []);
      if (sample.length === 0) return;
      const request = `document.fonts.load('1px Quorvane', ${JSON.stringify(sample.join(''))}).catch(() => {});`;
      return { code: `${code}\n${request}`, map: null };
    },

    transformIndexHtml: {
      order: 'post',
      handler: (_, { bundle = {} }) =>
        Object.keys(bundle)
          .filter((file) => /\/(chinese0|latin)-.*\.woff2$/.test(file))
          .map((href) => ({
            tag: 'link',
            injectTo: 'head',
            attrs: { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href },
          })),
    },
  };
}

/** A font file on disk and what it is used for; see `virtual:fonts` in src/virtual.d.ts. */
interface Face {
  readonly file: string;
  readonly characters?: string;
  readonly unicodeRange?: string;
}

/** The code of `virtual:fonts`. Importing the files makes them assets with a hash in their name. */
function moduleOf(faces: readonly Face[]): string {
  const imports = faces.map(({ file }, i) => `import url${i} from ${JSON.stringify(`${file}?no-inline`)};`);
  const rows = faces.map(({ file: _, ...use }, i) => `{ url: url${i}, ...${JSON.stringify(use)} }`);
  return `${imports.join('\n')}\nexport default [${rows.join(', ')}];`;
}

/** The path of a WOFF2 file with just these characters of a font. It is made once, and cached by its content. */
async function subset(root: string, font: string, characters: string, name: string): Promise<string> {
  const whole = await readFile(font);
  const hash = createHash('sha1').update(whole).update(characters).digest('hex');
  const file = join(root, '.cache/fonts', hash, `${name}.woff2`);
  if (existsSync(file)) return file;
  const { default: subsetFont } = await import('subset-font');
  await mkdir(dirname(file), { recursive: true });
  // Another worktree may be building the same file, and must never read half of it.
  const unfinished = `${file}.${randomUUID()}`;
  await writeFile(unfinished, await subsetFont(whole, characters, { targetFormat: 'woff2' }));
  await rename(unfinished, file);
  return file;
}
