/*
 * Draws the concert gate and a ticket that exists both whole and in two parts. Both halves are
 * built once and used twice: melted together for the whole ticket, and tilted apart for the torn
 * one. The level shows `betterHalf` as a picture of its own when `ticket2` replaces `ticket1`, so
 * that this half can travel to the checker.
 */
import {
  type Art,
  bubble,
  confetti,
  draw,
  fill,
  group,
  melt,
  musicNotes,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  word,
} from '#draw';

const checker = (options: PersonOptions) =>
  person('clerk', 400, { clothes: 'uniform', colour: 'navy', hat: 'cap', second: 'red', ...options });
const singer = (options: PersonOptions, height = 300) =>
  person('singer', height, { clothes: 'gown', hold: '🎤', ...options });

/** The two halves of the ticket, whose torn edges fit each other. */
const leftHalf = melt(
  fill('M0 -100L-14 -75L10 -50L-12 -25L12 0L-10 25L12 50L-12 75L0 100H-225V30A30 30 0 0 0 -225 -30V-100Z', 'amber'),
  word('演唱会', 56, { colour: 'white' }).at(-112, 22),
  word('第1排 1座', 30).at(-112, -45),
);
/**
 * Its zigzag must repeat the points of `leftHalf` exactly, or the whole ticket shows a gap or an
 * overlap. The outer edge is mirrored to x = 225, and the arc's sweep flag changes from 0 to 1 so
 * that the notch still cuts inwards.
 */
const rightHalf = melt(
  fill('M0 -100L-14 -75L10 -50L-12 -25L12 0L-10 25L12 50L-12 75L0 100H225V30A30 30 0 0 1 225 -30V-100Z', 'lemon'),
  draw('🎤', 92).at(112, 18),
  word('副券', 32).at(112, -62),
);
/**
 * Holes 32 apart, from -80 to 80, along the seam at x = 0. Only `ticket1` has them.
 */
const perforation: readonly Art[] = [-80, -48, -16, 16, 48, 80].map((y) => oval(9, 16, 'wood').plain().at(0, y));

export const pictures = {
  betterHalf: leftHalf.ink().turn(-7),
  stage: placeCard('stage', { ground: 0.5 }),
  ...states({
    singer: singer({ face: 'talk' }),
    // Seen from the first row
    singerHappy: singer({ face: 'happy', pose: 'cheer', lean: -6 }, 355).at(40, 0),
  }),
  notes: musicNotes(110),
  confetti: confetti(470, 230),
  ...states({
    girl1: checker({ pose: 'give' }),
    checkerStraining: checker({ pose: 'pump', face: 'strain' }),
    girl2: checker({ pose: 'jump', face: 'happy' }),
    checkerFrowning: checker({ pose: 'hips', face: 'pout' }),
    checkerHappy: checker({ pose: 'dance', face: 'happy', look: 'left' }),
  }),
  /** "One hand can't tear it!" */
  oneHand: bubble('一只手撕不开呀！', 'right'),
  ...states({
    ticket1: group(melt(leftHalf, rightHalf).ink(), ...perforation),
    ticket2: rightHalf.ink().turn(7).at(14, 0),
  }),
};
