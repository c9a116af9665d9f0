import {
  type Art,
  balloon,
  bubble,
  burst,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  sun,
  sweat,
  withFace,
} from '#draw';

const face = (mood: Face) => withFace(oval(140, 140, 'blue').fade(0), mood).plain();
/** A page of the flip-book of a bursting balloon, as large as the whole one. */
const page = (...art: readonly Art[]) => frame(143, 274, ...art);
/** Its ends flutter on the right. */
const headband = melt(rect(116, 18, 'red', 4), fill('M50 -4L96 -22L90 -2L104 12L54 8Z', 'red', 3)).ink();
const shades = group(
  rect(46, 30, 'ink', 12).at(-27, 0),
  rect(46, 30, 'ink', 12).at(27, 0),
  rect(100, 8, 'ink', 4).at(0, 10),
);

export const pictures = {
  beach: placeCard('beach', { ground: 0.45 }),
  ...states({ sun: sun(230, 'smug'), sunBeaten: sun(230, 'shock') }),
  ...states({
    balloon: balloon(170, { colour: 'cyan' }),
  }),
  balloon_explode1: page(balloon(170, { colour: 'cyan' }).centre(), sweat(36).at(-44, 100), sweat(36).at(44, 100)),
  balloon_explode2: page(burst(138, { frame: 2 }).centre().at(0, 60)),
  balloon_explode3: page(balloon(170, { colour: 'cyan', popped: true }).centre()),
  ...states({
    brave: group(face('angry'), rect(116, 18, 'red', 4).at(0, 46).ink()),
    sleepy: face('yawn'),
    shy: face('shy'),
    proud: group(face('happy'), shades.at(0, 8)),
  }),
  dare: bubble('谁不怕晒？上来！', 'top'),
  popped: bubble('啪！下一个谁来？', 'top'),
  headband,
  beaten: bubble('它居然戴墨镜！', 'top'),
};
