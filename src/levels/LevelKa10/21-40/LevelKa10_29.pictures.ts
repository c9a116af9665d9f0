import {
  bigFace,
  bubble,
  bust,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  melt,
  oval,
  person,
  phone,
  placeCard,
  rect,
  ring,
  shade,
  states,
  stroke,
  table,
  word,
} from '#draw';

const FUR = '#A56953';

const painted = bigFace('bear', 190, { skin: 'white' });
const patch = (eye: 'leftEye' | 'rightEye', lean: number) =>
  group(oval(54, 68, 'coal').turn(lean), oval(22, 26, 'white'), oval(13, 16, 'ink'))
    .plain()
    .at(...painted.spot(eye));
/** A brown bear in panda paint, which has begun to run. */
const panda = group(
  painted.ink(),
  patch('leftEye', 22),
  patch('rightEye', -22),
  stroke('M0 20V62M12 20V44', 8, 'coal')
    .plain()
    .at(...painted.spot('leftEye'))
    .at(-16, 0),
  stroke('M38 -58L66 -40M44 -44L62 -32', 11, FUR).plain(),
);
const bamboo = melt(
  rect(20, 270, 'lime', 6),
  stroke('M-10 -80H10M-10 -10H10M-10 60H10', 5, 'leaf'),
  oval(52, 16, 'green').turn(-35).at(28, 98),
).ink();
const tipper = (face: Face) =>
  face === 'shock'
    ? person('boss', 330, { face, pose: 'coverEars' })
    : person('boss', 330, { face, pose: 'give', hold: phone(80) });

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'lilac' }),
  desk: table(400, 170),
  tv: group(
    melt(rect(60, 60, 'stone').at(0, -210), rect(190, 18, 'stone', 8).at(0, -238), rect(440, 400, 'coal', 18)).ink(),
    frame(
      412,
      372,
      shade(412, 372, 'wallGreen', 'meadow').plain(),
      bamboo.at(-180, -60),
      bamboo.at(-140, -110),
      draw('🎨', 84).at(158, -140),
      rect(210, 44, 'rose', 22).plain().at(-92, 156),
      word('国宝直播中', 30, { colour: 'white' }).at(-92, 156),
    ),
    ring(420, 380, 8, 'coal', 8).plain(),
  ),
  role_2: frame(
    260,
    100,
    bust('bear', 190, { clothes: 'jumper', colour: 'coal', without: ['head'] })
      .at(0, 122)
      .ink(),
  ).endsAt('top'),
  ...states({
    face_1: panda,
    face_2: bigFace('bear', 190, { face: 'worry' }),
    smear: stroke('M-60 -50L50 -62L-70 -14L72 -24L-68 26L70 16L-44 58', 22, FUR).plain(),
  }),
  ...states({ role_1: tipper('love'), tipperCross: tipper('angry'), role_3: tipper('shock') }),
  gift: draw('🎁', 120),
  paper: melt(
    fill('M-42 -55H42V55L28 46L14 55L0 46L-14 55L-28 46L-42 55Z', 'white'),
    word('账单', 26).at(0, 30),
    word('-9999', 22, { colour: 'red' }).at(0, -10),
  ).turn(-10),
  hearts: hearts(90),
  insist: bubble('别拦我！再刷十个！', 'left'),
  refund: bubble('是狗熊？！退钱！', 'left'),
};
