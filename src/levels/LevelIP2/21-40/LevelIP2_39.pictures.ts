import {
  type AnimalOptions,
  animal,
  bubble,
  bucket,
  cage,
  draw,
  group,
  placeCard,
  sparkles,
  states,
  withFace,
} from '#draw';

const pony = (options: AnimalOptions) => animal('pony', 230, { colour: 'tan', second: 'bark', ...options });

const jailer = pony({ face: 'smug' });

export const pictures = {
  yard: placeCard('brickYard', { ground: 0.36 }),
  ...states({
    applejack: pony({ face: 'pout' }),
    ponyHopeful: pony({ face: 'wow' }),
    ponyFree: pony({ face: 'happy' }),
    /** With the key in its mouth: "You swallowed it, so in you go!" */
    ponyJailer: group(
      jailer.ink(),
      draw('🗝️', 72)
        .turn(180)
        .at(-24, -24)
        .at(...jailer.spot('mouth')),
      bubble('偷吞钥匙，关！', 'middle').at(10, 165),
    ),
  }),
  cageBack: cage(330, { only: 'back' }),
  cage1: cage(330, { only: 'front' }),
  cage2: cage(330, { only: 'front', open: true }),
  bucketBack: bucket(200, { only: 'back', colour: 'blue' }),
  ...states({
    bucket: bucket(200, { only: 'front', colour: 'blue' }),
    bucketJailed: withFace(bucket(200, { only: 'front', colour: 'blue' }), 'cry', { width: 110 }),
    bucketRelieved: withFace(bucket(200, { only: 'front', colour: 'blue' }), 'sick', { width: 110 }),
  }),
  glint: sparkles(80),
  key: draw('🗝️', 120),
  /** "So deep! My hand won't reach the key." */
  deep: bubble('桶太深，够不着钥匙', 'right'),
  /** "Clink! Catch the key, quick!" */
  clatter: bubble('叮当！快接住钥匙', 'right'),
  /** "It's sliding back. Be quick!" */
  tooSlow: bubble('又滑回去了，手快点', 'right'),
  /** "Ugh, at last it's out!" */
  relief: bubble('呕……总算吐出来了', 'right'),
  /** "The bucket is too heavy to tip over." */
  heavy: bubble('桶太沉，翻不过来', 'right'),
};
