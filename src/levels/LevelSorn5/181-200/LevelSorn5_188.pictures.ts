import {
  type Art,
  animal,
  bubble,
  bush,
  bust,
  car,
  draw,
  type Face,
  group,
  melt,
  type PersonOptions,
  person,
  phone,
  placeCard,
  rect,
  states,
  stroke,
  type Who,
  window,
  word,
} from '#draw';

/** Dad's car, 230 long, with its passengers. */
function familyCar(face: Face, luggage: readonly Art[] = [], ...others: readonly Who[]) {
  const rider = (who: Who, x: number) => bust(who, 84, { face }).pin('bottom', [x, -33]).ink();
  return group(
    ...luggage,
    ...others.map((who) => rider(who, -58)),
    rider('dad', 22),
    car(230, { open: true, colour: 'yellow', only: 'front' }),
  );
}
const driver = (options: PersonOptions) =>
  person('man', 260, { ...options, clothes: 'suit', colour: 'pink', second: 'white', hold: phone(62) });
const shopWindow = window(150, 130, group(animal('cat', 110, { pose: 'sit', face: 'happy' }).at(0, -22)));

export const pictures = {
  street: placeCard(
    'street',
    { ground: 0.46 },
    // The pavement, on which people wait for their cars.
    group(rect(506, 158, 'sand').at(0, -135), rect(506, 14, 'stone').at(0, -221)).plain(),
    // The shop front on the left.
    group(
      rect(196, 270, 'wallPink', 8),
      ...[-84, -28, 28, 84].map((x, i) => rect(56, 46, i % 2 === 0 ? 'rose' : 'white', 8).at(x, 118)),
    ).at(-148, 75),
  ),
  ...states({
    window1: group(
      shopWindow,
      rect(124, 102, '#B7A68C', 10).plain().fade(0.94),
      word('擦我', 40, { colour: 'white' }).plain().at(0, 6),
      stroke('M-26 26Q0 40 26 26', 5, 'white').plain(),
    ),
    window2: shopWindow,
    window3: window(150, 130),
  }),
  /** The driver of the other car takes pictures of himself, and then misses his car. */
  ...states({
    man: driver({ face: 'kiss', extra: ['sunglasses'], reach: { right: [96, 62] } }),
    driverAstonished: driver({ face: 'shock', reach: { right: [96, 62] } }),
  }),
  /** "Only one more picture!" */
  bubble: bubble('再自拍一张就走'),
  /** "Don't park here, take it further off!" */
  notHere: bubble('别停这儿，挪远点！'),
  /** "What's the hurry? My hair isn't right yet!" */
  noHurry: bubble('急啥，发型还没拍好！'),
  /** "I'm not in the way, that car is!" */
  catSays: bubble('堵路的可不是我！', 'left'),
  girl: group(draw('🧳', 100).at(-62, -84), person('mum', 270, { pose: 'wave' })),
  /** "My case is heavy, come over here!" */
  tired: bubble('箱子沉，你开过来！', 'right'),
  /** Its middle lies to the right of the large half, by which it is pulled. */
  grass: melt(bush(84).at(92, -20), bush(156)),
  ...states({ car1: familyCar('worry'), carTogether: familyCar('happy', [draw('🧳', 84).at(-112, 24)], 'mum') }),
  car2: car(250, { colour: 'purple' }),
  /** "Beep! I can't get through." */
  honk: bubble('滴滴！过不去呀'),
  /** "Most of the bush is still in the way!" */
  honkHalf: bubble('草丛还有\n一大半挡着！'),
  stolenCar: car(250, { colour: 'purple', content: bust('cat', 66, { face: 'smug', extra: ['sunglasses'] }) }),
  /** "My car!" */
  myCar: bubble('我的车！！'),
};
