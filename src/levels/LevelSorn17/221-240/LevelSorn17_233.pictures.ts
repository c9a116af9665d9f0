import {
  animal,
  bubble,
  type Colour,
  card,
  frame,
  line,
  melt,
  oval,
  type PersonOptions,
  type Point,
  person,
  poly,
  rect,
  states,
  word,
} from '#draw';

/** Half the width and half the height of the corridor's near opening. */
const [RIGHT, TOP] = [255, 315];
/** The point where the corridor's edges would meet. */
const FAR: Point = [-110, 120];
/** The share of the way to `FAR` at which the corridor ends. */
const END = 0.84;

/** A point of the near opening, moved by a share of the way to `FAR`. */
const deep = ([x, y]: Point, way: number): Point => [x + (FAR[0] - x) * way, y + (FAR[1] - y) * way];
/** A patch of wall, floor or ceiling: the edge from `a` to `b`, drawn out from one depth to another. */
const patch = (a: Point, b: Point, colour: Colour, from = 0, to = END) =>
  poly([deep(a, from), deep(b, from), deep(b, to), deep(a, to)], colour);

/** The depths of evenly spaced things, which crowd together towards the far end. */
const depths = [0, 0.22, 0.38, 0.5, 0.59, 0.66, 0.72, 0.77, 0.81];

/** A side wall with its skirting board and three doors. */
const wall = (x: number, colour: Colour) => [
  patch([x, -TOP], [x, TOP], colour),
  patch([x, -TOP], [x, 40 - TOP], 'white'),
  ...[0.08, 0.42, 0.64].flatMap((near) => {
    const far = near + (1 - near) * 0.22;
    return [
      patch([x, -TOP], [x, 150], 'white', near - 0.015, far + 0.012),
      patch([x, -TOP], [x, 135], 'floorDeep', near, far),
      oval(14 * (1 - near), 18 * (1 - near), 'lemon').at(...deep([x, -90], near + 0.03)),
    ];
  }),
];

/** The corridor, in a perspective steep enough to fool the eye. */
const corridor = frame(
  2 * RIGHT,
  2 * TOP,
  rect(2 * RIGHT, 2 * TOP, 'sky'),
  patch([-RIGHT, TOP], [RIGHT, TOP], 'paper'),
  ...[0.1, 0.42, 0.64].map((way) => patch([-70, TOP], [70, TOP], 'lemon', way, way + (1 - way) * 0.14)),
  ...wall(-RIGHT, '#C4E0C0'),
  ...wall(RIGHT, 'wallGreen'),
  patch([-RIGHT, -TOP], [RIGHT, -TOP], 'sand'),
  patch([-150, -TOP], [190, -TOP], '#F4B5B0'),
  ...depths.map((way) => line([deep([-RIGHT, -TOP], way), deep([RIGHT, -TOP], way)], 4 * (1 - way), 'paper')),
);

/** The looks of the sticker with this letter. Stickers are flat: no corridor makes them larger. */
const sticker = (letter: string, colour: Colour) => {
  const look = (options: PersonOptions) => {
    const rabbit = person('rabbit', 184, { skin: 'tan', clothes: 'jumper', colour, ...options });
    const [x, y] = rabbit.spot('chest');
    return melt(rabbit.ink(), word(letter, 34, { colour: 'white', weight: 1 }).at(x, y - 6)).ink('white', 8);
  };
  return states({
    [`standing${letter}`]: look({}),
    [`shrugging${letter}`]: look({ pose: 'shrug', face: 'worry' }),
    [`cheering${letter}`]: look({ pose: 'cheer', face: 'happy' }),
  });
};

export const pictures = {
  icon: card(corridor),
  ...sticker('A', 'red'),
  ...sticker('B', 'green'),
  ...sticker('C', 'purple'),
  ruler: melt(
    rect(470, 34, 'yellow', 6),
    ...Array.from({ length: 23 }, (_, i) =>
      rect(3, i % 5 === 1 ? 20 : 12, 'bark').at(i * 20 - 220, i % 5 === 1 ? 7 : 11),
    ),
  ),
  ...states({
    catAsleep: animal('cat', 150, { pose: 'lie', face: 'sleep' }).flip(),
    catBored: animal('cat', 150, { pose: 'lie', face: 'bored' }).flip(),
    catLeaping: animal('cat', 150, { pose: 'walk', face: 'happy' }).flip(),
    catBoasting: animal('cat', 170, { pose: 'sit', face: 'smug' }).flip(),
  }),
  tallest: bubble('我最高！'),
  /** "Measure by eye!" */
  byEye: bubble('用眼睛量吧！'),
};
