import {
  animal,
  bubble,
  cloud,
  dizzyStars,
  type Face,
  fill,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  toyArrow,
  toyBow,
  withFace,
} from '#draw';

/** The archer with his toy bow, aiming to the left. */
const archer = (face: Face, pose: Pose = 'sideGive', drawn = false) =>
  person('archer', 290, {
    face,
    pose,
    ...(pose === 'sideGive' ? { hold: toyBow(130, { drawn }) } : { hold: toyBow(110) }),
  }).flip();
const rabbit = animal('rabbit', 180, { pose: 'sit', face: 'dizzy' });
const rings = [
  [76, 230, 'white'],
  [58, 172, 'blue'],
  [44, 130, 'red'],
  [27, 78, 'yellow'],
] as const;

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.5 }),
  cloud1: withFace(cloud(170), 'calm'),
  cloud2: withFace(cloud(130), 'whistle'),
  /** The target from the side, with its bull's-eye on the picture's middle. */
  target: group(
    melt(rect(14, 130, 'wood').turn(14).at(-18, -150), rect(14, 130, 'wood').turn(-14).at(18, -150)),
    melt(...rings.map(([width, height, colour]) => oval(width, height, colour))).ink(),
  ),
  /** A low, wide tree stump, rooted in the grass. */
  step: melt(
    fill('M-104 36Q-74 22 -72 -22H72Q74 22 104 36Q70 42 44 34Q0 44 -40 34Q-74 42 -104 36Z', 'wood'),
    oval(146, 34, 'tan').at(0, 22),
    oval(92, 18, 'amber').plain().at(0, 22),
    oval(50, 9, 'tan').plain().at(0, 22),
  ),
  ...states({
    role: archer('calm'),
    archerDrawing: archer('strain', 'sideGive', true),
    archerPuzzled: archer('puzzled'),
    archerCheering: archer('happy', 'cheer'),
  }),
  /** A spectator on the grass. */
  ...states({
    fox: person('fox', 230, { pose: 'sit' }),
    foxStartled: person('fox', 230, { pose: 'sit', face: 'shock', look: 'up' }),
    foxTeasing: person('fox', 230, { pose: 'coverMouth', face: 'sly', look: 'up' }),
    foxCheering: person('fox', 230, { pose: 'cheer', face: 'wow' }),
  }),
  ...states({
    rabbit: animal('rabbit', 180, { pose: 'walk', face: 'happy' }),
    rabbitDizzy: group(rabbit, dizzyStars(108).at(rabbit.spot('head')[0], rabbit.spot('head')[1] + 54)),
  }),
  /** The fox: "Why not stick it in by hand?" */
  byHand: bubble('贴这么近？\n用手插得了！', 'topLeft'),
  /** The fox: "Wait by a stump, and there really comes a hare!" */
  remark: bubble('守株待兔，\n还真有兔！', 'topLeft'),
  arrow: toyArrow(110).flip(),
};
