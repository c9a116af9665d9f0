import {
  animal,
  bigFace,
  bowl,
  bubble,
  bust,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  rect,
  shade,
  sign,
  states,
  stroke,
  word,
} from '#draw';

const CHOCOLATE = '#5A3426';

const polarBear = (face: Face) => bigFace('bear', 190, { skin: 'white', face });
const clean = polarBear('worry');
const patch = (eye: 'leftEye' | 'rightEye', lean: number) =>
  group(oval(54, 68, CHOCOLATE).turn(lean), oval(22, 26, 'white'), oval(13, 16, 'ink'))
    .plain()
    .at(...clean.spot(eye));
/** A polar bear whose face is so full of chocolate that everybody takes him for a panda. */
const panda = group(
  clean.ink(),
  ...[-1, 1].map((side) =>
    oval(40, 40, CHOCOLATE)
      .plain()
      .at(...clean.spot(side < 0 ? 'leftEye' : 'rightEye'))
      .at(40 * side, 50),
  ),
  patch('leftEye', 22),
  patch('rightEye', -22),
);
/** The chocolate runs down his cheek. */
const runningPanda = group(
  panda,
  stroke('M0 20V46', 8, CHOCOLATE)
    .plain()
    .at(...clean.spot('leftEye'))
    .at(-16, 0),
);
/** A stick of bamboo, 200 high. */
const bamboo = melt(
  rect(20, 200, 'lime', 6),
  stroke('M-10 -50H10M-10 10H10M-10 60H10', 5, 'leaf'),
  oval(52, 16, 'green').turn(-35).at(28, 70),
).ink();
/** The keeper of the panda house. */
const keeper = (face: Face, gives = true) =>
  gives
    ? person('farmer', 350, { face, pose: 'give', hold: bamboo.scale(0.75).at(0, 20) })
    : person('farmer', 350, { face, pose: 'coverEars' });

/** The slip that says how many are still to come. */
const list = (food: string) =>
  melt(
    fill('M-42 -55H42V55L28 46L14 55L0 46L-14 55L-28 46L-42 55Z', 'white'),
    word(food, 28).at(0, 22),
    word('×99', 28, { colour: 'leaf' }).at(0, -16),
  ).turn(-10);

export const pictures = {
  zoo: placeCard('park'),
  /** The wall below the panda's window. */
  desk: group(
    melt(rect(440, 190, 'tan', 6), ...[-140, -70, 0, 70, 140].map((x) => rect(5, 190, 'wood').at(x, 0))).ink(),
    rect(462, 26, 'wood', 8).ink().at(0, 92),
  ),
  /** The open window of the panda house, below its roof. */
  tv: group(
    rect(440, 400, 'wood', 10).ink(),
    frame(
      404,
      372,
      shade(404, 372, 'wallGreen', 'meadow').plain(),
      ...[-182, -156, -130, -104].map((x, i) => bamboo.turn(i % 2 ? 6 : -5).at(x, -95)),
      draw('🍫', 92).turn(-35).at(150, -146),
    ),
    fill('M-236 -150L-200 -232H200L236 -150Z', 'green', 8).ink(),
    sign('熊猫馆').at(0, 190),
  ),
  /** The black jumper that the bear wears. */
  role_2: frame(
    260,
    100,
    bust('bear', 190, { clothes: 'jumper', colour: 'coal', without: ['head'] })
      .at(0, 122)
      .ink(),
  ).endsAt('top'),
  ...states({
    face_1: panda,
    faceRunning: runningPanda,
    face_2: polarBear('happy'),
    smear: stroke('M-60 -50L50 -62L-70 -14L72 -24L-68 26L70 16L-44 58', 22, 'white').plain(),
  }),
  ...states({ role_1: keeper('wow'), keeperInsisting: keeper('pout'), role_3: keeper('shock', false) }),
  /** The stick in his hand, again. */
  stick: bamboo.scale(0.75),
  ...states({
    /** The next bundle of bamboo. */
    gift: group(...[-24, 0, 24].map((x) => bamboo.scale(0.7).at(x, 0)), rect(88, 20, 'red', 6).ink().at(4, -12)),
    fish: draw('🐟', 130),
  }),
  paper: list('竹子'),
  paperFish: list('鲜鱼'),
  hearts: hearts(90),
  /** The panda from next door, with its empty bowl. */
  realPanda: group(animal('panda', 200, { pose: 'sit', face: 'furious' }), bowl(96, 56).at(-70, -80)),
  /** "And my bamboo?!" */
  whereIsMine: bubble('我的竹子呢？！', 'right'),
  /** "It's too cute! Ten more!" */
  insist: bubble('它太可爱了，\n再送十根！', 'left'),
  /** "That's its snack, half eaten!" */
  itsSnack: bubble('那是它的零食，\n刚啃了一半！', 'left'),
  /** "A polar bear?! Fish, then!" */
  fishThen: bubble('北极熊？！\n那得送鱼！', 'left'),
};
