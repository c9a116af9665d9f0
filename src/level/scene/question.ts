import { Label } from '#engine/label';
import { INK, label, type Part } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { inTwo } from './lineBreaks';

const WIDTH = 490;
const LARGEST = 44;
/** What would be smaller in one line takes two. */
const SMALLEST = 36;
/** A word that is to be touched stands in a line as high as a thumb. */
const LINE_TO_TOUCH = 80;

/** The question as one label. */
export function sentence(text: string): Label {
  const { written, ...place } = setOut(text);
  return Object.assign(new Label(written), { name: 'title', tint: INK }, place);
}

/** The question's words by name, side by side. */
export function inRow(words: Readonly<Record<string, string>>): Record<string, Part<Label>> {
  const [name = '', ...others] = Object.keys(words);
  if (others.length === 0) {
    const { written, ...place } = setOut(words[name] ?? '');
    return { [name]: label(written, place) };
  }
  const lines = inLines(Object.values(words));
  const { y, fontSize } = look(lines);
  const lineHeight = lines.length === 1 ? LINE_TO_TOUCH : fontSize * 1.2;
  const parts = lines.flatMap((line, row) => {
    let left = -lineWidth(line.join(''), fontSize) / 2;
    return line.map((text) => {
      const width = lineWidth(text, fontSize);
      left += width;
      const place = { x: left - width / 2, y: y + ((lines.length - 1) / 2 - row) * lineHeight };
      return label(text, { ...place, fontSize, lineHeight });
    });
  });
  return Object.fromEntries(parts.map((part, i) => [[name, ...others][i], part]));
}

function setOut(text: string) {
  const lines = inLines([...text]);
  return { written: lines.map((line) => line.join('')).join('\n'), ...look(lines) };
}

type Lines = readonly (readonly string[])[];

const inLines = (words: readonly string[]): Lines =>
  lineWidth(words.join(''), SMALLEST) <= WIDTH ? [words] : inTwo(words);

function look(lines: Lines): { readonly y: number; readonly fontSize: number } {
  const widest = Math.max(...lines.map((line) => lineWidth(line.join(''), 1)));
  const [y, largest] = lines.length === 1 ? [430, LARGEST] : [422, SMALLEST];
  return { y, fontSize: Math.min(largest, WIDTH / widest) };
}
