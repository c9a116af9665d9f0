import {
  type Art,
  bubble,
  bucket,
  bust,
  candle,
  card,
  crack,
  ghost,
  group,
  mirror,
  oval,
  person,
  place,
  states,
} from '#draw';
import { dustyGlass } from './dustyGlass';

/** Soot on both cheeks and the forehead of a fox whose face is `width` wide. */
const sooty = (fox: Art, width: number) => {
  const [x, y] = fox.spot('nose');
  return group(
    fox.ink(),
    ...[
      [-0.34, -0.06, 20],
      [0.31, -0.08, -25],
      [0.1, 0.42, 10],
    ].map(([dx = 0, dy = 0, angle = 0]) =>
      oval(0.2 * width, 0.12 * width, 'coal')
        .turn(angle)
        .fade(0.75)
        .plain()
        .at(x + dx * width, y + dy * width),
    ),
  );
};

export const pictures = {
  bathroom: card(place('washroom', 2556, 820, { colouring: 'pink' })),
  mirror: mirror(280, 400),
  /** The fox in the mirror. */
  reflection: sooty(bust('fox', 150, { face: 'shock' }).centre(), 150),
  dirt: dustyGlass(250, 370, 125),
  crack: crack(110),
  ghost: ghost(230, { face: 'happy', pose: 'boo' }),
  ...states({
    fox: sooty(person('fox', 290, { face: 'puzzled' }), 110),
    foxStartled: sooty(person('fox', 290, { face: 'shock', pose: 'startle' }), 110),
  }),
  bucket: bucket(120),
  /** A candle. */
  fire: candle(120),
  /** "Me? I'm as clean as can be!" */
  denial: bubble('我？我可干净了！', 'left'),
  /** "Who is that dirty face?!" */
  stranger: bubble('那个花脸是谁？！', 'left'),
  /** "I'm empty!" */
  empty: bubble('桶里没水啦！', 'right'),
  /** "I only make soot!" */
  soot: bubble('我只会熏黑它！'),
};
