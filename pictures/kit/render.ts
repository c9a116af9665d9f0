import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { type Art, sizeOf } from './art';
import { gameFonts } from './gameFonts';
import { hex } from './palette';

const require = createRequire(import.meta.url);
type Icons = { icons: Record<string, { body: string }> };
const { icons: drawings } = require('@iconify-json/fluent-emoji-flat/icons.json') as Icons;
const { icons: sketches } = require('@iconify-json/game-icons/icons.json') as Icons;

/** Only the house fonts: the same picture on every machine. */
const font = {
  loadSystemFonts: false,
  fontFiles: Object.values(gameFonts).map(({ file }) => require.resolve(file)),
};

/** Pixels per design unit, in each direction. */
const density = 2;

/** A picture file, with a table of colours: the game's flat pictures look the same and are half as large. */
export async function png(art: Art, scale = density): Promise<Buffer> {
  const { width, height, pixels } = await renderAsync(svgOf(art, scale), { font });
  const raw = { width, height, channels: 4, premultiplied: true } as const;
  return sharp(pixels, { raw }).png({ palette: true, dither: 0 }).toBuffer();
}

export function svgOf(recipe: Art, scale = density): string {
  const art = recipe.ink();
  const { width, height } = sizeOf(art);
  const x = (art.box.left + art.box.right - width) / 2;
  const y = (-art.box.top - art.box.bottom - height) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}">${filled(art.svg)}</svg>`;
}

/** Puts the shapes of the drawing sets in the places that `draw` and `sketch` left for them. */
const filled = (svg: string): string =>
  svg
    .replace(
      /<drawing name="(.+?)" without="(.*?)" swap="(.*?)"\/>/g,
      (_, name: string, without: string, swap: string) => drawn(name, without.split(','), swap ? swap.split(',') : []),
    )
    .replace(/<sketch name="(.+?)" fill="(.+?)" line="(.+?)"\/>/g, (_, name: string, fill: string, line: string) => {
      const shapes = sketches[name]!.body.replaceAll(' fill="currentColor"', '');
      const ink = hex('ink');
      return `<g fill="${ink}" stroke="${ink}" stroke-width="${line}" stroke-linejoin="round">${shapes}</g><g fill="${fill}">${shapes}</g>`;
    });

/** People and hands take the skin of our own cast. */
function drawn(name: string, without: readonly string[], swap: readonly string[]): string {
  let number = 0;
  let body = (drawings[`${name}-light`] ?? drawings[name]!).body.replace(
    /<(path|circle|ellipse|rect)\b[^>]*\/>/g,
    (shape) => (without.includes(String(number++)) ? '' : shape),
  );
  for (let i = 0; i < swap.length; i += 2) body = body.replaceAll(swap[i]!, swap[i + 1]!);
  return body;
}
