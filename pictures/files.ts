/** Turns a drawing into the file that its address names: PNG or JPEG. */
import { readFileSync } from 'node:fs';
import { extname } from 'node:path';
import sharp from 'sharp';
import type { Art } from '#draw';
import { hashOf } from './cache';
import { gameFonts } from './kit/gameFonts';
import { png, svgOf } from './kit/render';
import renderSource from './kit/render.ts?raw';

/** JPEG has no transparency: this colour shows wherever the drawing leaves a gap. */
const JPEG = { background: '#FFFFFF', quality: 76 };

const fontPackages = Object.values(gameFonts).map(({ file }) => file.split('/', 2).join('/'));
const versionOf = (name: string): string =>
  JSON.parse(readFileSync(new URL(`../node_modules/${name}/package.json`, import.meta.url), 'utf8')).version;

/** Everything but the SVG that decides on the pixels. When this hash changes, all pictures are drawn again. */
const renderer = hashOf(renderSource, ...['@resvg/resvg-js', 'sharp', ...fontPackages].map(versionOf));

const isJpeg = (address: string) => address.endsWith('.jpg');

/** The name under which `fileOf`'s result is cached. */
export const cacheNameOf = (art: Art, address: string): string =>
  hashOf(svgOf(art), renderer, isJpeg(address) ? JSON.stringify(JPEG) : '') + extname(address);

export async function fileOf(art: Art, address: string): Promise<Buffer> {
  const picture = await png(art);
  if (!isJpeg(address)) return picture;
  const { background, quality } = JPEG;
  return sharp(picture).flatten({ background }).jpeg({ quality, mozjpeg: true }).toBuffer();
}
