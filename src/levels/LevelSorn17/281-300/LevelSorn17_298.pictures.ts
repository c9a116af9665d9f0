/*
 * Draws a porcelain shop, a grandmother and her grandson, and their speech bubbles. Small builders
 * make tags, priced exhibits and the counter, and the exported table combines them into pictures
 * under the keys that the level's scene uses. Variants of one subject come from the same builder,
 * so they differ just in the arguments passed.
 */
import {
  type Art,
  bowl,
  bubble,
  draw,
  type Face,
  fill,
  group,
  type PersonOptions,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
  vase,
  word,
} from '#draw';

const tag = (name: string, price: string, width = 140) =>
  group(rect(width, 78, 'paper', 8), word(name, 30).at(0, 17), word(price, 28, { colour: 'crimson' }).at(0, -18)).ink();

/**
 * Lifts the piece by half its height less 26, so that art centred on its origin has its foot at
 * -26 whatever its size: a height of 116 puts the middle at 32. The counter's top edge is at -86 +
 * 58 = -28, so pieces of any height stand on it.
 */
const exhibit = (piece: Art, name: string, price: string) =>
  group(piece.ink().at(0, piece.height / 2 - 26), tag(name, price).at(0, -84));

/**
 * Just the middle piece varies. Its tag still says ￥9999 when the broken vase is passed.
 */
const counter = (dearest: Art) =>
  group(
    rect(490, 116, 'bark', 8).at(0, -86).ink(),
    exhibit(bowl(124, 75, { stripe: 'gold' }), '白瓷', '￥800').at(-160, 0),
    exhibit(dearest, '青花瓷', '￥9999'),
    exhibit(draw('🫖', 116), '彩瓷', '￥3000').at(160, 0),
  );
const brokenVase = group(
  fill('M-62 26L-50 -30L-22 -12L-6 -34L4 26Z', 'navy').ink(),
  fill('M8 26L18 -14L36 -4L58 -24L62 26Z', 'navy').ink(),
);

const grandma = (options: PersonOptions) => person('grandma', 330, { extra: ['flower'], ...options });
const grandson = (face: Face, pose: Pose, height = 230) => person('kid', height, { face, pose });

/** Her arm on the right lies round her grandson. */
const HUGGING: PersonOptions = {
  pose: 'hug',
  face: 'happy',
  tilt: -10,
  reach: { left: [-70, -60], right: [-48, -92] },
};

/**
 * Layers three drawings: the grandmother, the boy, then her right arm once more, so that it passes
 * in front of him. Both drawings of her need the same options, or the arm would not cover its
 * first copy. `face` comes after the spread to replace the one in `HUGGING`.
 */
const hug = (face: Face) =>
  group(
    grandma({ ...HUGGING, face }),
    grandson('shy', 'clasp', 205).at(-66, -62),
    grandma({ ...HUGGING, face, only: 'rightArm' }).ink(),
  );

export const pictures = {
  shop: placeCard('shop', { ground: 0.5, colouring: 'mint' }),
  // The counter with the porcelain.
  ...states({ icon: counter(vase(150, { colour: 'navy' })), standBroken: counter(brokenVase) }),
  ...states({
    oldwoman: grandma({ pose: 'clasp', face: 'smile', look: 'left' }),
    oldwomanAmused: grandma({ pose: 'clasp', face: 'happy' }),
    /** Her grandson in her arms. */
    oldwomanHugging: hug('happy'),
    oldwomanShocked: hug('shock'),
  }),
  ...states({ grandson: grandson('worry', 'coverMouth'), grandsonSheepish: grandson('shy', 'back') }),
  shards: group(
    fill('M-46 10L-30 -22L-4 -10L-14 14Z', 'white').ink(),
    fill('M4 12L12 -18L34 -8L46 14Z', 'white').ink(),
    stroke('M-36 -6L-10 2M14 -6L38 4', 5, 'gold').plain(),
    fill('M-8 28L2 16L16 28Z', 'white').ink(),
  ).pad(10, 16),
  /** "Grandma, the vase, too …" */
  another: bubble('奶奶，花瓶\n也是我……', 'right'),
  price: tag('慈祥', '无价', 120).turn(8),
  /** "Grandma, I've broken a bowl…" */
  sorry: bubble('奶奶，我打碎了一个碗', 'left'),
  /** "That only costs a little money." */
  cheap: bubble('那个才几个钱', 'right'),
  /** "That one is worth nothing now." */
  worthless: bubble('这个不值钱了……', 'left'),
  /** "Pieces bring peace! I'm not cross." */
  peace: bubble('碎碎平安，不怪你！', 'right'),
};
