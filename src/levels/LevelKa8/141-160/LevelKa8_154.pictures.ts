import {
  bubble,
  bust,
  card,
  diceCup,
  die,
  draw,
  type Face,
  group,
  line,
  panel,
  place,
  rect,
  row,
  states,
  word,
} from '#draw';

const grandma = (face: Face) => bust('grandma', 150, { face });

export const pictures = {
  bg: card(place('stage', 510, 590, 0.3)),
  tableTop: rect(496, 170, 'teal', 22),
  sweets: group(draw('🍬', 70).at(-190, 10), draw('🍭', 85).at(-125, 0), draw('🍬', 70).turn(60).at(-60, -20)),
  ...states({ grandma: grandma('sly'), grandmaLaughing: grandma('happy'), grandmaAmazed: grandma('wow') }),
  dialect_1: die(95, 1),
  dialect_2: die(95, 2),
  dialect_3: die(95, 3),
  dialect_4: die(95, 4),
  dialect_5: die(95, 5),
  dialect_6: die(95, 6),
  hat: diceCup(185),
  cord: line(
    [
      [0, 0],
      [0, 420],
    ],
    6,
    'red',
  ).plain(),
  allFaces: group(
    panel(480, 100),
    row([...([1, 2, 3, 4, 5, 6] as const).map((face) => die(50, face)), word('= 21', 42)], 4).centre(),
  ),
  mine: bubble('糖归奶奶喽！', 'left'),
  yours: bubble('糖都给你！', 'left'),
};
