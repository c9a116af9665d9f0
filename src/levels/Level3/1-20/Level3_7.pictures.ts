import {
  type Art,
  animal,
  bubble,
  type Colour,
  card,
  carFromAbove,
  column,
  draw,
  group,
  melt,
  numbered,
  rect,
  ring,
  states,
  steps,
  stroke,
  word,
  zzz,
} from '#draw';

const lettering = (text: string) =>
  column(
    [...text].map((character) => word(character, 46, { colour: 'white' })),
    4,
  ).centre();
const bay = (colour: Colour, ...content: readonly Art[]) =>
  melt(rect(150, 270, colour, 6), ring(146, 266, 7, 'white', 6), ...content);

/** A strip of barrier tape with a loose corner. */
const tape = melt(
  rect(150, 30, 'yellow', 4),
  ...steps(-54, 60, 36).map((x) => stroke(`M${x - 8} 13L${x + 8} -13`, 12, 'coal')),
  rect(20, 30, 'white', 6).at(74, 3).turn(-4),
);

const car = carFromAbove(225, { colour: 'orange' }).turn(-90);

export const pictures = {
  asphalt: card(
    melt(
      rect(510, 820, '#B9D6C0'),
      rect(510, 770, '#CBD3DC').at(0, -25),
      rect(510, 12, 'white').at(0, -252),
      ...steps(-210, 256, 140).map((x) => rect(70, 8, 'white', 4).at(x, 320)),
      ...[-253, -127, 0, 127, 253].map((x) => rect(7, 150, 'white', 3).at(x, -330)),
      // A free space, with lettering that is still wet.
      rect(112, 146, '#AEB9C6', 4).at(64, -316),
      word('P', 84, { colour: 'white' }).at(64, -298),
      stroke('M-17 6V34M-9 6V22', 8, 'white').at(64, -316),
    ),
  ),
  item1: bay('#F2A9A0', lettering('消防通道')),
  item2: bay('#9CC4EE', lettering('公交专用')),
  item3: bay('#AEB9C6', word('P', 110, { colour: 'white' })),
  /** The other cars, fast asleep. */
  ...numbered(
    'parked',
    (['teal', 'purple', 'rose'] as const).map((colour) => group(carFromAbove(158, { colour }), zzz(44).at(26, 56))),
  ),
  /** "First come, first parked!" */
  firstCome: bubble('嘘，先到先停！', 'middle'),
  line1: tape.turn(-38),
  line2: tape.turn(-38),
  ...states({
    car: car.ink(),
    /** With stripes of white paint across it. */
    carStriped: group(
      car.ink(),
      ...steps(-84, 90, 42).map((x) => stroke(`M${x} -46Q${x + 12} 0 ${x - 4} 46`, 15, 'white').plain()),
    ),
  }),
  /** The painter's, in the free space between the other cars. */
  bucket: draw('🪣', 40),
  /** "The paint was wet! Now I'm a zebra!" */
  wetPaint: bubble('油漆没干，我成斑马了！', 'middle'),
  /** "I can't park here!" */
  refusal: bubble('这儿不让停呀', 'middle'),
  /** "Don't push, I can drive! Just point out a space." */
  request: bubble('别推，我会开！\n指个车位就行', 'middle'),
  /** Who was in the little car. */
  ...states({
    driver: animal('elephant', 290, { face: 'happy' }),
    driverStartled: animal('elephant', 290, { face: 'shock' }),
  }),
  chauffeur: animal('mouse', 120, { pose: 'sit', face: 'happy' }),
  /** The mouse: "Five stars, please!" */
  fiveStars: bubble('给个五星好评！', 'left'),
  /** "What a squeeze that was!" */
  thanks: bubble('可把我挤坏了！', 'left'),
};
