/*
 * Draws the night garden, its lamp and its insects as the module loads, and exports them in one
 * table. The firefly, the impostor and the mantis come from small builders that take a face and
 * one further choice, so their variants keep the same build when the scene swaps them. Each
 * `states` group holds the pictures that one node of the scene switches between. The scene names
 * them by key, so a key renamed here has to change there too.
 */
import {
  animal,
  bubble,
  bulb,
  bush,
  type Face,
  fill,
  glow,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  torch,
  withFace,
  zzz,
} from '#draw';

/**
 * Path strings count y downwards while `at` counts it upwards: the tips at -62 stand above the
 * head, and `at(0, 14)` lifts the feelers together with a head placed at 14.
 */
const feelers = stroke('M-14 -30Q-18 -58 -36 -62M14 -30Q18 -58 36 -62', 4, 'ink').plain();
/**
 * Side -1 gives a turn of 25 at x -50 and side 1 a turn of -25 at x 50, so the wings mirror each
 * other.
 */
const wings = [-1, 1].map((side) =>
  oval(84, 46, 'ice')
    .turn(side * -25)
    .at(side * 50, -14)
    .ink(),
);

const firefly = (tail: 'lemon' | 'sandDeep', face: Face) =>
  group(
    ...wings,
    oval(76, 90, tail).at(0, -78).ink(),
    oval(60, 48, 'wood').at(0, -36).ink(),
    feelers.tint('amber').at(0, 14),
    withFace(oval(88, 78, 'orange'), face, { width: 64 })
      .at(0, 14)
      .ink(),
  );

/** An impostor: the light at its tail is a torch, tied on. */
const fly = (face: Face, on: boolean) =>
  group(
    torch(110, { on }).turn(40).at(46, -84),
    ...wings,
    melt(oval(66, 76, 'teal'), rect(66, 9, 'tan').turn(-14).at(0, -10))
      .at(0, -44)
      .ink(),
    melt(oval(40, 44, 'red').at(-32, 44), oval(40, 44, 'red').at(32, 44)).ink(),
    withFace(oval(88, 74, 'lilac'), face, { width: 62 })
      .at(0, 12)
      .ink(),
  );

/**
 * Both foreleg paths start at the same shoulders, (-8, 40) and (8, 40), so `raised` swaps the legs
 * without touching the body.
 */
const mantis = (face: Face, raised = false) =>
  group(
    stroke('M-8 96L-48 112L-56 160M8 96L40 116L44 160M40 96L88 108L100 160', 7, 'leaf').ink(),
    melt(oval(130, 56, 'green').turn(15).at(48, -92), rect(34, 100, 'lime', 17).at(0, -50)).ink(),
    stroke(
      raised
        ? 'M-8 40L-62 24L-84 -40L-104 -14M8 40L62 24L84 -40L104 -14'
        : 'M-8 40L-46 68L-70 22L-88 52M8 40L46 60L70 18L88 46',
      15,
      'lime',
    ).ink(),
    feelers.at(0, 26),
    withFace(fill('M-48 -44H48Q40 10 0 20Q-40 10 -48 -44Z', 'lime', 20), face, { width: 70 }).ink(),
  );

/** A hanging lamp with a face; the lamp that sleeps is out. */
const lamp = (face: Face, on: boolean) => withFace(bulb(170, { on }).turn(180), face, { width: 74, at: [0, -26] });

export const pictures = {
  garden: placeCard('garden', { colouring: 'night' }),
  lamplight: glow(490).crop(496, 400, 0, -45),
  cord: rect(8, 80, 'coal'),
  bush: bush(190),
  ...states({
    bulb: lamp('smile', true),
    bulbDrowsy: lamp('yawn', true),
    bulbAsleep: group(lamp('sleep', false), zzz(60).at(80, 50)),
  }),
  darkness: rect(504, 814, 'night', 26).fade(0.72).plain(),
  ...states({
    animal1: firefly('sandDeep', 'sleep'),
    animal1_1: group(glow(307).at(0, -70), firefly('lemon', 'happy')),
  }),
  ...states({ animal2: fly('smug', true), flyFoundOut: fly('shy', false), flyAmazed: fly('shock', true) }),
  ...states({ animal3: mantis('smile'), mantisCross: mantis('angry', true), mantisAmazed: mantis('wow', true) }),
  ...states({
    animal4: animal('mosquito', 150, { pose: 'fly' }),
    mosquitoDizzy: animal('mosquito', 150, { pose: 'fly', face: 'dizzy' }),
  }),
  /** Somebody in the bush: "Hush! It's still day!" */
  lampStillOn: bubble('嘘！天还亮着呢！', 'right'),
  /** "Mine is flat…" */
  flat: bubble('我的……没电了', 'left'),
  /** "It's only a torch…" */
  onlyTorch: bubble('这是手电筒……', 'left'),
};
