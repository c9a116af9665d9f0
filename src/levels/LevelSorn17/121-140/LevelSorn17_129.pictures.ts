/*
 * Draws what a fight between a pupil and a mantis needs: the figures in their moods, the staff
 * whole and in pieces, the birds, the cat and the speech bubbles. Small helpers fix what the
 * variants of a figure share, so that a change of state alters only pose, face or forelegs. The
 * exported table gathers the results under the keys that the level's scene gives to its pictures.
 */
import {
  type Art,
  animal,
  bubble,
  draw,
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
  withFace,
} from '#draw';

/**
 * The figure and the size 300 are fixed here, so the pupil keeps his size when the level changes
 * his picture.
 */
const pupil = (options: PersonOptions) => person('monk', 300, options);

/** A foreleg along a path, and the blade at its end. */
const foreleg = (arm: string, blade: string) => group(stroke(arm, 16, 'green'), fill(blade, 'lime', 6)).ink();
/**
 * The upper foreleg comes first, then the lower. Each blade begins close to where its arm ends:
 * the upper arm stops at -96 -64 and its blade starts at -96 -70. Move one end and the other must
 * follow, or the blade comes off.
 */
const GUARD = [
  foreleg('M-30 -30L-74 -8L-96 -64', 'M-96 -70Q-140 -56 -128 -4Q-116 -40 -92 -50Z'),
  foreleg('M-24 -10L-50 44L-84 14', 'M-82 6Q-126 26 -108 76Q-102 40 -76 26Z'),
];
/**
 * Both arms leave the body at the same points as in GUARD, -30 -30 and -24 -10, so only the limbs
 * seem to strike. The blades now reach left to about -172, where those in GUARD stay near -140.
 */
const CHOP = [
  foreleg('M-30 -30L-84 -50L-112 -110', 'M-108 -116Q-160 -124 -172 -72Q-142 -98 -112 -94Z'),
  foreleg('M-24 -10L-76 20L-124 6', 'M-120 -4Q-170 0 -172 52Q-150 18 -118 18Z'),
];

/** A mantis that faces left, in a fighter's headband. */
const mantis = (face: Face, forelegs: readonly Art[]) =>
  group(
    stroke('M0 70L-30 110L-24 168H-44M30 84L40 124L26 168H8M50 84L96 116L104 168H122', 10, 'leaf').ink(),
    group(oval(170, 76, 'lime').turn(18).at(56, -74), oval(150, 46, 'green').turn(18).at(62, -54)).ink(),
    stroke('M-28 -60L-4 62', 38, 'lime').ink(),
    ...forelegs,
    stroke('M-50 -150Q-56 -186 -80 -190M-14 -150Q-6 -186 18 -190', 5, 'leaf').ink(),
    withFace(
      group(
        fill('M-96 -134Q-32 -176 32 -134Q40 -76 -32 -48Q-104 -76 -96 -134Z', 'lime'),
        stroke('M-90 -138Q-32 -156 28 -138l26 -12m-26 12l28 10', 11, 'red'),
      ),
      face,
      { at: [-32, 96], width: 88 },
    ).ink(),
  );

/**
 * A key is also the string by which the level asks for a picture, so rename it in both places. The
 * beaten mantis in 'surrender' is the same drawing at 0.62 of its size, with the guarding forelegs
 * and a crying face.
 */
export const pictures = {
  ground: placeCard('garden', { ground: 0.4 }),
  wood: group(stroke('M-108 6Q0 -8 96 -4M40 -4L84 28', 20, 'wood'), draw('🌿', 64).turn(60).at(108, -14)),
  ...states({
    boy: pupil({ pose: 'think', face: 'worry' }),
    boyFlinching: pupil({ pose: 'coverEyes', face: 'scared' }),
    boyCheering: pupil({ pose: 'bow', face: 'happy' }),
  }),
  ...states({ mantis: mantis('smug', GUARD), mantisChopping: mantis('angry', CHOP) }),
  surrender: group(
    group(
      stroke('M-76 10L-86 -130', 6, 'wood'),
      fill('M-86 -128Q-110 -140 -140 -122L-134 -78Q-108 -94 -82 -84Z', 'white'),
    ).ink(),
    mantis('cry', GUARD).scale(0.62),
  ),
  ...states({
    bird: animal('sparrow', 115, { colour: 'yellow', face: 'bored' }),
    birdProud: animal('sparrow', 145, { colour: 'yellow', face: 'sly', pose: 'fly' }),
  }),
  birdCaught: animal('sparrow', 145, { colour: 'yellow', face: 'shock', pose: 'fly' }),
  /** The proverb goes on. */
  catBehind: animal('cat', 290, { pose: 'sit', face: 'sly' }),
  ...states({
    staff: melt(rect(190, 18, 'wood', 8), rect(26, 20, 'gold', 6).at(-84, 0), rect(26, 20, 'gold', 6).at(84, 0)).ink(),
    /** In three neat pieces. */
    staffChopped: group(
      melt(rect(56, 18, 'wood', 4), rect(22, 20, 'gold', 6).at(-20, 0))
        .turn(-14)
        .at(-66, 4)
        .ink(),
      rect(56, 18, 'wood', 4).turn(10).at(2, -4).ink(),
      melt(rect(56, 18, 'wood', 4), rect(22, 20, 'gold', 6).at(20, 0))
        .turn(-8)
        .at(68, 4)
        .ink(),
    ),
  }),
  /** "Thanks for the firewood!" */
  firewood: bubble('谢谢送柴火！', 'middle'),
  /** To the bird: "Look behind you too!" */
  yourTurn: bubble('你也看看\n后面！', 'right'),
  /** "Head on, I fear nobody!" */
  boast: bubble('当面来，我谁都不怕！', 'middle'),
  /** "I heard your footsteps!" */
  heard: bubble('脚步声太响啦！', 'middle'),
  /** "Not from behind!" */
  unfair: bubble('怎么从后面来呀！', 'middle'),
};
