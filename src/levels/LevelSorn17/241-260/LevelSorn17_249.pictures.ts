/*
 * Draws the sweet shop, three sweets shaped like a shoe, a cactus and a clock, and a bat that
 * passes for a chocolate. Parts such as the saucer and the cherry are built once and shared by
 * several drawings. The exported table gives each sweet a bitten twin, and the pig and bat a
 * drawing per mood. The level's scene asks for them by key, so the keys must match there.
 */
import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  plate,
  rect,
  states,
  stroke,
} from '#draw';

const FUR = 'wood';
/**
 * Path data counts y downwards while .at() counts it upwards: this tip at -78 points up, and the
 * cherry is put on top of the head with .at(0, 56).
 */
const ear = fill('M12 -40L38 -78L44 -22Z', FUR, 5);

/**
 * Drawn into the cake and the pudding, but also a picture of its own for the bat, which flies off
 * without its plate.
 */
const saucer = plate(190, 30).at(0, -66);
const cherry = melt(stroke('M0 -8Q2 -24 14 -28', 3, 'leaf'), oval(24, 24, 'red')).ink();

/** Wrapped in its wings, it passes for a chocolate with a cherry on top. Ears, eyelids and toes give it away. */
const wrappedBat = (eyes: Art) =>
  group(
    melt(ear.scale(0.8), ear.flip().scale(0.8), oval(112, 112, FUR).at(0, -6)).ink(),
    eyes.plain(),
    melt(
      fill('M-58 -4Q-20 0 0 22Q20 0 58 -4Q64 62 0 62T-58 -4Z', 'bark'),
      stroke('M0 22V60M-30 12Q-36 36 -24 56M30 12Q36 36 24 56', 3, FUR),
    ).ink(),
    stroke('M-20 60v8M-12 60v8M12 60v8M20 60v8', 4, 'amber').plain(),
    cherry.at(0, 56),
  );
/**
 * The right lid is the same stroke as in the peeking version, so only the left eye changes between
 * the two.
 */
const shutEyes = stroke('M-28 -16q8 7 16 0M12 -16q8 7 16 0', 3, 'ink');
/** One eye is open, and looks down at what is being eaten. */
const oneEyeOpen = group(
  stroke('M12 -16q8 7 16 0', 3, 'ink'),
  oval(20, 20, 'white').at(-20, 14),
  oval(9, 9, 'ink').at(-22, 10),
);

const cream = melt(oval(64, 28, 'white'), oval(44, 24, 'white').at(0, 14)).ink();
const shoeCake = group(
  saucer,
  draw('👟', 150).tint('cyan').turn(-38).at(0, -24),
  cream.at(-36, 14),
  cherry.at(-36, 44),
);
/**
 * The green bar comes last, to cover the joint between cone and cactus, and its drip runs down
 * over the cone.
 */
const cactusIce = group(
  melt(
    fill('M-36 0H36L14 76H-14Z', 'tan', 4),
    stroke('M-26 16L18 52M-4 6L26 30M26 16L-18 52M4 6L-26 30', 3, 'wood'),
  ).ink(),
  draw('🌵', 125).at(0, 52),
  melt(rect(84, 18, 'green', 9), rect(12, 34, 'green', 6).at(20, -14)).ink(),
);
/**
 * The hands meet at path height 20, which is the middle of the white face at .at(0, -20).
 */
const clockPudding = group(
  saucer,
  melt(
    fill('M-52 -52H52L72 60Q0 72 -72 60Z', 'yellow', 8),
    fill('M-54 -54H54L58 -30Q44 -14 32 -32Q0 -22 -24 -34Q-44 -12 -58 -30Z', 'wood', 6),
    oval(74, 74, 'white').at(0, -20),
    stroke('M0 -4V20L18 30M-32 20h5M27 20h5M0 48v5', 5, 'ink'),
  ).ink(),
  oval(44, 30, 'red').turn(-25).at(-40, 66).ink(),
  oval(44, 30, 'red').turn(25).at(40, 66).ink(),
);

/** The same sweet with a mouthful gone, which shows the filling. */
const bitten = (sweet: Art, x: number, y: number) =>
  group(
    sweet,
    melt(
      oval(38, 38, 'sand').at(-12, 10),
      oval(38, 38, 'sand').at(12, 4),
      oval(38, 38, 'sand').at(0, -12),
      rect(46, 9, 'pink', 4),
    )
      .ink()
      .at(x, y),
  );

const board = (y: number) => rect(500, 20, 'tan', 6).at(0, y).ink();
const pig = (face: Face) => person('pig', 230, { face, pose: face === 'shock' ? 'fall' : 'carry' });

export const pictures = {
  shop: placeCard('room', { colouring: 'pink', ground: 0.2 }, board(150), board(-70)),
  ...states({ cake: shoeCake, cakeBitten: bitten(shoeCake, 34, -36) }),
  ...states({ icecream: cactusIce, icecreamBitten: bitten(cactusIce, 4, 66) }),
  ...states({ pudding: clockPudding, puddingBitten: bitten(clockPudding, 40, -30) }),
  plate: saucer,
  ...states({
    bat: wrappedBat(shutEyes),
    batPeeking: wrappedBat(oneEyeOpen),
    batAwake: animal('bat', 152, { pose: 'fly', face: 'shock', colour: 'tan', second: 'bark' }).at(0, 4.5),
    batHungry: animal('bat', 152, { pose: 'fly', face: 'yum', colour: 'tan', second: 'bark' }).at(0, 4.5),
  }),
  ...states({ pig: pig('yum'), pigChewing: pig('chew'), pigIndignant: pig('pout'), pigStartled: pig('shock') }),
  /** "Yum, it's a cake!", "…ice cream!", "…a pudding!" */
  isCake: bubble('是蛋糕，\n真香！', 'left'),
  isIce: bubble('冰淇淋，\n抹茶味！', 'left'),
  isPudding: bubble('是布丁，\n好滑！', 'left'),
  /** "Me? I'm the customer!" */
  customer: bubble('我？\n我是顾客！', 'left'),
  /** "Strawberry flavour?" */
  strawberry: bubble('草莓味的？', 'middle'),
  /** "The chocolate has flown off!" */
  flown: bubble('巧克力\n飞啦！', 'left'),
};
