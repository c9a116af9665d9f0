import { animal, bubble, bush, draw, type Face, group, markerRing, placeCard, rect, sign, states, stroke } from '#draw';
import { fridgeWithTail } from './fridgeDrawings';

/** Everybody who has come, from the back row to the front. */
const athletes = (face: Face) =>
  group(
    animal('elephant', 170, { face }).flip().at(-105, 130),
    animal('lion', 145, { face }).at(140, 115),
    animal('monkey', 130, { face }).at(30, 40),
    animal('panda', 145, { face }).flip().at(-155, -55),
    animal('rabbit', 150, { face }).at(165, -55),
    draw('⚽', 56).at(-60, -95),
    animal('tortoise', 72, { face }).at(45, -92),
  );

const track = group(
  rect(510, 330, '#EFA98A').plain(),
  ...[-110, 0, 110].map((y) => rect(510, 5, 'white').plain().at(0, y)),
);

const banner = group(stroke('M-95 0V210M95 0V210', 9, 'wood'), sign('森林运动会', { colour: 'lemon' }));

export const pictures = {
  bg: placeCard('forest', 0.58, track.at(0, -245), banner.at(-115, 220)),
  ...states({ icon: athletes('smile'), athletesPresent: athletes('talk'), athletesAmazed: athletes('shock') }),
  fridge: fridgeWithTail(66).pad(8),
  bush: bush(110),
  giraffe: animal('giraffe', 220, { face: 'freeze' }),
  circle: markerRing(170, 190),
  /** "We're all here!" */
  present: bubble('我们都到啦！', 'middle'),
  /** "Wait for me!" */
  waitForMe: bubble('等等我！', 'right'),
};
