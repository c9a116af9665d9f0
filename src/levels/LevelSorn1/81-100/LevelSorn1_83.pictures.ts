import { brickWall, bubble, draw, flower, group, melt, oval, person, placeCard, rect, states, stroke } from '#draw';

const HOSE = 'leaf';

/** A tap on the wall, with its mouth downwards. */
const tap = group(
  melt(rect(58, 58, 'stone', 14), rect(38, 70, 'silver', 6).at(0, -26), rect(50, 16, 'silver', 5).at(0, -58)).ink(),
  melt(rect(14, 34, 'stone').at(0, 36), rect(104, 24, 'red', 12).at(0, 56)).ink(),
  oval(18, 18, 'white').plain().at(0, 2),
);
/** The other end of the hose, at the flower's foot. */
const nozzle = group(
  stroke('M84 108Q92 26 58 12', 18, HOSE).ink(),
  melt(rect(40, 30, 'blue', 8))
    .ink()
    .turn(26)
    .at(48, -8),
);

export const pictures = {
  /** The hose leaves the card at its lower edge, and comes back with its end. */
  room: placeCard('garden', { ground: 0.2 }, brickWall(506, 610).at(0, 59)),
  socket: tap,
  /** A garden gnome. */
  ...states({
    phone: person('dwarf', 270, { pose: 'hips', face: 'whistle' }),
    gnomeGrown: person('dwarf', 270, { pose: 'hips', face: 'wow' }),
  }),
  /** "I've grown too!" */
  taller: bubble('我也长高了！', 'middle'),
  /** "Who's prodding my back?" */
  knocked: bubble('谁在后面戳我？', 'middle'),
  /** "I'm the end where the water comes out!" */
  otherEnd: bubble('我是出水的那头！', 'right'),
  /** The end of the hose, with its coupling. */
  line: group(
    stroke('M0 -40V156', 18, HOSE).ink(),
    melt(rect(56, 74, 'blue', 10), rect(70, 20, 'cyan', 8).at(0, -26))
      .ink()
      .at(0, 66),
  ),
  ...states({
    lamp: group(flower(270, 'rose', { mood: 'wilts' }), nozzle),
    lampOn: group(
      oval(150, 34, 'cyan').plain().fade(0.5).at(-10, -14),
      flower(290, 'rose', { mood: 'beams' }).at(32, 0),
      nozzle,
      draw('💦', 76).at(2, 30),
    ),
  }),
};
