import {
  bubble,
  bucket,
  bust,
  car,
  draw,
  fill,
  group,
  melt,
  oval,
  panel,
  person,
  placeCard,
  rect,
  signpost,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** A puddle of oil with a rainbow shine, and a margin for the finger. */
const oil = (width: number) =>
  melt(
    fill(
      'M-60 4C-66 -18 -30 -20 -18 -16C2 -28 30 -22 38 -14C66 -16 70 8 50 14C30 26 0 18 -16 20C-40 26 -58 18 -60 4Z',
      'coal',
    ),
    oval(42, 9, 'purple').at(-12, 5),
    oval(22, 5, 'cyan').at(-14, 6),
  )
    .scale(width / 130)
    .ink()
    .pad(0, 14);

const plaster = (size: number) => draw('🩹', size).tint('sand').ink();
const front = car(430, { open: true, colour: 'blue', only: 'front' });

export const pictures = {
  street: placeCard('street', { ground: 0.42 }, signpost(180, 330, word('修车铺\n200米', 42)).at(145, 75)),
  /** The workshop, with its gate open. */
  workshop: placeCard(
    'street',
    { ground: 0.42 },
    group(rect(480, 350, 'sand', 10), rect(390, 250, 'stone', 8).at(0, -46), rect(390, 26, 'silver', 6).at(0, 74)).at(
      0,
      90,
    ),
    group(panel(300, 84, 'lemon'), word('修车铺', 56)).at(30, 312),
  ),
  mechanic: person('worker', 320, { face: 'happy', pose: 'wave', hold: '🔧' }),
  oil_1: oil(130),
  oil_2: oil(120),
  ...states({
    bucket: bucket(104),
    /** With oil spurting from three holes. */
    bucketLeaking: group(
      stroke('M-30 14Q-66 10 -74 44M30 6Q70 0 80 44M4 30Q14 44 10 58', 11, 'coal').plain(),
      withFace(bucket(104).ink(), 'shock', { width: 64, at: [0, -14] }),
    ),
    bucketPatched: group(withFace(bucket(104).ink(), 'happy', { width: 70, at: [4, -22] }), plaster(40).at(-26, 8)),
  }),
  /** The bucket: "I leak, too!" */
  alsoLeaks: bubble('我也漏呀！', 'middle'),
  /** The car's inside, which lies behind the driver. */
  seats: car(430, { open: true, colour: 'blue', only: 'back' }),
  ...states({ car: front, carPatched: group(front.ink(), plaster(66).at(-22, -46)) }),
  ...states({
    girl_1: person('woman', 330, { face: 'worry', pose: 'coverMouth' }),
    girlPointing: person('woman', 330, { face: 'worry', pose: 'point' }),
    girl_2: person('woman', 330, { face: 'dizzy', pose: 'sit' }),
  }),
  girl_3: bust('woman', 122, { face: 'happy' }),
  /** "There's nobody in the car!" */
  nobodyIn: bubble('车里没人呀！', 'left'),
  /** "Off to the garage!" */
  ...states({
    thanks: bubble('开去修车喽！', 'right'),
    /** "Leave it to me!" */
    welcome: bubble('交给我吧！', 'left'),
    /** "Patched! The bucket too." */
    patched: bubble('补好啦！桶也补了', 'left'),
  }),
};
