/*
 * Draws what the circle puzzle shows and hands it out in one table, from which the level script
 * picks by key. Small builders make the queen and the square sun, whose variants differ just in
 * face or arms. `states` groups the drawings that one scene object swaps between, such as a square
 * sun and a round one.
 */
import {
  type Colour,
  card,
  draw,
  type Face,
  frame,
  group,
  line,
  melt,
  oval,
  rect,
  shade,
  states,
  sun,
  withFace,
  word,
} from '#draw';

/**
 * The upper box is half as wide and a tenth of the width to the right: for 150, it is 75 wide at x
 * 15.
 */
const cloud = (width: number) =>
  group(rect(width, 30, 'white', 6), rect(width / 2, 56, 'white', 6).at(width / 10, 12)).plain();

/** A queen who is made of boxes, like everything in her land. */
const queen = (face: Face, arms: number) =>
  group(
    ...[-1, 1].map((side) => rect(26, 60, 'skin', 4).at(side * 24, -112)),
    melt(
      rect(116, 100, 'purple', 6).at(0, -62),
      rect(28, 80, 'purple', 4)
        .turn(arms)
        .at(-72, arms > 90 ? -10 : -56),
      rect(28, 80, 'purple', 4)
        .turn(-arms)
        .at(72, arms > 90 ? -10 : -56),
      rect(116, 14, 'yellow').at(0, -104),
    ),
    rect(176, 120, 'hair', 6).at(0, 44),
    withFace(rect(140, 116, 'skin', 8).at(0, 46), face, { width: 84 }),
    melt(rect(96, 20, 'gold').at(0, 114), ...[-38, 0, 38].map((x) => rect(20, 24, 'gold').at(x, 130))),
  );

const box = (size: number, colour: Colour, face: Face) => withFace(rect(size, size, colour, 10), face);
/**
 * The turned square's corners stick out as rays: they reach 82 from the middle, the upright sides
 * just 58. The face box of 98 leaves an amber rim of 9 on each side.
 */
const squareSun = (face: Face) =>
  melt(rect(116, 116, 'amber').turn(45), rect(116, 116, 'amber'), box(98, 'yellow', face));

/**
 * These keys are named again in the level's scene, so rename them in both places. In `wallRound`,
 * nine battlements at steps of 40 degrees close the circle evenly. The amazed queen's 150 passes
 * the limit of 90 in `queen`, which moves her sleeves up from -56 to -10.
 */
export const pictures = {
  country: card(
    frame(
      510,
      820,
      shade(510, 820, 'sky', 'skyLow'),
      cloud(150).at(130, 320),
      rect(510, 300, 'meadow').plain().at(0, -298),
      ...[-1, 1].flatMap((x) =>
        [-190, -330].map((y) =>
          rect(70, 24, 'meadowDeep')
            .plain()
            .at(x * 120 + y / 4, y),
        ),
      ),
    ),
  ),
  ...states({
    sun: squareSun('smug'),
    sunCross: squareSun('pout'),
    sunRound: sun(176, 'happy'),
  }),
  ...states({
    /** The castle, in whose gate a square ball waits. */
    wall: group(
      melt(
        rect(450, 300, 'tan').at(0, -50),
        ...[-195, -98, 0, 98, 195].map((x) => rect(60, 50, 'tan').at(x, 120)),
        ...[-165, 165].map((x) => rect(56, 56, 'night').at(x, 30)),
        rect(196, 222, 'night').at(0, -89),
      ).ink(),
      box(130, 'white', 'smug').ink().at(0, -130),
      word('我也是方的', 34, { colour: 'lemon' }).at(0, -22),
    ),
    /** It rolls. */
    wallRound: group(
      melt(
        oval(310, 310, 'tan'),
        ...[0, 40, 80, 120, 160, 200, 240, 280, 320].map((angle) => group(rect(52, 50, 'tan').at(0, 160)).turn(angle)),
      ).ink(),
      withFace(oval(230, 230, 'sand'), 'shock', { width: 170 }).ink(),
    ).at(0, -42),
  }),
  door: group(
    rect(92, 212, 'wood'),
    ...[-50, 50].map((y) => rect(60, 70, 'bark').at(0, y)),
    rect(16, 16, 'gold').at(34, 0),
  ),
  ...states({ girl: queen('puzzled', 0), queenCross: queen('pout', 0), queenAmazed: queen('wow', 150) }),
  ...states({
    wool: draw('🧶', 140),
    /** What looked round has corners after all. */
    woolSquare: group(
      melt(
        rect(116, 116, 'rose', 8),
        ...[-36, -12, 12, 36].map((x) =>
          line(
            [
              [x, -50],
              [x, 50],
            ],
            4,
            'crimson',
          ),
        ),
      ),
      withFace(rect(80, 62, 'pink', 8), 'sly', { width: 52 }),
    ),
  }),
  text1: word('在方块国里找出一个', 42),
  text2: word('圆', 42, { colour: 'white' }).pad(16, 18),
};
