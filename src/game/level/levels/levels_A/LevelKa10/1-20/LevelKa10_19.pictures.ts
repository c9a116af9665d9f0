import {
  type Art,
  animal,
  box,
  type Face,
  fill,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  poly,
  states,
  stool,
  stroke,
  word,
} from '#draw';

const both = (part: Art) => [part, part.flip()];

/** A grumpy, bearded mask. Upside down, the beard is hair, the bow tie a ribbon, and the frown line a smile. */
const mask = group(
  melt(
    oval(250, 290, 'wallGreen'),
    fill('M-122 30Q-138 170 0 176Q138 170 122 30Q100 104 0 104Q-100 104 -122 30Z', 'purple', 6),
  ).ink(),
  melt(
    ...both(
      poly(
        [
          [0, 0],
          [52, 26],
          [52, -26],
        ],
        'pink',
        8,
      ),
    ),
    oval(28, 28, 'rose'),
  )
    .ink()
    .at(0, -172),
  ...both(
    group(
      oval(56, 56, 'white').ink(),
      oval(30, 34, 'ink').plain().at(0, 3),
      oval(11, 11, 'white').plain().at(5, -4),
    ).at(50, -8),
  ),
  ...both(stroke('M70 32L84 46M54 38L60 54', 5, 'ink').plain()),
  ...both(oval(46, 26, 'blush').plain().at(80, 48)),
  stroke('M-52 -74Q0 -128 52 -74', 10, 'crimson').plain(),
  stroke('M-8 -42Q0 -52 8 -42', 5, 'ink').plain(),
  stroke('M-36 90Q0 54 36 90', 8, 'ink').plain(),
);
const keeper = (face: Face) => animal('cat', 150, { pose: 'sit', face });

export const pictures = {
  shop: placeCard('shop', { colouring: 'pink', ground: 0.3 }, stool(90).at(165, -335)),
  role: person('lady', 620, { pose: 'hips', clothes: 'gown', colour: 'purple', hair: 'short' }),
  mask,
  /** The label of the mask's box, which stands on its head. */
  maskBox: group(box(130), word('此面朝上', 25).at(0, -8)).turn(180),
  ...states({ cat: keeper('bored'), catScared: keeper('scared'), catSmitten: keeper('love') }),
  hearts: hearts(110),
};
