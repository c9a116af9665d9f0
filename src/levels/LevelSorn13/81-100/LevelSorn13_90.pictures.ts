import { bubble, type Colour, type Face, fill, group, numbered, oval, panel, stroke, withFace } from '#draw';

const balls: readonly (readonly [Colour, Face])[] = [
  ['red', 'smug'],
  ['blue', 'calm'],
  ['green', 'smile'],
  ['purple', 'sleep'],
  ['orange', 'happy'],
  ['pink', 'shy'],
  ['cyan', 'whistle'],
  ['lime', 'wink'],
];

export const pictures = {
  panel: panel(440, 440).ink(),
  ...numbered(
    'circle',
    balls.map(([colour, face]) => withFace(oval(126, 126, colour), face).ink()),
    1,
  ),
  /** Any ball, once it has turned as pale as the page. */
  copied: withFace(oval(126, 126, 'paper'), 'happy').ink(),
  /** "There's only a little of me!" */
  ballModest: bubble('我才这么一点点', 'middle'),
  /** The white board: "I'm no bigger than this!" */
  boardModest: bubble('白板也就这么大', 'middle'),
  /** The face of the page itself. */
  page: group(
    oval(26, 40, 'wood').at(-90, 30),
    oval(26, 40, 'wood').at(90, 30),
    stroke('M-60 10Q0 70 60 10', 12, 'wood'),
    fill('M-160 6a26 16 0 1 0 52 0a26 16 0 1 0 -52 0Z', 'blush'),
    fill('M108 6a26 16 0 1 0 52 0a26 16 0 1 0 -52 0Z', 'blush'),
  ).plain(),
};
