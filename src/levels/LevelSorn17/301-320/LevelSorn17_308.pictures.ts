import { bubble, type Face, group, person, pillow, rect, states, stroke } from '#draw';

const pen = (d: string) => stroke(d, 22, 'navy').plain();

/** The monkey lies with its head to the right, and so sees the sum upright. */
const lying = (face: Face) => person('monkey', 220, { face, pose: 'fold' }).turn(74);

export const pictures = {
  one: pen('M0 -115V115'),
  plus: pen('M-62 0H62M0 -72V72'),
  ten: pen('M-78 -95V95M-10 -82H58Q78 -82 78 -62V62Q78 82 58 82H-10Q-30 82 -30 62V-62Q-30 -82 -10 -82Z'),
  mat: group(rect(400, 26, 'lime', 13), pillow(130, { colour: 'pink' }).scale(1.2, 0.5).at(75, 30)),
  ...states({ monkey: lying('sly'), monkeyLaughing: lying('happy'), monkeyAmazed: lying('wow') }),
  /** "I saw it at once!" */
  boast: bubble('我一眼就看出来啦', 'right'),
};
