import { animal, box, bubble, draw, type Face, fill, frame, group, hole, placeCard, rect, states } from '#draw';

/** @param lean The degrees by which the mole leans to the right. */
const mole = (face: Face, lean = 0) =>
  frame(200, 240, animal('mole', 180, { face }).turn(lean).at(lean, -42)).endsAt('bottom');

/** The mole with a plaster on its head: "I give up!" */
const bumped = frame(
  220,
  440,
  animal('mole', 180, { face: 'dizzy' }).at(0, -42),
  draw('🩹', 56).at(-14, 26),
  bubble('我认输！', 'middle').ink().at(0, 106),
).endsAt('bottom');

/** The mole as the owner of a house: "Thanks for the house!" */
const housed = frame(
  260,
  440,
  animal('mole', 180, { face: 'happy' }).at(0, -42),
  draw('🩹', 56).at(-14, 26),
  bubble('谢谢送房！', 'middle').ink().at(0, 106),
).endsAt('bottom');

export const pictures = {
  land: placeCard('garden', { ground: 0.62 }),
  hole_2: hole(170),
  hole_1: hole(170, { only: 'front' }),
  ...states({
    man: mole('sly'),
    manLaughing: mole('happy'),
    manLockedOut: mole('worry', 8),
    manCaught: mole('shock'),
    manBumped: bumped,
    manHoused: housed,
  }),
  ...states({
    box: box(190),
    /** With a roof, a door and a window. */
    villa: group(
      box(190).ink(),
      fill('M-118 -62L0 -150L118 -62Z', 'red', 8).ink(),
      rect(46, 74, 'wood', 6).ink().at(-38, -36),
      rect(52, 46, 'sky', 6).ink().at(40, -20),
      draw('🌷', 44).at(40, -50),
    ),
  }),
};
