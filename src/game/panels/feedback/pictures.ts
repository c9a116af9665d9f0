/** The recipes of the pictures of the feedback panel. */
import { bust, group, melt, oval, rect, ribbon, stroke } from '#draw';
import type { Recipes } from '../../../../pictures/recipes';

const clerk = bust('clerk', 96, { face: 'happy' });
const [ear, y] = clerk.spot('rightEar');
const side = Math.abs(ear) + 2;
const cup = rect(17, 32, 'purple', 8);
/** A headset with a microphone before the mouth. */
const headset = group(
  stroke(`M${-side} 0A${side} ${side * 1.12} 0 0 1 ${side} 0`, 9, 'lilac'),
  melt(stroke(`M${side} 8Q${side} 34 26 32`, 5, 'stone'), oval(13, 10, 'stone').at(24, -32)),
  cup.at(-side, 0),
  cup.at(side, 0),
).at(0, y);

export const pictures: Readonly<Record<string, Recipes>> = {
  Feedback: { title: ribbon('联系客服', 'green'), helper: group(clerk, headset) },
};
