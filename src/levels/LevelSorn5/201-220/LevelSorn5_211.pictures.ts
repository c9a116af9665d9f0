import {
  basket,
  bust,
  cloud,
  dizzyStars,
  type Face,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/** A little red plane that flies to the left, with a dog at the stick. */
const plane = (face: Face) =>
  group(
    bust('dog', 84, { face, hat: 'cap' }).ink().at(-6, 62),
    melt(
      fill('M-120 0C-120 -34 -70 -34 -30 -34H40L104 -20L128 -70H150L140 12C110 30 40 42 -40 42S-120 30 -120 0Z', 'red'),
      rect(150, 20, 'amber', 10).at(-4, -18),
      oval(20, 20, 'white').at(-122, 0),
    ).ink(),
    oval(10, 110, 'lilac').fade(0.8).at(-134, 0),
  );

/** How high her feet are above the ground. */
const LEAP = 40;

export const pictures = {
  farm: placeCard('farm'),
  ...states({ aircraft: plane('hot'), aircraftGreeting: plane('happy') }),
  /** The pilot's own, in the middle of a sprint. */
  legs: group(
    ...[-1, 1].map((side) =>
      group(
        stroke(side < 0 ? 'M-10 -44L-46 -14L-30 26' : 'M14 -44L34 -4L72 -2', 24, 'tan').ink(),
        oval(48, 26, 'blue')
          .ink()
          .turn(side < 0 ? 0 : -60)
          .at(side < 0 ? -40 : 80, side < 0 ? -32 : 0),
      ),
    ),
  ),
  cloud1: cloud(215),
  cloud2: cloud(150),
  ...states({
    girl1: person('mum', 400, { face: 'hot', pose: 'carry', hat: 'straw', hold: basket(110) }),
    farmerGazing: person('mum', 400, { face: 'wow', pose: 'carry', hat: 'straw', hold: basket(110) }),
    farmerAnnoyed: person('mum', 400, { face: 'angry', pose: 'hips', hat: 'straw' }),
    /** The two have run into each other. */
    girl3: group(
      person('mum', 400, { face: 'dizzy', pose: 'sit', hat: 'straw' }).at(-40, 0),
      person('jogger', 400, { face: 'dizzy', pose: 'sit' }).at(150, 0),
      dizzyStars(170).at(50, 210),
    ).at(24, 0),
  }),
  ...states({
    /** In the middle of a leap. */
    girl2: group(person('jogger', 400, { face: 'hot', pose: 'run' }).at(0, LEAP), groundShadow(170).at(0, -198)),
    joggerGazing: person('jogger', 400, { face: 'wow', pose: 'hips' }),
    joggerLanded: person('jogger', 400, { face: 'dizzy', pose: 'sit' }),
  }),
};
