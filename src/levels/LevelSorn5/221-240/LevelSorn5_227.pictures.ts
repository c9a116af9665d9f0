import {
  bulb,
  cardShade,
  chair,
  type Extra,
  type Face,
  glow,
  group,
  person,
  placeCard,
  rect,
  row,
  sofa,
  states,
  type Who,
} from '#draw';

const seat = sofa(420, { colour: 'rose' });
const couple = (face: Face, extra: Extra[] = []) => {
  const beside = (who: Who, x: number) =>
    person(who, 300, { pose: 'seated', face, extra }).pin('seat', [x, seat.spot('seat')[1]]);
  return group(seat, beside('man', -118), beside('lady', 118));
};

export const pictures = {
  customIcon: row([person('man', 300), person('lady', 300), person('uncle', 300)], 40),
  bg: placeCard('livingRoom', { ground: 0.5 }, chair(200).at(165, -270)),
  deadBulb: group(rect(6, 60, 'coal').at(0, 76), bulb(110).turn(180)),
  darkness: cardShade('night', 0.5),
  ...states({ couple: couple('smile'), coupleDazzled: couple('strain', ['sunglasses']) }),
  ...states({
    boy1: person('uncle', 256),
    boy2: person('uncle', 256, { pose: 'seated', face: 'happy' }),
  }),
  light: group(glow(420), bulb(110, { on: true })),
};
