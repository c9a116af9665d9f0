import {
  animal,
  bulb,
  cardShade,
  chair,
  draw,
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
/** Two friends on the sofa, each with a story book. */
const couple = (face: Face) => {
  const beside = (who: Who, x: number, book: '📕' | '📗') => {
    const reader = person(who, 270, { pose: 'seated', face, clothes: 'jumper', colour: x < 0 ? 'teal' : 'amber' }).pin(
      'seat',
      [x, seat.spot('seat')[1]],
    );
    return group(reader, draw(book, 74).at(x, reader.spot('chest')[1] - 22));
  };
  return group(seat, beside('dog', -146, '📕'), beside('sheep', 146, '📗'));
};
/** A firefly: at rest it looks like any other beetle. */
const firefly = (face: Face) => animal('bee', 124, { face, colour: 'lime', second: 'lime' });

export const pictures = {
  customIcon: row(
    [person('dog', 300), person('sheep', 300), animal('bee', 260, { colour: 'lime', second: 'lime' })],
    40,
  ),
  bg: placeCard('livingRoom', { ground: 0.5 }, chair(200).at(165, -270)),
  deadBulb: group(rect(6, 60, 'coal').at(0, 76), bulb(110).turn(180)),
  darkness: cardShade('night', 0.5),
  ...states({ couple: couple('puzzled'), coupleReading: couple('happy') }),
  ...states({ boy1: firefly('shy'), boy2: firefly('happy') }),
  /** Its tail, aglow. */
  light: group(glow(360), bulb(84, { on: true }).turn(110)),
};
