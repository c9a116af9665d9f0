/*
 * Builds the artwork for a honey pot that bristles with drinking straws. The straws and the
 * numbered badges are both mapped from STRAW_TIPS in list order, so the badge with number i + 1
 * marks the straw at index i. The level picks these pictures by their keys, and each group in a
 * states call forms the faces of one character.
 */
import {
  animal,
  badge,
  bubble,
  card,
  dizzyStars,
  fill,
  frame,
  group,
  line,
  melt,
  type Point,
  place,
  rect,
  states,
  word,
} from '#draw';
import { STRAW_TIPS } from './strawTips';

/**
 * The straw leaves the pot close to the middle and spreads out on its way up: a tip at x 100, y 80
 * gives the points (30, -110), (90, 44) and (100, 80). Even indexes are rose and odd ones cyan.
 */
const straw = ({ x, y }: { x: number; y: number }, i: number) => {
  const way: Point[] = [
    [x * 0.3, -110],
    [x * 0.9, y - 36],
    [x, y],
  ];
  return line(way, 9, i % 2 ? 'cyan' : 'rose').ink();
};

const pot = group(
  fill('M-84 0H84Q124 60 84 122H-84Q-124 60 -84 0Z', 'orange'),
  rect(190, 24, 'bark', 12),
  fill('M-80 -8H80V14Q70 40 58 16H10Q-2 44 -14 16H-50Q-62 48 -80 14Z', 'yellow', 6),
  rect(150, 52, 'paper', 10).at(0, -76),
  /** "One straw for each bee" */
  word('一蜂一管', 32).at(0, -76),
);

/** The bear has grown round, and drinks through a drainpipe. */
const slurping = () => {
  const bear = animal('bear', 164, { pose: 'sit', face: 'yum' });
  const [x, y] = bear.spot('mouth');
  // The points are offsets from the mouth, so the pipe stays attached if the bear's size or pose
  // changes.
  const pipe: Point[] = [
    [x, y],
    [x - 70, y - 4],
    [x - 80, y + 76],
    [x - 114, y + 76],
  ];
  // Its flat end stands in the honey.
  const end = rect(16, 36, 'cyan').at(x - 114, y + 58);
  // Only the bear is widened. The pipe and its end are melted first and inked as one shape.
  return group(bear.scale(1.14, 1).ink(), melt(line(pipe, 16, 'cyan'), end).ink());
};

export const pictures = {
  garden: card(place('garden', 510, 590, 0.3)),
  bee: animal('bee', 38, { pose: 'fly' }),
  honey: group(...STRAW_TIPS.map(straw), pot.at(0, -76))
    .at(0, 60)
    .crop(480, 310),
  /** "Bzzz! We can't stand still!" */
  buzz: bubble('嗡嗡嗡！站不住！', 'middle'),
  numbers: frame(
    500,
    260,
    ...STRAW_TIPS.map(({ x, y }, i) =>
      badge(34, i + 1, { colour: 'white' })
        .ink()
        .at(x, y + 20),
    ),
  ),
  ...states({
    bearDizzy: group(animal('bear', 140, { pose: 'sit', face: 'dizzy' }), dizzyStars(80).at(-10, 70)),
    bearCrying: animal('bear', 140, { pose: 'sit', face: 'cry' }),
  }),
  bearSlurping: slurping(),
  /** The bees' rule, corrected: "One pipe for the bear" */
  ownRule: group(
    rect(172, 64, 'paper', 12).ink(),
    word('一', 36).at(-58, 0),
    word('熊', 44, { colour: 'red' }).at(-20, 0),
    word('一管', 36).at(38, 0),
  ),
};
