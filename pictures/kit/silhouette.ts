/** Finds the silhouette of a finished picture, so that touches beside the drawing can go to what is seen there. */
import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import { type Art, sizeOf } from './art';
import { gameFonts } from './gameFonts';
import { svgDocument } from './svg';

/** Units to a pixel. A finger needs no finer silhouette. */
const PIXEL = 10;
/** How far beside the drawing it may still be touched, in pixels. */
const MARGIN = 3.5;
/** The height of a row, in pixels. */
const ROW = 2;
/** The opacity from which a pixel is seen, up to 255. */
const SEEN = 50;
/** In how many columns a row is measured: as many as there are digits. */
const COLUMNS = 36;

const require = createRequire(import.meta.url);
const fontFiles = Object.values(gameFonts).map(({ file }) => require.resolve(file));

/**
 * The silhouette of a drawing, with a margin for fingers: two digits for each row from the top, which are the first and
 * the last of 36 columns that it takes up. Undefined if it fills its picture, or if nothing can be seen.
 */
export async function silhouetteOf(art: Art): Promise<string | undefined> {
  const size = sizeOf(art);
  if (Math.min(size.width, size.height) <= 2 * MARGIN * PIXEL) return undefined;
  const svg = svgDocument(art, 1 / PIXEL);
  const { pixels, width, height } = await renderAsync(svg, {
    font: { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] },
  });
  const rows = Array.from({ length: Math.ceil(height / ROW) }, () => ({ from: width, to: 0 }));
  for (let i = 0; i < width * height; i += 1) {
    if ((pixels[4 * i + 3] as number) < SEEN) continue;
    const [x, y] = [(i % width) + 0.5, Math.floor(i / width) + 0.5];
    for (const [n, row] of rows.entries()) {
      const away = Math.max(0, n * ROW - y, y - (n + 1) * ROW);
      if (away > MARGIN) continue;
      const beside = Math.sqrt(MARGIN ** 2 - away ** 2);
      row.from = Math.min(row.from, x - beside);
      row.to = Math.max(row.to, x + beside);
    }
  }
  // A look that can't be seen, such as closed eyes in the dark.
  if (rows.every(({ from, to }) => from > to)) return undefined;
  const column = (x: number) => Math.min(COLUMNS - 1, Math.max(0, Math.floor((x * COLUMNS) / width)));
  const digits = rows.map(({ from, to }) => [column(from), column(to)].map((at) => at.toString(COLUMNS)).join(''));
  return digits.every((row) => row === '0z') ? undefined : digits.join('');
}
