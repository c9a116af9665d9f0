import {
  animal,
  bigFace,
  bubble,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const boy = (options: PersonOptions) => person('kid', 190, { clothes: 'jumper', colour: 'red', ...options });

// The mountain is drawn in the scene's units. Its slope ends in an overhang above the boy.
const slope = group(
  fill('M10 -10L270 -200V200H20Q60 90 10 -10Z', '#8F9CC4').plain(),
  fill('M-42 -2L270 -248V200H226Q250 -10 120 -14Q30 -18 -42 12Z', '#B4C0E0', 4).ink(),
  fill('M-46 -2L270 -252V-190Q230 -150 190 -146Q160 -96 110 -90Q70 -40 30 -36Q0 -2 -46 -2Z', 'white', 6).ink(),
  fill('M-270 190Q0 176 270 190V460H-270Z', 'snow').ink('sea'),
  stroke('M-200 240q40 -14 80 0M90 400q50 -16 100 0M-40 420q30 -10 60 0', 5, 'sky').plain(),
);

export const pictures = {
  snowmountain: placeCard('snow', { ground: 0.4, colouring: 'morning' }, slope.at(0, 40)),
  snowball: group(
    oval(124, 124, 'white'),
    stroke('M-36 10Q-30 36 -4 42M10 -38Q34 -32 40 -10M-8 -4q10 -8 18 2', 6, 'sky'),
  ),
  ...states({
    man1: boy({ face: 'scared', pose: 'sideRun' }).flip().pad(20),
    boyHeld: boy({ face: 'strain', pose: 'sideRun', step: 2 }).flip().pad(20),
    boySafe: boy({ face: 'happy', pose: 'cheer' }),
    man2: group(
      bigFace('kid', 96, { face: 'dizzy' }).centre().at(0, 10).ink(),
      stroke('M-50 40L-92 6M50 40L92 6', 16, 'red').ink(),
      melt(
        oval(124, 90, 'white').at(0, -62),
        ...[-56, 0, 56].map((x) => oval(64, 48, 'white').at(x, -88)),
        ...[-50, -76].map((y) => oval(10, 10, 'coal').at(0, y)),
      ).ink(),
      melt(...[-24, 0, 24].map((x) => oval(40, 30, 'white').at(x, 60 - Math.abs(x) / 3))).ink(),
    ),
  }),
  ...states({
    penguin: animal('penguin', 150, { face: 'worry' }),
    penguinShocked: animal('penguin', 150, { face: 'shock', pose: 'fly' }),
    penguinCheering: animal('penguin', 150, { face: 'happy', pose: 'fly' }),
  }),
  /** "He bolts whenever he's frightened!" */
  run: bubble('他一害怕就乱跑！'),
  /** "He ran right into it!" */
  oops: bubble('自己撞上去了！'),
  /** "Not running was all it took!" */
  stayed: bubble('不跑就没事啦！'),
};
