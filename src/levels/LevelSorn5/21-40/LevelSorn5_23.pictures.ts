import { draw, type Face, group, hearts, match, oval, type Pose, pair, person, placeCard, smoke, states } from '#draw';

const wolf = (face: Face, pose: Pose = 'fold') => person('wolf', 360, { face, pose });
const rabbit = (face: Face, pose: Pose = 'fold') => person('rabbit', 360, { face, pose });

/** The monkey covers its eyes, too shy to look. */
export const shyMonkey = person('monkey', 230, { pose: 'coverEyes', face: 'happy' });
/** A burning match, leaning to the right. */
const burningMatch = match(150, { on: true }).turn(20).pad(14, 0);

const flakes = [
  [-200, 40, 20],
  [-130, 110, 14],
  [-90, 20, 16],
  [-20, 90, 22],
  [40, 10, 14],
  [95, 120, 16],
  [150, 50, 22],
  [210, 100, 14],
  [-170, -60, 16],
  [0, -50, 18],
  [190, -50, 16],
] as const;

export const pictures = {
  snow: placeCard('snow', { ground: 0.5 }),
  snowfall: group(...flakes.map(([x, y, size]) => oval(size, size, 'white').at(x, y))).plain(),
  ...states({
    boy: wolf('freeze'),
    boySneezing: wolf('sneeze', 'stand'),
    hug: pair('wolf', 'rabbit', 360, { pose: 'hug' }),
  }),
  ...states({ girl: rabbit('freeze'), girlSneezing: rabbit('sneeze', 'stand') }),
  coat: draw('🧥', 130),
  scarf: draw('🧣', 125),
  ...states({
    match: burningMatch,
    matchOut: group(match(150, { burnt: true }).turn(20).ink(), smoke(60).at(26, 96)),
  }),
  heart: hearts(110),
  monkey: shyMonkey,
};
