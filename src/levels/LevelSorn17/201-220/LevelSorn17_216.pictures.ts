import {
  bubble,
  burst,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  states,
  type Who,
  word,
} from '#draw';

const visitor = (face: Face, pose: 'think' | 'bow' | 'cheer') => person('astronaut', 660, { face, pose });

/** The looks of one of the little people, who invite the visitor: waving, and glad that the party is complete. */
const local = (who: Who, hold: '🎈' | '🍰') =>
  [
    person(who, 150, { face: 'smile', pose: 'wave', hold }),
    person(who, 150, { face: 'happy', pose: 'cheer', hold }),
  ] as const;
const [jogger, joggerGlad] = local('jogger', '🎈');
const [cook, cookGlad] = local('cook', '🍰');

/** A gateway with a round top, which is 60 higher than it is wide. */
const gate = (width: number, colour: Colour) =>
  fill(`M${-width / 2} 82V${width / 2 - 78}a${width / 2} ${width / 2} 0 0 1 ${width} 0V82Z`, colour);

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.36 }),
  hall: placeCard('palace', { ground: 0.36 }),
  /** Its gate is as high as its hosts, and the guest who fits in. */
  castle: group(draw('🏰', 300), melt(gate(106, 'lemon'), gate(88, 'coal')).at(0, -72)),
  ...states({
    girl: visitor('puzzled', 'think'),
    visitorStuck: visitor('worry', 'bow'),
    visitorGlad: visitor('happy', 'cheer'),
  }),
  ...states({ jogger, joggerGlad }),
  ...states({ cook, cookGlad }),
  /** "One leg is all of you that fits in!" */
  tooBig: bubble('门里只塞得下\n你一条腿！', 'left'),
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
  cake: draw('🎂', 215),
};
