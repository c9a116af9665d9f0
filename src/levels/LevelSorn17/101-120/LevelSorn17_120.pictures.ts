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

// The mountain is drawn in the scene's units. Its slope ends in a ledge of rock, with a hollow below it for the boy.
const slope = group(
  fill('M0 -44H240V210H-2Q28 150 14 90Q30 30 0 -44Z', '#5F678A').plain(),
  stroke('M70 20Q60 90 78 150M150 10Q166 80 150 170', 7, '#535B7C').plain(),
  fill('M-42 6L270 -240V230H222Q250 120 226 20Q206 -36 120 -38Q20 -34 -42 6Z', '#98A0BD', 4).ink(),
  fill('M60 -64L120 -104L150 -66L96 -50ZM176 -60L236 -118L262 -40L226 -22Z', '#AEB5CE', 4).plain(),
  stroke('M44 -44L70 -66L86 -58M250 40L238 84L254 120M196 -84L176 -60L190 -44', 5, '#7780A2').plain(),
  fill(
    'M-50 2Q-48 -8 -36 -14L270 -256V-172Q252 -150 236 -166Q214 -186 200 -146Q186 -116 166 -128Q142 -142 124 -96Q108 -68 88 -82Q66 -92 48 -52Q32 -30 14 -38Q-6 -42 -18 -6Q-40 18 -50 2Z',
    'white',
    6,
  ).ink(),
  ...[
    [-8, -2, 30],
    [22, -16, 24],
    [52, -24, 32],
  ].map(([x, y, length]) => fill(`M${x! - 8} ${y}H${x! + 8}L${x} ${y! + length!}Z`, 'ice', 3).ink()),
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
    snowballPuzzled: melt(
      withFace(oval(124, 124, 'white'), 'shock', { width: 88 }),
      fill('M-5 -14L48 -6L-5 4Z', 'orange', 4),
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
    boyHelping: boy({ face: 'happy', pose: 'sideGive' }).flip(),
    boySorry: boy({ face: 'shy', pose: 'scratch' }),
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
  scared: bubble('好怕怕，\n我要跑啦！', 'middle'),
  /** "Achoo! I ran too early." */
  cold: bubble('阿嚏！我跑得太早了', 'middle'),
  /** "You let go, so I ran!" */
  letGo: bubble('你一松手我就跑！', 'middle'),
  /** "Why is the sky down there?" */
  upsideDown: bubble('天怎么在下面？', 'left'),
  /** "Where has everybody gone?" */
  nobody: bubble('咦，人都去哪了？', 'left'),
  /** "My head's back!" */
  thanks: bubble('我的头回来啦！', 'left'),
};
