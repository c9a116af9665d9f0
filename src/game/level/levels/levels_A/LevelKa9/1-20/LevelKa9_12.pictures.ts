import {
  type Art,
  type Colour,
  card,
  darker,
  type Face,
  fill,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** One post of the pen. */
const post = rect(22, 90, 'wood', 8);

/** A straight fence: posts on two rails. */
const fence = (posts: number, width: number) =>
  melt(
    ...[-20, 14].map((y) => rect(width, 16, 'tan', 6).at(0, y)),
    ...Array.from({ length: posts }, (_, i) => post.at((i / (posts - 1) - 0.5) * (width - 22), 0)),
  );

/** The left side of the pen, from its far corner to the near one. */
const side = melt(
  stroke('M-140 -114L-168 91M-140 -80L-168 125', 16, 'tan'),
  ...[0.25, 0.5, 0.75].map((way) => post.at(-140 - 28 * way, 100 - 205 * way)),
);

/** An animal in a fleece, on four legs: sheep or wolf. */
function woolly(head: Art, leg: Colour, foot: Colour, tail: Art): Art {
  const legs = [-34, 2, 52, 88].map((x, i) =>
    melt(rect(22, 62, i % 2 ? darker(leg, 0.12) : leg, 8), rect(26, 20, foot, 8).at(0, -26)).at(x, i % 2 ? -66 : -74),
  );
  const wool = [-52, -18, 22, 64, 96].flatMap((x, i) => [
    oval(74, 70, 'white').at(x, 26 - Math.abs(i - 2) * 5),
    oval(70, 62, 'white').at(x * 0.92 + 2, -26 + Math.abs(i - 2) * 4),
  ]);
  const curl = stroke('M-12 0Q-8 12 2 8T8 -8', 5, 'lilac');
  return group(
    tail,
    melt(...legs),
    melt(...wool, curl.at(52, 8), curl.at(88, -16), curl.at(20, -20)),
    head.at(-58, 34),
  ).scale(0.78);
}
/** A sheep's head, which is also the wolf's mask. */
const sheepHead = (face: Face) => person('sheep', 205, { only: 'head', face }).centre();
/** The real sheep, with a tail of wool. */
const sheep = (face: Face) => woolly(sheepHead(face), '#EBD3BF', 'coal', oval(38, 32, 'white').at(132, 20));

/** The wolf's tail: he has thought of everything else. */
const wolfTail = fill('M112 14C124 -18 152 -34 166 -22C178 -4 152 24 116 30Z', '#8F93AD', 8);
/** The wolf's own head, under a woolly wig. */
const wolfHead = (face: Face) =>
  melt(
    person('wolf', 205, { only: 'head', face }).centre(),
    ...[-30, 0, 30].map((x) => oval(46, 38, 'white').at(x, x ? 26 : 34)),
  );

export const pictures = {
  hills: card(place('hills', 510, 690, 0.72)),
  /** The pen without its front fence. */
  sheep_2: group(fill('M-136 -80H136L168 120H-168Z', 'sandDeep').plain(), side, side.flip(), fence(8, 290).at(0, 100)),
  frontFence: group(fence(10, 350), panel(120, 62, 'tan', 10).ink().at(0, 4), word('羊圈', 40).at(0, 5)),
  ...states({
    sheep_1: sheep('smile'),
    sheepSafe: sheep('happy'),
  }),
  ...states({
    wolfDisguised: woolly(sheepHead('shy'), '#EBD3BF', 'coal', wolfTail),
    wolfExposed: woolly(wolfHead('worry'), '#8F93AD', '#6E728E', wolfTail),
    wolfCrying: woolly(wolfHead('cry'), '#8F93AD', '#6E728E', wolfTail),
  }),
};
