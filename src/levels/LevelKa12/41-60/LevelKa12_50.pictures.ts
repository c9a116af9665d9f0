import {
  animal,
  bubble,
  cardLayer,
  draw,
  type Face,
  group,
  melt,
  oval,
  placeCard,
  rect,
  scales,
  states,
  steps,
  stink,
  stroke,
  withFace,
} from '#draw';

const SKIN = '#A9B6D8';
/** A leg of an elephant, `length` units from the hip to the sole, with its toenails. */
const leg = (length: number) =>
  melt(rect(104, length, SKIN, 34), ...steps(-1, 2).map((i) => oval(28, 24, 'smoke').at(30 * i, 20 - length / 2)));

/** The elephant's head from the front, which bows down into the picture. */
const head = (face: Face) =>
  group(
    ...[-1, 1].map((side) =>
      group(oval(130, 170, SKIN).ink(), oval(84, 120, 'pink').plain().fade(0.6)).at(95 * side, 10),
    ),
    withFace(oval(190, 190, SKIN).ink(), face, { width: 150 }),
    stroke('M0 6V96Q0 130 34 126', 40, SKIN).ink(),
  );

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.4 }),
  foot_1: leg(570),
  foot_2: leg(485),
  /** The elephant's belly, which hides the upper ends of its legs. */
  elephant: cardLayer(oval(760, 520, SKIN).ink().at(0, 440)),
  ...states({ head: head('calm'), headTicklish: head('worry'), headLight: head('wow') }),
  /** So wide that the foot leaves them only at the end of its way. */
  scales: scales(360),
  disturb_1: draw('🧀', 76),
  disturb_2: draw('🍩', 66),
  disturb_3: draw('🍓', 66),
  stink: stink(150),
  ...states({
    mouse_1: animal('mouse', 120, { face: 'puzzled' }),
    mouse_2: group(withFace(animal('mouse', 120, { face: 'sick' }), 'none')),
    mouseHappy: animal('mouse', 120, { face: 'happy' }),
    mouseHungry: animal('mouse', 120, { face: 'yum' }),
  }),
  /** "I weigh only 1 kg? Then I can fly!" */
  light: bubble('我才1公斤？\n能飞啦！', 'right'),
  /** "That leg is on the ground." */
  standing: bubble('这条腿踩的是地', 'right'),
  /** "Careful, there are snacks!" and "It won't come out from under!" */
  careful: bubble('小心，那边有点心', 'right'),
  /** "Too heavy to lift. Swing it aside!" */
  heavy: bubble('太重抬不起，\n往边上挪挪！', 'right'),
  stuck: bubble('压住了，抽不动！', 'right'),
};
