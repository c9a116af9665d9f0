import {
  animal,
  box,
  bubble,
  card,
  coin,
  draw,
  type Face,
  ghost,
  numbered,
  person,
  place,
  signpost,
  spray,
  states,
} from '#draw';

const man = (face: Face, pose: 'side' | 'fall' | 'cheer' | 'shrug', height = 300) =>
  person('man', height, { face, pose });

export const pictures = {
  ground: card(place('gorge', 1000, 820)),
  /** A signpost that shows the world, which is round. */
  globe: signpost(100, 170, draw('🌍', 66)),
  box1: box(110),
  box2: box(110, { open: true }),
  ghost: ghost(150, { pose: 'boo', face: 'happy' }),
  coin: coin(84),
  follower: animal('penguin', 142, { face: 'happy' }).hovering(),
  /** "Wait for me!" */
  followed: bubble('再跑一圈？', 'right'),
  splash: spray(150, 110),
  /** "Can't reach it!" */
  tooFar: bubble('够不着！', 'left'),
  ...states({
    man1: man('love', 'side'),
    man2: man('shock', 'fall'),
    manAfraid: man('scared', 'shrug'),
    manReaches: person('man', 300, { face: 'strain', pose: 'sideGive', lean: 10 }),
    ...numbered(
      'manRuns',
      [0, 1, 2, 3].map((step) => person('man', 300, { pose: 'sideRun', face: 'happy', step })),
    ),
    manGlad: person('man', 300, { pose: 'cheer', face: 'happy', hold: coin(84) }),
  }),
};
