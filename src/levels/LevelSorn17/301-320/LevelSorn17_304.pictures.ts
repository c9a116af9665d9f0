import { bubble, draw, group, type PersonOptions, person, placeCard, states } from '#draw';

/** The queue, from the shortest on the left to the tallest on the right. */
const queue = (options: PersonOptions) =>
  group(
    person('boss', 450, options).at(150, 225),
    person('teacher', 350, options).at(12, 175),
    person('boy', 235, options).at(-100, 117),
    person('baby', 150, options).at(-192, 75),
  );

export const pictures = {
  classroom: placeCard('classroom', { ground: 0.28 }),
  ...states({
    people: queue({ pose: 'fold', face: 'smug' }),
    peopleStubborn: queue({ pose: 'fold', face: 'angry', tilt: -8 }),
    peoplePleased: queue({ pose: 'stand', face: 'happy', tilt: 6 }),
    peopleServed: queue({ pose: 'stand', face: 'yum', hold: draw('🍦', 60) }),
  }),
  /** The tallest: "The last one!" */
  lastOne: bubble('最后一支！', 'middle'),
  /** "We won't move!" */
  refusal: bubble('我们就不动！', 'right'),
  /** "Then the words are upside down too!" */
  wordsToo: bubble('这下字也倒啦！', 'right'),
  /** "We were right all along!" */
  triumph: bubble('早就排好啦！', 'right'),
};
