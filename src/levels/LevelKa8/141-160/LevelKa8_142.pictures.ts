import { type Art, bubble, bust, coin, type Face, fill, group, melt, oval, placeCard, rect, states, word } from '#draw';

const fox = (face: Face) => bust('fox', 165, { face });
const dish = (x: number) => [
  rect(12, 30, 'stone').at(x, 18),
  fill('M-70 -50Q-55 -24 0 -24T70 -50Z', 'silver', 6).at(x, 0),
];

/** Gold foil, folded open round a chocolate coin. */
const foil = fill(
  'M0 -62L14 -50L32 -56L40 -40L58 -34L52 -14L62 0L52 14L58 34L40 40L32 56L14 50L0 62L-14 50L-32 56L-40 40L-58 34L-52 14L-62 0L-52 -14L-58 -34L-40 -40L-32 -56L-14 -50Z',
  'gold',
).ink();
const bite = group(
  oval(34, 34, 'gold').at(-34, 32),
  oval(30, 30, 'gold').at(-12, 42),
  oval(30, 30, 'gold').at(-44, 10),
).plain();
const unwrapped = (...eaten: Art[]) =>
  group(foil, melt(oval(88, 88, 'bark'), oval(68, 68, 'wood')).ink(), word('¥', 50, { colour: 'bark' }), ...eaten);

export const pictures = {
  palace: placeCard('palace', 0.4),
  counter: group(
    rect(494, 400, 'crimson', 22),
    rect(494, 30, 'gold', 12).at(0, 190),
    rect(470, 125, 'night', 20).at(0, -120),
  ),
  ...states({ fox: fox('sly'), foxSmug: fox('smug'), foxCaught: fox('shock'), foxChewing: fox('chew') }),
  scales_1: group(fill('M0 -55L48 50H-48Z', 'navy', 10), rect(170, 22, 'navy', 10).at(0, -55)),
  scales_2: group(...dish(-150), ...dish(150), rect(340, 16, 'amber', 8), oval(32, 32, 'red')).crop(460, 120),
  ...states({
    coin: coin(92),
    chocolate: unwrapped(),
    bitten: unwrapped(bite),
  }),
  /** "A pile proves nothing: one against one!" */
  stacked: bubble('叠着不算，一枚对一枚！', 'middle'),
  noProof: bubble('一对一称过才算数！', 'middle'),
  patience: bubble('别急，等秤停稳！', 'middle'),
  confession: bubble('巧克力也很贵的……', 'middle'),
};
