import type { Label } from '#engine/label';
import { lineWidth, textSize } from '#engine/text';

const SMALLEST = 18;
const COMMA = /[，。！？：；、～~,.!?:;]/;

/** Words, or single characters, in two lines of about the same length: rather after a comma than within a number. */
export function inTwo(words: readonly string[]): readonly (readonly string[])[] {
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

/** Moves the break of a label that needs two lines to where it reads best. */
export function breakWell(label: Label): void {
  if (label.lines.length !== 2 || label.text.includes('\n')) return;
  const halves = inTwo([...label.text]).map((half) => half.join(''));
  const fits = halves.every((half) => lineWidth(half, label.fontSize) <= (label.maxWidth ?? Infinity));
  if (fits) label.text = halves.join('\n');
}

/** Writes as large as the room allows. */
export function writeInto(label: Label, text: string, width: number, height: number, largest = 34): void {
  const fits = (fontSize: number) => {
    const size = textSize(text, fontSize, { maxWidth: width });
    return size.width <= width && size.height <= height;
  };
  let fontSize = largest;
  while (fontSize > SMALLEST && !fits(fontSize)) fontSize -= 2;
  Object.assign(label, { fontSize, maxWidth: width, text });
  breakWell(label);
}
