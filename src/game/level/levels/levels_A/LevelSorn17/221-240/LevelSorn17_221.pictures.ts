import {
  type Art,
  bubble,
  burst,
  dizzyStars,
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
  stroke,
  toyArrow,
  toyBow,
  withFace,
  word,
} from '#draw';

const FUR = '#585066';
const HIDE = '#C9BBC6';

const arrow = toyArrow(208).ink();
const bow = toyBow(136, { colour: 'orange' }).at(-6, 0);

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

/** The gorilla without its arms. */
const body = (face: Face) =>
  group(
    melt(
      ...[-1, 1].flatMap((side) => [oval(92, 120, FUR).at(side * 56, -150), oval(100, 44, HIDE).at(side * 68, -204)]),
      fill('M-118 -60Q-120 -116 0 -122Q120 -116 118 -60L88 130Q0 172 -88 130Z', FUR),
      oval(112, 96, HIDE).at(0, -78),
      rect(82, 76, HIDE, 32).at(-43, 22),
      rect(82, 76, HIDE, 32).at(43, 22),
      stroke('M-5 88q5 6 10 0', 4, FUR),
    ).ink(),
    head(face).at(0, 156),
  );

const gorilla = (...parts: readonly Art[]) => frame(620, 560, ...parts).crop(500, 560, -64, 0);
const onHip = arm([100, 72], [140, -10], [104, -78]);
const holdingUp = (face: Face) =>
  gorilla(body(face), onHip, arrow.turn(12).at(-96, 178), arm([-100, 72], [-168, 96], [-180, 196]));

export const pictures = {
  savannah: placeCard('savannah', { colouring: 'evening', ground: 0.4 }),
  monkey1: holdingUp('smug'),
  monkeyLaughing: holdingUp('happy'),
  monkey2: gorilla(
    body('happy'),
    arrow.turn(12).at(-96, 178),
    arm([-100, 72], [-168, 96], [-180, 196]),
    burst(110, { content: word('咚', 40) }).at(0, 0),
    arm([100, 72], [140, -10], [66, 6]),
  ),
  monkey3: gorilla(
    body('shock'),
    arm([100, 72], [140, 90], [136, 180]),
    burst(130, { colour: 'yellow' }).at(-30, 20),
    arrow.turn(10).at(-30, 20),
    arm([-100, 72], [-150, -16], [-122, 36]),
  ),
  // Flat on its back, and making the most of it.
  monkey4: gorilla(
    group(arm([-100, 72], [-126, 0], [-110, -70]), arm([100, 72], [130, 120], [112, 196]), body('dizzy'))
      .scale(0.84)
      .turn(80)
      .at(-44, -120),
    arrow.turn(90).at(-30, -96),
    dizzyStars(130).at(90, 0),
  ),
  ...states({
    boy: person('archer', 250, { face: 'worry', hold: bow }),
    boySulking: person('archer', 250, { face: 'pout', hold: bow }),
    boyCheering: person('archer', 250, { face: 'happy', pose: 'cheer', hold: bow }),
  }),
  /** "That was my only one." */
  lastArrow: bubble('就那一支……', 'left'),
  /** "You won't get it! Aren't I mighty?" */
  boast: bubble('抢不走！我威风吧？', 'right'),
};
