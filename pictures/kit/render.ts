import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { type Art, sizeOf } from './art';
import { gameFonts } from './gameFonts';
import { svgDocument } from './svg';

const require = createRequire(import.meta.url);

/** Only the game's own fonts, so that a picture is the same on every machine. */
const font = {
  loadSystemFonts: false,
  fontFiles: Object.values(gameFonts).map(({ file }) => require.resolve(file)),
};

/** Every graphics card takes a texture with so many pixels on a side. */
const MAX_SIDE = 4096;

/** Pixels per design unit, in each direction: two, or fewer for a panorama that would be too wide. */
function densityOf(art: Art): number {
  const { width, height } = sizeOf(art);
  return Math.min(2, MAX_SIDE / Math.max(width, height));
}

/** A drawing as an SVG document. `scale` is in pixels per design unit. Default: 2, within 4096 pixels on a side. */
export const svgOf = (art: Art, scale = densityOf(art)): string => svgDocument(art, scale);

/** A drawing as a PNG file. It has a palette: the game's flat pictures look the same with one and are half as large. */
export async function png(art: Art, scale = densityOf(art)): Promise<Buffer> {
  const svg = svgOf(art, scale);
  const { width, height, pixels } = await renderAsync(svg, { font });
  const raw = { width, height, channels: 4, premultiplied: true } as const;
  // In per cent. Nobody sees the colours that this saves, and a fifth of the bytes. Gradients would show bands below
  // 90.
  const quality = svg.includes('<linearGradient') ? 92 : 75;
  // Less effort on the palette shifts colours and more gains nothing; the best compression saves a tenth of the bytes.
  const encoded = (effort: number) =>
    sharp(pixels, { raw }).png({ palette: true, quality, dither: 0, effort, compressionLevel: 9 }).toBuffer();
  const file = await encoded(4);
  // Rarely the palette forgets what is transparent, and a card gets grey corners.
  const corner = await sharp(file).ensureAlpha().extract({ left: 0, top: 0, width: 1, height: 1 }).raw().toBuffer();
  return pixels[3] === 0 && corner[3]! > 1 ? encoded(7) : file;
}
