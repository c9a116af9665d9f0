import {
  bubble,
  chair,
  draw,
  group,
  oval,
  type PersonOptions,
  pair,
  person,
  placeCard,
  poster,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('singer', 360, options);
const man = (options: PersonOptions) => person('dad', 360, options);

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.42, colouring: 'mint' }),
  /** Today's special: "soup for two". */
  poster: poster(150, 180, { content: group(draw('🍲', 84).at(0, 16), word('双人汤', 32).plain().at(0, -48)) }),
  /** A balloon in the shape of a heart. */
  kiss: group(stroke('M0 50Q-14 90 4 130', 4, 'silver'), draw('❤️', 120)),
  ...states({ girl: woman({ face: 'shy' }), womanBlushing: woman({ face: 'shy', pose: 'coverMouth' }) }),
  ...states({ man: man({ face: 'shy' }), manBlushing: man({ face: 'shy', pose: 'coverEyes' }) }),
  people: pair('singer', 'dad', 360, { pose: 'hug', left: { face: 'scared' }, right: { face: 'scared' } }),
  /** "I'm too shy …" */
  excuse: bubble('不好意思嘛……', 'middle'),
  chair: chair(260),
  /** Two feelers that peep over the back of the chair. */
  feelers: group(
    stroke('M-8 10Q-14 -30 -44 -54M8 10Q14 -30 44 -54', 6, 'bark'),
    withFace(oval(72, 40, 'bark'), 'happy').at(0, -16),
  ),
  /** "You want to see me? Knock, and quickly!" */
  request: bubble('想见我？\n快敲敲！', 'middle', 'lemon'),
  /** It only wanted to say hello. */
  cockroach: draw('🪳', 135),
  /** It has climbed onto the chair. */
  hugger: withFace(draw('🪳', 230), 'love', { width: 76 }).hovering(),
  meToo: bubble('也抱抱我！', 'left'),
  greeting: bubble('嗨！', 'left'),
};
