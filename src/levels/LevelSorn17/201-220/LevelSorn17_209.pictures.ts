import { animal, bubble, card, fill, group, place, signpost, states, stroke, word } from '#draw';

const calendar = (day: number) => signpost(140, 170, word(`第${day}天`, 34, { colour: 'white' }));

/** A lotus leaf with its notch, as large as on the tenth day: 1/32 of the pond. */
const lotusLeaf = group(
  fill('M0 0L20 21A56 22 0 1 1 37 17Z', '#5DBE4A', 2),
  stroke('M0 0L-44 -4M0 0L-30 13M0 0L-18 -16M0 0L16 -17M0 0L44 -4', 3, 'leaf'),
);

export const pictures = {
  pond: card(place('pond', 510, 590, { ground: 0.56, colouring: 'morning' })),
  /** The stone on which the frog sits. */
  stone: fill('M-74 12Q-70 -22 -20 -26Q50 -32 70 -4Q84 24 40 28H-44Q-72 28 -74 12Z', 'silver'),
  leaf: lotusLeaf,
  /** As large as the pond. */
  leafGrown: lotusLeaf.scale(4),
  ...states({
    icon: animal('frog', 130),
    frogDizzy: animal('frog', 130, { face: 'dizzy' }),
    frogHappy: animal('frog', 130, { face: 'happy', pose: 'jump' }),
  }),
  ...states({ firstDay: calendar(1), tenthDay: calendar(10), lastDay: calendar(15) }),
  ...states({ fish: animal('fish', 56), fishShocked: animal('fish', 56, { face: 'shock' }) }),
  /** "All these sums make me dizzy!" */
  tooHard: bubble('呱，算得我头都晕了', 'middle'),
  /** The fish: "Why is it dark?" */
  dark: bubble('天怎么黑了？', 'middle'),
  /** "However large, it's one leaf!" */
  stillOne: bubble('长得再大也是一片！', 'middle'),
};
