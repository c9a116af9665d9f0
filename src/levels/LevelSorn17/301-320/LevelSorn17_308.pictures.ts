import { bubble, card, type Face, fill, group, person, pillow, place, states, stroke } from '#draw';

const pen = (d: string) => group(stroke(d, 38, 'white'), stroke(d, 22, 'navy')).plain();

/** The monkey lies with its head to the right, and so sees the sum upright. */
const lying = (face: Face) => person('monkey', 220, { face, pose: 'fold' }).turn(74);

export const pictures = {
  one: pen('M0 -115V115'),
  plus: pen('M-62 0H62M0 -72V72'),
  ten: pen('M-78 -95V95M-10 -82H58Q78 -82 78 -62V62Q78 82 58 82H-10Q-30 82 -30 62V-62Q-30 -82 -10 -82Z'),
  beach: card(place('beach', 1000, 596, 0.42).crop(510, 596, 175, 0)),
  hammock: group(
    stroke('M-226 -90V50M226 -90V50', 18, 'wood').ink(),
    stroke('M-226 -60L-170 -10M226 -60L170 -10', 6, 'tan').ink(),
    fill('M-180 -14Q0 34 180 -14Q150 62 0 64T-180 -14Z', 'lime').ink(),
    pillow(130, { colour: 'pink' }).scale(1.2, 0.5).at(80, 0),
  ),
  ...states({
    monkey: lying('sly'),
    monkeyLaughing: lying('happy'),
    monkeyAmazed: lying('wow'),
    monkeyPuzzled: lying('puzzled'),
  }),
  /** "I saw it at once!" */
  boast: bubble('我一眼就看出来啦', 'right'),
  /** "It's upright, and now I see it askew!" */
  askew: bubble('字站直了，\n我又看歪了！', 'middle'),
};
