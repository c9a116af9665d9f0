import { Label } from '#engine/label';
import { INK, label, type Part } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { inTwo } from './lines';

const Y = 430;
const WIDTH = 490;
const LARGEST = 44;
/** What would be smaller in one line takes two. */
const SMALLEST = 36;
/** A word that is to be touched stands in a line as high as a thumb. */
const LINE_TO_TOUCH = 80;

/** The question as one label. */
export function sentence(text: string): Label {
  const letters = [...text];
  const lines = inLines(letters).map((line) => line.join(''));
  return Object.assign(new Label(lines.join('\n'), sizeOf(lines)), { name: 'title', y: Y, tint: INK });
}

/** The question's words by name, side by side. */
export function inRow(words: Readonly<Record<string, string>>): Record<string, Part<Label>> {
  const names = Object.keys(words);
  const lines = inLines(Object.values(words));
  const fontSize = sizeOf(lines.map((line) => line.join('')));
  const lineHeight = lines.length === 1 ? LINE_TO_TOUCH : fontSize * 1.2;
  const parts = lines.flatMap((line, row) => {
    const y = Y + ((lines.length - 1) / 2 - row) * lineHeight;
    let left = -lineWidth(line.join(''), fontSize) / 2;
    return line.map((text) => {
      const width = lineWidth(text, fontSize);
      left += width;
      return label(text, { x: left - width / 2, y, fontSize, lineHeight });
    });
  });
  return Object.fromEntries(parts.map((part, i) => [names[i], part]));
}

const sizeOf = (lines: readonly string[]): number => {
  const widest = Math.max(...lines.map((line) => lineWidth(line, 1)));
  return Math.min(lines.length === 1 ? LARGEST : SMALLEST, WIDTH / widest);
};

const inLines = (words: readonly string[]): readonly (readonly string[])[] =>
  lineWidth(words.join(''), SMALLEST) <= WIDTH ? [words] : inTwo(words);
