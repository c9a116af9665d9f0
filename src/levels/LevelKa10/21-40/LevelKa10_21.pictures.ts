import {
  animal,
  bigFace,
  bubble,
  bust,
  type Face,
  frame,
  group,
  line,
  oval,
  person,
  placeCard,
  rect,
  ring,
  shade,
  sign,
  states,
  stroke,
} from '#draw';

const head = (face: Face) => bigFace('prince', 170, { face });
const guard = (face: Face) => person('police', 290, { face, pose: face === 'dizzy' ? 'cheer' : 'hips' });
const post = (x: number) =>
  group(rect(14, 130, 'gold'), oval(30, 30, 'gold').at(0, 70), oval(70, 20, 'gold').at(0, -65))
    .ink()
    .at(x, 0);

export const pictures = {
  gallery: placeCard('library', { colouring: 'pink', ground: 0.25 }),
  /** The painting without its head, on a cord from a single nail. */
  role_2: group(
    line(
      [
        [-110, 180],
        [0, 245],
        [110, 180],
      ],
      5,
      'bark',
    ).plain(),
    oval(18, 18, 'stone').ink().at(0, 245),
    frame(
      330,
      370,
      shade(330, 370, 'teal', 'meadow').plain(),
      rect(56, 90, 'skin').at(0, -50),
      bust('prince', 170, { colour: 'crimson', pose: 'hips', without: ['head'] }).at(0, 22),
    ),
    ring(360, 400, 26, 'gold', 10).ink(),
  ),
  ...states({
    role_1: head('strain'),
    headCross: head('angry'),
    headLoosening: head('whistle'),
    headHappy: head('happy'),
  }),
  keep_out: group(stroke('M-120 -50Q0 40 120 -50', 14, 'red').ink(), post(-120), post(120), sign('请勿触摸').at(0, -5)),
  ...states({
    watchman: guard('calm'),
    guardFurious: guard('furious'),
    guardDizzy: guard('dizzy'),
    guardStiff: person('police', 290, { face: 'strain', pose: 'wide', tilt: 62 }),
  }),
  warning: bubble('不许碰画！', 'right'),
  /** "Did something rock? That felt good!" */
  rocked: bubble('咦？晃一下真舒服', 'middle'),
  /** "I'm hanging here, not lying!" */
  lying: bubble('我是挂着的，不是躺着的！', 'middle'),
  /** "Ouch! The other side first!" */
  otherSide: bubble('哎哟，先扭另一边！', 'middle'),
  /** "Too far over! Gently!" */
  crooked: bubble('歪过头啦！轻轻晃！', 'middle'),
  /** "Ah! Now the other side!" */
  more: bubble('舒服！换一边！', 'middle'),
  /** "Half loose! Don't stop!" */
  halfway: bubble('松一半了，别停！', 'middle'),
  /** "Now my neck is stuck!" */
  meNow: bubble('我脖子卡住了！', 'middle'),
  relief: bubble('三百年的落枕，好了！', 'middle'),
  mouse: animal('mouse', 60, { pose: 'sit' }).flip(),
};
