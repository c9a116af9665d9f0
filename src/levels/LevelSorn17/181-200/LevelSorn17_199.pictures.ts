import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  inCar,
  melt,
  oval,
  placeCard,
  rect,
  sketch,
  states,
  stroke,
  water,
  word,
} from '#draw';

const driving = (face: Face) => inCar('fox', 130, { face, paint: 'amber', faceWidth: 59.8 });

export const pictures = {
  /** The question. Its rim keeps it readable as a bridge. */
  title: word('帮小车开到对面去', 44, { rim: 'paper' }).pad(6, 16),
  plank: rect(44, 46, 'paper', 5).ink(),
  valley: placeCard('savannah', 0.4, water(510, 200).plain().at(0, -230)),
  /** The near bank of the river, with the shadows of the three tools. It hides the feet of the rocks. */
  bank: group(
    rect(506, 260, 'meadow', 26).crop(506, 188, 0, -36).plain(),
    stroke('M-251 -56H251', 4, 'ink').plain(),
    ...[-160, 0, 160].map((x) => oval(130, 26, 'green').plain().fade(0.3).at(x, -96)),
  ),
  ...states({
    duck: animal('duck', 85, { pose: 'sit', face: 'sleep', colour: 'yellow' }),
    duckAmazed: animal('duck', 85, { pose: 'fly', face: 'shock', colour: 'yellow' }),
    duckCollecting: animal('duck', 85, { pose: 'sit', face: 'sly', colour: 'yellow' }),
  }),
  /** A flat-topped rock, with the sheer side on its right. */
  mountain1: melt(
    fill('M-72 -150H70L56 -70L68 -20L50 50L66 100L60 150H-72Z', '#D9A877'),
    stroke('M-60 -70H10M-30 -10H40M-62 50H0M-20 108H40', 6, '#BE8A5C'),
    rect(150, 26, 'lime', 10).at(3, 146),
  ),
  ...states({
    car: driving('worry'),
    carScared: driving('scared'),
    carWonders: driving('puzzled'),
    carHappy: driving('happy'),
  }),
  rope: sketch('rope-coil', 125, 'tan'),
  stone: draw('🪨', 115),
  tool: draw('🔧', 115),
  /** "I don't dare to without a bridge!" */
  noBridge: bubble('没有桥，我不敢！', 'left'),
  /** "The ground isn't a carpet!" */
  noCarpet: bubble('地皮又不是地毯！', 'left'),
  /** "The cliffs can't be moved!" */
  rooted: bubble('山可搬不动！', 'left'),
  /** "Rocks can't be moved, and I don't drive on drawn lines!" */
  noLines: bubble('山搬不动，\n画的线也不能开！', 'left'),
  /** "Too soft! It has to be hard and long!" */
  tooSoft: bubble('太软啦！\n要又硬又长的！', 'left'),
  /** "Too short! It doesn't reach across!" */
  tooShort: bubble('太短啦！\n搭不到对面！', 'left'),
  /** "It has to be long and flat!" */
  longAndFlat: bubble('要又长又平的！', 'left'),
  /** "What's that up there?" */
  above: bubble('咦，头顶上那是？', 'left'),
  /** "I got over that question!" */
  boast: bubble('这道题，我过了！', 'right'),
  /** "Hey, the toll!" */
  toll: bubble('哎，过桥费！', 'middle'),
  /** "It isn't a flying car!" */
  noWings: bubble('我可不会飞！', 'left'),
};
