import {
  animal,
  box,
  bubble,
  type Colour,
  type Face,
  frame,
  group,
  melt,
  placeCard,
  plug,
  rect,
  shelf,
  states,
  stroke,
} from '#draw';

/** A cable that hangs from its plug, `length` long. Its plug is on the origin. */
const cable = (length: number, colour: Colour) =>
  group(
    stroke(
      `M0 0C26 ${length * 0.2} 26 ${length * 0.3} 0 ${length * 0.5}S-26 ${length * 0.8} 0 ${length - 24}`,
      13,
      colour,
    ).ink(),
    rect(30, 36, colour, 6)
      .at(0, 18 - length)
      .ink(),
    rect(18, 14, 'silver', 2)
      .at(0, -8 - length)
      .ink(),
    plug(74, { colour }).at(0, 14).ink(),
  );
/** A cable that lies stretched on the floor, `length` long, with its end on the origin and its plug on the right. */
const stretched = (length: number, colour: Colour, end = rect(24, 24, colour, 10).at(12, 0)) =>
  group(melt(stroke(`M18 0H${length}`, 14, colour), end).ink(), plug(62, { colour }).turn(90).at(length, 0).ink());
/** The end of a cable that has been gnawed off: bare wires stick out. */
const bitten = group(
  ...[-1, 0, 1].map((side) => stroke(`M0 ${side * 4}Q-14 ${side * 6} -30 ${side * 17}`, 6, 'orange').ink()),
);
const cat = (face: Face) => animal('cat', 170, { pose: 'sit', face });

export const pictures = {
  study: placeCard('library', { ground: 0.36 }, shelf(210).at(-140, 130)),
  // Cut off just below the rim of the box, so that its wall takes the touches in front of it.
  line: frame(
    340,
    172,
    cable(170, 'red').at(-138, -6),
    cable(195, 'blue').at(-46, 19),
    cable(85, 'green').at(46, 24),
    cable(208, 'amber').at(138, 32),
  ).endsAt('bottom'),
  poured: frame(
    250,
    300,
    stretched(150, 'red').at(-100, 108),
    stretched(172, 'blue').at(-100, 36),
    stretched(70, 'green', rect(10, 14, 'green').at(22, 0)).at(-100, -36),
    bitten.at(-84, -36),
    stretched(185, 'amber').at(-100, -108),
  ),
  boxBack: box(340, { open: true, only: 'back' }),
  boxFront: box(340, { open: true, only: 'front' }),
  ...states({ cat: cat('puzzled'), catUnsure: cat('shock'), catHappy: cat('happy') }),
  doubt: bubble('卡在箱底，拽不出来', 'left'),
  heavy: bubble('箱子太沉，我倒不动', 'left'),
  mouse: animal('mouse', 170, { pose: 'sit', face: 'yum' }),
  /** "It was longer before lunch. Burp!" */
  confession: bubble('午饭前它还挺长的，嗝！', 'left'),
};
