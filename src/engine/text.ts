/**
 * Measures text and breaks it into lines. Widths come from a table, not from the font, so text has the same size under
 * test, and a font that arrives late never moves a word.
 */
import type { Size } from './geometry';
import glyphs from './glyphs.data.json';
import { signs } from './signs';

/** Widths of characters in thousandths of the font size. */
const widths = glyphs as Readonly<Record<string, number>>;

/** Chinese characters, and the other full-width characters and emoji. */
const wide =
  /[\u1100-\u115f\u2e80-\u9fff\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe6f\uff00-\uff60\uffe0-\uffe6]|[\u{1f300}-\u{1faff}]/u;

const known = new Map<string, number>();

/** Returns the width of one character as a fraction of the font size. */
export function glyphWidth(character: string): number {
  let width = known.get(character);
  if (width === undefined) {
    width = (widths[character] ?? (wide.test(character) || character in signs ? 920 : 550)) / 1000;
    known.set(character, width);
  }
  return width;
}

/** Returns the width of one line of text, in the unit of `fontSize`. */
export const lineWidth = (text: string, fontSize: number): number =>
  [...text].reduce((sum, character) => sum + glyphWidth(character), 0) * fontSize;

/**
 * Splits text into the pieces that a line break never divides: a Chinese character or a Latin word, with any closing
 * punctuation after it; a run of spaces; a `\n`.
 */
export const wordsOf = (text: string): readonly string[] =>
  text.match(/\n|[^\S\n]+|([!-~\u00a1-\u024f]+|.)[，。！？：；、～…”’）》]*/gu) ?? [];

/** Breaks text into lines at each `\n`, and between words where a line would exceed `maxWidth` (default: no limit). */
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

/** How `textSize` sets the text. */
export interface TextOptions {
  /** The distance from one line to the next, in design units. Default: 1.2 times the font size. */
  readonly lineHeight?: number;
  /** The width at which lines wrap, in design units. Default: no wrapping. */
  readonly maxWidth?: number | undefined;
}

/** Returns the size that a `Label` with this text would have, in design units. */
export function textSize(
  text: string,
  fontSize: number,
  { lineHeight = fontSize * 1.2, maxWidth }: TextOptions = {},
): Size {
  const lines = breakLines(text, fontSize, maxWidth);
  return { width: Math.max(...lines.map((line) => lineWidth(line, fontSize))), height: lines.length * lineHeight };
}
