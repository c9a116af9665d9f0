/*
 * Draws a party room with balloons, a nervous dog and the things that might burst the balloons,
 * along with the noises they make. Each balloon has a torn counterpart in its own colour, which
 * LevelKa9_89 shows when it bursts; `torn` belongs to `balloon`, which is given no colour.
 */
import {
  balloon,
  banknote,
  bubble,
  burst,
  type Colour,
  candle,
  confetti,
  draw,
  fill,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const dog = (options: PersonOptions) => person('dog', 235, { clothes: 'jumper', colour: 'purple', ...options });

/** What is left of a balloon, on its string. */
const rag = (colour: Colour) =>
  group(
    stroke('M10 8Q24 22 36 10T58 14', 4, 'ink').plain(),
    fill('M-40 6L-30 -14L-16 -4L-4 -22L8 -6L24 -12L18 8L4 16L-8 8L-22 18Z', colour, 3).ink(),
  );

/**
 * The legs come first, so that the cloth covers their tops: they reach down to -100, the cloth
 * only to about -51 at the lowest point of its scallops. LevelKa9_89 lays its `tablecloth` area
 * over this cloth, with the same width of 300 and the same top edge, so a resized cloth needs a
 * new area there.
 */
const partyTable = group(
  ...[-125, 125].map((x) => rect(20, 190, 'wood', 5).at(x, -5)),
  fill(
    'M-150 -100H150V40Q125 62 100 40Q75 62 50 40Q25 62 0 40Q-25 62 -50 40Q-75 62 -100 40Q-125 62 -150 40Z',
    'white',
    6,
  ).ink(),
  rect(304, 12, 'pink').plain().at(0, -18),
);

export const pictures = {
  bg: placeCard('livingRoom', { colouring: 'mint' }),
  table: partyTable,
  balloon: balloon(125),
  balloonBlue: balloon(125, { colour: 'blue' }),
  balloonYellow: balloon(125, { colour: 'yellow' }),
  torn: rag('red'),
  tornBlue: rag('blue'),
  tornYellow: rag('yellow'),
  bomb: draw('🎉', 120),
  candle: candle(140),
  candleOut: candle(140, { on: false }),
  money: banknote(105, 100).ink().pad(0, 14),
  feather: group(draw('🪶', 105).turn(-25).at(8, 58), rect(50, 38, 'navy', 10).ink()),
  blow: burst(150, { content: word('啪', 46) }),
  /** The last balloon blows one. */
  raspberry: burst(150, { colour: 'pink', content: word('噗——', 38) }),
  /** "Atishoo!" */
  popperSneezes: burst(150, { colour: 'ice', content: word('阿嚏', 38) }),
  confettiRain: group(
    confetti(480, 460),
    confetti(400, 340).flip(),
    burst(280, { colour: 'pink', content: word('砰！', 70) }),
  ),
  ...states({
    dog: dog({ face: 'worry', pose: 'coverEars' }),
    dogStartled: dog({ face: 'shock', pose: 'jump' }),
    dogUnaware: group(dog({ face: 'strain', pose: 'coverEars' }).ink(), confetti(170, 240)),
  }),
  /** "The balloons are too far away!" */
  tooFar: bubble('离气球太远啦！', 'right'),
  /** "Is it over yet?" */
  overYet: bubble('响了没有？', 'right'),
};
