import {
  animal,
  bubble,
  car,
  cardLayer,
  draw,
  type Face,
  group,
  line,
  oval,
  person,
  placeCard,
  states,
  stroke,
  wheel,
  word,
} from '#draw';

const body = car(400, { colour: 'cyan', open: true });
const driver = (face: Face, pose: 'think' | 'shrug' | 'cheer') => person('lady', 300, { face, pose });
const rope = (side: number) =>
  line(
    [
      [side * 42, 0],
      [side * 88, 250],
    ],
    8,
    'tan',
  ).ink();

export const pictures = {
  savannah: placeCard('savannah', 0.45),
  bough: cardLayer(stroke('M290 -330Q150 -372 20 -345M90 -354L50 -390', 26, 'wood').ink()),
  /** The front wheel is left out. */
  car: group(
    body.ink(),
    oval(90, 90, 'ink')
      .plain()
      .at(...body.spot('frontWheel')),
  ),
  wheel: wheel(104),
  puncture: word('嘶', 44, { rim: 'white' }),
  ropes: group(rope(-1), rope(1)),
  ...states({
    lionSwinging: animal('lion', 135, { pose: 'sit', face: 'sleep' }),
    lionStartled: animal('lion', 135, { pose: 'sit', face: 'shock' }),
    lionRiding: animal('lion', 135, { pose: 'sit', face: 'smug' }).flip(),
  }),
  outcry: bubble('那得捎上我！', 'left'),
  ...states({
    driver: driver('worry', 'think'),
    driverStumped: driver('puzzled', 'shrug'),
    driverGlad: driver('happy', 'cheer'),
  }),
  noSpare: bubble('拆了也没得换呀', 'right'),
  tool_1: draw('🔧', 115).turn(-40).pad(14),
  tool_2: draw('🧰', 125),
};
