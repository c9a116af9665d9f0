/*
 * Draws the moon level: the astronaut, the button on his chest, the chocolate, and the things
 * around him that only look like food. The level swaps his faces and the two buttons in place, and
 * shows the matching bubble when a thing is offered to him.
 */
import {
  type Art,
  bubble,
  draw,
  type Face,
  groundShadow,
  group,
  oval,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  watermelon,
  word,
} from '#draw';

/**
 * Centring puts the thing's lower edge at minus half its height, and the shadow lies 4 above that:
 * a thing 100 high gets it at -46. The toy spear is not centred and so brings its own shadow.
 */
const onGround = (thing: Art) => group(groundShadow(thing.width).at(0, 4 - thing.height / 2), thing.centre());

/**
 * One size for all faces, so that a change of look does not shift the body.
 */
const astronaut = (face: Face) => person('astronaut', 540, { face });

/**
 * The spear's tassels are 40 high but only 36 apart, so they overlap by 4 and read as one row of
 * fruit on a stick.
 */
export const pictures = {
  moon: placeCard('moon', { ground: 0.46 }),
  /** Among the grey of the suit, with its sign hardly raised. */
  button: group(oval(64, 64, 'silver').ink(), draw('🍴', 34).shape('white').plain().fade(0.55)).pad(8),
  buttonDown: group(oval(64, 64, 'green').ink(), draw('🍴', 38).shape('white').plain()).pad(8),
  spear_chocolate: draw('🍫', 80).turn(225),
  ...states({
    astronaut: astronaut('pout'),
    astronautSick: astronaut('sick'),
    astronautToothache: astronaut('strain'),
    astronautSurprised: astronaut('puzzled'),
    astronautGlad: astronaut('love'),
  }),
  /** "Press again, I want a cola!" */
  order: bubble('再按一下，我要可乐！', 'right'),
  tough: bubble('我是长矛！', 'middle'),
  paper: bubble('我是纸做的！', 'middle'),
  rubbery: bubble('我是皮球！', 'middle'),
  hard: bubble('我硌牙！', 'middle'),
  salty: bubble('我是臭的！', 'middle'),
  /** A toy spear, whose red tassels look like candied haws on a stick. */
  spear_1: group(
    groundShadow(80).at(0, -130),
    rect(10, 220, 'tan', 4).ink().at(0, -20),
    poly(
      [
        [0, 145],
        [17, 105],
        [0, 85],
        [-17, 105],
      ],
      'silver',
      3,
    ).ink(),
    ...[68, 32, -4].map((y) => oval(44, 40, 'red').ink().at(0, y)),
  ).pad(8),
  book: onGround(
    group(
      rect(108, 130, 'white', 6).ink().at(6, -4),
      rect(108, 130, 'yellow', 6).ink(),
      draw('🍰', 76).at(0, -14),
      word('食谱', 26).at(0, 44),
    ),
  ),
  ball: onGround(
    group(
      rect(18, 22, 'white', 5).ink().at(0, 66),
      watermelon(125, 125),
      rect(44, 40, 'orange', 6).turn(14).ink().at(20, -14),
      stroke('M-14 -12H14V12H-14Z', 3, 'white', { dash: [5, 6] })
        .turn(14)
        .plain()
        .at(20, -14),
    ),
  ),
  diamond: onGround(draw('💎', 95)),
  socks: onGround(draw('🧦', 115)),
};
