import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  lantern,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  row,
  shade,
  sparkles,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const cat = (face: Face) => animal('cat', 120, { face, pose: 'sit', colour: 'orange' });
const grandma = (options: PersonOptions) => person('grandma', 300, options);

/** A square of red paper that hangs by a corner. */
const paper = melt(rect(178, 178, 'red', 8), ring(158, 158, 5, 'gold', 4)).turn(45);

/** A small blessing on its own feet. */
const littleOne = () =>
  group(
    stroke('M-12 36V58H-20M12 36V58H20', 6, 'ink').plain(),
    paper.scale(0.37),
    withFace(word('福', 36, { colour: 'gold' }).turn(180).at(0, 16), 'happy', { width: 50, at: [0, -16] }),
  );

/** The window's frame and sill round what is in it. */
const windowFrame = (...content: readonly Art[]) =>
  frame(480, 400, ...content, ring(344, 354, 18, 'white', 10), rect(390, 24, 'white', 8).at(0, -178));

export const pictures = {
  room: placeCard('room', { colouring: 'cream' }, frame(330, 340, shade(330, 340, 'dusk', 'duskLow')).at(0, 165)),
  /** The blessing, on a square of red paper that hangs by a corner. */
  ...states({
    blessing: group(paper, word('福', 128, { colour: 'gold' })),
    /** Upside down, on its own feet and with a suitcase. */
    blessingArrived: group(
      stroke('M-30 80V136H-48M30 80V136H48', 12, 'ink').plain(),
      stroke('M-100 4L-122 50M104 0L128 44', 12, 'ink').plain(),
      draw('🧳', 76).at(122, -78),
      paper,
      withFace(word('福', 96, { colour: 'gold' }).turn(180).at(0, 50), 'happy', { width: 130, at: [0, -36] }),
    ),
  }),
  /** "I'm here!" */
  hello: bubble('我到啦！', 'middle'),
  /** "Five blessings at the door!" */
  fiveOfUs: bubble('五福临门！', 'middle'),
  /** The four others, on the window sill. */
  family: row([0, 1, 2, 3].map(littleOne), 4),
  /** Only frame and glass: what is outside shows through. So large a picture doesn't strain after a finger. */
  window: windowFrame(
    rect(316, 326, 'ice').plain().fade(0.16),
    stroke('M-120 -20L-20 -130M-120 40L-70 -15M40 130L130 30', 9, 'white').plain().fade(0.5),
  ),
  /** Both halves stand open, and the wind blows in. */
  windowOpen: windowFrame(
    fill('M-156 -162L-118 -132V132L-156 162Z', 'ice', 4).ink(),
    fill('M156 -162L118 -132V132L156 162Z', 'ice', 4).ink(),
    stroke('M-90 -110H40Q76 -112 70 -136M-60 118H70Q106 120 98 142M-110 20H-76', 8, 'white').plain().fade(0.8),
  ),
  latch: group(rect(24, 64, 'gold', 8), rect(44, 20, 'amber', 10).at(-12, 4)).pad(8),
  /** Grandma: "Oh dear, it had nearly arrived!" */
  nearly: bubble('哎哟，差一点就到了！', 'left'),
  lantern: lantern(136),
  ...states({ cat: cat('calm'), catPuzzled: cat('puzzled'), catFreezing: cat('freeze'), catGlad: cat('happy') }),
  ...states({
    grandma: grandma({ pose: 'think', face: 'puzzled' }),
    grandmaShrugging: grandma({ pose: 'shrug', face: 'worry' }),
    grandmaFreezing: grandma({ pose: 'fold', face: 'freeze' }),
    grandmaGlad: grandma({ pose: 'cheer', face: 'happy' }),
  }),
  stars: sparkles(150),
  /** "It's outside the glass!" */
  outside: bubble('贴在窗外，够不着！', 'left'),
  /** "Miaow, I look at it upside down!" */
  fromBelow: bubble('喵，我倒着看！', 'right'),
};
