import {
  bubble,
  bust,
  dirt,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const cat = (face: Face) => bust('cat', 170, { face });
const splashed = (face: Face) =>
  group(
    cat(face).ink(),
    dirt(70, 56).shape('navy').plain().at(-52, 50),
    dirt(50, 40).shape('navy').plain().at(56, -42),
    oval(18, 18, 'navy').plain().at(30, 62),
  );
const inkwell = melt(
  rect(56, 34, 'silver', 6).at(0, 50),
  rect(112, 92, 'ice', 22),
  rect(88, 44, 'white', 6),
  word('墨水', 32, { colour: 'navy' }),
);

export const pictures = {
  desk: placeCard('tableTop', { ground: 0.6, colouring: 'blue' }, groundShadow(140).at(178, -50)),
  ...states({
    cat: cat('worry'),
    catCross: cat('angry'),
    catSplashed: splashed('shock'),
    catHungry: splashed('love'),
  }),
  paper: group(rect(330, 390, 'white', 8).ink(), ...[70, -20, -110].map((y) => rect(280, 3, 'sea').plain().at(0, y))),
  line_1: group(
    word('今天我想', 54, { colour: 'navy' }).plain(),
    stroke('M118 10q8 -30 14 -6', 4, 'sea', { dash: [5, 7] }).plain(),
  ),
  /** Two lines of writing, as far apart as those of the paper. */
  line_2: group(
    ...['吃三条鱼', '再睡一觉'].map((text, i) => word(text, 54, { colour: 'navy' }).at(0, 45 - 90 * i)),
  ).plain(),
  blot: dirt(44, 36).shape('navy').plain(),
  /** An ink fish, as a squid is called. */
  squid: withFace(
    melt(
      ...[-34, -12, 12, 34].map((x) => stroke(`M${x * 0.7} 20Q${x * 1.2} 40 ${x} 58`, 13, 'blue')),
      fill('M0 -62Q44 -20 32 30Q0 44 -32 30Q-44 -20 0 -62Z', 'blue'),
      fill('M0 -66L34 -34L-34 -34Z', 'blue', 8),
    ),
    'happy',
    { width: 56, at: [0, 4] },
  )
    .scale(0.85)
    .ink(),
  /** "Wow, ink fish!" */
  inkFish: bubble('哇，是墨鱼！', 'left'),
  inkwell,
  /** "It's empty: I keep it for a fish!" */
  empty: bubble('空的，留着养鱼！', 'left'),
  /** "The ink is stuck in there!" */
  stuck: bubble('墨水卡在里头啦！', 'left'),
  /** "The ink has moved!" */
  moves: bubble('咦，墨水动了！', 'left'),
  /** "It's coming, go on!" */
  goOn: bubble('快出来了，再甩甩！', 'left'),
  /** Upright, with a window in its barrel. */
  pen: frame(
    100,
    290,
    melt(
      fill('M-16 70L-21 100L0 140L21 100L16 70Z', 'gold', 2),
      stroke('M0 102V134', 3, 'bark'),
      rect(50, 190, 'crimson', 20).at(0, 42),
      rect(40, 30, 'coal', 6).at(0, -60),
      rect(24, 130, 'white', 10).at(0, 35),
    ).ink(),
  ),
  ink: rect(20, 40, 'navy', 8).plain(),
};
