import {
  animal,
  bulb,
  cardShade,
  chair,
  draw,
  type Face,
  glow,
  group,
  hearts,
  oval,
  person,
  placeCard,
  rect,
  row,
  sofa,
  states,
  stroke,
  type Who,
  withFace,
} from '#draw';

const seat = sofa(420, { colour: 'rose' });
/** Two friends on the sofa, each with a story book, and `apart` units from the middle. */
const couple = (face: Face, apart: number, shades: boolean) => {
  const beside = (who: Who, side: -1 | 1, book: '📕' | '📗') => {
    const reader = person(who, 270, {
      pose: 'seated',
      face,
      look: side < 0 ? 'right' : 'left',
      clothes: 'jumper',
      colour: side < 0 ? 'teal' : 'amber',
    }).pin('seat', [side * apart, seat.spot('seat')[1]]);
    return group(
      reader,
      draw(book, 74).at(side * apart, reader.spot('chest')[1] - 22),
      ...(shades ? [draw('🕶️', 96).at(...reader.spot('eyes'))] : []),
    );
  };
  return group(seat, beside('dog', -1, '📕'), beside('sheep', 1, '📗'));
};

const wing = oval(44, 84, 'skyLow');
const feeler = group(stroke('M0 0Q4 -22 18 -28', 4, 'bark'), oval(11, 11, 'bark').at(19, 29));
/** The place of a firefly's tail, from the middle of the firefly. */
const TAIL = [0, -40] as const;
/** A firefly: at rest it looks like any other beetle. */
const firefly = (face: Face) =>
  group(
    wing.turn(-58).at(-48, -8),
    wing.turn(58).at(48, -8),
    oval(74, 86, 'leaf').at(...TAIL),
    feeler.at(12, 66),
    feeler.flip().at(-12, 66),
    withFace(oval(92, 84, 'lime'), face).at(0, 32),
  );

export const pictures = {
  customIcon: row([person('dog', 300), person('sheep', 300), firefly('happy').scale(1.5)], 40),
  bg: placeCard('livingRoom', { ground: 0.5 }, chair(200).at(165, -270)),
  deadBulb: group(rect(6, 60, 'coal').at(0, 76), bulb(110).turn(180)),
  darkness: cardShade('night', 0.5),
  ...states({ couple: couple('puzzled', 118, false), coupleReading: couple('shy', 142, true) }),
  ...states({ boy1: firefly('shy'), boy2: firefly('happy') }),
  /** Its tail, aglow: a light bulb. */
  light: group(glow(230), bulb(116, { on: true }).turn(180)),
  shine: glow(640, { colour: 'yellow' }),
  heart: hearts(64),
  moths: group(
    ...[
      { x: -150, y: -18, turn: 14 },
      { x: 0, y: 36, turn: 0 },
      { x: 150, y: -18, turn: -14 },
    ].map(({ x, y, turn }) => animal('butterfly', 120, { colour: 'tan', face: 'love' }).turn(turn).ink().at(x, y)),
  ),
};
