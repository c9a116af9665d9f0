/*
 * Draws the pictures for the level with the bear that wants a six-pack. Small builders make the
 * bear and a single sausage, and the exported table combines them with ready-made props and speech
 * bubbles.
 */
import {
  barbell,
  bubble,
  column,
  draw,
  egg,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  scales,
  sparkles,
  states,
  stroke,
  withFace,
} from '#draw';

/**
 * The options come after the pose, so a caller could replace it. The fixed 460 keeps the bear the
 * same size when its picture changes.
 */
const bear = (options: PersonOptions) => person('bear', 460, { pose: 'hips', ...options });

/** Scored on top, with a knot at either end. */
const sausage = melt(
  rect(66, 10, '#A63C22', 3),
  rect(57, 38, '#C8472B', 18),
  stroke('M-14 7Q-14 0 -8 -5M-2 7Q-2 0 4 -5M10 7Q10 0 16 -5', 4, '#F2B08A'),
);

/**
 * The level's scene looks these up by key as plain strings, so a key has to be renamed in both
 * places.
 */
export const pictures = {
  gym: placeCard('gym', { colouring: 'cream' }),
  ...states({
    girl1: bear({ face: 'worry', look: 'down' }),
    girl2: group(
      bear({ face: 'smug', reach: { left: [-130, -25], right: [130, -25] } }),
      sparkles(90).at(-190, 170),
      sparkles(90).at(190, 170),
    ),
    bearPanting: bear({ face: 'hot' }),
    bearTempted: bear({ face: 'yum', look: 'down', reach: { left: [-130, -25], right: [130, -25] } }),
  }),
  /** Three sausages on a string. */
  ham: column([sausage, sausage, sausage], 2).ink(),
  /** "My belly smells delicious!" */
  soTasty: bubble('我的腹肌好香！'),
  dumbbell: barbell(135),
  ...states({ coke: draw('🥤', 115), cokeCharmed: withFace(draw('🥤', 115), 'wow', { at: [0, -20], width: 52 }) }),
  ...states({ egg: egg(90), eggCharmed: withFace(egg(90), 'wow', { at: [0, -8], width: 58 }) }),
  ...states({ weighing1: scales(170, '0'), weighing2: scales(170, '88') }),
  /** "Not that fast!" */
  complaint: bubble('这个太慢啦！', 'left'),
};
