import {
  animal,
  bubble,
  draw,
  fill,
  foam,
  group,
  hammer,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const master = (options: PersonOptions) =>
  person('archer', 450, { clothes: 'pyjamas', colour: 'white', second: 'coal', ...options }).flip();

/** One half of the pliers: a jaw, and the grip on the other side. */
const plierHalf = melt(
  fill('M-2 -72Q-26 -50 -20 -16L8 4L14 -10L-4 -28Z', 'silver', 3),
  stroke('M8 0Q36 26 26 72', 16, 'blue'),
).ink();

export const pictures = {
  gym: placeCard(
    'gym',
    { ground: 0.55, colouring: 'cream' },
    oval(170, 54, 'red').at(-110, -158),
    oval(116, 32, 'amber').plain().at(-110, -158),
  ),
  ...states({
    man1: master({ face: 'strain', pose: 'sneak' }),
    manScoffing: master({ face: 'bored', pose: 'fold' }),
    manTumbling: master({ face: 'shock', pose: 'fall' }).at(-62, -10),
    manReady: master({ face: 'sly', pose: 'sneak' }),
    man2: master({ face: 'wink', pose: 'kick' }),
  }),
  ...states({
    panda: group(animal('panda', 175, { pose: 'sit', face: 'hot' }), draw('🥤', 70).at(44, -62)),
    pandaDrenched: group(animal('panda', 175, { pose: 'sit', face: 'yum' }), draw('🥤', 70).at(44, -62)),
  }),
  bottle: melt(
    fill('M-12 -84H12V-54Q36 -30 36 -4V74Q36 86 24 86H-24Q-36 86 -36 74V-4Q-36 -30 -12 -54Z', 'orange'),
    rect(72, 44, 'white').at(0, -28),
    word('汽水', 28).at(0, -28),
    stroke('M-20 -6Q-20 -24 -8 -36', 6, 'lemon'),
  )
    .ink()
    .pad(6, 0),
  cover: melt(rect(36, 18, 'red', 5), stroke('M-9 -2V6M0 -2V6M9 -2V6', 3, 'crimson')),
  fizz: foam(90),
  hammer: hammer(125),
  lipstick: draw('💄', 115),
  pliers: group(plierHalf, plierHalf.flip(), oval(14, 14, 'stone').at(0, 10)),
  /** "I have no use for that!" */
  scoffing: bubble('用不着这个！', 'right'),
  /** "Oops, I kicked the air!" */
  nothingThere: bubble('哎呀，踢空了！', 'right'),
  /** "Pat me, and I kick!" */
  ready: bubble('拍我就开踢！', 'right'),
};
