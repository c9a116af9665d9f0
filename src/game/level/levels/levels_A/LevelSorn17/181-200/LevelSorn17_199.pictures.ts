import {
  bubble,
  bust,
  car,
  draw,
  type Face,
  fill,
  group,
  melt,
  placeCard,
  rect,
  sketch,
  states,
  stroke,
  word,
} from '#draw';

const driving = (face: Face) =>
  group(
    bust('fox', 66, { face }).pin('bottom', [-8, -22]).ink(),
    car(150, { open: true, colour: 'amber', only: 'front' }),
  );

export const pictures = {
  /** The question. Its rim keeps it readable as a bridge. */
  title: word('帮小车开到对面去', 44, { rim: 'paper' }).pad(6, 16),
  valley: placeCard('hills', { ground: 0.3, colouring: 'autumn' }),
  /** A flat-topped rock, with the sheer side on its right. */
  mountain1: melt(
    fill('M-72 -150H70L56 -70L68 -20L50 50L66 100L60 150H-72Z', '#D9A877'),
    stroke('M-60 -70H10M-30 -10H40M-62 50H0M-20 108H40', 6, '#BE8A5C'),
    rect(150, 26, 'lime', 10).at(3, 146),
  ),
  ...states({ car: driving('worry'), carScared: driving('scared'), carHappy: driving('happy') }),
  rope: sketch('rope-coil', 125, 'tan'),
  stone: draw('🪨', 115),
  tool: draw('🔧', 115),
  /** "That won't get me across!" */
  noUse: bubble('这个可过不去！', 'left'),
  /** "It isn't a flying car!" */
  noWings: bubble('我可不会飞！', 'left'),
};
