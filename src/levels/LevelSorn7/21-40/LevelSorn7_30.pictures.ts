/*
 * Builds the artwork for the level in which useless things go into the bin. The level picks each
 * picture by its key in `pictures`, so a key renamed here must be renamed there too. `cutOut`
 * gives the sweeping friend and his bust in the bin the same cardboard look, while the man behind
 * the door is drawn without it.
 */
import {
  type Art,
  balloon,
  banknote,
  bubble,
  bust,
  door,
  draw,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  shade,
  states,
  stroke,
} from '#draw';

/**
 * Height of the cardboard friend, a little less than the woman's 350.
 */
const STANDEE = 320;

/** A picture cut out of cardboard, with a white rim. */
function cutOut(art: Art) {
  const flat = art.shape('white').plain();
  // Twelve white silhouettes, each shifted 8 units, one every 30 degrees: i = 0 gives (8, 0), i =
  // 3 gives (0, 8). Together they stick out about 8 units all round.
  const rim = Array.from({ length: 12 }, (_, i) =>
    flat.at(8 * Math.cos((i * Math.PI) / 6), 8 * Math.sin((i * Math.PI) / 6)),
  );
  // The rim comes first so that the figure lies on top of it. Ink goes on the melted whole, not on
  // each of the twelve copies.
  return group(melt(...rim).ink('wood', 4), art.ink());
}
/**
 * One size for all her moods, so that she doesn't grow or shrink when the level swaps them.
 */
const woman = (options: PersonOptions) => person('woman', 350, options);

export const pictures = {
  room: placeCard('room', { colouring: 'mint' }),
  /** What lies behind the door: the friend himself, with a surprise. */
  doorBG: group(
    rect(172, 310, 'bark', 8).ink(),
    frame(
      146,
      294,
      shade(146, 294, 'plum', 'purple'),
      ...[-48, 48].map((x, i) => balloon(74, { colour: i ? 'lemon' : 'cyan' }).at(x, 96)),
      person('man', 250, { face: 'happy', hold: '🎂', look: 'right' }).ink().at(0, -22),
    ).at(0, -8),
  ),
  door: door(150, 300),
  ...states({
    girl: woman({ face: 'smile', hold: draw('🧹', 120) }),
    womanCross: woman({ face: 'pout', hold: draw('🧹', 120) }),
    womanHappy: woman({ face: 'wow', look: 'left' }),
  }),
  /** "Everything useless goes!" */
  order: bubble('没用的全扔掉！', 'left'),
  /** A cardboard figure of a friend, which pretends to sweep. */
  boy: group(
    poly(
      [
        [-70, -172],
        [70, -172],
        [40, -148],
        [-40, -148],
      ],
      'tan',
    ).ink(),
    cutOut(person('man', STANDEE, { face: 'smile', hold: draw('🧹', 110) })),
  ),
  /** He looks out of the bin: "Keep a piece for me!" */
  leftOut: group(cutOut(bust('man', 108, { face: 'yum' })), bubble('给我\n留一块！', 'right').at(15, 150)),
  bone: melt(
    stroke('M-48 0H40', 7, 'white'),
    ...[-24, -4, 16].map((x) => stroke(`M${x} -18V18`, 6, 'white')),
    poly(
      [
        [-48, 0],
        [-70, 20],
        [-70, -20],
      ],
      'white',
    ),
    oval(42, 38, 'white').at(52, 0),
    oval(9, 9, 'ink').at(56, 5),
  )
    .ink()
    .pad(0, 14),
  cans: draw('🥫', 84).turn(80).centre(),
  money: banknote(120, 100),
  trash: melt(
    poly(
      [
        [-75, 80],
        [75, 80],
        [58, -80],
        [-58, -80],
      ],
      'stone',
    ),
    ...[-34, 0, 34].map((x) => stroke(`M${x} -40L${x * 0.8} 60`, 8, 'silver')),
    rect(170, 22, 'silver', 11).at(0, 82),
  ),
};
