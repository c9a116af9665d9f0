/*
 * Builds the artwork of the birthday cake puzzle: the restaurant, the child's moods, the cake and
 * what sticks in it, number badges and speech bubbles. Candles and wafers share one striped stick,
 * topped by a flame, smoke or a carrot tip. The scene finds the pictures by their keys.
 */
import {
  type Art,
  badge,
  bubble,
  type Colour,
  card,
  type Face,
  fill,
  flame,
  group,
  melt,
  oval,
  person,
  place,
  plate,
  rect,
  states,
  stroke,
} from '#draw';

const child = (face: Face) => person('rabbit', 390, { face, clothes: 'jumper', colour: 'purple', pose: 'back' });
const stick = (colour: Colour) =>
  melt(rect(24, 96, colour, 6), stroke('M-8 -22L8 -32M-8 6L8 -4M-8 34L8 24', 5, 'white')).ink();
/**
 * In a path y grows downwards, in `at` upwards. The wick runs from -48, the top edge of the
 * 96-high stick, to -62; the smoke starts just above, at -66.
 */
const wick = stroke('M0 -48V-62', 4, 'ink').plain();
const candle = (colour: Colour, top: Art) => group(wick, stick(colour), top);
const blown = (colour: Colour) => candle(colour, stroke('M0 -66Q-7 -73 0 -79T1 -90', 6, 'smoke').plain());
const burning = (colour: Colour) => candle(colour, flame(52).centre().at(0, 82));
/** The tip of a carrot, as bright and pointed as a flame. */
const carrot = group(
  fill('M0 -29Q22 -4 17 14Q0 26 -17 14Q-22 -4 0 -29Z', 'orange').ink(),
  stroke('M-12 -2H-3M13 8H3', 4, 'amber').plain(),
  fill('M-16 15L-6 17L0 13L6 17L16 15L8 25H-8Z', 'green').plain(),
);

/**
 * The cake's seven drips of icing share their x, 60 apart, with the seven things the scene sticks
 * in it.
 */
export const pictures = {
  restaurant: card(place('restaurant', 510, 590, { ground: 0.35, colouring: 'pink' })),
  ...states({
    child: child('smile'),
    childPouting: child('pout'),
    childMunching: child('yum'),
    childToothy: child('happy'),
  }),
  cake: group(
    plate(480, 70).at(0, -62),
    melt(
      rect(430, 130, 'sand', 22),
      rect(430, 16, 'rose').at(0, -28),
      rect(436, 46, 'white', 22).at(0, 46),
      ...[-180, -120, -60, 0, 60, 120, 180].map((x) => oval(62, 50, 'white').at(x, 24)),
    ).ink(),
  ),
  ...states({
    blueCandle: burning('blue'),
    greenCandle: burning('green'),
    blownCandle: blown('blue'),
    blownGreenCandle: blown('green'),
    wafer: group(stick('wood'), carrot.at(0, 74)),
  }),
  count_1: badge(44, 1),
  count_2: badge(44, 2),
  count_3: badge(44, 3),
  count_4: badge(44, 4),
  count_5: badge(44, 5),
  older: bubble('我哪有那么老！', 'left'),
  younger: bubble('我才没那么小！', 'left'),
  /** "Biscuit front teeth, smart, eh?" */
  teeth: bubble('饼干门牙，帅吧？', 'right'),
};
