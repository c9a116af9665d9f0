import {
  type Art,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stool,
  stroke,
} from '#draw';

const apple = draw('🍎', 130);
const half = group(apple.crop(66, 134, -33, 0), oval(22, 96, 'paper').ink().at(0, -10));
const master = (face: Face, pose: Pose = 'fold') => person('heroine', 330, { face, pose });
const praise = bubble('好快的剑！', 'middle').scale(1.25);

/** The left (-1) or right (1) half of a bubble that the sword has cut in two. */
function cutAt(art: Art, side: -1 | 1) {
  const { left, right, top, bottom } = art.box;
  const half = (right - left) / 2;
  return art
    .crop(half, top - bottom, (left + right) / 2 + (side * half) / 2, (top + bottom) / 2)
    .turn(side * 13)
    .at(side * 16, side * -8);
}

export const pictures = {
  palace: placeCard(
    'palace',
    0.42,
    stool(130, { colour: 'teal' }).at(135, -320),
    rect(130, 26, 'bark', 8).ink().at(-165, -378),
  ),
  ...states({
    master: master('smug'),
    masterSighing: master('bored'),
    masterGiggling: master('happy', 'coverMouth'),
    masterAmazed: master('wow'),
    masterShocked: master('shock', 'cheeks'),
  }),
  teaching: bubble('高手出剑，\n你只看得见收剑', 'middle'),
  /** "The sword is still in its sheath!" */
  stillSheathed: bubble('剑还在鞘里呢！', 'middle'),
  /** "A bare hand is no swordplay!" */
  bareHand: bubble('空手可不算剑法！', 'middle'),
  /** "The sword isn't back yet: the stroke isn't over!" */
  unfinished: bubble('剑还没收，\n这招不算完！', 'middle'),
  /** "Now all of the sword has shown! Tap 'Replay'." */
  allSeen: bubble('剑全露出来啦！\n点“重玩”再来', 'middle'),
  ...states({ praise, praiseCut: group(cutAt(praise, -1), cutAt(praise, 1)) }),
  /** Point down; the blade is 255 long. */
  sword_1: frame(
    110,
    400,
    melt(
      fill('M-17 -58H17V170L0 196L-17 170Z', 'smoke', 2),
      stroke('M0 -50V170', 3, 'silver'),
      rect(28, 105, 'crimson', 8).at(0, 125),
      stroke('M-12 -160L12 -148M-12 -136L12 -124M-12 -112L12 -100', 4, 'gold'),
      oval(40, 34, 'gold').at(0, 178),
      rect(100, 22, 'gold', 11).at(0, 68),
    ).ink(),
  ),
  sword_2: melt(rect(52, 270, 'navy', 14), ...[124, 40, -118].map((y) => rect(58, 22, 'gold', 6).at(0, y))),
  ...states({
    apple_1: apple,
    apple_2: group(half.turn(-16).at(-20, 4), half.flip().turn(16).at(20, 4)),
  }),
  light: melt(fill('M-190 0Q0 -34 190 0Q0 8 -190 0Z', 'lemon'), fill('M-130 -2Q0 -22 130 -2Z', 'white'))
    .turn(90)
    .plain(),
};
