import { type Art, draw, group, melt, oval, panel, placeCard, rect, states, stroke } from '#draw';

/** The snake's head from above, looking down. The middle of its box is that of the head, without the tongue. */
const head = (eyes: Art) =>
  melt(
    stroke('M0 40V60M0 60L-8 70M0 60L8 70', 7, 'red'),
    oval(84, 96, 'green'),
    eyes,
    oval(6, 8, 'ink').at(-9, -34),
    oval(6, 8, 'ink').at(9, -34),
  ).boxed({ left: -75, right: 75, bottom: -75, top: 75 });
const eye = group(oval(26, 26, 'white'), oval(13, 13, 'ink').at(0, -4));
const scale = oval(26, 26, 'lime').plain();

export const pictures = {
  desert: placeCard('desert'),
  board: panel(430, 430, 'sandDeep', 20),
  cactus: draw('🌵', 90),
  sand: rect(100, 100, 'paper', 18).plain(),
  body: group(oval(76, 76, 'green'), scale),
  longBody: group(rect(182, 76, 'green', 38), scale.at(-53, 0), scale.at(53, 0)).pad(12, 0),
  tail: oval(36, 36, 'amber'),
  ...states({
    head: head(group(eye.at(-22, 6), eye.at(22, 6))),
    headHappy: head(stroke('M-32 -4Q-22 -20 -12 -4M12 -4Q22 -20 32 -4', 6, 'ink')),
  }),
};
