import {
  beam,
  bookcase,
  brickWall,
  bubble,
  bulb,
  type Colour,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sign,
  states,
  stroke,
  vase,
  word,
} from '#draw';

/** An ice cream in a waffle cone. */
const cone = group(
  fill('M-30 6L0 84L30 6Z', 'amber').ink(),
  stroke('M-16 10L8 58M16 10L-8 58', 4, 'wood').plain(),
  melt(oval(72, 54, 'pink').at(0, 16), oval(52, 44, 'pink').at(0, 46), oval(16, 16, 'red').at(4, 72)).ink(),
);
/** The fox in the secret room, with the ice cream that he won't share. */
const fox = (face: Face) => person('fox', 400, { pose: 'sit', face, hold: cone.scale(0.8).at(0, 38) });
const briber = person('fox', 400, { pose: 'sit', face: 'sly', look: 'left', reach: { left: [-92, -70] } });

/** A thick book with this title on its cover. */
const tome = (title: string, cover: Colour, spine: Colour) =>
  melt(
    rect(88, 120, 'paper', 6).at(7, 5),
    rect(92, 122, cover, 6),
    rect(12, 122, spine, 4).at(-40, 0),
    word(title, 32, { colour: 'lemon' }).at(5, 0),
  );

export const pictures = {
  back_room_bg: placeCard('library', { ground: 0.34 }),
  /** The catch of the secret door, which the book holds down. */
  back_room_1: group(oval(44, 44, 'gold').ink(), oval(26, 26, 'red')),
  /** The secret room. */
  back_room_2: group(
    rect(316, 520, 'bark', 8),
    frame(
      292,
      500,
      brickWall(300, 510, '#9A6660'),
      rect(292, 60, 'floorDeep').plain().at(0, -220),
      beam(290, 430).at(0, -10),
      bulb(90, { on: true }).turn(180).at(0, 214),
    ),
  ),
  bookcase: bookcase(330, { rows: [5, 4, 4] }),
  /** "Don't touch!" */
  vase: group(vase(116).ink(), sign('别动').scale(0.72).at(0, -14)),
  /** "Open sesame". */
  book: tome('芝麻\n开门', 'red', 'crimson'),
  ...states({
    /** "How to open a secret room", which the fox has put there. */
    manual: tome('密室\n机关', 'blue', 'navy'),
    /** A clown on a spring is all that it holds. */
    manualOpen: group(
      tome('', 'blue', 'navy').ink(),
      stroke('M0 10l-14 -10l28 -10l-28 -10l28 -10l-14 -10', 7, 'silver').ink(),
      draw('🤡', 74).at(0, 62).ink(),
    ),
  }),
  // "Hee hee, I wrote that one!", and "Nobody in here!"
  boast: bubble('嘻嘻，那本是我写的', 'right'),
  denial: bubble('里面没人！', 'right'),
  ...states({
    fox: fox('yum'),
    foxCaught: fox('shock'),
    foxBribing: group(briber.ink(), cone.at(-112, -14)),
  }),
  /** "Shh… you get a lick!" */
  hush: bubble('嘘……分你一口！', 'middle'),
  ...states({
    role: person('woman', 380, { pose: 'think', face: 'puzzled' }),
    womanCross: person('woman', 380, { pose: 'hips', face: 'angry' }),
    womanPointing: person('woman', 380, { pose: 'point', face: 'happy' }),
  }),
};
