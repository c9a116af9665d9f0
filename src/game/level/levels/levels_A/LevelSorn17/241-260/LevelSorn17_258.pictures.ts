import {
  type Art,
  bubble,
  type Colour,
  card,
  draw,
  type Face,
  frame,
  group,
  oval,
  person,
  place,
  rect,
  ring,
  states,
  stroke,
  table,
  word,
} from '#draw';

/** A mug with a sign on its side, and whatever rises out of it. */
const mug = (colour: Colour, sign: Art, ...above: readonly Art[]) =>
  group(
    ...above,
    ring(74, 78, 16, colour).at(56, -8),
    rect(112, 120, colour, 18),
    rect(112, 22, 'white', 10).at(0, 52),
    sign.at(0, -10),
  );
/** The mug of warm water: just right. */
const warm = mug('pink', draw('❤️', 56));
/** One wisp of steam. */
const steam = stroke('M0 0q-12 -14 0 -26t0 -26', 8, 'silver').at(0, 66);
/** One ice cube. */
const ice = draw('🧊', 52);
/** The baby, with its bare soles towards us and its very first hair. */
const baby = (face: Face) =>
  group(
    person('baby', 330, { pose: 'sit', face, clothes: 'pyjamas', colour: 'yellow', second: 'yellow' }),
    stroke('M-4 -108Q-24 -134 2 -140Q22 -140 12 -124', 9, 'brownHair'),
    ...[-1, 1].flatMap((side) => [
      oval(56, 62, 'skin').at(side * 44, -138),
      oval(30, 26, 'blush').at(side * 44, -146),
      ...[-20, -7, 7, 20].map((x) => oval(14, 16, 'skinShade').at(side * 44 + x, 20 - x * x * 0.03 - 134)),
    ]),
  );
/** The sofa that the baby sits on. */
const sofa = group(
  rect(380, 210, 'teal', 50).at(0, 50),
  rect(300, 90, '#2AA583', 24).at(0, -60),
  ...[-1, 1].map((side) => rect(80, 150, '#2AA583', 34).at(side * 180, -40)),
);

export const pictures = {
  ...states({
    man1: baby('cry'),
    man2: group(
      baby('happy').ink(),
      warm.scale(0.7).at(0, -92),
      ...[-1, 1].map((side) => stroke(`M${side * 38} 62Q${side * 74} 82 ${side * 42} 96`, 24, 'yellow')),
      ...[-1, 1].map((side) => oval(30, 30, 'skin').at(side * 38, -98)),
    ),
  }),
  ...states({
    /** The mug marked "hot". */
    water1: mug('red', word('烫', 50, { colour: 'white' }), steam.at(-28, 0), steam, steam.at(28, 0)),
    water3: warm,
  }),
  /** The mug marked "ice". */
  water2: mug('blue', word('冰', 50, { colour: 'white' }), ice.turn(-12).at(-22, 72), ice.turn(14).at(24, 76)),
  room: card(
    frame(510, 700, place('room', 510, 700, 0.5), sofa.ink().at(0, 110), table(470, 160, 'tan').ink().at(0, -260)),
  ),
  ...states({ babyScalded: baby('hot'), babyChilled: baby('strain') }),
  tooHot: bubble('太热了', 'right'),
  tooCold: bubble('太冷了', 'left'),
};
