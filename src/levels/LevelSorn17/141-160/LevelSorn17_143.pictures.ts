/*
 * Draws the pictures for a puzzle in which an eagle sits above a burrow, a thirsty rabbit waits
 * inside, and a frog's straw links the two levels. The small helpers fix the size of each figure,
 * and the table pairs them with faces and poses for the level to switch between. Some keys differ
 * from what they show: `river` is the burrow, `leaves` the reeds and `boy1` to `boy3` the rabbit.
 */
import {
  animal,
  bubble,
  type Face,
  fill,
  glass,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/**
 * The pose is fixed to sitting, so the fleeing eagle calls `animal` itself, at 150 instead of 175.
 */
const eagle = (face: Face) => animal('eagle', 175, { pose: 'sit', face });
const rabbit = (options: PersonOptions) => person('rabbit', 270, options);
/**
 * Path strings count y downwards while `at` counts it upwards, so the stem's V-110 and the head's
 * y of 90 both lie above the root for a height of 110.
 */
const reed = (height: number) => melt(stroke(`M0 0V${-height}`, 6, 'leaf'), rect(18, 56, 'wood', 9).at(0, height - 20));
const drinker = (face: Face) => animal('frog', 105, { face });

/**
 * The same path is stroked twice: red dashes of 15 with gaps of 15 lie over solid white, and the
 * white shows through the gaps as the other stripes.
 */
const striped = (path: string) =>
  melt(stroke(path, 15, 'white'), stroke(path, 15, 'red', { flat: true, dash: [15, 15] })).ink();

/** The earth below the grass, seen from the side. */
const earth = group(
  rect(510, 540, 'wood').plain().at(0, -145),
  ...[
    [-215, -20, 30],
    [215, -60, 38],
    [190, -330, 44],
    [-205, -350, 34],
    [120, 0, 24],
  ].map(([x, y, size]) =>
    oval(size!, size! * 0.7, 'bark')
      .plain()
      .fade(0.4)
      .at(x!, y!),
  ),
  fill('M-260 0Q-200 -14 -130 0T0 0T130 0T260 0V26H-260Z', 'green').plain().at(0, 122),
);

/**
 * The burrow and `strawLong` have to fit together. The level puts the burrow at x -20, so its neck
 * spans -50 to 10, and the straw at x -14, so its upright part runs at 3. The straw's short end
 * comes down at (31, 140), where the level moves the glass to (30, 142).
 */
export const pictures = {
  shore: placeCard('meadow', { ground: 0.72 }, earth),
  /** The burrow: a chamber with a narrow way out. */
  river: fill('M-30 -262H30V-150Q190 -120 196 30Q196 214 0 214T-196 30Q-190 -120 -30 -150Z', 'bark', 10).ink(),
  leaves: group(reed(110).turn(-4), reed(140).turn(4).at(24, 0), stroke('M12 0Q30 -60 58 -84', 8, 'leaf')),
  leaf: oval(186, 34, 'lime').ink(),
  ...states({
    eagle: eagle('angry'),
    eagleKeen: eagle('shock'),
    eagleTreated: eagle('yum'),
    eagleAsleep: eagle('sleep'),
    eagleFlees: animal('eagle', 150, { pose: 'fly', face: 'shock' }),
  }),
  ...states({
    boy1: rabbit({ face: 'hot' }),
    boy2: rabbit({ face: 'shock', pose: 'lift' }),
    boy3: rabbit({ face: 'yum', pose: 'fold' }),
    rabbitBurps: rabbit({ face: 'shy', pose: 'coverMouth' }),
  }),
  burp: bubble('嗝——！', 'left', 'lemon').scale(1.3),
  thirst: bubble(glass(64, { level: 0.8, liquid: 'orange' }), 'left'),
  ...states({
    straw: striped('M-26 108L8 76V-84L30 -108').pad(14, 0),
    /** Up the hole, and down into the glass. */
    strawLong: striped('M-44 214Q17 216 17 170V-212Q17 -232 31 -232T45 -212V-140'),
  }),
  juice: glass(95, { level: 0.75, liquid: 'orange' }),
  ...states({ frog: drinker('yum'), frogRobbed: drinker('shock') }),
  /** "Don't rock my leaf, the juice will spill!" */
  careful: bubble('别晃，果汁要洒了', 'right'),
  /** "My juice!" */
  myStraw: bubble('我的果汁！', 'right'),
  /** "For me? How kind!" */
  treat: bubble('给我的？真客气！', 'left'),
  /** "I can wait all day." */
  patience: bubble('我就不走！', 'left'),
};
