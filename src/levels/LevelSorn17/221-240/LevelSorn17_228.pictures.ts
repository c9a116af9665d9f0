import {
  animal,
  bubble,
  bucket,
  card,
  draw,
  type Face,
  frame,
  group,
  line,
  person,
  place,
  rect,
  ring,
  states,
  stool,
  stroke,
  word,
} from '#draw';

const seat = stool(70);
const angler = (face: Face) => {
  const man = person('grandpa', 260, { pose: 'seated', face, hat: 'straw' }).pin('seat', seat.spot('seat'));
  return group(seat, line([man.spot('rightHand'), [220, 130]], 7, 'bark'), man);
};

/** The closed part of a digit: all that is left of it in the end. */
const loop = ring(40, 42, 10, 'rose').plain();

export const pictures = {
  icon: card(
    frame(
      510,
      590,
      place('pond', 510, 590, { colouring: 'autumn', ground: 0.45 }),
      bubble(rect(330, 226, 'white'), 'left').at(20, 148),
      word('条没有头', 40).at(12, 236),
      word('条没有尾', 40).at(12, 160),
      word('条只有半截', 40).at(32, 82),
    ),
  ),
  ...states({ anglerBoasting: angler('smug'), anglerLaughing: angler('happy'), anglerFoundOut: angler('shy') }),
  fishingLine: line(
    [
      [0, 0],
      [0, -130],
    ],
    3,
    'ink',
  ).plain(),
  boot: draw('🥾', 80),
  bucket: group(bucket(90, { colour: 'blue' }), word('鱼', 34, { colour: 'white' }).at(0, -22)),
  ...states({ fishPeeping: animal('fish', 60, { face: 'sly' }), fishLaughing: animal('fish', 60, { face: 'happy' }) }),
  loop,
  sixHead: stroke('M-15 12Q-16 -24 12 -24', 10, 'rose').plain(),
  nineTail: stroke('M15 -12Q16 24 -12 24', 10, 'rose').plain(),
  eightHalf: ring(34, 34, 10, 'rose').plain(),
};
