import {
  animal,
  bubble,
  draw,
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
  stroke,
  zzz,
} from '#draw';

const cell = (bars: readonly number[]) =>
  melt(
    ...bars.map((x) => rect(10, 330, 'silver').at(x, 0)),
    ...[-165, 165].map((y) => rect(280, 26, 'stone', 8).at(0, y)),
  );

const PAIL = 'M-72 -74H72L58 66H-58Z';

const sheep = (face: Face, pose: Pose) => person('sheep', 260, { face, pose });
const wolf = (face: Face) => animal('wolf', 170, { face, pose: 'lie' });

export const pictures = {
  cellar: placeCard('cellar', 0.52),
  ...states({ prison: cell([-128, -84, -42, 42, 84, 128]), prisonOpen: cell([-128, 128]) }),
  ...states({ sheep: sheep('pout', 'stand'), sheepDizzy: sheep('dizzy', 'shrug'), sheepFree: sheep('happy', 'cheer') }),
  ...states({ wolf: wolf('sleep'), wolfPeeking: wolf('sly'), wolfTrapped: wolf('shock') }),
  snore: zzz(70),
  lock: draw('🔒', 90),
  unlock: draw('🔓', 90),
  // A pail of clear plastic that is screwed to the floor.
  bucket: group(
    fill(PAIL, 'cyan').plain().fade(0.3),
    stroke('M-52 -50L-44 40', 9, 'white').plain().fade(0.7),
    melt(
      stroke(PAIL, 6, 'cyan'),
      rect(158, 16, 'cyan', 8).at(0, 74),
      rect(166, 20, 'stone', 5).at(0, -72),
      ...[-70, 70].map((x) => oval(11, 11, 'coal').at(x, -72)),
    ),
  ),
  key: draw('🔑', 80).pad(6),
  gun: draw('🔫', 130),
  /** A squeaky hammer of plastic. */
  hammer: group(
    rect(20, 110, 'yellow', 8).ink().at(0, -40),
    melt(rect(100, 58, 'red', 14), ...[-36, -22, 22, 36].map((x) => rect(7, 66, 'amber', 3).at(x, 0)))
      .at(0, 34)
      .ink(),
  ).turn(65),
  /** "As soon as it stands upright, the key slides back in!" */
  backIn: bubble('一放正，钥匙\n又滑回去了！', 'left'),
  /** "I can't reach the bottom, and the pail is nailed to the floor!" */
  nailedDown: bubble('手够不到底，\n桶又钉在地上！', 'left'),
  /** "Oh, the key has moved!" */
  slides: bubble('咦，钥匙动了！', 'left'),
  /** "Toys won't do: it takes the key!" */
  onlyAToy: bubble('玩具不管用，\n还得靠钥匙！', 'left'),
  /** "It won't float up: the key is made of iron!" */
  sinks: bubble('铁钥匙，浮不起来！', 'left'),
  /** "Your turn to live there!" */
  yourTurn: bubble('换你住啦！', 'right'),
  /** "Sleep tight, wolf!" */
  goodbye: bubble('大灰狼，你慢慢睡！', 'right'),
};
