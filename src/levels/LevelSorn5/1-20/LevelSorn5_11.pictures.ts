import {
  type Art,
  animal,
  bubble,
  button,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  sign,
  states,
  withFace,
} from '#draw';

/** The star, the bell, the lollipop and the ball that come off a Christmas tree, as they hang on it. */
const hung = [
  draw('⭐', 84).at(0, 192),
  draw('🔔', 50).at(-34, 22),
  draw('🍭', 56).at(62, -84),
  oval(40, 40, 'blue').at(24, 118),
];
/** The same four, about to fall. */
const loosened = [
  draw('⭐', 84).turn(28).at(16, 184),
  draw('🔔', 50).turn(-32).at(-44, 12),
  draw('🍭', 56).turn(40).at(66, -100),
  oval(40, 40, 'blue').at(36, 106),
];

/** A Christmas tree in a pot, with decorations besides those that stay on it. */
const tree = (decorations: readonly Art[]) =>
  group(
    melt(
      rect(34, 100, 'wood').at(0, -150),
      fill('M0 -190L64 -92H34L86 0H48L106 118H-106L-48 0H-86L-34 -92H-64Z', 'green', 10),
    ).ink(),
    rect(92, 58, 'red', 10).at(0, -196).ink(),
    oval(36, 36, 'red').at(-12, 88),
    oval(36, 36, 'yellow').at(24, 10),
    oval(36, 36, 'red').at(-62, -92),
    oval(36, 36, 'yellow').at(0, -72),
    ...decorations,
  ).boxed({ left: -116, right: 116, bottom: -230, top: 238 });

/** The cat has caught all four decorations. */
const decoratedCat = (face: Face) =>
  group(
    animal('cat', 160, { pose: 'sit', face }).ink(),
    draw('⭐', 70).at(-30, 96),
    draw('🔔', 40).at(-18, -52),
    draw('🍭', 62).at(-72, -40),
    oval(44, 44, 'blue').at(40, -72),
  );

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.5, colouring: 'pink' }),
  icon1: tree(hung),
  treeLoosened: tree(loosened),
  icon2: tree([]),
  /** It wants its things back. A ball is its nose. */
  treeRobbed: withFace(tree([]), 'furious', { width: 135, at: [22, 14] }).boxed({
    left: -116,
    right: 116,
    bottom: -230,
    top: 238,
  }),
  /** "Left" and "right" */
  titleBox1: sign('左边'),
  titleBox2: sign('右边'),
  bt: button(104, 104, 'amber'),
  /** "Give me back my star!" */
  giveBack: bubble('还我星星！', 'middle'),
  /** "Enough, now count!" */
  enough: bubble('够啦，\n快数！', 'middle'),
  ...states({
    catLonging: animal('cat', 160, { pose: 'sit', face: 'puzzled' }),
    /** It sees that the decorations are loose. */
    catEager: animal('cat', 160, { pose: 'sit', face: 'wow' }),
    cat: decoratedCat('happy'),
    catCaught: decoratedCat('shock'),
  }),
};
