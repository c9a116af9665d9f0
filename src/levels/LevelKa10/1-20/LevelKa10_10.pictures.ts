import {
  animal,
  bubble,
  button,
  draw,
  groundShadow,
  group,
  hole,
  melt,
  oval,
  type PersonOptions,
  person,
  pillow,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const pig = (options: PersonOptions) => person('pig', 260, options).hovering();
const post = (x: number) =>
  group(
    groundShadow(76, 24).at(0, -182),
    melt(rect(24, 330, 'wood', 8), rect(58, 34, 'stone', 8).at(0, -165)).ink(),
  ).at(x, -50);

export const pictures = {
  yard: placeCard('brickYard', { colouring: 'morning', ground: 0.46 }, post(-215), post(215)),
  ...states({
    line: stroke('M-215 -8Q0 10 215 -8', 8, 'lemon'),
    lineSnapped: group(stroke('M-215 -8Q-180 20 -176 130', 8, 'lemon'), stroke('M215 -8Q180 20 176 130', 8, 'lemon')),
  }),
  hold_1: hole(330),
  hold_2: hole(330, { only: 'front' }),
  ...states({
    frog: animal('frog', 95, { face: 'happy' }),
    /** With the bed that it has made. */
    frogGlum: group(
      pillow(150, { colour: 'sky' }).ink().at(0, -14),
      animal('frog', 115, { face: 'pout' }).ink().at(0, 26),
    ),
  }),
  /** The frog: "And I've made the bed!" */
  forNothing: bubble('我床都铺好了！', 'left'),
  pillow: pillow(116, { colour: 'sky' }),
  /** The frog: "Don't throw things into my house!" */
  notHere: bubble('别往我家扔东西！', 'left'),
  /** The pig, on the rope: "I'm not falling yet!" */
  notYet: bubble('还没掉！', 'left'),
  /** The frog: "A pit is a pit, large or small!" */
  taunt: bubble('坑大坑小都是坑！', 'left'),
  button: button(220, 92, 'green', '开始'),
  ...states({
    role: pig({ pose: 'shrug', face: 'worry' }),
    pigHit: pig({ pose: 'shrug', face: 'dizzy' }),
    pigFalling: pig({ pose: 'cheer', face: 'scared' }),
    pigMuddy: pig({ pose: 'shrug', face: 'dizzy', skin: 'wood' }),
    pigSaved: pig({ pose: 'cheer', face: 'love' }),
  }),
  /** The player's own hand, which reaches in from the left. */
  hand: group(
    draw('🫴', 220),
    melt(
      rect(130, 116, 'blue', 8).at(-190, 8),
      rect(40, 132, 'white', 12).at(-112, 8),
      oval(14, 14, 'gold').at(-112, -28),
    ),
  ),
};
