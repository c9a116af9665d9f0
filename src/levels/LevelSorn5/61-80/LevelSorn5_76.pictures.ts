import {
  animal,
  bubble,
  coin,
  doorLeaf,
  type Face,
  fill,
  ghost,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  withFace,
} from '#draw';
import { toolHammer } from './LevelSorn5_72.pictures';

/** The outline of a doorway with a round arch. */
const NICHE = 'M-92 200V-110Q-92 -200 0 -200Q92 -200 92 -110V200Z';

/** The wallet on the run, with arms and legs of its own. */
const wallet = (face: Face, raised: boolean) =>
  group(
    ...[-1, 1].flatMap((side) => [
      line(
        [
          [side * 28, -50],
          [side * 34, -92],
          [side * 52, -94],
        ],
        12,
        'amber',
      ),
      line(
        [
          [side * 66, 0],
          [side * 96, raised ? 48 : -34],
        ],
        12,
        'amber',
      ),
    ]),
    withFace(
      melt(rect(150, 110, 'tan', 20), rect(150, 34, 'wood', 14).at(0, 40), oval(22, 22, 'gold').at(0, 26)),
      face,
      {
        at: [0, -18],
        width: 78,
      },
    ),
  );

const owner = (options: PersonOptions) => person('neighbour', 310, options);

export const pictures = {
  hauntedHouse: place('cellar', 1430, 820, { ground: 0.5 }),
  /** What fell out of the wallet: the farther left, the more of it. */
  coins: group(...[108, 44, -12, -62, -108].map((x, i) => coin(46).at(x, (i % 3) * 26 - 26))),
  doorBG: melt(fill('M-112 206V-112Q-112 -222 0 -222Q112 -222 112 -112V206Z', 'stone'), fill(NICHE, 'night')),
  ...states({
    door1: melt(
      fill(NICHE, 'tan'),
      ...[-46, 0, 46].map((x) => rect(5, 330, 'bark').at(x, -30)),
      ...[70, -110].map((y) => rect(184, 24, 'coal').at(0, y)),
      oval(26, 26, 'gold').at(62, -20),
    ),
    door2: doorLeaf(184, 330, 'tan').at(0, -35),
    /** The door as a heap of boards. */
    door3: group(
      ...[-14, 8, -4, 16].map((angle, i) =>
        rect(210, 30, i % 2 ? 'tan' : 'wood')
          .turn(angle)
          .at(0, i * 16),
      ),
    ),
  }),
  ...states({
    bat: animal('bat', 120, { face: 'sleep' }).turn(180),
    batRich: group(animal('bat', 120, { pose: 'fly', face: 'smug' }).ink(), coin(56).ink().at(0, -50)),
  }),
  strayCoins: group(coin(46).at(-34, -44), coin(46).at(12, -4), coin(46).at(0, 44)),
  /** The bat: "It came rolling from the left. Mine now!" */
  finder: bubble('左边滚来的，归我啦！', 'middle'),
  ...states({ ghost: ghost(230, { face: 'scared' }), ghostLandlord: ghost(230, { face: 'pout' }) }),
  occupied: bubble('有鬼！', 'left'),
  /** The ghost: "It hasn't paid its rent yet!" */
  rent: bubble('它还没付房租！', 'left'),
  ...states({ wallet: wallet('sly', false), walletCaught: wallet('shock', true) }),
  ...states({
    owner: owner({ face: 'worry', pose: 'think' }),
    ownerScared: owner({ face: 'scared', pose: 'coverMouth' }),
    ownerGlad: owner({ face: 'happy', pose: 'cheer' }).hovering(),
  }),
  hammer: toolHammer,
};
