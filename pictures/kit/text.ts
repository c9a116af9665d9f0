import { Art, column } from './art';
import { latinRun } from './houseFonts';
import known from './known.data.json';
import { textWidth } from './measure';
import { type Colour, hex } from './palette';

export { textWidth };

const inFonts = new Set(known);
const latin = new RegExp(`(${latinRun.source})`);

/** One line from `left` on, a piece for each font: inside one piece of text the renderer would use the Chinese font for all. */
function written(line: string, size: number, left: number, paint: string): string {
  let x = left;
  return line
    .split(latin)
    .map((run, i) => {
      const svg =
        run &&
        `<text x="${+x.toFixed(2)}" y="${+(size * 0.36).toFixed(2)}" ${i % 2 ? 'font-family="Baloo 2" font-weight="600"' : 'font-family="ZCOOL KuaiLe"'} font-size="${size}" stroke-linejoin="round" xml:space="preserve" ${paint}>${run.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</text>`;
      x += textWidth(run, size);
      return svg;
    })
    .join('');
}

export interface Writing {
  colour?: Colour;
  /** A rim around the letters, for writing on a busy ground. */
  rim?: Colour;
  /** Fatter letters: 0 as in the font, 1 bold. */
  weight?: number;
}

/** Words as a picture. `size` is the height of a character; `\n` starts a new line. */
export function word(text: string, size: number, { colour = 'ink', rim, weight = 0.5 }: Writing = {}): Art {
  const lines = text.split('\n').map((line) => {
    for (const c of line) if (c !== ' ' && !inFonts.has(c)) throw new Error(`The house fonts have no "${c}"`);
    const width = textWidth(line, size);
    const edge = rim ? size * 0.09 : 0;
    const paint = (c: Colour, stroke: number) =>
      written(line, size, -width / 2, `fill="${hex(c)}" stroke="${hex(c)}" stroke-width="${+stroke.toFixed(2)}"`);
    return new Art(
      { left: -width / 2 - edge, right: width / 2 + edge, bottom: -size * 0.47 - edge, top: size * 0.47 + edge },
      (rim ? paint(rim, size * 0.2) : '') + paint(colour, size * 0.035 * weight),
      'plain',
    );
  });
  return lines.length === 1 ? lines[0]! : column(lines, size * 0.12);
}
