import {
  card,
  draw,
  type Face,
  melt,
  mug,
  type PersonOptions,
  person,
  place,
  rect,
  row,
  states,
  steps,
  stroke,
  type Who,
} from '#draw';

/** A woman who leans back from the rope on her left. */
const puller = (who: Who, options: PersonOptions) => person(who, 460, options).flip();
/** An old woman who holds the rope in one hand, and a mug in the other. */
const granny = (face: Face, fist: number) =>
  person('grandma', 430, { face, reach: { right: [128, fist] }, holdLeft: mug(76, { level: 0.8 }).flip().ink() });

export const pictures = {
  farm: card(place('farm', 2560, 820, 0.48), 0),
  rope: melt(rect(600, 18, 'tan', 8), ...steps(0, 28).map((i) => stroke('M-5 -6L5 6', 4, 'wood').at(20 * i - 280, 0))),
  /** It hangs on the rope. */
  laundry: row([draw('👕', 108), draw('🩳', 92), draw('🧦', 92)], -4),
  ...states({
    girl1: puller('jogger', { pose: 'push', face: 'strain' }).turn(10),
    girl1_1: puller('jogger', { pose: 'fall', face: 'dizzy' }),
  }),
  ...states({
    girl2: puller('worker', { pose: 'push', face: 'strain', hair: 'ponytail', extra: ['lashes'] }).turn(10),
    girl2_1: puller('worker', { pose: 'fall', face: 'dizzy', hair: 'ponytail', extra: ['lashes'] }),
  }),
  ...states({
    girl3: granny('calm', 42),
    girl3Cheering: granny('happy', 200),
  }),
};
