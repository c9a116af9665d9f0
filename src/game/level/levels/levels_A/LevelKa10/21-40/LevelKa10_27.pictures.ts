import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const SKIN = '#FFD3CB';
const PLUMAGE = '#57506B';

/** Neck and head, upright in a box that is wide enough for a finger. */
const neck = (face: Face) =>
  frame(
    170,
    330,
    melt(
      rect(30, 240, SKIN, 15).at(0, -35),
      stroke('M-12 -132L-18 -152M0 -134V-158M12 -132L18 -152', 6, PLUMAGE),
      fill('M-36 -96L-78 -80L-36 -68Z', 'amber', 6),
      withFace(oval(104, 96, SKIN), face, { width: 76 }).at(0, 92),
    ).ink(),
  );
const leg = (x: number) => stroke(`M${x} 40L${x + 12} 120L${x} 205H${x - 34}`, 15, '#EDB9B5');
const plume = (angle: number) => oval(44, 96, 'white').at(0, 50).turn(angle).at(70, 12);
const lion = (face: Face) => animal('lion', 145, { face, pose: face === 'puzzled' ? 'sit' : 'walk' });

export const pictures = {
  desert: placeCard('desert', 0.6),
  ...states({ bird_1: neck('scared'), neckDucking: neck('strain') }),
  bird_2: group(
    groundShadow(190).at(0, -210),
    melt(
      leg(-25),
      leg(30),
      plume(20),
      plume(48),
      plume(76),
      oval(200, 135, PLUMAGE),
      fill('M-40 -20Q20 -40 64 -6Q30 44 -40 -20Z', '#7C7590'),
      oval(62, 44, 'white').at(-62, 42),
    ).ink(),
  ),
  soil_1: fill('M-100 70C-80 -90 80 -90 100 70Q0 84 -100 70Z', 'tan', 6),
  soil_2: melt(
    fill('M-118 85C-112 -10 -70 -90 0 -90C70 -90 104 0 122 85Q0 104 -118 85Z', 'sandDeep', 6),
    stroke('M-30 10H-14M16 -20H30M40 40H58M-64 50H-48', 5, 'tan'),
  ),
  stone: draw('🪨', 95),
  sun: sun(120, 'hot'),
  tree: draw('🌴', 220),
  ...states({ lion: lion('sly'), lionLicking: lion('yum'), lionPuzzled: lion('puzzled') }),
  wonder: bubble('咦？鸵鸟去哪儿了？', 'right'),
};
