import { bubble, burst, draw, type Face, melt, oval, person, placeCard, states, type Who, word } from '#draw';

const visitor = (face: Face, pose: 'think' | 'bow' | 'cheer') => person('astronaut', 660, { face, pose });

/** The looks of one of the little people, who invite the visitor: waving, and glad that the party is complete. */
const local = (who: Who, hold: '🎈' | '🍰') =>
  [
    person(who, 150, { face: 'smile', pose: 'wave', hold }),
    person(who, 150, { face: 'happy', pose: 'cheer', hold }),
  ] as const;
const [jogger, joggerGlad] = local('jogger', '🎈');
const [cook, cookGlad] = local('cook', '🍰');

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.36 }),
  hall: placeCard('palace', { ground: 0.36 }),
  castle: draw('🏰', 220),
  ...states({
    girl: visitor('puzzled', 'think'),
    visitorStuck: visitor('worry', 'bow'),
    visitorGlad: visitor('happy', 'cheer'),
  }),
  ...states({ jogger, joggerGlad }),
  ...states({ cook, cookGlad }),
  /** "Your big toe is all that fits in!" */
  tooBig: bubble('门里只塞得下\n你的脚趾头！', 'left'),
  /** "A little smaller still!" */
  smaller: bubble('再小一点，\n再小一点！', 'left'),
  /** "Everybody's here, let's eat!" */
  welcome: bubble('人齐啦，开饭！', 'left'),
  /** Cake on the glass of his helmet. */
  cream: melt(
    oval(150, 86, 'white'),
    oval(84, 72, 'white').at(-60, 26),
    oval(80, 80, 'white').at(56, 20),
    oval(42, 42, 'red').at(6, 18),
  ).ink(),
  thud: burst(120, { content: word('咚', 48) }),
  /** "I forgot my helmet…" */
  helmet: bubble('忘摘头盔了……', 'right'),
  /** The party's cake. */
  cake: draw('🎂', 230),
};
