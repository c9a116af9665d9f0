import {
  animal,
  bubble,
  type Colour,
  card,
  draw,
  fill,
  group,
  melt,
  oval,
  place,
  poly,
  rect,
  ring,
  states,
  word,
} from '#draw';

/** An iron weight with a ring to lift it by. */
const ironWeight = (kilograms: number, colour: Colour) =>
  melt(
    ring(46, 46, 11, colour).at(0, 62),
    fill('M-36 -44H36L48 52H-48Z', colour, 12),
    word(String(kilograms), 62, { colour: 'white' }).at(0, 12),
    word('kg', 28, { colour: 'white' }).at(0, -32),
  );

const pan = (x: number) =>
  melt(rect(16, 56, 'silver').at(0, 24), fill('M-112 -68H112Q104 -44 70 -44H-70Q-104 -44 -112 -68Z', 'gold', 4)).at(
    x,
    0,
  );

const snacker = animal('pig', 205, { pose: 'sit', face: 'yum' }).flip();

export const pictures = {
  farm: card(place('farm', 510, 590, { ground: 0.4, colouring: 'autumn' })),
  /** The foot of the balance, with its needle on the mark. */
  balance: group(
    melt(fill('M-30 -60H30L70 40H-70Z', 'blue', 14), rect(230, 24, 'navy', 10).at(0, -46)).ink(),
    melt(
      oval(64, 64, 'white'),
      rect(4, 12, 'ink').at(0, 24),
      poly(
        [
          [-6, -18],
          [6, -18],
          [0, 16],
        ],
        'red',
      ),
    ).at(0, 6),
  ),
  stick: melt(pan(-128), pan(128), rect(280, 18, 'silver', 9), oval(30, 30, 'red')),
  ...states({
    pig: animal('pig', 205, { pose: 'sit' }).flip(),
    pigSly: animal('pig', 205, { pose: 'sit', face: 'sly' }).flip(),
    pigShocked: animal('pig', 205, { pose: 'sit', face: 'shock' }).flip(),
    pigProud: animal('pig', 205, { pose: 'sit', face: 'happy' }).flip(),
    pigSnacking: group(
      snacker,
      draw('🍔', 84)
        .ink()
        .at(...snacker.spot('mouth')),
    ),
  }),
  weights1: ironWeight(8, 'stone'),
  weights2: ironWeight(7, 'stone').scale(0.96),
  /** "So my lunch was for nothing?" */
  tooLight: bubble('那我的饭不是白吃了？', 'left'),
  /** "I haven't eaten that much!" */
  tooHeavy: bubble('我可没吃那么多！', 'left'),
  /** "7 + 8 = 15: what I eat after weighing doesn't count!" */
  sum: bubble('7 + 8 = 15\n称完再吃的不算！', 'left'),
};
