import { mkdirSync, writeFileSync } from 'node:fs';
import { type Art, column, group, rect, row, word } from '#draw';
import { png } from './kit/render';

/**
 * Draws captioned pictures in a grid, scaling large ones down, and writes it to `look/<file>` as a PNG.
 *
 * @param cell The width of a grid cell, in pixels. Default: 128.
 */
export async function writeSheet(file: string, pictures: readonly (readonly [name: string, art: Art])[], cell = 128) {
  const cells = pictures.map(([name, art]) => {
    const picture = art.ink().centre();
    const scale = Math.min(1, (cell - 20) / Math.max(picture.width, picture.height));
    const caption = word(name.slice(0, Math.round(cell / 7)), 13);
    return group(rect(cell, cell + 12, '#FFF3DA').plain(), picture.scale(scale).at(0, 12), caption.at(0, 6 - cell / 2));
  });
  const perRow = Math.floor(1536 / cell);
  const rows = Array.from({ length: Math.ceil(cells.length / perRow) }, (_, i) =>
    row(cells.slice(i * perRow, (i + 1) * perRow)),
  );
  mkdirSync('look', { recursive: true });
  writeFileSync(`look/${file}`, await png(column(rows), 1));
  console.log(`look/${file} shows them.`);
}
