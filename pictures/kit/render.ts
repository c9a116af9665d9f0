import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Art } from './art';
import { gameFonts } from './gameFonts';
import { svgDocument } from './svg';

const require = createRequire(import.meta.url);

/** Only the game's own fonts, so that a picture is the same on every machine. */
const font = {
  loadSystemFonts: false,
  fontFiles: Object.values(gameFonts).map(({ file }) => require.resolve(file)),
};

/** Pixels per design unit, in each direction. */
const density = 2;

/** A drawing as an SVG document. `scale` is in pixels per design unit. Default: 2. */
export const svgOf = (art: Art, scale = density): string => svgDocument(art, scale);

/** A drawing as a PNG file. It has a palette: the game's flat pictures look the same with one and are half as large. */
export async function png(art: Art, scale = density): Promise<Buffer> {
  const { width, height, pixels } = await renderAsync(svgOf(art, scale), { font });
  const raw = { width, height, channels: 4, premultiplied: true } as const;
  // Less effort on the palette shifts colours and more gains nothing; the best compression saves a tenth of the bytes.
  return sharp(pixels, { raw }).png({ palette: true, dither: 0, effort: 4, compressionLevel: 9 }).toBuffer();
}
