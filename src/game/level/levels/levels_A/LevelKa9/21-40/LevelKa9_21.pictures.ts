import {
  bubble,
  bush,
  bust,
  car,
  draw,
  type Face,
  frame,
  hearts,
  inCar,
  placeCard,
  rect,
  signpost,
  stroke,
  word,
} from '#draw';

const couple = (her: Face, him: Face) =>
  frame(
    420,
    380,
    bust('lady', 104, { face: her }).pin('bottom', [-100, -25]).ink(),
    bust('man', 104, { face: him }).pin('bottom', [28, -25]).ink(),
    car(400, { open: true, only: 'front' }).at(0, -10),
  );

export const pictures = {
  bg: placeCard(
    'street',
    { ground: 0.58, colouring: 'evening' },
    signpost(250, 250, word('烛光晚餐\n还有50公里', 32)).at(105, 235),
    rect(520, 370, 'road').plain().at(0, -105),
    stroke('M-255 0H255', 6, 'white', { dash: [40, 30] })
      .plain()
      .at(0, -10),
    inCar('bear', 170, { paint: 'blue', face: 'sleep' }).at(-180, 95),
    inCar('rabbit', 170, { paint: 'yellow', face: 'yawn' }).at(-5, 95),
    inCar('pig', 170, { paint: 'green', face: 'bored' }).at(170, 95),
    rect(520, 130, 'meadow').plain().at(0, -348),
    rect(520, 14, 'smoke').plain().at(0, -283),
    ...[-235, -75, 85, 240].map((x) => bush(105, { leaves: '#8ACB8A' }).at(x, -365)),
  ),
  car_role: couple('bored', 'worry'),
  coupleCross: couple('furious', 'strain'),
  coupleInLove: couple('love', 'shy'),
  honk: bubble('嘀嘀嘀！', 'left', 'lemon'),
  hearts: hearts(120),
  flower_1: draw('🌷', 105).pad(10),
  flower_2: draw('🌹', 105).pad(10),
  flower_3: draw('🌻', 105).pad(10),
};
