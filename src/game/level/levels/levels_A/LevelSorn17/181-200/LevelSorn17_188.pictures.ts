import {
  animal,
  bubble,
  button,
  type Colour,
  card,
  carFromAbove,
  draw,
  type Face,
  frame,
  group,
  place,
  poly,
  rect,
  states,
  word,
} from '#draw';

const parked = (colour: Colour) => carFromAbove(120, { colour });
const asphalt = '#BDB8CA';

/** The motorbike, and the cat that has made it its bed. */
const motorbike = (face: Face) => group(draw('🏍️', 112).ink(), animal('cat', 52, { pose: 'lie', face }).at(8, 40));

export const pictures = {
  /** Two rows of four bays. The second of the lower row is the way in. */
  icon: card(
    frame(
      510,
      610,
      place('carPark', 510, 610),
      rect(510, 580, asphalt).plain(),
      ...[-240, -120, 0, 120, 240].flatMap((x) => [-215, 215].map((y) => rect(6, 140, 'white', 3).plain().at(x, y))),
      word('P', 70, { colour: 'white' }).at(60, 205),
      rect(114, 160, 'sandDeep').plain().at(-60, -225),
      word('入口\n禁停', 36).at(-60, -225),
    ),
  ),
  car: carFromAbove(120, { colour: 'red' }).turn(90),
  blueCar: parked('blue'),
  greenCar: parked('green'),
  whiteCar: parked('white'),
  ...states({ moto: motorbike('sleep'), motoWoken: motorbike('shock') }),
  bt: button(104, 104, 'amber'),
  arrow: poly(
    [
      [-22, -12],
      [22, -12],
      [0, 16],
    ],
    'ink',
    6,
  ).plain(),
  forward: word('前进', 28),
  backward: word('后退', 28),
  leftward: word('左转', 28),
  rightward: word('右转', 28),
  /** "Hold the buttons to drive." */
  advice: bubble('按住下面的按钮开', 'middle'),
  /** "Meow! That was my bed!" */
  complaint: bubble('喵！我的床位！', 'middle'),
};
