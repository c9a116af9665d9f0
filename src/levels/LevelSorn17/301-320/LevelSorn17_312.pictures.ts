import {
  animal,
  bubble,
  bush,
  draw,
  type Face,
  fridge,
  group,
  markerRing,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sign,
  states,
  steam,
  stroke,
} from '#draw';
import { fridgeWithTail } from './fridgeDrawings';

/** Everybody who has come, from the back row to the front. */
const athletes = (face: Face, front: Face = face) =>
  group(
    animal('elephant', 170, { face }).flip().at(-105, 130),
    animal('lion', 145, { face }).at(140, 115),
    person('monkey', 138, { face: front, ...(front === 'happy' && { pose: 'cheeks' }) }).at(22, 28),
    animal('panda', 145, { face: front }).flip().at(-155, -55),
    person('rabbit', 160, { face: front, ...(front === 'happy' && { pose: 'cheer' }) }).at(165, -50),
    draw('⚽', 56).at(-60, -95),
    animal('tortoise', 72, { face: front }).at(45, -92),
  );

const track = group(
  rect(510, 330, '#EFA98A').plain(),
  ...[-110, 0, 110].map((y) => rect(510, 5, 'white').plain().at(0, y)),
);

const banner = group(stroke('M-85 -60V0M85 -60V0', 6, 'wood'), sign('森林运动会', { colour: 'lemon' }));

/** Fresh from the fridge, with snow on its head and back. */
const giraffe = animal('giraffe', 345, { face: 'freeze', pose: 'walk' });
const snow = melt(oval(60, 26, 'white'), oval(34, 34, 'white').at(-8, 8));

export const pictures = {
  bg: placeCard('forest', 0.58, track.at(0, -245), banner.at(-70, 350)),
  ...states({
    icon: athletes('smile'),
    athletesAmazed: athletes('shock', 'happy'),
  }),
  ...states({
    fridge: fridgeWithTail(66).pad(8),
    /** Nothing but frost is left in it. */
    fridgeOpen: group(fridge(66, { open: true }), steam(40).at(-6, 30)),
  }),
  bush: bush(110),
  snail: animal('snail', 110, { colour: 'gold', second: 'gold' }).flip(),
  /** "I set out last month!" */
  late: bubble('别催，我上个月\n就出发了！', 'left'),
  giraffe: group(giraffe, snow.at(...giraffe.spot('back'))),
  circle: markerRing(170, 190),
  /** "We're all here!" */
  present: bubble('我们都到啦！', 'middle'),
  /** "Wait for me!" */
  waitForMe: bubble('等等我！', 'left'),
  /** "Who shut that door?" */
  whoWasIt: bubble('谁关的门？', 'left'),
  elephantWhistling: animal('elephant', 170, { face: 'whistle' }).flip().hovering(),
  /** The elephant: "Not me!" */
  notMe: bubble('不是我关的！', 'right'),
};
