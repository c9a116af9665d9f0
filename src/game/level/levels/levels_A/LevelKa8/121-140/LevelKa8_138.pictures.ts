import { card, draw, frame, group, line, melt, oval, place, rect, row, signpost, states, stroke, word } from '#draw';

/** The face of a tangerine that knows it matters. */
const face = group(
  ...[-1, 1].flatMap((side) => [
    oval(15, 20, 'ink').at(side * 24, 0),
    oval(5, 6, 'white').at(side * 24 - 3, 4),
    oval(20, 12, 'blush').at(side * 42, -14),
  ]),
  stroke('M-12 12Q0 26 12 12', 5, 'ink'),
);

/** A watermelon, whose stripes run in zigzags from pole to pole. */
const watermelon = melt(
  stroke('M0 -70Q-4 -96 12 -98Q28 -98 24 -86Q18 -78 12 -86', 5, 'leaf'),
  oval(190, 150, 'lime'),
  ...[-76, -40, 0, 40, 76].map((x) =>
    line(
      Array.from({ length: 10 }, (_, i) => [
        x * Math.sin((Math.PI * (i + 0.6)) / 10.2) + (i % 2 ? 7 : -7),
        66 - i * 14.6,
      ]),
      10,
      'leaf',
    ),
  ),
);

export const pictures = {
  /** The hills, and a signpost with a gap in its saying. */
  bg: card(
    frame(
      510,
      690,
      place('hills', 510, 690, 0.6),
      signpost(270, 210, row([word('大', 52), rect(56, 56, 'white', 8), word('为重', 52)], 6)).at(28, -106),
    ),
  ),
  elephant: draw('🐘', 210),
  tree: draw('🌳', 300),
  /** The word for the gap: "tangerine". */
  missingWord: word('橘', 52, { colour: 'orange' }),
  fruit: watermelon,
  ...states({
    tangerine: draw('🍊', 150),
    tangerineMighty: group(
      draw('💪', 72).at(84, 4).ink(),
      draw('💪', 72).flip().at(-84, 4).ink(),
      draw('🍊', 150).ink(),
      face.at(0, -14),
    ),
  }),
};
