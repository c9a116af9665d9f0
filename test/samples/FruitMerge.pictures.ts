import {
  type Art,
  type Colour,
  type Face,
  fill,
  group,
  lighter,
  line,
  oval,
  panel,
  placeCard,
  poly,
  ring,
  row,
  steps,
  stroke,
  withFace,
  word,
} from '#draw';
import { fruitSizes } from '#mechanics/miniGames/fruitKinds';

/** The diameter at which the fruits are described. They are drawn at the sizes of the game. */
const DIAMETER = 138;
/** What the outline adds to the diameter. */
const OUTLINE = 5;

const leaf = fill('M0 0C6 -22 30 -26 44 -16C36 2 16 8 0 0Z', 'green').at(0, 52);
const stalk = stroke('M0 -48Q2 -60 8 -66', 7, 'wood');
const star = (colour: Colour) =>
  poly(
    steps(0, 10).map((i) => {
      const [angle, far] = [(i * Math.PI) / 5, i % 2 ? 10 : 28];
      return [far * Math.cos(angle), 0.55 * far * Math.sin(angle)] as const;
    }),
    colour,
    4,
  ).at(0, 52);
const stripes = (colour: Colour, width: number) =>
  group(...steps(-2, 3).map((n) => stroke(`M${n * 12} -64Q${n * 42} 0 ${n * 12} 64`, width, colour)));
const seeds = group(
  ...[-1, 1].flatMap((side) => [
    ...[oval(6, 10, 'lemon').at(side * 50, 20), oval(6, 10, 'lemon').at(side * 34, 44)],
    ...[oval(6, 10, 'lemon').at(side * 46, -32), oval(6, 10, 'lemon').at(side * 16, -56)],
  ]),
);
const fuzz = group(...steps(-2, 3).map((n) => stroke(`M${n * 20} -58Q${n * 20 + 7} -50 ${n * 20} -40`, 4, 'bark')));
const hoops = group(...[100, 60].map((width) => ring(width, 130, 4, 'white')), ring(130, 70, 4, 'white'));

/** The fruits from the smallest on: their colours, their faces and their marks. */
const fruits: readonly (readonly [colour: Colour, face: Face, ...marks: Art[]])[] = [
  ['purple', 'smile', star('plum')],
  ['red', 'happy', stalk],
  ['rose', 'wink', seeds, star('green')],
  ['#B7DC4C', 'whistle', leaf],
  ['orange', 'smile', star('green')],
  ['#E8433F', 'smug', stalk, leaf],
  ['#FFB199', 'shy', stroke('M0 -64Q-18 -46 -8 -30', 5, '#F08A7A'), leaf],
  ['lemon', 'yum', stripes('amber', 5)],
  ['#8FD3A6', 'calm', hoops],
  ['#A87650', 'wow', fuzz],
  ['green', 'love', stripes('teal', 10)],
];

const boxed = (art: Art, size: number) =>
  art.boxed({ left: -size / 2, right: size / 2, bottom: -size / 2, top: size / 2 });

/** A fruit whose outline just fills its box, as the ball does that falls in its place. */
function ball(size: number, [colour, face, ...marks]: (typeof fruits)[number]): Art {
  const fruit = group(oval(DIAMETER, DIAMETER, colour), ...marks.map((mark) => mark.plain()));
  return boxed(withFace(fruit, face, { at: [0, -14], width: 78 }).scale((size - OUTLINE) / DIAMETER), size);
}

/** What wins: two coconuts become a watermelon. */
function recipe(): Art {
  const [coconut, melon] = [fruits[9]!, fruits[10]!].map((fruit) => ball(90, fruit)) as [Art, Art];
  return group(panel(430, 130, 'paper'), row([coconut, word('+', 60), coconut, word('=', 60), melon], 8));
}

/** A splash of 150 units, the size at which the game shows the splash of a fruit of 150. */
function splash(colour: Colour): Art {
  const drops = steps(0, 10).map((i) => {
    const [size, far, tone] = i % 2 ? ([14, 66, lighter(colour)] as const) : ([26, 46, colour] as const);
    return oval(size, size, tone).at(far * Math.cos((i * Math.PI) / 5), far * Math.sin((i * Math.PI) / 5));
  });
  return boxed(group(oval(84, 84, colour), ...drops).plain(), 150);
}

/** The eleven fruits, and the splashes of all but the largest. */
export const pictures = {
  garden: placeCard('garden', { ground: 0.1 }, recipe().at(0, 290)),
  line: line(
    [
      [-250, 0],
      [250, 0],
    ],
    5,
    'rose',
    { dash: [14, 14] },
  ).plain(),
  ...Object.fromEntries(fruits.map((fruit, i) => [`fruit${i + 1}`, ball(fruitSizes[i]!, fruit)])),
  ...Object.fromEntries(fruits.slice(0, -1).map(([colour], i) => [`juice${i + 1}`, splash(colour)])),
};
