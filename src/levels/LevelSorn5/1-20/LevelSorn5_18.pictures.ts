import {
  type Art,
  bubble,
  type Colour,
  darker,
  draw,
  type Face,
  fill,
  group,
  lighter,
  markerRing,
  melt,
  oval,
  placeCard,
  states,
  withFace,
  word,
} from '#draw';

const ears = {
  bear: (colour: Colour) => [-1, 1].map((side) => oval(46, 46, colour).at(52 * side, 136)),
  cat: (colour: Colour) => [
    fill('M-66 -112L-58 -168L-16 -142Z', colour, 6),
    fill('M66 -112L58 -168L16 -142Z', colour, 6),
  ],
  rabbit: (colour: Colour) =>
    [-1, 1].map((side) =>
      oval(34, 84, colour)
        .turn(8 * side)
        .at(30 * side, 170),
    ),
};

/** A nesting doll in the shape of an animal, 300 high without its ears. `belly` lies in the window of its belly. */
const doll = (kind: keyof typeof ears, colour: Colour, face: Face, belly: Art = emptiness) =>
  group(
    melt(
      ...ears[kind](colour),
      fill(
        'M0 -150C66 -150 84 -96 70 -46C112 -10 122 60 104 120C96 150 -96 150 -104 120C-122 60 -112 -10 -70 -46C-84 -96 -66 -150 0 -150Z',
        colour,
      ),
      fill('M-104 118C-96 150 96 150 104 118C60 134 -60 134 -104 118Z', darker(colour, 0.25)),
      oval(138, 144, 'plum').at(0, -48),
    ).ink(),
    withFace(oval(116, 96, lighter(colour, 0.55)), face, { width: 84 })
      .plain()
      .at(0, 84),
    belly.at(0, -48),
  );
/** What shows in a belly with nothing in it. */
const emptiness = word('空', 64, { colour: 'lilac' });

export const pictures = {
  tableTop: placeCard('tableTop', { ground: 0.5 }),
  ...states({
    girl1: doll('bear', 'orange', 'pout'),
    girl4: doll(
      'bear',
      'orange',
      'happy',
      doll('cat', 'blue', 'happy', doll('rabbit', 'pink', 'happy').scale(0.3)).scale(0.42),
    ),
  }),
  /** The fourth, whose belly is just behind the others. */
  giant: doll('cat', 'purple', 'yum').scale(2).ink(),
  girl2: doll('cat', 'blue', 'pout'),
  girl3: doll('rabbit', 'pink', 'pout'),
  circle: markerRing(300),
  dumplings: group(draw('🥟', 84).at(-34, 8), draw('🥟', 84).at(34, 8), draw('🥟', 84).at(0, -14)),
  /** "I'm a nesting doll, I don't eat dumplings!" */
  noFood: bubble('我是套娃，不吃饺子！', 'middle'),
};
