import { bubble, bust, coin, type Face, fill, group, melt, oval, placeCard, rect, states } from '#draw';

const fox = (face: Face) => bust('fox', 165, { face });
const dish = (x: number) => [
  rect(12, 30, 'stone').at(x, 18),
  fill('M-70 -50Q-55 -24 0 -24T70 -50Z', 'silver', 6).at(x, 0),
];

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
    chocolate: group(
      melt(oval(90, 90, 'bark'), oval(62, 62, 'wood')).ink(),
      fill('M-46 0L-28 12L-12 -2L6 14L24 0L46 6A46 46 0 0 1 -46 0Z', 'gold').ink(),
    ),
    bitten: group(
      fill('M-45 0A45 45 0 0 1 -8 -44Q-14 -26 4 -24Q2 -6 22 -10Q28 6 45 0A45 45 0 0 1 -45 0Z', 'bark').ink(),
      fill('M-46 0L-28 12L-12 -2L6 14L24 0L46 6A46 46 0 0 1 -46 0Z', 'gold').ink(),
    ),
  }),
  /** "A pile proves nothing: one against one!" */
  stacked: bubble('叠着不算，一枚对一枚！', 'middle'),
  noProof: bubble('一对一称过才算数！', 'middle'),
  patience: bubble('别急，等秤停稳！', 'middle'),
  confession: bubble('巧克力也很贵的……', 'middle'),
};
