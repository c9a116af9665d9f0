/** Writing inside a picture. */
import { lineWidth } from '#engine/text';
import { Art } from './art';
import { boxOf, grown } from './box';
import type { Shape } from './content';
import { gameFonts, latinRun } from './gameFonts';
import known from './known.data.json';
import { short } from './markup';
import type { Colour } from './palette';
import { column } from './together';

export interface WordOptions {
  /** The colour of the characters. Default: `'ink'`. */
  colour?: Colour;
  /** The colour of a rim round the characters, for writing on a busy background. Default: no rim. */
  rim?: Colour;
  /**
   * How bold the characters are: 0 is as in the font, 1 is bold.
   * Default: 0.5, but 0 below size 36, where dense characters would clot.
   */
  weight?: number;
}

const charactersInFonts = new Set(known);

/**
 * Text as a drawing, centred on the origin and without an outline. `size` is the font size, in design units.
 * `\n` starts a new line. Throws if the game's fonts lack a character.
 *
 * @example word('出口', 40, { colour: 'white', rim: 'green' })
 */
export function word(text: string, size: number, options: WordOptions = {}): Art {
  const lines = text.split('\n').map((line) => textLine(line, size, options));
  return lines.length === 1 ? lines[0]! : column(lines, size * 0.12);
}

function textLine(line: string, size: number, { colour = 'ink', rim, weight = size < 36 ? 0 : 0.5 }: WordOptions): Art {
  const missing = [...line].find((character) => !charactersInFonts.has(character));
  if (missing) throw new Error(`The game's fonts have no "${missing}"`);
  const margin = rim ? size * 0.18 : 0;
  const box = boxOf(lineWidth(line, size) + margin, size * 0.94 + margin);
  // Accents and descenders reach beyond the box.
  const bounds = grown(box, size / 2);
  const runs = fontRuns(line, size);
  const painted = (fill: Colour, width: number) =>
    runs.map((run): Shape => ({ type: 'shape', tag: 'text', bounds, ...run, fill, stroke: { colour: fill, width } }));
  const children = [...(rim ? painted(rim, size * 0.2) : []), ...painted(colour, size * 0.035 * weight)];
  return new Art(box, { type: 'group', bounds, children }, 'writing');
}

/** Splits a line wherever the font changes: within one `text` element the renderer would use the Chinese font for all. */
function fontRuns(line: string, size: number): { geometry: string; text: string }[] {
  let x = -lineWidth(line, size) / 2;
  return line
    .split(new RegExp(`(${latinRun.source})`))
    .map((run, i) => {
      const font = i % 2 ? `"${gameFonts.latin.name}" font-weight="600"` : `"${gameFonts.chinese.name}"`;
      const geometry = `x="${short(x)}" y="${short(size * 0.36)}" font-family=${font} font-size="${size}" xml:space="preserve"`;
      x += lineWidth(run, size);
      return { geometry, text: run.replaceAll('&', '&amp;').replaceAll('<', '&lt;') };
    })
    .filter(({ text }) => text !== '');
}
