import { bubble, bust, type Face, group, littleStar, oval, placeCard, sparkles, states } from '#draw';

const actress = (face: Face) => bust('singer', 330, { face, hair: 'bun' });

export const pictures = {
  stage: placeCard('stage', { ground: 0.2 }),
  ...states({
    girl: actress('bored'),
    actressTickled: actress('shy'),
    actressClean: actress('happy'),
    /** Her clown's paint. */
    acne: group(
      oval(74, 74, 'red').at(0, -30),
      littleStar(44, 'blue').at(-72, 14),
      littleStar(44, 'blue').at(72, 14),
      oval(66, 54, 'rose').at(-108, -70),
      oval(66, 54, 'rose').at(108, -70),
    ),
  }),
  sparkles: sparkles(120),
  /** "I'm further off, but still a clown!" */
  remark: bubble('变小了也还是花脸呀'),
};
