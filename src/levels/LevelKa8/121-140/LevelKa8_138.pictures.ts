import {
  animal,
  bubble,
  draw,
  group,
  line,
  melt,
  oval,
  placeCard,
  rect,
  row,
  seesaw,
  signpost,
  states,
  stroke,
  tree,
  withFace,
  word,
} from '#draw';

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

const SEESAW = 420;
const tangerine = draw('🍊', 105);
/** The elephant faces the empty end of the seesaw. */
const elephant = (face: 'smug' | 'happy' | 'shock') => animal('elephant', 185, { pose: 'sit', face }).flip();

export const pictures = {
  /** The hills, the foot of the seesaw, and a signpost with a gap in its saying. */
  bg: placeCard(
    'hills',
    0.6,
    seesaw(SEESAW, { only: 'stand' }).at(10, -75),
    signpost(236, 170, row([word('大', 46), rect(52, 52, 'white', 8), word('为重', 46)], 6)).at(20, -280),
  ),
  tree: tree(310),
  plank: seesaw(SEESAW, { only: 'beam' }),
  ...states({ elephant: elephant('smug'), elephantLaughing: elephant('happy'), elephantLifted: elephant('shock') }),
  /** The word for the gap: "tangerine". */
  missingWord: word('橘', 46, { colour: 'orange' }),
  cat: animal('cat', 150, { pose: 'sit', face: 'smug' }).scale(1.25, 1),
  /** "Did you call me?" */
  whoCalled: bubble('叫我？', 'left'),
  fruit: watermelon.scale(0.76),
  ...states({
    tangerine,
    tangerineMighty: group(
      draw('💪', 52).at(58, 6).ink(),
      draw('💪', 52).flip().at(-58, 6).ink(),
      withFace(tangerine, 'smug', { at: [0, -10] }),
    ),
  }),
};
