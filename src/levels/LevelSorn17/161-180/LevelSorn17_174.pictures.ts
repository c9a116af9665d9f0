import {
  animal,
  bubble,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  states,
  stroke,
} from '#draw';

const sitting = (kind: 'pig' | 'panda', height: number, face: Face) => animal(kind, height, { pose: 'sit', face });
/** One half of the shot. */
const half = (kind: 'pig' | 'panda', face: Face) =>
  frame(
    172,
    160,
    rect(172, 160, 'sky').plain(),
    rect(172, 50, 'meadow').plain().at(0, -55),
    sitting(kind, 140, face).centre().at(0, -4),
  ).plain();

/** A film camera from above, its lens pointing up. */
const camera = melt(
  stroke('M0 10L-46 52M0 10L46 52', 8, 'wood'),
  fill('M-14 -40L-32 -82H32L14 -40Z', 'stone', 6),
  oval(62, 16, 'cyan').at(0, 84),
  rect(66, 92, 'coal', 12),
  ...[21, -21].flatMap((y) => [oval(50, 50, 'silver').at(-34, y), oval(26, 26, 'stone').at(-34, y)]),
  oval(16, 16, 'red').at(14, 26),
);

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.68 }),
  film: group(
    rect(376, 214, 'coal', 12),
    stroke('M-170 -94H176M-170 94H176', 11, 'paper', { flat: true, dash: [16, 16] }),
  ),
  graphic1: half('pig', 'smile'),
  graphic2: half('panda', 'smile'),
  graphic1Smiling: half('pig', 'love'),
  graphic2Smiling: half('panda', 'happy'),
  photobomber: animal('hen', 150, { face: 'happy', open: true }).crop(130, 88, 0, 34),
  /** The duck comes in from the edge. */
  squeezedIn: animal('duck', 150, { face: 'wow', open: true }).crop(86, 100, -24, 26).endsAt('bottom'),
  circle: group(oval(480, 480, 'wallBlue'), ring(480, 480, 8, 'white'), ring(200, 200, 4, 'white')).plain(),
  // With its field of view, which can be taken hold of too. The camera's middle lies at 0.22 of the height.
  video: group(
    fill('M-28 -84L-128 -196A234 234 0 0 1 128 -196L28 -84Z', 'lemon').plain().fade(0.85),
    stroke('M0 -96V-226', 4, 'red', { dash: [10, 12] }).plain(),
    camera,
  ).crop(260, 300, 0, 84),
  hen: animal('hen', 110).flip(),
  duck: animal('duck', 110),
  ...states({ pig: sitting('pig', 108, 'smile'), pigHappy: sitting('pig', 108, 'love') }),
  ...states({ panda: sitting('panda', 108, 'smile'), pandaHappy: sitting('panda', 108, 'happy') }),
  /** "In the lens, the pig is on the right!" */
  mirrored: bubble('镜头里，小猪跑到右边啦', 'left'),
  /** "Nearly. Aim between the two." */
  nearly: bubble('有点歪，对准它俩中间', 'right'),
  /** "Mum, I'm on television!" */
  photobombed: bubble('妈，我上电视了！', 'top'),
};
