import { animal, brickWall, bubble, type Face, group, oval, person, placeCard, rect, states, withFace } from '#draw';

const farmer = (face: Face, pose: 'wave' | 'shrug' | 'cheer') =>
  person('farmer', 330, { face, pose, ...(pose === 'wave' && { hold: '🥕' as const }) });
const wall = (face: Face) => withFace(rect(80, 112, 'amber', 14), face, { at: [0, 22], width: 56 });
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

export const pictures = {
  farm: placeCard('farm', { ground: 0.44 }),
  ...states({
    farmer: farmer('smile', 'wave'),
    farmerShocked: farmer('shock', 'shrug'),
    farmerGlad: farmer('happy', 'cheer'),
  }),
  ground: oval(380, 84, 'tan').plain(),
  /** The part of the wall that sinks into the other. */
  ...states({ board2: wall('smug'), wallShocked: wall('shock') }),
  board1: brickWall(104, 86),
  /** "What a high wall!", "I had no run-up in my legs!" and "I can't reach the carrot!" */
  ...states({
    tooHigh: bubble('墙太高啦！', 'left'),
    tooWeak: bubble('腿还没蓄上劲！', 'left'),
    outOfReach: bubble('够不着萝卜！', 'left'),
  }),
  ...states({ donkey1: donkey('smile'), donkey2: donkey('strain') }),
};
