import {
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
  withFace,
} from '#draw';

const boy = (options: PersonOptions) => person('kid', 240, { clothes: 'jumper', colour: 'red', ...options });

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
  ...states({
    snowball: group(
      oval(124, 124, 'white'),
      stroke('M-36 10Q-30 36 -4 42M10 -38Q34 -32 40 -10M-8 -4q10 -8 18 2', 6, 'sky'),
    ),
    snowballGrinning: melt(
      withFace(oval(124, 124, 'white'), 'happy', { width: 88 }),
      fill('M-5 -14L48 -6L-5 4Z', 'orange', 4),
    ),
  }),
  /** A snowman without a head. */
  snowman: group(
    stroke('M-70 -20L-118 -62L-132 -54M-118 -62L-116 -82M70 -20L118 -62L132 -54M118 -62L116 -82', 9, 'wood'),
    melt(
      oval(190, 170, 'white'),
      ...[-4, -34].map((y) => oval(15, 15, 'coal').at(0, y)),
      stroke('M-56 -62Q0 -34 56 -62', 26, 'red'),
      stroke('M34 -54L46 -2', 24, 'red'),
    ),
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
  /** "I'm scared, I'm off!" */
  scared: bubble('好怕怕，我要跑啦！', 'middle'),
  /** "Achoo! I ran too early." */
  cold: bubble('阿嚏！我跑得太早了', 'middle'),
  /** "My head's back!" */
  thanks: bubble('我的头回来啦！', 'left'),
};
