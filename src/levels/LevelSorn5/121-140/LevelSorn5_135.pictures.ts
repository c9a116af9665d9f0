import { animal, barbell, bubble, type Face, fill, group, line, oval, placeCard, rect, states, stroke } from '#draw';

const ostrich = (face: Face) => animal('ostrich', 560, { face }).flip();

export const pictures = {
  gym: placeCard('gym', { ground: 0.42, colouring: 'mint' }),
  ...states({ girl: ostrich('sad'), ostrichSweating: ostrich('hot'), ostrichHappy: ostrich('love') }),
  /** A rain cape that hides all of her legs but the feet. */
  clothes: group(
    fill('M-88 -150Q0 -178 88 -150L132 146Q0 172 -132 146Z', 'yellow', 16),
    line(
      [
        [10, 160],
        [10, -150],
      ],
      5,
      'orange',
    ),
    ...[100, 30, -40].map((y) => oval(22, 22, 'orange').at(30, y)),
  ),
  dumbbells: barbell(190),
  rope: group(
    stroke('M-70 -20C-60 60 60 60 70 -20', 9, 'rose'),
    ...[-70, 70].map((x) => rect(20, 60, 'blue', 8).at(x, 40)),
  ),
  /** "All this training, and not an inch longer!" */
  sigh: bubble('练了半天，没长呀', 'right'),
};
