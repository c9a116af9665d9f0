import { bubble, confetti, draw, type Face, person, placeCard, states, type Who } from '#draw';

const visitor = (face: Face, pose: 'stand' | 'fold' | 'cheer') => person('jogger', 660, { face, pose });

/** The looks of one of the little people: afraid of the giant, and glad of a friend. */
const local = (who: Who) =>
  [
    person(who, 150, { face: 'scared', pose: 'coverEars' }),
    person(who, 150, { face: 'happy', pose: 'cheer' }),
  ] as const;
const [prince, princeGlad] = local('prince');
const [cook, cookGlad] = local('cook');

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.36 }),
  castle: draw('🏰', 220),
  ...states({
    girl: visitor('worry', 'stand'),
    visitorSulking: visitor('sad', 'fold'),
    visitorGlad: visitor('happy', 'cheer'),
  }),
  ...states({ prince, princeGlad }),
  ...states({ cook, cookGlad }),
  /** "You're too big to come in!" */
  tooBig: bubble('你太大啦，\n进不来！', 'left'),
  /** "Welcome, one of us!" */
  welcome: bubble('自己人，快请进！', 'left'),
  confetti: confetti(400, 260),
};
