import {
  type Art,
  bubble,
  burst,
  draw,
  type Face,
  fill,
  frame,
  group,
  line,
  melt,
  oval,
  type Point,
  person,
  placeCard,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const FUR = '#585066';
const HIDE = '#C9BBC6';

const BALL = '🏀';

const arm = (shoulder: Point, elbow: Point, fist: Point) =>
  melt(line([shoulder, elbow, fist], 56, FUR), oval(66, 62, HIDE).at(...fist)).ink();

const head = (face: Face) =>
  withFace(
    melt(
      oval(176, 40, HIDE),
      fill('M-76 20Q-84 -60 0 -96Q84 -60 76 20Q70 74 0 74T-76 20Z', FUR),
      oval(70, 70, HIDE).at(-26, 12),
      oval(70, 70, HIDE).at(26, 12),
      oval(128, 84, HIDE).at(0, -24),
    ),
    face,
    { width: 104, at: [0, -10] },
  ).ink();

/** The gorilla without its arms: mostly chest. */
const body = (face: Face) =>
  group(
    melt(
      ...[-1, 1].flatMap((side) => [oval(96, 100, FUR).at(side * 60, -166), oval(108, 44, HIDE).at(side * 72, -208)]),
      fill('M-142 -70Q-146 -128 0 -136Q146 -128 142 -70L96 130Q0 176 -96 130Z', FUR),
      rect(104, 118, HIDE, 44).at(-54, 4),
      rect(104, 118, HIDE, 44).at(54, 4),
    ).ink(),
    head(face).at(0, 156),
  );

const gorilla = (...parts: readonly Art[]) => frame(620, 560, ...parts).crop(500, 560, -59, 0);
const onHip = arm([116, 76], [158, -10], [124, -88]);
const heldUp = group(draw(BALL, 140).at(-176, 206), arm([-116, 76], [-186, 20], [-178, 132]));
const thump = (x: number) => burst(120, { content: word('咚', 44) }).at(x, 12);

export const pictures = {
  savannah: placeCard('savannah', { colouring: 'evening', ground: 0.4 }),
  monkey1: gorilla(body('smug'), onHip, heldUp),
  monkeyTickled: gorilla(body('happy'), onHip, heldUp),
  monkeyThumping: gorilla(body('smug'), heldUp, thump(0), arm([116, 76], [158, -20], [70, 0])),
  monkey2: gorilla(body('happy'), heldUp, thump(0), arm([116, 76], [158, -20], [70, 0])),
  monkey3: gorilla(
    body('happy'),
    draw(BALL, 140).at(-230, 0),
    thump(0),
    arm([-116, 76], [-168, -16], [-66, 26]),
    arm([116, 76], [158, -20], [70, 0]),
  ),
  // It looks for the ball in its empty hand.
  monkey4: gorilla(body('puzzled'), arm([-116, 76], [-176, -10], [-214, 80]), arm([116, 76], [156, 120], [96, 214])),
  ...states({
    boy: person('kid', 250, { face: 'worry', look: 'up' }),
    boySulking: person('kid', 250, { face: 'pout' }),
    boyPlaying: person('kid', 250, { face: 'happy', hold: draw(BALL, 100) }),
  }),
  banana: draw('🍌', 110),
  /** "I have two hands!" */
  twoHands: bubble('我有两只手呀！', 'left'),
  /** "This hand is empty!" */
  idle: bubble('这只手空着！', 'left'),
  /** "I didn't do a thing!" */
  innocent: bubble('我可什么都没干！', 'left'),
};
