import {
  bubble,
  bush,
  type Colour,
  card,
  carFromAbove,
  type Face,
  frame,
  group,
  line,
  oval,
  person,
  rect,
  states,
  tree,
  word,
} from '#draw';

const eye = group(oval(19, 19, 'white').ink(), oval(9, 9, 'ink').plain().at(0, 3));
/** A car that heads right, with eyes on its bonnet. */
const car = (colour: Colour, length = 104) =>
  group(carFromAbove(length, { colour }).ink(), ...[-11, 11].map((x) => eye.at(x, 0.37 * length))).turn(90);
const arrow = (x: number) =>
  group(
    line(
      [
        [-22, 0],
        [22, 0],
      ],
      7,
      'white',
    ),
    line(
      [
        [6, 14],
        [22, 0],
        [6, -14],
      ],
      7,
      'white',
    ),
  )
    .plain()
    .at(x, 0);
const officer = (face: Face, pose: 'shrug' | 'coverEars' | 'salute') => person('police', 300, { face, pose });

export const pictures = {
  /** Two one-way roads that cross at the origin, and a car park. */
  bg: card(
    frame(
      510,
      820,
      rect(510, 820, 'meadow').plain(),
      group(
        ...[31, 168.7].map((angle) => rect(800, 116, 'smoke').turn(angle)),
        ...[31, 168.7].map((angle) => rect(800, 98, 'roadDeep').turn(angle)),
      )
        .plain()
        .at(0, 40),
      group(arrow(125), arrow(215)).turn(31).at(0, 40),
      group(arrow(115), arrow(205)).turn(168.7).at(0, 40),
      rect(330, 175, 'road', 16).plain().at(65, 305),
      ...[-10, 100].map((x) => rect(5, 140, 'white').plain().at(x, 305)),
      word('P', 64, { colour: 'white', weight: 1 }).at(-55, 305),
      tree(190).at(165, -270),
      bush(110).at(-180, 320),
    ),
  ),
  car_1: car('green'),
  car_2: car('purple'),
  car_3: car('yellow').pad(12),
  car_4: car('red', 150),
  car_5: car('silver', 120),
  car_6: car('blue'),
  car_7: car('pink'),
  ...states({
    officer: officer('worry', 'shrug'),
    officerDeafened: officer('strain', 'coverEars'),
    officerGlad: officer('happy', 'salute'),
  }),
  honking: word('嘀嘀——！', 50, { colour: 'yellow', rim: 'ink' }),
  lesson: bubble('不许逆行！', 'left'),
};
