import type { Label } from '#engine/label';
import { lineWidth, textSize } from '#engine/text';

const SMALLEST = 18;

/** Writes as large as the room allows, in lines of about the same length. */
export function writeInto(label: Label, text: string, width: number, height: number, largest = 34): void {
  let fontSize = largest;
  while (fontSize > SMALLEST && textSize(text, fontSize, { maxWidth: width }).height > height) fontSize -= 2;
  const length = lineWidth(text, fontSize);
  const line = length / Math.ceil(length / width) + fontSize;
  Object.assign(label, { fontSize, maxWidth: Math.min(width, line), text });
}
