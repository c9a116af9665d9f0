import type { Label } from '#engine/label';
import { textSize } from '#engine/text';
import { breakWell } from '../lines';

const SMALLEST = 18;

/** Writes as large as the room allows. */
export function writeInto(label: Label, text: string, width: number, height: number, largest = 34): void {
  let fontSize = largest;
  while (fontSize > SMALLEST && textSize(text, fontSize, { maxWidth: width }).height > height) fontSize -= 2;
  Object.assign(label, { fontSize, maxWidth: width, text });
  breakWell(label);
}
