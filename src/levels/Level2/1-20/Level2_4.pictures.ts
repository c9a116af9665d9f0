import {
  balloon,
  barbell,
  bubble,
  type Face,
  frame,
  type Pose,
  person,
  placeCard,
  scales,
  states,
  stroke,
} from '#draw';

const bear = (face: Face, pose: Pose) => person('bear', 270, { face, pose, clothes: 'shorts', colour: 'blue' });

export const pictures = {
  gym: placeCard('gym', { ground: 0.42 }),
  ...states({
    girl: bear('wow', 'clasp'),
    bearLifting: bear('strain', 'lift'),
    bearStubborn: bear('furious', 'fold'),
    bearFloating: bear('happy', 'wave'),
  }),
  weigh: scales(260),
  /** "Phew, my back!", say the scales. */
  sigh: bubble('呼！我的老腰！', 'right'),
  /** "Ouch, now you, too?" */
  groan: bubble('哎哟，你也来压？', 'right'),
  /** "I'm not getting off!" */
  refusal: bubble('我才不下去呢', 'middle'),
  barbell: barbell(270),
  dumbbell: barbell(130, 'red'),
  balloon: frame(
    100,
    276,
    stroke('M2 -18Q12 30 2 70T2 134', 4, 'ink').plain(),
    balloon(112, { string: false }).centre().at(0, 74),
  ),
};
