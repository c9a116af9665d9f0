import { animal, balloon, barbell, bubble, type Face, frame, placeCard, scales, stroke } from '#draw';

const bear = (face: Face) => frame(230, 256, animal('bear', 226, { pose: 'sit', face }).centre());

export const pictures = {
  gym: placeCard('gym', { ground: 0.42 }),
  girl: bear('wow'),
  bearLifting: bear('strain'),
  bearFloating: bear('happy'),
  weigh: scales(260),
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
