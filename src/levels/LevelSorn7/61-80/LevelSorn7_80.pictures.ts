import {
  bigFace,
  bubble,
  bust,
  car,
  card,
  draw,
  type Face,
  group,
  type Pose,
  person,
  place,
  rect,
  states,
} from '#draw';

const rider = (face: Face, pose: Pose) => person('man', 320, { face, pose, clothes: 'suit', colour: 'navy' });
const friend = (face: Face, pose: Pose) => person('lady', 300, { face, pose });
const bus = draw('🚌', 300);

export const pictures = {
  street: card(place('street', 2556, 820, { ground: 0.56 })),
  ...states({
    boy: rider('smug', 'hips'),
    riderWaving: rider('happy', 'wave'),
    riderAshamed: rider('shock', 'cheeks'),
  }),
  ...states({ girl: friend('wow', 'carry'), friendLaughing: friend('happy', 'coverMouth') }),
  car1: car(190, { colour: 'rose' }),
  car2: draw('🏎️', 200),
  car3: draw('🛵', 125),
  /** The bus, with its driver and passengers at the windows. */
  car4: group(
    bus,
    bust('auntie', 50, { face: 'happy', hat: 'cap' }).ink().at(-87, 28),
    ...(['grandpa', 'girl', 'dog'] as const).map((who, i) =>
      bigFace(who, 34, { face: 'happy' })
        .ink()
        .at(56 * i - 22, 34),
    ),
  ),
  stop: group(rect(14, 150, 'stone').ink().at(-50, -60), draw('🚏', 130).ink()),
  boast: bubble('专职司机！\n天天接送我', 'left'),
  nobody: bubble('没有司机呀', 'left'),
  honk: bubble('嘀嘀！', 'left', 'lemon'),
  mine: bubble('师傅早！', 'left'),
  /** The driver: "Son, are you wearing your long johns?" */
  mum: bubble('儿子！穿秋裤没？', 'left', 'lemon'),
};
