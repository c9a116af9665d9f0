import {
  animal,
  bigFace,
  bubble,
  draw,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  steps,
  tiledRoof,
} from '#draw';

/** The guest with its suitcase. */
const cat = (options: PersonOptions) =>
  group(
    draw('🧳', 110).at(-88, -116).ink(),
    person('cat', 330, { clothes: 'shorts', colour: 'cyan', second: 'navy', ...options }).ink(),
  );
const crayon = melt(
  rect(18, 44, 'amber', 3),
  rect(10, 14, 'orange', 4).at(0, 26),
  rect(18, 6, 'orange').at(0, -8),
).turn(35);
/** The zigzag of a lion's mane round the face, in pieces that run from one angle to another, in steps of 12 degrees. */
const mane = (...pieces: [from: number, to: number][]) =>
  group(
    ...pieces.map(([from, to]) =>
      line(
        steps(from, to, 12).map((angle): [number, number] => {
          const radius = (angle / 12) % 2 ? 60 : 88;
          const turn = (angle * Math.PI) / 180;
          return [radius * Math.cos(turn), radius * Math.sin(turn)];
        }),
        13,
        'orange',
      ).plain(),
    ),
  );
const HOLE = 'M-40 40V-4Q-40 -44 0 -44Q40 -44 40 -4V40Z';

export const pictures = {
  park: placeCard('park'),
  /** The cats' hotel: a house with one door, and ears on its roof. */
  toilet: group(
    ...[-1, 1].map((side) =>
      poly(
        [
          [-44, -40],
          [10 * side, 48],
          [44, -40],
        ],
        'rose',
        10,
      ).at(112 * side, 222),
    ),
    rect(350, 420, 'wallPink').at(0, -40),
    rect(250, 400, 'white', 8).at(0, -50),
    rect(218, 384, 'rose', 4).at(0, -58),
    oval(26, 26, 'gold').at(86, -110),
    tiledRoof(396, 70).at(0, 170),
  ),
  /** The sign of a cat. */
  icon1: group(rect(186, 186, 'white', 24), bigFace('cat', 104, { face: 'smile' }).centre()),
  /** A lion's mane in orange crayon, round the face. */
  ...states({
    icon2: mane([0, 721]),
    maneTorn: mane([24, 97], [144, 217], [264, 337]),
    maneNearlyGone: mane([36, 85], [276, 325]),
  }),
  ...states({
    hole1: fill(HOLE, 'night'),
    hole2: group(
      fill('M-64 50V-10L-48 -40L-30 -66L0 -58L34 -72L52 -36L66 -8V50Z', 'night').ink(),
      animal('mouse', 84, { face: 'angry' }).ink().at(0, -6),
    ),
  }),
  /** "A lion lives there!" */
  lionsPlace: bubble('那里住着狮子！'),
  /** The mouse that drew the mane. */
  culprit: group(animal('mouse', 88, { face: 'shy' }).ink(), crayon.at(46, -6)),
  ...states({
    boy: cat({ face: 'worry', pose: 'think' }),
    catRefusing: cat({ face: 'scared', pose: 'coverMouth' }),
    catWondering: cat({ face: 'puzzled', pose: 'think' }),
    catRelieved: cat({ face: 'happy', pose: 'cheer' }).at(-10, 0),
  }),
  lion: group(draw('🧳', 90).at(108, -62).ink(), animal('lion', 220, { face: 'sad' }).flip().ink()),
  /** "But I have booked!" */
  whereTo: bubble('我订了\n房的呀！'),
};
