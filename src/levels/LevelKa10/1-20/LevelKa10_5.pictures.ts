/*
 * Draws the village, the elephant and the man in their moods, and the gifts that pass between
 * them. The tears are a separate picture, so the level can lay the same ones over the eyes of
 * whoever weeps.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  table,
  tears,
} from '#draw';

const elephant = (face: Face) => animal('elephant', 205, { pose: 'sit', face }).flip();
const man = (options: PersonOptions) => person('dad', 380, options);

/**
 * The bitten ingot repeats this lower curve, from 68 -26 round to -68 -26, so both have the same
 * hull and only the top differs.
 */
const ingot = melt(
  oval(66, 56, 'yellow').at(0, 18),
  fill('M-68 -26Q0 14 68 -26Q58 38 0 38Q-58 38 -68 -26Z', 'gold', 6),
  stroke('M-42 6Q-32 22 -14 24', 6, 'lemon'),
);

/** The gold after a bite: brown chocolate in a gold foil. */
const bittenIngot = melt(
  fill('M-34 4V-20Q-34 -48 -8 -48Q-12 -34 2 -32Q0 -18 14 -16Q18 -4 34 -4V10Z', '#7A4A2E', 4),
  fill('M-68 -26L-46 -8L-30 -14L-14 2L2 -6L18 6L34 -8L48 -2L68 -26Q58 38 0 38Q-58 38 -68 -26Z', 'gold', 5),
  stroke('M-42 12Q-32 26 -14 28', 6, 'lemon'),
);

/**
 * The man bites an ingot that is part of his own picture, so the level hides the loose gold at the
 * moment he changes to manBiting.
 */
export const pictures = {
  village: placeCard('village', { ground: 0.48 }),
  ...states({
    elephant: elephant('smile'),
    elephantPeckish: elephant('yum'),
    elephantCrying: elephant('cry'),
    elephantFed: elephant('happy'),
    elephantFooled: elephant('shock'),
  }),
  ...states({
    role: man({ face: 'wow', pose: 'carry' }),
    manCrying: man({ face: 'cry', pose: 'carry' }),
    manRich: man({ face: 'happy', pose: 'hips' }),
    manBiting: man({ face: 'yum', holdLeft: bittenIngot, reach: { left: [-44, 8] } }),
  }),
  desk: table(330, 130),
  gold: ingot,
  radish: draw('🥕', 84).turn(40).crop(116, 76),
  tears: tears(290),
  /** The elephant: "You might have said that it's chocolate!" */
  sayingSo: bubble('早说是巧克力！', 'middle'),
};
