/*
 * Draws the cave, the dog and the tools under the keys by which the level picks them and swaps one
 * state for another.
 */
import {
  bubble,
  campFire,
  dirt,
  draw,
  type Face,
  fill,
  flame,
  group,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  smoke,
  states,
  stroke,
} from '#draw';

const smith = (face: Face, pose: Pose) =>
  person('dog', 310, { face, pose, clothes: 'dungarees', colour: 'white', second: 'navy' });
const glove = draw('🧤', 125);
/**
 * Path strings count y downwards and at() counts it upwards, so the ends at -62 and -54 are the
 * upper ones. The flame's x of 34 is midway between their 18 and 50.
 */
const chopsticks = melt(stroke('M-40 55L18 -62', 11, 'tan'), stroke('M-14 60L50 -54', 11, 'tan'));

/**
 * Its three copies stand at the x of the level's three tools: -155, 0 and 155.
 */
const boulder = melt(rect(140, 56, 'stone', 26), stroke('M-42 -10H-8', 6, 'silver')).ink();

/**
 * The snag is turned by 50 here, and the level's UPRIGHT of -50 brings it back to 0 on the magnet:
 * change both together.
 */
export const pictures = {
  den: placeCard('cave', 0.45, ...[-155, 0, 155].map((x) => boulder.at(x, -362))),
  ...states({
    smith: smith('worry', 'think'),
    smithStartled: smith('shock', 'shrug'),
    smithGlad: smith('wow', 'lift'),
  }),
  fire: campFire(230),
  snag: melt(fill('M-6 -38H6V28L0 46L-6 28Z', 'silver', 2), rect(36, 11, 'silver', 5).at(0, 40)).turn(50),
  /** The dog wears it like headphones. */
  magnet: melt(
    stroke('M-78 -6V0A78 74 0 0 1 78 0V-6', 22, 'crimson', { flat: true }),
    rect(26, 34, 'silver', 3).at(-78, -22),
    rect(26, 34, 'navy', 3).at(78, -22),
  ).pad(8),
  ...states({
    hand_1: glove,
    hand_2: group(
      glove.tint('stone').ink(),
      dirt(60, 50).shape('coal').plain(),
      smoke(50, { colour: 'grey' }).at(20, 60),
    ),
  }),
  pan: draw('🍳', 150),
  spoon: draw('🥄', 100),
  tooMuch: bubble('好像吸多了……', 'middle'),
  prop: draw('🪭', 135),
  ...states({ prop_2: chopsticks, chopsticksAlight: group(chopsticks.ink(), flame(60).at(34, 78)) }),
};
