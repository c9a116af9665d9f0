/** Lays out a level's question between the top bar and the scene, in one line or two. */
import { Label } from '#engine/label';
import { INK, label, type Part } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { splitInTwo } from './lineBreaks';

/** The greatest width of a line, in units. */
const WIDTH = 490;
/** The font size of a short question. */
const LARGEST = 44;
/** A question that would need a smaller font size than this in one line takes two. */
const SMALLEST = 36;
/** The line height of a one-line question in pieces, so that each is high enough for a thumb. */
const LINE_TO_TOUCH = 80;

/** Makes the label of a question that is given as one text. */
export function questionLabel(text: string): Label {
  const { written, ...place } = layOut(text);
  return Object.assign(new Label(written), { name: 'title', tint: INK }, place);
}

/** Makes a label part for each named piece of a question, placed so that they read as one text. */
export function questionWords(words: Readonly<Record<string, string>>): Record<string, Part<Label>> {
  const [name = '', ...others] = Object.keys(words);
  if (others.length === 0) {
    const { written, ...place } = layOut(words[name] ?? '');
    return { [name]: label(written, place) };
  }
  const lines = inLines(Object.values(words));
  const { y, fontSize } = placeOf(lines);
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

function layOut(text: string) {
  const lines = inLines([...text]);
  return { written: lines.map((line) => line.join('')).join('\n'), ...placeOf(lines) };
}

type Lines = readonly (readonly string[])[];

function inLines(words: readonly string[]): Lines {
  const text = words.join('');
  if (text.includes('\n'))
    throw new Error(`A question breaks its own lines: take the \\n out of ${JSON.stringify(text)}`);
  return lineWidth(text, SMALLEST) <= WIDTH ? [words] : splitInTwo(words);
}

function placeOf(lines: Lines): { readonly y: number; readonly fontSize: number } {
  const widest = Math.max(...lines.map((line) => lineWidth(line.join(''), 1)));
  const [y, largest] = lines.length === 1 ? [430, LARGEST] : [422, SMALLEST];
  return { y, fontSize: Math.min(largest, WIDTH / widest) };
}
