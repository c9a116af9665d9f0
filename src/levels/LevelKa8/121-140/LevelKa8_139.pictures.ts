import {
  bubble,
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

const eye = group(oval(23, 23, 'white').ink(), oval(11, 11, 'ink').plain().at(0, 3));
/** A car that heads right, with eyes on its bonnet. */
const car = (colour: Colour, length = 124) =>
  group(carFromAbove(length, { colour }).ink(), ...[-13, 13].map((x) => eye.at(x, 0.37 * length))).turn(90);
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
const officer = (face: Face, pose: 'shrug' | 'coverEars' | 'salute') => person('police', 315, { face, pose });

export const pictures = {
  /** Two one-way roads that cross at the origin, and a car park. */
  bg: card(
    frame(
      510,
      820,
      rect(510, 820, 'meadow').plain(),
      group(
        ...[31, 168.7].map((angle) => rect(900, 138, 'smoke').turn(angle)),
        ...[31, 168.7].map((angle) => rect(900, 120, 'roadDeep').turn(angle)),
      )
        .plain()
        .at(-15, 65),
      group(arrow(145), arrow(235)).turn(31).at(-15, 65),
      group(arrow(125), arrow(200)).turn(168.7).at(-15, 65),
      rect(250, 170, 'road', 16).plain().at(105, 315),
      rect(5, 140, 'white').plain().at(100, 315),
      // "P: full"
      rect(8, 60, 'silver').at(-75, 250).ink(),
      rect(84, 92, 'blue', 10).at(-75, 310).ink(),
      word('P', 46, { colour: 'white', weight: 1 }).at(-75, 326),
      word('已满', 28, { colour: 'white' }).at(-75, 286),
      tree(190).at(165, -285),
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
  // "So I was the one who drove the wrong way!"
  lesson: bubble('原来逆行的是我！', 'left'),
  // "Why is everybody driving the wrong way?"
  puzzlement: bubble('怎么全在逆行？', 'left'),
};
