import { bubble, draw, type Face, fill, group, melt, oval, person, placeCard, rect, states, stroke, word } from '#draw';

/** A bear that tips up a honey pot, to get at the last drop. */
const bear = (face: Face) =>
  group(
    person('bear', 390, { face, skin: 'tan', reach: { left: [-88, -28] } }),
    draw('🍯', 96).turn(-125).at(-98, -20),
  );
const icebox = melt(
  rect(30, 20, 'stone', 5).at(-65, -212),
  rect(30, 20, 'stone', 5).at(65, -212),
  rect(215, 420, 'seaDeep', 24),
  rect(200, 270, 'sea', 22).at(-7, -68),
  rect(200, 132, 'sea', 22).at(-7, 144),
  stroke('M-105 -72H105', 4, 'ink'),
  rect(14, 56, 'white', 7).at(-80, 120),
  rect(14, 76, 'white', 7).at(-80, 10),
  word('冰箱', 26, { colour: 'white' }).at(40, 175),
);
const note = melt(
  fill('M-55 -52H55V34L36 52H-55Z', 'lemon', 4),
  fill('M55 34H36V52Z', 'gold'),
  word('记得\n买蜂蜜', 28),
);
const sticky = group(
  note.ink(),
  fill('M-26 -58Q0 -72 26 -58Q34 -44 16 -44Q12 -26 2 -44Q-34 -38 -26 -58Z', 'amber').ink(),
);

export const pictures = {
  kitchen: placeCard('kitchen', { colouring: 'cream', ground: 0.38 }),
  ...states({
    icebox,
    /** Its upper door is open: there is honey for a year. */
    iceboxOpen: group(
      icebox.ink(),
      rect(188, 122, 'ice', 12).ink().at(-3, 144),
      ...[-62, -3, 56].map((x) => draw('🍯', 62).ink().at(x, 126)),
      ...[-32, 28].map((x) => draw('🍯', 54).ink().at(x, 170)),
    ),
  }),
  ...states({ paper: note, paperSticky: sticky }),
  ...states({ role: bear('yum'), bearPouting: bear('pout'), bearCurious: bear('wow'), bearHappy: bear('happy') }),
  snot: melt(
    fill('M-5 0H6Q5 22 13 40Q16 60 0 60Q-15 60 -12 42Q-4 22 -5 0Z', 'amber'),
    oval(6, 11, 'white').at(-3, -46),
  ).pad(22),
  /** "It slid down, it isn't sticky!" */
  slips: bubble('不黏，滑下来啦！', 'middle'),
  /** "It won't come off, catch it with something!" */
  stuck: bubble('拽不断，\n得拿东西接！', 'middle'),
  /** "Sticky enough! Don't let go, put it up!" */
  tacky: bubble('够黏了！别松手，\n快去贴！', 'middle'),
  /** "There's a whole shelf of it?!" */
  full: bubble('全是蜂蜜？！', 'middle'),
  /** "Not a drop wasted!" */
  boast: bubble('一滴也没浪费！', 'middle'),
};
