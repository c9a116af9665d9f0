import {
  animal,
  brickWall,
  bubble,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  withFace,
} from '#draw';

const farmer = (face: Face, pose: 'wave' | 'shrug', options: PersonOptions = {}) =>
  person('farmer', 330, { face, pose, ...options, ...(pose === 'wave' && { hold: '🥕' as const }) });
const wall = (face: Face) => withFace(brickWall(80, 112, 'amber'), face, { at: [0, 22], width: 56 });
/** A grey pony with a donkey's ears. */
function donkey(face: Face) {
  const pony = animal('pony', 112, { face, colour: 'stone', second: 'coal' });
  const [x, y] = pony.spot('head');
  const ears = [-14, 10].map((lean) =>
    oval(15, 48, 'stone')
      .at(0, 20)
      .turn(lean)
      .at(x + lean, y + 22),
  );
  return group(...ears.map((ear) => ear.ink()), pony.ink());
}

const [headX, headY] = animal('pony', 112).spot('head');
/** The farmer's hat, on the donkey's head. */
const hat = person('farmer', 175, { only: 'hat' })
  .centre()
  .turn(-8)
  .ink()
  .at(headX - 2, headY + 34);
const muzzle = animal('pony', 112).spot('mouth');

export const pictures = {
  farm: placeCard('farm', { ground: 0.44 }),
  ...states({
    farmer: farmer('smile', 'wave'),
    farmerShocked: farmer('shock', 'shrug'),
    farmerRobbed: farmer('shock', 'shrug', { without: ['hat'] }),
  }),
  /** A sandy path, from edge to edge of the card. */
  ground: group(
    fill('M-192 -34Q-130 -46 -60 -36T70 -40T192 -32V36Q120 46 40 36T-110 42T-192 34Z', 'tan'),
    ...[-150, -64, 84, 160].map((x, i) => oval(16, 8, 'sand').at(x, i % 2 ? 18 : -20)),
  ).plain(),
  /** The part of the wall that sinks into the other. */
  ...states({ board2: wall('smug'), wallShocked: wall('shock'), wallOffended: wall('furious') }),
  board1: brickWall(104, 86),
  /** The low wall: "You're squashing me!" */
  flat: bubble('再压就扁啦！', 'left'),
  /** "What a high wall!", "I had no run-up in my legs!" and "I can't reach the carrot!" */
  ...states({
    tooHigh: bubble('墙太高啦！', 'right'),
    tooWeak: bubble('腿还没蓄上劲！', 'right'),
    outOfReach: bubble('够不着萝卜！', 'right'),
  }),
  ...states({
    donkey1: donkey('smile'),
    donkeyCrouches: donkey('furious'),
    donkey2: donkey('strain'),
    donkeyMunches: group(
      donkey('happy'),
      hat,
      draw('🥕', 46)
        .turn(-100)
        .at(muzzle[0] - 6, muzzle[1] - 10),
    ),
  }),
};
