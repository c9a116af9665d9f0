import files from 'virtual:fonts';

/**
 * The files of the font family `Quorvane`. The browser fetches a file when one of its characters is first drawn or
 * asked for; until then text is drawn in the device's font, at the same places.
 */
export class Fonts {
  /** The files that have neither arrived nor failed. */
  readonly #missing = new Set<FontFace>();

  /** @param arrived called each time a file has arrived */
  constructor(arrived: () => void) {
    for (const { url, characters, unicodeRange = rangeOf(characters) } of files) {
      const face = new FontFace('Quorvane', `url("${url}")`, { unicodeRange, display: 'swap' });
      document.fonts.add(face);
      this.#missing.add(face);
      face.loaded
        .catch(() => replace(face, url))
        .then(arrived, (error) => console.warn(`The font "${url}" did not load:`, error))
        .finally(() => this.#missing.delete(face));
    }
  }

  /** Whether a file is on its way. */
  get loading(): boolean {
    return [...this.#missing].some(({ status }) => status !== 'unloaded');
  }
}

/** Asks for a font that did not load once more, past the browser's cache: a file that was cut off would stay there. */
async function replace(face: FontFace, url: string): Promise<void> {
  const file = await (await fetch(url, { cache: 'reload' })).arrayBuffer();
  const { family, unicodeRange } = face;
  document.fonts.add(await new FontFace(family, file, { unicodeRange }).load());
  document.fonts.delete(face);
}

/** The CSS `unicode-range` of these characters. Default: all of Unicode. */
function rangeOf(characters?: string): string {
  return characters ? Array.from(characters, (one) => `U+${one.codePointAt(0)?.toString(16)}`).join() : 'U+0-10FFFF';
}
