/** Breaks short Chinese texts into lines that read well, and fits them into a given space. */
import type { Label } from '#engine/label';
import { lineWidth, textSize } from '#engine/text';

const COMMA = /[，。！？：；、～~,.!?:;]/;

/**
 * Splits two or more words or characters into two lines of about the same width. A break after punctuation is
 * preferred; one before punctuation, or within a number or a Latin word, is avoided.
 */
export function splitInTwo(words: readonly string[]): readonly (readonly string[])[] {
  const width = (some: readonly string[]) => lineWidth(some.join(''), 1);
  const cost = (at: number) => {
    const [before, after] = [words[at - 1]?.at(-1) ?? '', words[at]?.[0] ?? ''];
    const isUgly = COMMA.test(after) || (/\w/.test(before) && /\w/.test(after));
    const longest = Math.max(width(words.slice(0, at)), width(words.slice(at)));
    return longest + (isUgly ? 9 : 0) - (COMMA.test(before) ? 4 : 0);
  };
  const breaks = words.slice(1).map((_, i) => i + 1);
  const best = breaks.reduce((a, b) => (cost(b) < cost(a) ? b : a));
  return [words.slice(0, best), words.slice(best)];
}

/** Moves the break of a label that wraps into two lines to where `splitInTwo` puts it, if both lines then fit. */
export function balanceLines(label: Label): void {
  if (label.lines.length !== 2 || label.text.includes('\n')) return;
  const halves = splitInTwo([...label.text]).map((half) => half.join(''));
  const fits = halves.every((half) => lineWidth(half, label.fontSize) <= (label.maxWidth ?? Infinity));
  if (fits) label.text = halves.join('\n');
}

/**
 * Sets a label's text at the largest font size at which it fits into `width` by `height` units.
 * @param largest The font size to try first. Default: 34.
 */
export function fitText(label: Label, text: string, width: number, height: number, largest = 34): void {
  const fits = (fontSize: number) => {
    const size = textSize(text, fontSize, { maxWidth: width });
    return size.width <= width && size.height <= height;
  };
  let fontSize = largest;
  while (!fits(fontSize)) fontSize -= 2;
  Object.assign(label, { fontSize, maxWidth: width, text });
  balanceLines(label);
}
