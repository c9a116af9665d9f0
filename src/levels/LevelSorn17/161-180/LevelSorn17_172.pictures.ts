import {
  type Art,
  badge,
  bubble,
  card,
  fill,
  frame,
  group,
  melt,
  type PersonOptions,
  penDigit,
  person,
  place,
  rect,
  states,
  stroke,
} from '#draw';

/** The upper edge of a heart, which is a 3 on its side. */
const BOWS = 'M-47 -4C-62 -52 -8 -62 0 -20C8 -62 62 -52 47 -4';
const heart = (edge: number) =>
  group(fill(`${BOWS}Q38 22 0 52Q-38 22 -47 -4Z`, '#FF6B78'), stroke(BOWS, edge, 'crimson')).plain();
const bowsMarked = group(stroke(BOWS, 22, 'white'), stroke(BOWS, 13, 'navy')).plain();

/** Puts a drawing in the places of the five hearts. `small` is that of the two small ones, at full size. */
const onHearts = (art: Art, small = art) => [
  ...[128, 0, -128].map((y) => art.at(0, y)),
  small.scale(0.52).at(-106, 102),
  small.scale(0.52).at(106, -102),
];
const inCorners = (art: Art) => [art.at(-106, 168), art.turn(180).at(106, -168)];

/** Stands upright once the card lies on its side. */
const numeral = (count: number, x: number, y: number) => badge(36, count).turn(-90).at(x, y);

const topHat = melt(rect(84, 12, 'coal', 6), rect(54, 44, 'coal', 5).at(0, 24), rect(54, 10, 'red').at(0, 12));
function magician(options: PersonOptions) {
  const fox = person('fox', 235, { clothes: 'suit', colour: 'purple', ...options });
  const [x, y] = fox.spot('head');
  return group(fox.ink(), topHat.turn(options.tilt ?? 0).at(x + (options.tilt ?? 0), y + 48));
}

const slippedCard = group(rect(46, 64, 'white', 6).ink(), heart(12).scale(0.32)).ink();

export const pictures = {
  stage: card(place('stage', 510, 590, 0.2)),
  icon: frame(
    300,
    440,
    rect(290, 430, 'white', 22).ink(),
    // All edges are equally thick, so that the small ones are seen as well.
    ...onHearts(heart(7), heart(13)),
    ...inCorners(penDigit(54, 3, { colour: 'crimson' })),
  ),
  icon1: frame(
    300,
    440,
    ...onHearts(bowsMarked),
    ...inCorners(penDigit(54, 3, { colour: 'navy' })),
    numeral(1, -62, 192),
    numeral(2, 62, -192),
    numeral(3, 0, 116),
    numeral(4, 0, -12),
    numeral(5, 0, -140),
    numeral(6, -106, 56),
    numeral(7, 106, -54),
  ),
  ...states({
    magician: magician({ face: 'sly', pose: 'fold' }),
    magicianTilting: magician({ face: 'wink', pose: 'think', tilt: -22 }),
    magicianBowing: magician({ face: 'happy', pose: 'salute' }),
    magicianExposed: group(
      magician({ face: 'shock', pose: 'wide' }),
      ...(
        [
          [-84, 26, -40],
          [88, 20, 35],
          [-96, -34, 15],
          [94, -40, -20],
          [-76, -84, 70],
          [-20, -90, -12],
          [36, -84, 24],
          [84, -86, -60],
        ] as const
      ).map(([x, y, turn]) => slippedCard.turn(turn).at(x, y)),
    ),
  }),
  /** "Easy, isn't it?" */
  easy: bubble('很简单\n对吧？', 'middle'),
  /** "It's not that easy." He tilts his head as he says it. */
  tilt: bubble('哪有这么\n简单', 'middle'),
  /** "Small ones count too." */
  small: bubble('小的\n也算哦', 'middle'),
  /** "Even I can't conjure so many." */
  tooMany: bubble('变不出\n这么多', 'middle'),
  /** "Oh dear, my sleeves!" */
  sleeves: bubble('哎呀，袖子漏了！', 'right'),
  /** "Three hearts and two minds", as one says of a fickle person. */
  finale: bubble('这就叫“3心”二意', 'right'),
};
