import {
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  signpost,
  states,
  stroke,
  word,
} from '#draw';

/** The track: four lanes, grass for those who look on, and one finish for all. */
const track = melt(
  place('meadow', 510, 690, 0.9),
  rect(510, 440, '#F2B48A').at(0, 125),
  ...[235, 125, 15, -95].map((y) => rect(510, 6, 'white').at(0, y)),
  ...Array.from({ length: 70 }, (_, i) =>
    rect(20, 20, (i + (i >> 1)) % 2 ? 'ink' : 'white').at(i % 2 ? 205 : 185, 335 - 20 * (i >> 1)),
  ),
)
  .crop(510, 690)
  .plain();

/** A frog's head on a body of our own. */
const frog = melt(
  ...[-1, 1].flatMap((side) => [oval(44, 40, 'green').at(side * 30, -46), oval(30, 14, 'lime').at(side * 36, -62)]),
  oval(76, 60, 'green').at(0, -38),
  draw('🐸', 84),
);

/** The snail, facing the finish. */
const snail = draw('🐌', 95).flip();
/** The snail's one running shoe. */
const shoe = group(
  fill('M-34 -12Q-20 -4 -8 -16Q2 4 26 4Q40 6 38 22H-34Z', 'red', 4),
  rect(80, 11, 'white', 5).at(2, -22),
  ...[4, 14].map((x) => stroke(`M${x} -6L${x - 8} 4`, 5, 'white')),
);
/** The snail has come as far as its shoelace, and asks everybody to wait. */
const snailTyingShoe = group(snail, shoe.ink().at(8, -32), bubble('等我系个鞋带！', 'left').ink().at(185, 16));

export const pictures = {
  track: card(frame(510, 690, track, signpost(140, 120, word('观众席', 36)).at(-8, -250))),
  ant: draw('🐜', 95).flip(),
  frog,
  ...states({ snail, snailTyingShoe }),
  tortoise: draw('🐢', 125).flip(),
  ...states({
    role: person('boy', 230, { hold: '🥤' }),
    boyRunning: person('boy', 230, { pose: 'run', face: 'happy' }),
    boyWinning: group(person('boy', 230, { pose: 'cheer', face: 'happy' }).ink(), draw('🥇', 70).at(0, -40).ink()),
  }),
  gasp: draw('❗', 50),
};
