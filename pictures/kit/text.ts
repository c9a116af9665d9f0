import { lineWidth } from '#engine/text';
import { Art, short } from './art';
import { boxOf } from './box';
import { gameFonts, latinRun } from './gameFonts';
import known from './known.data.json';
import { type Colour, hex } from './palette';
import { column } from './together';

export interface Writing {
  colour?: Colour;
  /** A rim around the letters, for writing on a busy ground. */
  rim?: Colour;
  /** Fatter letters: 0 as in the font, 1 bold. */
  weight?: number;
}

/** Words as a picture. `size` is the height of a character; `\n` starts a new line. */
export function word(text: string, size: number, writing: Writing = {}): Art {
  const lines = text.split('\n').map((line) => written(line, size, writing));
  return lines.length === 1 ? lines[0]! : column(lines, size * 0.12);
}

function written(line: string, size: number, { colour = 'ink', rim, weight = 0.5 }: Writing): Art {
  const unknown = [...line].find((sign) => !inFonts.has(sign));
  if (unknown) throw new Error(`The house fonts have no "${unknown}"`);
  const letters = (paint: Colour, edge: number) =>
    runs(line, size, `fill="${hex(paint)}" stroke="${hex(paint)}" stroke-width="${short(edge)}"`);
  const room = rim ? size * 0.18 : 0;
  return new Art(
    boxOf(lineWidth(line, size) + room, size * 0.94 + room),
    (rim ? letters(rim, size * 0.2) : '') + letters(colour, size * 0.035 * weight),
    'plain',
  );
}

/** A line in pieces, one for each font: inside one piece of text the renderer would use the Chinese font for all. */
function runs(line: string, size: number, paint: string): string {
  let x = -lineWidth(line, size) / 2;
  return line
    .split(new RegExp(`(${latinRun.source})`))
    .map((run, i) => {
      const font = i % 2 ? `"${gameFonts.latin.name}" font-weight="600"` : `"${gameFonts.chinese.name}"`;
      const place = `x="${short(x)}" y="${short(size * 0.36)}" font-family=${font} font-size="${size}"`;
      x += lineWidth(run, size);
      const text = run.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
      return run && `<text ${place} stroke-linejoin="round" xml:space="preserve" ${paint}>${text}</text>`;
    })
    .join('');
}

const inFonts = new Set(known);
