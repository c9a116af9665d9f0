import {
  bubble,
  type Colour,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  remote,
  ring,
  speedLines,
  states,
  steam,
  stroke,
  sun,
  window,
} from '#draw';

const dog = (options: PersonOptions) => person('dog', 280, options);
const powerButton = (colour: Colour) =>
  group(oval(66, 66, colour).ink(), stroke('M-10 -11A16 16 0 1 0 10 -11M0 -18V0', 5, 'white').plain()).pad(10);
/** The socket's own switch: a small, pale rocker. */
const rocker = (on: boolean) =>
  group(rect(30, 50, 'smoke', 6), rect(22, 20, on ? 'green' : 'silver', 4).at(0, on ? 11 : -11)).pad(26, 18);
const blade = fill('M0 0C-56 -30 -44 -104 4 -102S40 -40 0 0Z', 'cyan');

export const pictures = {
  room: placeCard(
    'room',
    { colouring: 'cream' },
    window(236, 206, rect(236, 206, 'sky').plain())
      .ink()
      .at(-105, 275),
    rect(132, 84, 'white', 12).at(165, 215).ink(),
    stroke('M138 -205Q130 40 40 150Q-10 200 -10 280Q-20 330 -80 330', 6, 'stone').ink(),
    oval(50, 50, 'blue').at(138, 215).ink(),
  ),
  // It fits into one pane.
  ...states({ sun: sun(84, 'smile'), sunLaughing: sun(84, 'smug') }),
  /** The sun, in the breeze. */
  visitor: sun(130, 'love'),
  remote: remote(96),
  /** "Beep: the sun one step up!" */
  hotter: bubble('嘀！太阳\n调高一档～', 'left'),
  /** "No wind? I'll blow!" */
  iBlow: bubble('没风？我来吹！', 'middle'),
  /** "Excuse me, I'd like some breeze too!" In Chinese, the sun asks to borrow some light. */
  meToo: bubble('借个光，蹭点风！', 'right'),
  fan: group(
    rect(36, 230, 'sea').at(0, -190),
    rect(200, 96, 'sea', 36).at(0, -330),
    oval(250, 250, 'sea'),
    oval(226, 226, 'snow'),
  ),
  fan1: frame(220, 220, group(blade, blade.turn(120), blade.turn(240), oval(44, 44, 'navy')).ink()),
  grille: group(
    ring(160, 160, 2, 'stone'),
    ...[0, 45, 90, 135].map((angle) => rect(228, 2, 'stone').turn(angle)),
  ).plain(),
  bt1_1: rocker(false),
  bt1_2: rocker(true),
  bt2_1: powerButton('red'),
  bt2_2: powerButton('green'),
  ...states({
    dog: dog({ face: 'hot', pose: 'sit' }),
    dogPuzzled: dog({ face: 'puzzled', pose: 'sit', tilt: -12 }),
    dogBlowing: dog({ face: 'whistle', pose: 'sit', look: 'left', lean: -8 }),
    dogHopeful: dog({ face: 'wow', pose: 'sit' }),
    dogCool: dog({ face: 'happy', pose: 'cheer', tilt: 12 }),
  }),
  steam: steam(80),
  wind: speedLines(150, 130, { colour: 'cyan' }),
};
