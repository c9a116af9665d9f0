import { animal, box, bubble, draw, type Face, frame, hole, placeCard, states } from '#draw';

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
  }),
  box: box(190),
};
