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
  zzz,
} from '#draw';

const parked = (colour: Colour) => carFromAbove(120, { colour });
const asphalt = '#BDB8CA';

const bike = draw('🏍️', 116).ink();
const cat = (face: Face) => animal('cat', 62, { pose: 'lie', face });
/** The motorbike, and the cat that has made it its bed. */
const motorbike = (face: Face) => group(bike, cat(face).at(8, 46));

export const pictures = {
  /** Two rows of four bays. The third of the lower row is the way in. */
  icon: card(
    frame(
      510,
      610,
      place('carPark', 510, 610),
      rect(510, 580, asphalt).plain(),
      ...[-240, -120, 0, 120, 240].flatMap((x) => [-215, 215].map((y) => rect(6, 140, 'white', 3).plain().at(x, y))),
      word('P', 70, { colour: 'white' }).at(60, 205),
      rect(114, 160, 'sandDeep').plain().at(60, -225),
      word('入口\n禁停', 36).at(60, -225),
    ),
  ),
  car: carFromAbove(120, { colour: 'red' }).turn(90),
  blueCar: parked('blue'),
  greenCar: parked('green'),
  whiteCar: parked('white'),
  ...states({ moto: group(motorbike('sleep'), zzz(44).at(46, 78)), motoWoken: motorbike('shock'), motoEmpty: bike }),
  ...states({ catLeaping: cat('shock'), catPurring: cat('calm') }),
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
  /** "Meow! I'm asleep here!" */
  meow: bubble('喵！有猫在睡觉！', 'middle'),
  /** "The bonnet is warmer!" */
  warmer: bubble('还是车盖暖和～', 'right'),
};
