import {
  animal,
  bubble,
  computer,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

const screen = (face: Face) => computer(470, { content: withFace(rect(420, 262, 'sky'), face, { width: 170 }) });

/** A computer mouse with the ears of a real one. */
const mouse = (face: Face) =>
  group(
    stroke('M0 -64Q6 -84 -8 -98', 7, 'coal'),
    melt(
      oval(46, 46, 'silver').at(-34, 52),
      oval(46, 46, 'silver').at(34, 52),
      oval(26, 26, 'pink').at(-34, 52),
      oval(26, 26, 'pink').at(34, 52),
      rect(104, 138, 'white', 50),
      rect(3, 54, 'stone').at(0, 40),
      rect(14, 30, 'stone', 7).at(0, 40),
    ).ink(),
    withFace(oval(2, 2, 'white'), face, { width: 76 })
      .plain()
      .at(0, -14),
  );

export const pictures = {
  office: placeCard('office', { ground: 0.5 }),
  computer: screen('smile'),
  computerDoubting: screen('puzzled'),
  computerGlad: screen('love'),
  arrow: fill('M-30 -48L34 12L8 16L24 50L6 58L-10 24L-30 42Z', 'white'),
  ...states({
    mouse: mouse('smile'),
    mouseProud: mouse('happy'),
    mouseWorn: mouse('dizzy'),
    mouseAshamed: mouse('sad'),
    mouseScared: mouse('scared'),
  }),
  ...states({
    cat: animal('cat', 170, { pose: 'sit', face: 'yum' }).flip(),
    /** In the bin on the screen. */
    catDeleted: group(
      animal('cat', 120, { pose: 'sit', face: 'shock' }).flip().ink().at(0, 34),
      melt(
        fill('M-56 -42L-42 56H42L56 -42Z', 'silver'),
        rect(126, 16, 'stone', 6).at(0, 42),
        ...[-24, 0, 24].map((x) => rect(7, 60, 'stone', 3).at(x, -4)),
      )
        .ink()
        .at(0, -28),
    ),
  }),
  /** The mice: "Delete!" */
  del: bubble('右键，删除！', 'middle'),
  /** "And which tastes best?" */
  tastiest: bubble('那哪个最好吃？', 'left'),
  /** "Get the feel of me first!" */
  advice: bubble('先试试手感！', 'middle'),
};
