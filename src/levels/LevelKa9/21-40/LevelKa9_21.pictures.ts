import {
  balloon,
  bubble,
  bush,
  bust,
  car,
  cardLayer,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  inCar,
  melt,
  oval,
  person,
  placeCard,
  rect,
  signpost,
  steps,
  stroke,
  word,
} from '#draw';

const couple = (her: Face | undefined, him: Face) =>
  frame(
    420,
    380,
    ...(her ? [bust('lady', 104, { face: her }).pin('bottom', [-100, -25]).ink()] : []),
    bust('man', 104, { face: him }).pin('bottom', [28, -25]).ink(),
    car(400, { open: true, only: 'front' }).at(0, -10),
  );

/** Three cars in a queue. The bear's has nobody in it if he has no face. */
const queue = (bear: Face | undefined, rabbit: Face, pig: Face) =>
  frame(
    510,
    280,
    (bear ? inCar('bear', 160, { paint: 'blue', face: bear }) : car(160, { open: true, colour: 'blue' })).at(-166, 0),
    inCar('rabbit', 160, { paint: 'yellow', face: rabbit }),
    inCar('pig', 160, { paint: 'green', face: pig }).at(166, 0),
  );

const rose = group(
  stroke('M0 0V58', 7, 'leaf').ink(),
  fill('M0 54Q10 28 34 32Q28 56 0 54ZM0 62Q-10 38 -32 42Q-26 64 0 62Z', 'leaf').ink(),
  melt(
    oval(56, 50, 'red').at(0, 14),
    stroke('M-6 -16Q8 -24 12 -12Q12 0 -4 0Q-18 -4 -14 -20Q-4 -34 14 -28Q26 -18 20 -4', 4, 'crimson'),
  ).ink(),
);

/** The bear hangs on the balloon by one paw. */
const bear = person('bear', 190, { face: 'shock', pose: 'cheer' }).hovering();
const aloft = group(
  bear.ink(),
  balloon(110, { colour: 'rose', content: draw('❤️', 52) })
    .pin('end', bear.spot('rightHand'))
    .ink(),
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
  ),
  /** The flowers grow in it, so that they pass for scenery. */
  hedge: cardLayer(...steps(-3, 4).map((i) => bush(112, { leaves: '#8ACB8A' }).at(i * 80, i % 2 ? -372 : -365))),
  signFar: signpost(250, 284, word('烛光晚餐\n还有50公里', 32)),
  signFarther: signpost(250, 284, word('烛光晚餐\n还有51公里', 32)),
  signClear: signpost(250, 284, word('道路畅通\n快开车吧！', 32, { colour: 'leaf' })),
  queue: queue('sleep', 'yawn', 'bored'),
  queueMoved: queue(undefined, 'happy', 'happy'),
  car_role: couple('bored', 'worry'),
  coupleCross: couple('furious', 'strain'),
  coupleInLove: couple('love', 'shy'),
  /** He sits alone while the balloon carries her off. */
  coupleApart: couple(undefined, 'shock'),
  balloon: balloon(130, { colour: 'rose', content: draw('❤️', 62) }),
  flyer: person('lady', 250, { face: 'shock', pose: 'cheer' }).hovering(),
  bearAloft: aloft,
  honk: bubble('嘀嘀嘀！', 'left', 'lemon'),
  hearts: hearts(100),
  /** "Let's be stuck a little longer!" */
  stay: bubble('再堵\n会儿～', 'middle'),
  /** The bear: "My car!" */
  myCar: bubble('我的\n车！', 'middle'),
  flower_1: draw('🌷', 90).pad(17),
  flower_2: rose.pad(17),
  flower_3: draw('🌻', 90).pad(17),
};
