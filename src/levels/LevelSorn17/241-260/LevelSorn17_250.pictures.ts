import {
  bubble,
  bush,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const ROCK = '#B3A7B8';

/** One of the five peaks, with its foot on the origin: a finger of rock with moss on its tip. */
const peak = (height: number) =>
  melt(
    rect(66, height, ROCK, 32).at(0, height / 2),
    fill('M-33 30Q-30 0 0 0T33 30Q22 44 12 30Q0 44 -12 30Q-22 44 -33 30Z', 'meadowDeep').at(0, height),
    stroke('M-16 0h26M-10 70h26', 4, 'stone').at(0, height - 90),
  ).ink();

const sage = (options: PersonOptions) =>
  person('monkey', 300, { clothes: 'shirt', colour: 'yellow', second: 'red', ...options });

/** All that looks out from under the mountain: a head and two hands. */
const pinned = (face: Face) =>
  group(
    sage({ face, only: 'head' }).centre(),
    oval(44, 32, 'tan').at(-76, -56).ink(),
    oval(44, 32, 'tan').at(76, -56).ink(),
  );

const staff = melt(
  rect(14, 270, 'red', 5),
  rect(18, 38, 'gold', 5).at(0, 120),
  rect(18, 38, 'gold', 5).at(0, -120),
).withSpots({ grip: [0, 0] });

export const pictures = {
  hills: placeCard('hills', { colouring: 'evening' }),
  hand: group(
    peak(370).turn(-9).at(-92, -140),
    peak(365).turn(8).at(92, -140),
    peak(392).turn(-3).at(-48, -140),
    peak(390).turn(3).at(50, -140),
    peak(400).at(0, -140),
    melt(
      fill('M-180 260Q-150 150 -134 50Q0 0 134 50Q150 150 180 260Z', ROCK, 6),
      stroke('M-100 100l30 14l10 30M70 90l26 26l-8 30', 4, 'stone'),
      fill('M-84 260Q-84 150 0 150T84 260Z', 'plum'),
    ).ink(),
    bush(70).at(140, -240),
  ),
  /** So old that it looks like the rock. */
  paper: group(rect(54, 104, '#D3C7AE', 3).ink(), word('封', 34, { colour: 'stone' }).at(0, 6)).crop(80, 132),
  ...states({
    monkey1: pinned('bored'),
    monkeyStraining: pinned('strain'),
    monkeyCrying: pinned('cry'),
    monkey2: sage({ face: 'happy', pose: 'cheer', hold: staff }).at(0, 80),
  }),
  ...states({
    monk: person('monk', 260, { face: 'worry', pose: 'bow' }),
    monkPushing: person('monk', 260, { face: 'strain', pose: 'push' }).at(5, 0),
    monkRelieved: person('monk', 260, { face: 'happy', pose: 'clasp' }),
    monkAmazed: person('monk', 260, { face: 'shock', pose: 'coverMouth' }),
  }),
  ...states({
    staff,
    staffBent: melt(
      stroke('M-54 60Q-74 -50 -6 0T54 -90', 15, 'red'),
      stroke('M-54 60L-58 40M53 -70L54 -90', 20, 'gold'),
    ).ink(),
  }),
  /** "My staff has turned into a noodle!" */
  noodle: bubble('我的金箍棒，\n成面条啦！', 'left'),
  /** "Ouch, that won't shift it!" */
  ouch: bubble('哎哟，\n压得更紧了！', 'left'),
  /** The monk: "Now I can't move!" */
  stuck: bubble('我动不了啦！', 'left'),
  /** "Master, this time I rescue you!" */
  myTurn: bubble('师父，这回我救你！', 'middle'),
  /** "Five hundred years! I'm out!" */
  free: bubble('俺老孙出来啦！', 'middle'),
};
