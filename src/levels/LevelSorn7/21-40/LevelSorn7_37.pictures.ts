import {
  barbell,
  bubble,
  column,
  draw,
  egg,
  type Face,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  scales,
  states,
  stroke,
} from '#draw';

const bear = (face: Face, pose: Pose) => person('bear', 460, { face, pose });
const sausage = melt(rect(62, 40, 'rose', 19), stroke('M-14 -8H8', 5, 'pink'));

export const pictures = {
  gym: placeCard('gym', { colouring: 'cream' }),
  ...states({ girl1: bear('worry', 'hips'), girl2: bear('smug', 'hips'), bearPanting: bear('hot', 'hips') }),
  /** Three sausages on a string. */
  ham: column([sausage, sausage, sausage], 2).ink(),
  dumbbell: barbell(135),
  coke: draw('🥤', 115),
  egg: egg(90),
  ...states({ weighing1: scales(170, '0'), weighing2: scales(170, '88') }),
  /** "Not that fast!" */
  complaint: bubble('这个太慢啦！', 'left'),
};
