import {
  type Art,
  bubble,
  bust,
  car,
  door,
  type Face,
  group,
  inCar,
  person,
  placeCard,
  rect,
  sign,
  states,
  steps,
  type Who,
} from '#draw';

/** The taxi, heading left, perhaps with a passenger. */
const taxi = (driver: Face, ...passengers: readonly Art[]) =>
  group(
    ...passengers,
    inCar('fox', 250, { paint: 'amber', face: driver, hat: 'cap' }).flip(),
    sign('出租车').fit({ width: 96 }).at(20, -40),
  );

/** Somebody who looks out of the window. The room above the head is for a name. */
const atWindow = (who: Who, face: Face) => bust(who, 92, { face }).centre().ink().crop(140, 280, 0, 47);

export const pictures = {
  customIcon: group(bust('woman', 96, { face: 'happy' }).at(-70, 0), bust('man', 96, { face: 'love' }).at(70, 0)),
  /** The street with her house: a door below, a wide window above. */
  bg: placeCard(
    'street',
    { ground: 0.34 },
    group(
      rect(350, 590, 'sand').at(0, 15),
      rect(380, 34, 'crimson', 8).at(0, 315),
      rect(290, 250, 'ice', 10).at(0, 135),
      door(130, 220, { colour: 'teal' }).at(-40, -165),
      rect(74, 84, 'ice', 8).at(100, -130),
    ).at(-95, 40),
  ),
  balcony: group(
    rect(310, 16, 'wood', 6).at(0, 30),
    ...steps(-140, 150, 40).map((x) => rect(12, 60, 'tan').at(x, 0)),
    rect(310, 14, 'wood', 6).at(0, -30),
  ),
  girl1: atWindow('woman', 'smile'),
  /** The same, waving goodbye. */
  girl2: atWindow('woman', 'wink'),
  man1: person('man', 300, { face: 'puzzled', pose: 'think' }),
  man2: atWindow('man', 'happy'),
  manStartled: atWindow('man', 'shock'),
  ...states({
    car: taxi('whistle'),
    carTaken: taxi('happy', bust('man', 84, { face: 'dizzy' }).at(92, 36)),
    carUnpaid: taxi('shock'),
    carDeserted: group(car(250, { colour: 'amber' }).flip(), sign('出租车').fit({ width: 96 }).at(20, -40)),
  }),
  /** "Hey, you haven't paid!" */
  billPresented: bubble('二位，付车钱！', 'middle'),
  /** The driver, who has come up after him. */
  driver: bust('fox', 96, { face: 'smug', hat: 'cap' }).centre(),
  bill: bubble('喂！车钱还没付呢！', 'middle'),
  /** "Come up, but don't climb!" */
  invitation: bubble('上来呀，别爬墙！', 'middle', 'lemon'),
  /** "That was quick!" */
  bubble1: bubble('我到啦！', 'middle'),
  bubble2: bubble('真快呀！', 'middle', 'lemon'),
};
