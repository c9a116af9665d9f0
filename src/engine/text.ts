/** How wide writing is. Every character has its place from this table, so a late font never moves a word. */
import type { Size } from './geometry';
import glyphs from './glyphs.data.json';

const widths = glyphs as Readonly<Record<string, number>>;
/** Chinese characters and what is as wide as they are. */
const wide =
  /[\u1100-\u115f\u2e80-\u9fff\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe6f\uff00-\uff60\uffe0-\uffe6]|[\u{1f300}-\u{1faff}]/u;

/** In parts of the font size. */
export const glyphWidth = (character: string): number =>
  (widths[character] ?? (wide.test(character) ? 920 : 550)) / 1000;

export const lineWidth = (text: string, fontSize: number): number =>
  [...text].reduce((sum, character) => sum + glyphWidth(character), 0) * fontSize;

/** What stays together in a line: a Chinese character, a Latin word or a space, and the signs that no line begins with. */
export const wordsOf = (text: string): readonly string[] =>
  text.match(/\n|[^\S\n]+|([!-~\u00a1-\u024f]+|.)[，。！？：；、～…”’）》]*/gu) ?? [];

/** Lines end at `\n` and, with a greatest width, between Chinese characters or at spaces. */
export function breakLines(text: string, fontSize: number, maxWidth = Infinity): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines: string[] = [];
    let line = '';
    for (const word of wordsOf(paragraph)) {
      if (line && lineWidth((line + word).trimEnd(), fontSize) > maxWidth) {
        lines.push(line.trimEnd());
        line = word.trimStart();
      } else line += word;
    }
    return [...lines, line];
  });
}

export interface TextOptions {
  readonly lineHeight?: number;
  readonly maxWidth?: number | undefined;
}
export function textSize(
  text: string,
  fontSize: number,
  { lineHeight = fontSize * 1.2, maxWidth }: TextOptions = {},
): Size {
  const lines = breakLines(text, fontSize, maxWidth);
  return { width: Math.max(...lines.map((line) => lineWidth(line, fontSize))), height: lines.length * lineHeight };
}
