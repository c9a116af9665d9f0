/*
 * Builds the art for a level about a sticky rice cake and exports it as one record. The whole,
 * stretched and halved cakes come from one helper that places the beans by share of the width, so
 * they stay near the ends at any size. The stretched cake is longer but flatter, 340 by 90 against
 * 250 by 120, which keeps its bulk about equal.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  glass,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/** A rice cake with red beans, `width` wide. */
const riceCake = (width: number, height: number, face: Face) =>
  withFace(
    melt(
      rect(width, height, 'paper', 50),
      ...[-0.38, -0.3, 0.31, 0.39].map((x, i) => oval(16, 12, 'crimson').at(width * x, i % 2 ? 26 : -22)),
    ),
    face,
    { width: 90 },
  );
/**
 * The outline of the bitten half is drawn to this size: its left edge at -67 and its top and
 * bottom at 54 are half of 134 and 108. A change here has to be made there too.
 */
const half = (face: Face) => riceCake(134, 108, face).ink();
/** The cat's half, after its first bite. */
const bittenHalf = withFace(
  melt(
    fill(
      'M-17 -54H20Q46 -54 50 -36Q24 -32 30 -8Q10 6 30 24Q28 42 46 44Q36 54 17 54H-17Q-67 54 -67 4V-4Q-67 -54 -17 -54Z',
      'paper',
    ),
    oval(16, 12, 'crimson').at(-48, -22),
    oval(16, 12, 'crimson').at(-12, 38),
  ),
  'wow',
  { at: [-18, 0], width: 74 },
).ink();
const woman = (face: Face) => person('singer', 460, { face });

/**
 * Each string ends at 100, well under a half whose inner edge is at 125 - 67 = 58, so no gap
 * shows. A curve sags by half of its control point's drop of 22 + 12i: 11, 17 and 23 units from
 * top to bottom.
 */
export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint' }),
  ...states({
    cake1: riceCake(250, 120, 'smile'),
    cakeStretched: riceCake(340, 90, 'strain'),
    cakeStringy: group(
      ...[32, 4, -24].map((y, i) =>
        stroke(`M-100 ${-y}Q${20 * i - 20} ${22 + 12 * i - y} 100 ${-y}`, 8, 'paper').ink(),
      ),
      half('strain').at(-125, 0),
      half('strain').at(125, 0),
    ),
    cakeDizzy: riceCake(250, 120, 'dizzy'),
    cakeSour: riceCake(250, 120, 'sneeze'),
    cake2: group(half('happy').at(-170, 0), half('wow').at(-8, 0)),
    cakeBitten: group(half('happy').at(-170, 0), bittenHalf.at(-8, 0)),
  }),
  ...states({
    girl1: woman('puzzled'),
    girl2: person('singer', 460, { face: 'yum', pose: 'give', hold: glass(90, { level: 0.5, liquid: 'lemon' }) }),
    girl3: woman('dizzy'),
    womanGlad: person('singer', 460, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    cat: animal('cat', 230, { pose: 'sit', face: 'yum' }),
    catTasting: animal('cat', 230, { pose: 'sit', face: 'love' }),
    catChewing: animal('cat', 230, { pose: 'sit', face: 'chew' }),
  }),
  ...states({
    /** "Whoever is here gets a share!" */
    itsShare: bubble('见者有份！', 'right'),
    /** "Chewing and chewing. Delicious!" */
    slowly: bubble('嚼啊嚼，真香！', 'right'),
  }),
  bubble: bubble('嗝～'),
  table: melt(rect(502, 300, 'tan', 28), rect(470, 8, 'wood', 4).at(0, -120)),
  /** A dough scraper. */
  scraper: group(rect(104, 62, 'silver', 3), rect(112, 22, 'wood', 11).at(0, 38)).turn(-10),
  /** "I can't be cut: once the knife is out, I stick again!" */
  stuck: bubble('切不动！\n刀一抽，又粘上啦～', 'middle'),
  /** Lemonade. */
  beer: group(glass(120, { level: 0.8, liquid: 'lemon' }), draw('🍋', 44).at(24, 50)),
};
