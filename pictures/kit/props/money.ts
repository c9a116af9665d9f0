/** Banknotes and coins of the game's own currency. */
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { rect, stroke } from '../shapes';
import { word } from '../text';
import { assemble, dot, mirrored } from './assemble';

export interface MoneyOptions {
  /** The main colour. */
  colour?: Colour;
}

/** A value written as large as fits into a width, and at most at font size `size`. */
function valueIn(value: number | string, width: number, size: number, colour: Colour): Art {
  const text = word(String(value), size, { colour, weight: 1 });
  return text.scale(Math.min(1, width / text.width));
}

/** A banknote that shows a value, half as high as wide. `colour` defaults to `'pink'`. */
export function banknote(width: number, value: number | string, { colour = 'pink' }: MoneyOptions = {}): Art {
  const dark = darker(colour, 0.5);
  const note = [
    rect(200, 100, colour, 7),
    rect(182, 82, lighter(colour, 0.6), 5),
    ...[-38, 38].flatMap((y) => mirrored(dot(88, y, 20, colour))),
    dot(-56, 0, 52, colour),
    word('¥', 44, { colour: 'white', weight: 1 }).at(-56, 2),
    valueIn(value, 102, 66, dark).at(29, 3),
  ];
  return assemble(width / 200, [note]);
}

/** A coin that shows a value, by default the sign ¥. `colour` defaults to `'gold'`. */
export function coin(size: number, value: number | string = '¥', { colour = 'gold' }: MoneyOptions = {}): Art {
  const face = [
    dot(0, 0, 100, mix(colour, 'bark', 0.25)),
    dot(-2, -2, 94, lighter(colour, 0.3)),
    dot(-1, -1, 74, mix(colour, 'bark', 0.18)),
    dot(0, 1, 70, colour),
    stroke('M-39 -18Q-33 -33 -19 -39', 5, 'white'),
    valueIn(value, 56, 58, darker(colour, 0.6)).at(0, 2),
  ];
  return assemble(size / 100, [face]);
}
