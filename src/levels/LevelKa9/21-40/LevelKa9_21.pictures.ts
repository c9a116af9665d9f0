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

const queue = (bear: Face, rabbit: Face, pig: Face) =>
  frame(
    510,
    280,
    inCar('bear', 160, { paint: 'blue', face: bear }).at(-166, 0),
    inCar('rabbit', 160, { paint: 'yellow', face: rabbit }),
    inCar('pig', 160, { paint: 'green', face: pig }).at(166, 0),
  );

export const pictures = {
  bg: placeCard(
    'street',
    { ground: 0.58, colouring: 'evening' },
    rect(520, 370, 'road').plain().at(0, -105),
    stroke('M-255 0H255', 6, 'white', { dash: [40, 30] })
      .plain()
      .at(0, -10),
    rect(520, 130, 'meadow').plain().at(0, -348),
    rect(520, 14, 'smoke').plain().at(0, -283),
    ...[-235, -75, 85, 240].map((x) => bush(105, { leaves: '#8ACB8A' }).at(x, -365)),
  ),
  signFar: signpost(250, 250, word('烛光晚餐\n还有50公里', 32)),
  signHere: signpost(250, 250, word('浪漫\n还有0公里', 32, { colour: 'crimson' })),
  queue: queue('sleep', 'yawn', 'bored'),
  queueMoved: queue('love', 'cry', 'kiss'),
  car_role: couple('bored', 'worry'),
  coupleCross: couple('furious', 'strain'),
  coupleInLove: couple('love', 'shy'),
  honk: bubble('嘀嘀嘀！', 'left', 'lemon'),
  hearts: hearts(120),
  flower_1: draw('🌷', 105).pad(10),
  flower_2: draw('🌹', 105).pad(10),
  flower_3: draw('🌻', 105).pad(10),
};
