import {
  type AnimalOptions,
  animal,
  bubble,
  egg,
  fill,
  groundShadow,
  group,
  match,
  panel,
  rect,
  states,
  word,
} from '#draw';

const hen = (options: AnimalOptions) => animal('hen', 230, { pose: 'sit', ...options });

export const pictures = {
  mat: panel(516, 330, 'wallGreen'),
  match: group(match(86).scale(1.35, 1).ink(), rect(52, 86, 'white').plain().fade(0)),
  matchbox: group(
    groundShadow(330).at(0, -52),
    rect(290, 100, 'navy', 10).ink(),
    rect(200, 68, 'lemon', 8).ink(),
    word('火柴', 44),
  ),
  ...states({
    egg: egg(80),
    eggHatched: group(
      animal('chick', 92, { face: 'shock' }).ink().at(0, 22),
      fill('M-34 -8L-20 6L-8 -8L6 6L18 -8L34 4Q34 46 0 46Q-34 46 -34 -8Z', 'paper', 4).ink(),
    ),
  }),
  ...states({
    hen: hen({ face: 'puzzled' }),
    henDizzy: hen({ face: 'dizzy' }),
    henGlad: hen({ face: 'happy', pose: 'fly' }),
  }),
  /** "I've run out of toes to count on!" */
  muddle: bubble('爪子不够数了！', 'right'),
  /** "An unequal sign? You rascal!" */
  unequal: bubble('不等号？真滑头！', 'right'),
  /** "The answer is right, and so are the eggs!" */
  counted: bubble('答案对，蛋也对！', 'right'),
  /** "I don't count!" */
  notMe: bubble('我不算！', 'middle'),
};
