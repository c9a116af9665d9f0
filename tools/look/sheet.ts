import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import type { Photo } from './camera';
import { FILM_CAPTIONS } from './film';

/**
 * In pixels: the widest sheet, and the widest of a film, which has three pictures in a row; the gap between two
 * pictures, and the height of a caption.
 */
const WIDTH = 1600;
const FILM_WIDTH = 950;
const GAP = 12;
const CAPTION = 18;

// The server lives long, and no photo is used twice.
sharp.cache(false);

/** Lays the pictures out in rows, each below its caption, and writes them to `look/<name>.png`. Returns that path. */
export async function writeSheet(photos: readonly Photo[], name: string): Promise<string> {
  const layers: OverlayOptions[] = [];
  let [left, top, width, height] = [0, 0, 0, 0];
  for (const { shot, pictures, errors } of photos) {
    const { size } = shot;
    const title = `${shot.name} ${size.width} × ${size.height}${errors.length > 0 ? ', with errors' : ''}`;
    for (const [i, text] of (shot.film ? FILM_CAPTIONS : [title]).entries()) {
      if (left + size.width > (shot.film ? FILM_WIDTH : WIDTH)) [left, top] = [0, height + GAP];
      layers.push({ input: caption(text, size.width), left, top });
      const { png, grid } = pictures[i] ?? {};
      for (const input of [png, grid]) if (input) layers.push({ input, left, top: top + CAPTION });
      width = Math.max(width, left + size.width);
      height = Math.max(height, top + CAPTION + size.height);
      left += size.width + GAP;
    }
  }
  const file = `look/${name.replace(/\W/g, '-')}.png`;
  mkdirSync('look', { recursive: true });
  await sharp({ create: { width, height, channels: 3, background: 'white' } })
    .composite(layers)
    .toFile(file);
  return file;
}

function caption(text: string, width: number): Buffer {
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${CAPTION}">
    <text y="14" font-family="sans-serif" font-size="14">${text.replace(/[<&]/g, '?')}</text>
  </svg>`);
}
