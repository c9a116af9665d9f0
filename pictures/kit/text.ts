/** Writing inside a picture. */
import svgpath from 'svgpath';
import { SIGN_LINE, signs } from '#engine/signs';
import { lineWidth } from '#engine/text';
import { Art } from './art';
import { boxOf, grown } from './box';
import type { Shape } from './content';
import { gameFonts, latinRun } from './gameFonts';
import known from './known.data.json';
import { short } from './markup';
import type { Colour } from './palette';
import { column, frame } from './together';

export interface WordOptions {
  /** The colour of the characters. Default: `'ink'`. */
  colour?: Colour;
  /** The colour of a rim round the characters, for writing on a busy background. Default: no rim. */
  rim?: Colour;
  /** How bold the characters are: 0 is as in the font, 1 is bold. Default: 0, since dense characters clot in bold. */
  weight?: number;
}

const charactersInFonts = new Set([...known, ...Object.keys(signs)]);

/**
 * Text as a drawing, centred on the origin and without an outline. `size` is the font size, in design units. `\n`
 * starts a new line. Throws for a character that is neither in the game's fonts nor one of ★♥□○△♂♀℃ ①–⑨.
 *
 * @example word('出口', 40, { colour: 'white', rim: 'green' })
 */
export function word(text: string, size: number, options: WordOptions = {}): Art {
  const lines = text.split('\n').map((line) => textLine(line, size, options));
  return lines.length === 1 ? lines[0]! : column(lines, size * 0.12);
}

/**
 * The last word of a question, as a picture of its own that the level can move. The picture is a little larger than the
 * word, for a thumb, but the word begins at its left edge: no gap in the line gives it away.
 *
 * @example lastWord(98, 76, '冬天', 44)
 */
export function lastWord(width: number, height: number, text: string, size: number, colour: Colour = 'white'): Art {
  const written = word(text, size, { colour });
  return frame(width, height, written.at((written.width - width) / 2, 0));
}

function textLine(line: string, size: number, { colour = 'ink', rim, weight = 0 }: WordOptions): Art {
  const missing = [...line].find((character) => !charactersInFonts.has(character));
  if (missing) throw new Error(`The game's fonts have no "${missing}"`);
  const margin = rim ? size * 0.18 : 0;
  const box = boxOf(lineWidth(line, size) + margin, size * 0.94 + margin);
  // Accents and descenders reach beyond the box.
  const bounds = grown(box, size / 2);
  const runs = runsOf(line, size);
  const painted = (paint: Colour, width: number) =>
    runs.map((run): Shape => ({ type: 'shape', bounds, ...elementOf(run, size, paint, width) }));
  const children = [...(rim ? painted(rim, size * 0.2) : []), ...painted(colour, size * 0.035 * weight)];
  return new Art(box, { type: 'group', bounds, children }, 'writing');
}

/** Characters of one font, or one drawn sign, and how far from the line's middle they begin. */
interface Run {
  readonly text: string;
  readonly x: number;
}

const runBreak = new RegExp(`(${latinRun.source}|[${Object.keys(signs).join('')}])`);

/**
 * Splits a line wherever the font changes: within one `text` element the renderer would use the Chinese font for all.
 */
function runsOf(line: string, size: number): Run[] {
  let end = -lineWidth(line, size) / 2;
  return line
    .split(runBreak)
    .filter((text) => text !== '')
    .map((text) => {
      const x = end;
      end += lineWidth(text, size);
      return { text, x };
    });
}

/** A run as an SVG element in one colour, made bolder by a line of this `width` round it. */
function elementOf({ text, x }: Run, size: number, colour: Colour, width: number): Omit<Shape, 'type' | 'bounds'> {
  const sign = signs[text];
  if (sign) {
    const middle = x + lineWidth(text, size) / 2;
    const path = svgpath(sign.path)
      .scale(size / 100)
      .translate(middle, 0)
      .round(2);
    const stroke = { colour, width: (SIGN_LINE * size) / 100 + width };
    return { tag: 'path', geometry: `d="${path}"`, stroke, ...(sign.filled && { fill: colour }) };
  }
  const font = latinRun.test(text) ? `"${gameFonts.latin.name}" font-weight="600"` : `"${gameFonts.chinese.name}"`;
  return {
    tag: 'text',
    geometry: `x="${short(x)}" y="${short(size * 0.36)}" font-family=${font} font-size="${size}" xml:space="preserve"`,
    text: text.replaceAll('&', '&amp;').replaceAll('<', '&lt;'),
    fill: colour,
    stroke: { colour, width },
  };
}
