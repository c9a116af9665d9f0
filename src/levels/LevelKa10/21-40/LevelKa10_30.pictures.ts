import {
  animal,
  bubble,
  cloud,
  draw,
  type Face,
  frame,
  group,
  pieces,
  placeCard,
  rect,
  ring,
  shade,
  states,
  stroke,
  sun,
  table,
} from '#draw';

/** The whole picture, upside down: the bat hung it up. */
const painting = (face: Face) =>
  frame(
    300,
    300,
    shade(300, 300, 'sea', 'skyLow').plain(),
    rect(300, 95, 'lime').plain().at(0, -103),
    sun(84, 'happy').at(-102, 102),
    cloud(84).at(102, 112),
    animal('tiger', 225, { pose: 'sit', face }).at(8, -22),
    draw('🍄', 56).at(-112, -112),
  ).turn(180);

const tiles = pieces(painting('smile'), 3, 3).map((piece) => group(piece.plain(), ring(100, 100, 3, 'ink', 1).plain()));
const bat = (face: Face) => animal('bat', 90, { face }).turn(180);

export const pictures = {
  library: placeCard('library', 0.36, table(490, 70).at(0, -372)),
  tray: rect(480, 270, 'board', 16),
  bg: group(
    rect(350, 350, 'gold', 12).ink(),
    rect(306, 306, 'paper').ink(),
    stroke('M-50 -150V150M50 -150V150M-150 -50H150M-150 50H150', 3, 'sandDeep', { dash: [8, 8] }).plain(),
  ),
  ...Object.fromEntries(tiles.map((tile, i) => [`picture_${i + 1}`, tile])),
  whole: painting('dizzy'),
  ...states({ bat: bat('smug'), batLaughing: bat('happy') }),
  /** "Now it's the right way up!" It hangs below the bat, so its tail points up. */
  praise: bubble('这下挂正了！', 'top'),
  /** "You hang head down too? An expert!" It is read on a phone that is upside down. */
  expert: bubble('你也倒挂着看？行家！', 'middle').turn(180),
};
