import {
  bubble,
  type Colour,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  shade,
  states,
  withFace,
  word,
} from '#draw';

const WALLS = '#F2C078';

const battlements = (width: number, y: number) =>
  [-1, 0, 1].map((i) => rect(width / 5, 26, WALLS).at((i * 2 * width) / 5, y));

const tower = (x: number) =>
  melt(
    rect(96, 330, WALLS).at(0, 165),
    fill('M-54 -330Q-70 -384 0 -420Q70 -384 54 -330Z', 'cyan'),
    rect(28, 56, 'plum', 14).at(0, 270),
  )
    .ink()
    .at(x, 0);

const boy = (face: Face, pose: 'think' | 'shrug' | 'cheer') => person('boy', 185, { face, pose });

/** A handful of seeds, each this wide. */
const heap = (width: number, colour: Colour) =>
  group(
    ...[-28, -14, 0, 14, 28].map((x, i) =>
      oval(width, width * 1.2, colour)
        .ink('ink', 2)
        .at(x, (i % 2) * 22),
    ),
  );

export const pictures = {
  desert: card(place('desert', 510, 620, { ground: 0.32 })),
  /** The castle, with a gap for the door. The little lens above the gap is the door's sensor. */
  castle: group(
    melt(
      ...[-105, 105].map((x) => rect(70, 290, WALLS).at(x, 145)),
      rect(280, 80, WALLS).at(0, 250),
      ...battlements(200, 300),
    ).ink(),
    tower(-165),
    tower(165),
    melt(rect(64, 24, 'silver', 10), oval(13, 13, 'red')).at(0, 230),
  ),
  /** The hall behind the door. */
  bg: group(shade(144, 212, 'lemon', 'amber').plain(), draw('💎', 50).at(36, 66), draw('👑', 54).at(-32, 72)),
  /** The right leaf of the door, which has neither handle nor keyhole. */
  door: melt(rect(70, 208, 'teal'), rect(44, 80, 'green', 8).at(0, 48), rect(44, 80, 'green', 8).at(0, -48)),
  ...states({ boy: boy('puzzled', 'think'), boyShrugging: boy('worry', 'shrug'), boyCheering: boy('wow', 'cheer') }),
  // What falls from the sky at each spell.
  sesame: heap(10, 'coal'),
  mungBeans: heap(17, 'green'),
  soyBeans: heap(20, 'yellow'),
  potato: draw('🥔', 70),
  /** "Spells? That was fifty years ago!" */
  outdated: bubble('都什么年代了，还念咒语？', 'middle'),
  guest: withFace(draw('🥔', 84), 'happy', { width: 46 }),
  /** "Wow, a potato can open the door, too!" */
  itWorks: bubble(word('哇，土豆\n也能开门！', 34), 'right'),
  /** "Ding dong, welcome!" */
  welcome: bubble(word('叮咚，欢迎光临！', 34), 'middle'),
};
