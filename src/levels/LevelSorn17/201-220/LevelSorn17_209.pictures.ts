import { animal, bubble, card, fill, group, place, signpost, states, stroke, word } from '#draw';

const calendar = (day: number) => signpost(140, 170, word(`第${day}天`, 34, { colour: 'white' }));

export const pictures = {
  pond: card(place('pond', 510, 590, { ground: 0.56, colouring: 'morning' })),
  /** A lotus leaf with its notch, as large as on the tenth day. */
  leaf: group(
    fill('M0 0L62 54A170 58 0 1 1 112 44Z', '#5DBE4A', 4),
    stroke('M0 0L-140 -14M0 0L-110 34M0 0L-30 48M0 0L-60 -46M0 0L40 -48M0 0L140 -16M0 0L140 20', 4, 'leaf'),
  ),
  ...states({
    icon: animal('frog', 130),
    frogDizzy: animal('frog', 130, { face: 'dizzy' }),
    frogHappy: animal('frog', 130, { face: 'happy', pose: 'jump' }),
  }),
  ...states({ firstDay: calendar(1), tenthDay: calendar(10) }),
  ...states({ fish: animal('fish', 56), fishShocked: animal('fish', 56, { face: 'shock' }) }),
  /** "All these sums make me dizzy!" */
  tooHard: bubble('呱，算得我头都晕了', 'middle'),
  /** "However large, it's one leaf!" */
  stillOne: bubble('长得再大也是一片！', 'middle'),
};
