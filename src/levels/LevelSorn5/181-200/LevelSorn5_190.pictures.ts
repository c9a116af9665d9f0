import {
  animal,
  bubble,
  bust,
  car,
  cardShade,
  draw,
  type Face,
  fill,
  group,
  moon,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const CAR = 400;
const hotCar = (face: Face) =>
  group(
    car(CAR, { colour: 'red', only: 'back' }),
    bust('santa', 80, { face }).pin('bottom', [46, -22]).ink(),
    car(CAR, { colour: 'red', only: 'front' }),
  );

export const pictures = {
  /** A road through the desert. */
  desert: placeCard(
    'desert',
    { ground: 0.62 },
    rect(510, 350, 'road').at(0, -235).plain(),
    ...[-200, -70, 60, 190].map((x) => rect(70, 10, 'white', 5).at(x, -165).plain()),
  ),
  night: cardShade('night', 0.6),
  moon: moon(130, 'happy'),
  ...states({ sun: sun(190, 'smug'), sunGloating: sun(190, 'happy') }),
  car1: car(230, { colour: 'blue' }),
  car2: car(230, { colour: 'green' }),
  ...states({ car3: hotCar('hot'), carBlownAt: hotCar('dizzy'), carRelieved: hotCar('happy') }),
  carEmpty: car(CAR, { colour: 'red' }),
  /** The car in tears, for it is still in the jam. Its face takes the place of the door handle. */
  carAbandoned: withFace(group(car(CAR, { colour: 'red' }), rect(34, 14, 'red').plain().at(-4, -24)), 'cry', {
    width: 110,
    at: [-30, -30],
  }),
  /** The car: "And what about me?" */
  andMe: bubble('那我怎么办？', 'middle'),
  /** Father Christmas, drawn by a reindeer. */
  sledge: group(
    stroke('M-90 -10Q-40 14 40 10', 6, 'bark'),
    animal('deer', 190, { face: 'happy', pose: 'walk' }).at(-130, 10),
    bust('santa', 84, { face: 'happy' }).pin('bottom', [110, 2]).ink(),
    draw('🛷', 190).at(110, -40),
  ),
  /** The pane of the driver's window. */
  windowSpr: fill('M-46 -48H-30C18 -48 38 -28 48 44H-46Z', 'ice').fade(0.5).plain(),
  ...states({
    iceCream: draw('🍦', 96),
    iceCreamMelted: group(
      oval(104, 18, 'lemon').at(0, -44),
      fill('M-18 -14H18L0 44Z', 'tan'),
      fill('M-24 -14Q0 -32 24 -14Q28 14 18 14Q14 -2 6 0Q4 26 -4 24Q-6 0 -13 2Q-24 6 -24 -14Z', 'lemon'),
    ),
  }),
  /** "It melts faster than me!" */
  meltsFaster: bubble('它化得比我还快！', 'right'),
  /** "I'm melting!" */
  bubble: bubble('热化了！', 'right'),
  /** "Even the wind is hot!" */
  hotWind: bubble('吹进来的风更热！', 'right'),
};
