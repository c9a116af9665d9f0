/*
 * Draws a park where a giraffe hides from a counting rabbit. The giraffe comes in pieces, with the
 * neck and head, the body and the horns each under a key of their own, next to a hedge, a stone, a
 * sun and a tree that can cover or resemble them. The rabbit's face decides its pose.
 */
import {
  bubble,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  sun,
  tree,
  withFace,
} from '#draw';

/**
 * Neck, horns and body share this coat and the patch colour below, so that pieces drawn apart
 * still match as one animal.
 */
const COAT = '#FFD166';
const PATCH = '#D9883B';

const patch = (x: number, y: number) => rect(24, 28, PATCH, 9).turn(20).at(x, y);
const horn = (x: number) => group(rect(11, 56, COAT, 5), oval(30, 30, PATCH).at(0, 30)).at(x, 0);
/**
 * Used twice: on top of the head inside the neck picture, and exported alone as a picture of its
 * own. A change here alters both.
 */
const horns = melt(horn(-22), horn(22));

/** Neck and head, upright in a box that is wide enough for a finger. */
const neck = (face: Face) =>
  frame(
    230,
    400,
    melt(
      rect(20, 220, PATCH, 10).at(28, -55),
      rect(54, 290, COAT, 26).at(0, -50),
      ...[-140, -92, -44, 4].map((y, i) => patch(i % 2 ? 8 : -8, y)),
      horns.at(-18, 145),
      oval(54, 26, COAT).turn(-25).at(48, 122),
      oval(54, 26, COAT).turn(25).at(-82, 122),
      withFace(oval(124, 112, COAT), face, { width: 90 }).at(-18, 82),
    ).ink(),
  );
/**
 * Takes one height and then the x of each tuft, so a call draws one row across the hedge.
 */
const tufts = (y: number, ...xs: number[]) => xs.map((x) => stroke('M-16 0Q-8 14 0 0Q8 14 16 0', 5, 'leaf').at(x, y));
/**
 * Sleep is not named here: it falls through to coverEyes, the pose for counting.
 */
const seeker = (face: Face) =>
  person('rabbit', 245, {
    face,
    pose: face === 'puzzled' ? 'think' : face === 'happy' ? 'point' : 'coverEyes',
  }).ink();

export const pictures = {
  park: placeCard('park', 0.52),
  ...states({ bird_1: neck('worry'), neckDucking: neck('strain') }),
  bird_2: melt(
    stroke('M74 -20Q104 -40 98 -72', 8, COAT),
    oval(22, 32, PATCH).at(97, 80),
    fill('M-90 60V-20Q-84 -62 -30 -58Q90 -52 88 20V60Z', COAT, 6),
    patch(-4, 34),
    patch(42, 24),
  ),
  soil_1: groundShadow(490),
  /** A clipped hedge, long enough for a giraffe's neck. */
  soil_2: melt(
    rect(470, 200, 'green', 30).at(0, -12),
    ...[-192, -128, -64, 0, 64, 128, 192].map((x) => oval(86, 70, 'green').at(x, 76)),
    ...tufts(50, -170, -50, 70, 180),
    ...tufts(-10, -110, 10, 130),
    ...tufts(-66, -180, -50, 70, 190),
  ),
  horns,
  stone: draw('🪨', 115),
  sun: sun(110, 'happy'),
  tree: tree(255),
  ...states({
    seeker: seeker('sleep'),
    seekerHearing: seeker('happy'),
    seekerPuzzled: seeker('puzzled'),
  }),
  counting: bubble('九十八，九十九……', 'left'),
  heard: bubble('我听见动静啦！', 'left'),
  /** "Where have the lollipops gone?" */
  gone: bubble('咦，糖怎么没了？', 'left'),
  wonder: bubble('咦，谁种的棒棒糖？', 'left'),
};
