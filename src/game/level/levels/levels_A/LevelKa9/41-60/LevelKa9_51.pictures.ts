import {
  type Art,
  beam,
  bubble,
  draw,
  type Face,
  fill,
  groundShadow,
  group,
  oval,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  watermelon,
  word,
} from '#draw';

const onGround = (thing: Art) => group(groundShadow(thing.width).at(0, 4 - thing.height / 2), thing.centre());

const astronaut = (face: Face, pose: NonNullable<PersonOptions['pose']>) =>
  group(groundShadow(170).at(0, -178), person('astronaut', 360, { face, pose }));

const light = (x: number, y: number) => oval(30, 30, 'lemon').ink().at(x, y);

const crate = group(groundShadow(150).at(0, -42), rect(126, 84, 'tan', 6).ink(), word('补给', 34));

export const pictures = {
  moon: placeCard(
    'moon',
    { ground: 0.46 },
    crate.at(-178, -178),
    fill('M-48 14Q-30 -22 0 -22Q32 -22 48 14Z', 'stone', 4).ink().at(190, -195),
    picnicCloth(488, 136).ink().at(0, -328),
    oval(130, 40, 'white').ink().at(5, -348),
  ),
  ship: group(
    rect(120, 24, 'stone', 6).ink().at(0, -52),
    fill('M-80 -15Q-75 -85 0 -85Q75 -85 80 -15Z', 'sea').ink(),
    stroke('M-48 -40Q-40 -62 -14 -67', 6, 'white').plain(),
    oval(370, 88, 'silver').ink().at(0, -8),
    light(-118, -10),
    light(-42, -18),
    light(42, -18),
  ),
  button: group(oval(36, 36, 'lemon').ink(), draw('🍴', 22).shape('wood').plain()).pad(29),
  buttonDown: oval(36, 36, 'green').ink().pad(29),
  ray: beam(260, 190),
  spear_chocolate: draw('🍫', 105),
  ...states({
    astronaut: astronaut('pout', 'carry'),
    astronautSick: astronaut('sick', 'shrug'),
    astronautToothache: astronaut('strain', 'shrug'),
    astronautGlad: astronaut('love', 'cheer'),
    astronautStumped: astronaut('cry', 'carry'),
  }),
  helmet: bubble('隔着头盔，咋吃呀！', 'right'),
  tough: bubble('是长矛，不是糖葫芦！', 'right'),
  paper: bubble('这蛋糕一股纸味', 'right'),
  rubbery: bubble('这西瓜是个皮球！', 'right'),
  hard: bubble('这冰糖硌牙！', 'right'),
  salty: bubble('比咸鱼还咸……', 'right'),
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
  ball: onGround(group(rect(18, 22, 'white', 5).ink().at(0, 66), watermelon(125, 125), draw('🩹', 50).at(22, -14))),
  diamond: onGround(draw('💎', 95)),
  socks: onGround(draw('🧦', 115)),
};
