import {
  animal,
  bubble,
  button,
  type Colour,
  card,
  carFromAbove,
  type Face,
  frame,
  group,
  melt,
  oval,
  place,
  poly,
  rect,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

const parked = (colour: Colour) => carFromAbove(120, { colour });
const asphalt = '#BDB8CA';

/** A motorbike from above, with its front up. */
const bike = melt(
  ...[-46, 46].map((y) => rect(16, 38, 'coal', 8).at(0, y)),
  stroke('M-38 -16L-24 -28H24L38 -16', 7, 'silver'),
  ...[-36, 36].map((x) => rect(10, 20, 'coal', 5).at(x, 14)),
  rect(26, 22, 'purple', 8).at(0, 38),
  oval(16, 10, 'lemon').at(0, 42),
  oval(42, 56, 'purple').at(0, 6),
  oval(12, 22, 'lilac').at(-8, 12),
  rect(30, 46, 'stone', 14).at(0, -28),
).ink();
const cat = (face: Face) => animal('cat', 54, { pose: 'lie', face });
/** The motorbike, and the cat that has made it its bed. */
const motorbike = (face: Face) => group(bike, cat(face).at(4, -20));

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
  car: carFromAbove(112, { colour: 'red' }).turn(90),
  blueCar: parked('blue'),
  greenCar: parked('green'),
  whiteCar: parked('white'),
  ...states({ moto: group(motorbike('sleep'), zzz(40).at(38, 34)), motoWoken: motorbike('shock'), motoEmpty: bike }),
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
  meow: bubble('喵！有猫在睡觉！', 'top'),
  /** "Meow! Not onto the car, beside it!" */
  elsewhere: bubble('喵！别压车，放旁边！', 'top'),
  /** "My tail is still outside!" */
  tailOut: bubble('尾巴还在外面！', 'top'),
  /** "Beep! I was first!" */
  honk: bubble('滴滴！我先来', 'top'),
  /** "Keep the engine running, I'm asleep!" The bonnet is warm. */
  keepRunning: bubble('别熄火，我睡会儿！', 'top'),
};
