import {
  animal,
  bubble,
  draw,
  frame,
  group,
  line,
  melt,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  word,
} from '#draw';

const courier = (options: PersonOptions) => person('worker', 380, options);
const crate = group(
  rect(290, 270, 'tan', 8),
  ...[-112, 112].map((y) => rect(290, 40, 'wood', 6).at(0, y)),
  ...[-122, 122].map((x) => rect(40, 270, 'wood', 6).at(x, 0)),
);
const closed = melt(crate, word('？', 130, { colour: 'bark' })).ink();
/** A side of the crate with a window in it. */
const opened = (...content: readonly ReturnType<typeof group>[]) =>
  group(crate.ink(), frame(196, 176, rect(196, 176, 'night').plain(), ...content).ink());

export const pictures = {
  village: place('village', 1370, 820),
  ...states({
    /** A crate from the front. A cat's tail looks out on its left. */
    box1: group(
      line(
        [
          [-130, -60],
          [-176, -66],
          [-186, -20],
          [-170, 20],
        ],
        26,
        'amber',
        { curve: true },
      ),
      ...[
        [-150, -64, 8],
        [-184, -44, 80],
        [-183, -6, 100],
      ].map(([x = 0, y = 0, angle = 0]) => rect(9, 24, 'orange', 3).turn(angle).plain().at(x, y)),
      closed,
    ),
    box2: opened(animal('cat', 170, { face: 'happy', pose: 'sit' }).ink().at(0, -10)),
    chest1: closed,
    /** The neighbour is at home. */
    chest2: opened(animal('mouse', 140, { face: 'sly', pose: 'sit' }).ink().at(0, -16)),
  }),
  ...states({
    courier: courier({ face: 'puzzled', pose: 'think' }),
    courierStraining: courier({ face: 'strain', pose: 'lift' }),
    courierStartled: courier({ face: 'puzzled', pose: 'hips', look: 'up' }),
    courierDelighted: courier({ face: 'love', pose: 'hips' }),
  }),
  /** "Psst! The cat lives next door, with its back to you!" */
  gossip: bubble('嘘！猫在隔壁，\n正背对着你呢！', 'middle'),
  /** Who pulls at the tail is told so. */
  ouch: bubble('喵哟！'),
  /** "Stop shaking, I'm getting giddy!" */
  giddy: bubble('别晃，头晕！'),
  /** "Look at another side!" */
  mySide: bubble('换一面看看呀！'),
  /** "This side was open all the time!" */
  wasOpen: bubble('这边一直开着呀！', 'right'),
  mouse: animal('mouse', 96, { face: 'scared' }).flip(),
  ax: draw('🪓', 130),
  key: draw('🗝️', 120),
};
