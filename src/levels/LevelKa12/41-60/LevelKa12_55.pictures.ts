import {
  bubble,
  draw,
  type Face,
  fill,
  group,
  line,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  remote,
  states,
  steps,
  stroke,
  torch,
} from '#draw';

/** The pilot in a seat that hangs from a large drone. */
const pilot = (face: Face, pose: Pose = 'seated') =>
  group(
    line(
      [
        [-52, -30],
        [-52, 96],
      ],
      6,
      'stone',
    ),
    line(
      [
        [52, -30],
        [52, 96],
      ],
      6,
      'stone',
    ),
    melt(rect(150, 24, 'coal', 12).at(0, 100), rect(60, 34, 'rose', 14).at(0, 100)),
    ...[-68, 68].map((x) => group(rect(8, 22, 'stone').at(x, 122), oval(76, 12, 'silver').at(x, 134))),
    rect(130, 18, 'rose', 9).at(0, -62),
    person('dad', 230, { pose, face }).at(0, -20),
  );
const friend = (face: Face, pose: Pose) => person('jogger', 290, { face, pose });

export const pictures = {
  camp: placeCard('forest', { ground: 0.45 }),
  ...states({ boy: pilot('scared'), boyLanded: pilot('happy') }),
  ...states({ girl: friend('worry', 'wave'), girlRelieved: friend('happy', 'cheer') }),
  /** A tent with a dark opening, the flap that is tied back already, and the other one, shut and open. */
  tent: group(fill('M0 -130L144 110H-144Z', 'orange', 8), fill('M0 -60L86 110H-86Z', 'night', 6)),
  cloth_1: fill('M-44 -70L40 76H12Q-6 10 -44 -70Z', 'amber', 5),
  ...states({
    cloth_2: fill('M6 -76L66 76H-82Z', 'yellow', 5).pad(4),
    flapAjar: group(fill('M6 -76L10 76H-82Z', 'yellow', 5), fill('M6 -76L10 76L-16 62Z', 'amber', 5)),
  }),
  cloth_3: fill('M44 -76L-4 76H-36Z', 'yellow', 5),
  cell_1: draw('🪫', 92).pad(10),
  cell_2: draw('🔋', 92).pad(10),
  /** A solar charger with a bay for a battery. */
  charger: group(
    rect(128, 150, 'stone', 16),
    ...steps(0, 3).map((i) => rect(34, 26, 'navy', 3).at(36 * (i - 1), 52)),
    rect(76, 92, 'coal', 10).at(0, -18),
    draw('⚡', 34).at(0, -18),
  ),
  telecontrol_1: remote(140).pad(16),
  /** The signal of the remote control. */
  telecontrol_2: stroke('M-16 20Q0 4 16 20M-32 4Q0 -28 32 4M-48 -12Q0 -60 48 -12', 9, 'lime').pad(4),
  flashlight: torch(130),
  /** The friend: "The battery? I still had it at bedtime." and "That one is flat. Charge it first!" */
  remoteEmpty: bubble('电池呢？昨晚睡前还在', 'right'),
  batteryFlat: bubble('没电了，先充充电', 'right'),
  /** "The torch takes large batteries." and "Nothing in here to charge." */
  torchTooLarge: bubble('手电用的是大号电池', 'left'),
  nothingToCharge: bubble('放节电池才能充', 'right'),
};
