import {
  type Art,
  blackboard,
  bubble,
  type Colour,
  cardLayer,
  draw,
  type Face,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

/** A stroke of chalk. The path has y down. */
const chalk = (path: string, colour: Colour = 'white', width = 8) => stroke(path, width, colour).plain();

const head = [
  chalk(
    'M-124 30C-134 -30 -122 -100 -100 -146Q-72 -130 -48 -98Q0 -112 48 -98Q72 -130 100 -146C122 -100 134 -30 124 30Q80 92 0 92T-124 30Z',
  ),
  chalk('M-92 -112Q-76 -104 -66 -88M92 -112Q76 -104 66 -88', 'pink'),
  chalk('M-22 -96V-62M0 -98V-54M22 -96V-62', 'amber'),
  chalk('M-84 34L-160 20M-84 50L-158 62M84 34L160 20M84 50L158 62', 'white', 5),
  chalk('M-10 22H10L0 32Z', 'pink'),
];
const body = [
  chalk('M-112 58Q-176 120 -150 170H150Q186 110 112 58'),
  chalk('M150 168C220 176 226 96 186 92C166 92 166 116 184 118'),
  chalk('M-70 170Q-74 136 -44 136T-18 170M18 170Q18 136 44 136T70 170'),
];
const kitten = (...face: Art[]) => group(...head, ...body, ...face);
const eyesShut = chalk('M-78 -2Q-56 18 -34 -2M34 -2Q56 18 78 -2');

const pupil = (face: Face, pose: Pose) => person('kid', 262, { face, pose });

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint' }),
  /** Wider than the card, which cuts it at both sides. */
  blackboard: cardLayer(blackboard(600, 560).at(0, 85)),
  ...states({
    role_1: kitten(eyesShut, chalk('M0 44A10 8 0 1 1 0 60A10 8 0 1 1 0 44Z')),
    /** The kitten pulls a face in its sleep. */
    catGrumbling: kitten(eyesShut, chalk('M-80 -34L-40 -22M80 -34L40 -22'), chalk('M-24 56Q-12 42 0 54T24 54')),
    /** The kitten is tickled in its sleep. */
    catTickled: kitten(eyesShut, chalk('M-26 46Q0 80 26 46Z')),
    /** One eye is open a little: the kitten is about to wake. */
    catBlinking: kitten(
      chalk('M-78 -2Q-56 18 -34 -2'),
      chalk('M34 -2Q56 -16 78 -2Q56 20 34 -2Z'),
      oval(16, 16, 'white').plain().at(56, 0),
      chalk('M-12 50H12'),
    ),
    role_2: kitten(
      ...[-56, 56].flatMap((x) => [
        chalk('M0 -24A22 26 0 1 1 0 28A22 26 0 1 1 0 -24Z').at(x, 0),
        oval(20, 28, 'white').plain().at(x, 4),
      ]),
      chalk('M-30 40Q-14 58 0 40Q14 58 30 40'),
      chalk('M-16 54Q0 88 16 54', 'pink'),
    ),
    /** Wide awake, and strict with sleepers. */
    catScolding: kitten(
      chalk('M-88 -44L-34 -20M88 -44L34 -20', 'white', 12),
      ...[-56, 56].flatMap((x) => [
        chalk('M-26 -10L26 -10Q22 28 0 28T-26 -10Z').at(x, 0),
        oval(18, 22, 'white').plain().at(x, -6),
      ]),
      chalk('M-30 74Q0 36 30 74Z', 'pink'),
    ),
  }),
  /** Chalk dust where a finger has wiped. */
  smudge: group(
    ...[-22, 0, 22].map((y) =>
      chalk('M-40 0Q0 -18 40 0', 'white', 20)
        .fade(0.4)
        .at(-y / 3, y),
    ),
  ),
  /** The kitten about the shaken phone: "Such a comfy cradle…" */
  rocked: bubble('这摇篮真舒服…', 'middle'),
  /** "No sleeping in class!" */
  scolding: bubble('上课不许睡觉！', 'middle'),
  snore: zzz(90),
  sleep: group(
    word('Z', 64, { colour: 'white' }).at(-62, -50),
    word('Z', 96, { colour: 'white' }).at(-8, -8),
    word('Z', 130, { colour: 'white' }).at(62, 44),
  )
    .plain()
    .pad(14),
  bell: draw('🔔', 120),
  ...states({
    pupil: pupil('puzzled', 'think'),
    pupilDeafened: pupil('strain', 'coverEars'),
    pupilAmazed: pupil('wow', 'cheer'),
    pupilDozing: pupil('sleep', 'fold'),
  }),
};
