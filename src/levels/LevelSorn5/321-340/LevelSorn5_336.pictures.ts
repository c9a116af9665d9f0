import {
  animal,
  box,
  bubble,
  card,
  chilled,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  speedLines,
  states,
  stroke,
} from '#draw';

/** A thick quilted coat with fur at its collar, cuffs and hem, for a woman 400 units high. Its origin is her neck. */
const coat = melt(
  ...[-1, 1].flatMap((side) => [
    stroke(`M${28 * side} 20Q${50 * side} 44 ${57 * side} 86`, 40, 'crimson'),
    stroke(`M${28 * side} 20Q${50 * side} 44 ${57 * side} 86`, 34, 'rose'),
    stroke(`M${34 * side} 52L${66 * side} 42M${40 * side} 72L${72 * side} 64`, 4, 'crimson'),
    stroke(`M${44 * side} 92L${72 * side} 88`, 17, 'white'),
  ]),
  fill('M-36 4Q0 -8 36 4Q50 70 58 152Q0 166 -58 152Q-50 70 -36 4Z', 'rose', 4),
  stroke('M-40 42Q0 52 40 42M-45 72Q0 82 45 72M-49 102Q0 112 49 102M-53 130Q0 140 53 130', 4, 'crimson'),
  stroke('M0 12V152', 6, 'gold'),
  stroke('M-55 152Q0 166 55 152', 20, 'white'),
  ...[-34, -18, 0, 18, 34].map((x) => oval(28, 28, 'white').at(x, -12 + Math.abs(x) / 4)),
);
const warmWoman = person('woman', 400, { face: 'happy', pose: 'stand', clothes: 'jumper', colour: 'sky' });
const puppy = (face: Face) => animal('corgi', 130, { pose: 'sit', face }).flip();

export const pictures = {
  park: card(place('park', 2556, 820, { colouring: 'autumn' })),
  leaves: draw('🍂', 66),
  redLeaf: draw('🍁', 56),
  leafHat: draw('🍁', 34),
  gust: speedLines(190, 46, { colour: 'white' }),
  ...states({
    girl1: chilled('woman', 400, { clothes: 'jumper', colour: 'sky' }),
    girl2: group(
      melt(warmWoman, coat.at(...warmWoman.spot('neck'))).ink(),
      puppy('happy').crop(120, 98, 0, 38).endsAt('bottom').at(0, -22).ink(),
      oval(104, 30, 'white').at(0, -42).ink(),
    ),
  }),
  box1: box(190),
  box2: box(190, { open: true }),
  sunglasses: draw('🕶️', 78),
  fan: draw('🪭', 72),
  iceCream: draw('🍦', 50),
  beachBall: draw('🏐', 60),
  /** The coat. */
  skirt: coat.centre().fit({ height: 190 }),
  puppy: puppy('freeze'),
  /** "And where is my luggage?" */
  lost: bubble('我的箱子落哪儿了？'),
  /** "The wind has shut it again! And the coat lies at the very bottom!" */
  blownShut: bubble('风又把它盖上了！\n外套压在最底下呢！'),
};
