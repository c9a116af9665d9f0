import { type Colour, group, melt, oval, rect, word } from '#draw';

/** A character on a tile with eyes and feet. */
const walker = (character: string, colour: Colour) =>
  group(
    melt(
      oval(30, 18, 'wood').at(-22, -62),
      oval(30, 18, 'wood').at(22, -62),
      oval(34, 34, 'white').at(-20, 60),
      oval(34, 34, 'white').at(20, 60),
      rect(104, 116, colour, 22),
    ).ink(),
    ...[-20, 20].map((x) => oval(12, 12, 'ink').plain().at(x, 67)),
    word(character, 84, { colour: 'white' }).at(0, -2),
  );

export const pictures = {
  cai: walker('才', 'rose'),
  dou: walker('斗', 'blue'),
};
