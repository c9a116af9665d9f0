import {
  animal,
  balloon,
  basket,
  bubble,
  bucket,
  draw,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  place,
  states,
  wateringCan,
  withFace,
} from '#draw';

/** Grandma, the champion of every water fight. */
const grandma = (options: PersonOptions) => person('grandma', 330, { hat: 'cap', second: 'cyan', ...options });

export const pictures = {
  playground: place('playground', 2704, 820, { ground: 0.46 }),
  ...states({
    boy: grandma({ face: 'sly', pose: 'hips' }),
    grandmaSplashed: grandma({ face: 'shock', pose: 'coverEars' }),
    /** From head to foot. */
    grandmaSoaked: group(
      oval(300, 50, 'cyan').at(0, -160).plain(),
      grandma({ face: 'shock', pose: 'droop' }).ink(),
      draw('💦', 90).at(-105, 90),
    ),
    grandmaCheering: grandma({ face: 'happy', pose: 'cheer' }),
  }),
  /** A bathing duck. */
  ...states({
    gun: animal('duck', 130, { colour: 'yellow' }),
    duckSquirting: group(
      animal('duck', 130, { colour: 'yellow', face: 'happy', open: true }).ink(),
      draw('💦', 80).flip().at(-100, 40),
    ),
  }),
  /** "Many more are missing!" */
  manyMore: bubble('还差好多水球呢！', 'middle'),
  /** "Doesn't the question say 'fill up'?" */
  readTheQuestion: bubble('题目不是写着“加满”吗？', 'middle'),
  /** The duck: "I give in!" */
  duckGivesIn: bubble('我投降！', 'right'),
  /** The duck: "I give … it to you!" */
  ambush: bubble('投……偷袭！', 'right'),
  box: group(basket(210), panel(150, 62).at(0, -44)),
  bomb: bucket(120, { level: 1 }),
  bucketEmpty: bucket(120),
  oil: wateringCan(140),
  /** A water balloon, with a margin for the finger. */
  bullet: withFace(balloon(78, { colour: 'rose', string: false }), 'smile').pad(10, 4),
};
