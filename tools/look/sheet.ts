import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import type { Photo } from './camera';

/** In pixels: the widest sheet, the gap between two photos, and the height of a caption. */
const WIDTH = 1600;
const GAP = 12;
const CAPTION = 18;

// The server lives long, and no photo is used twice.
sharp.cache(false);

/** Lays the photos out in rows, each below its caption. Returns the path of the file, which lies in `look/`. */
export async function writeSheet(photos: readonly Photo[]): Promise<string> {
  const layers: OverlayOptions[] = [];
  let [left, top, width, height] = [0, 0, 0, 0];
  for (const photo of photos) {
    const { size } = photo.shot;
    if (left + size.width > WIDTH) [left, top] = [0, height + GAP];
    layers.push({ input: caption(photo), left, top });
    if (photo.png) layers.push({ input: photo.png, left, top: top + CAPTION });
    width = Math.max(width, left + size.width);
    height = Math.max(height, top + CAPTION + size.height);
    left += size.width + GAP;
  }
  const name = photos[0]?.shot.name.replace(/\W/g, '-');
  const file = `look/${name}${photos.length > 1 ? `-${photos.length}` : ''}.png`;
  mkdirSync('look', { recursive: true });
  await sharp({ create: { width, height, channels: 3, background: 'white' } })
    .composite(layers)
    .toFile(file);
  return file;
}

function caption({ shot: { name, size }, errors }: Photo): Buffer {
  const text = `${name} ${size.width} × ${size.height}${errors.length > 0 ? ', with errors' : ''}`;
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${CAPTION}">
    <text y="14" font-family="sans-serif" font-size="14">${text.replace(/[<&]/g, '?')}</text>
  </svg>`);
}
