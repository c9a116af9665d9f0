/*
 * Draws the night scene of the shooting-star level as one record, from which the level's scene
 * picks by key. Small helpers fix the size of the woman and the star, so their looks differ in
 * face or pose alone.
 */
import {
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  littleStar,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  shootingStar,
  states,
  withFace,
} from '#draw';

const woman = (options: PersonOptions) => person('woman', 370, options);
const star = (face: Face) => withFace(littleStar(72, 'yellow'), face, { width: 60 });

/**
 * Path strings count y downwards, but at counts it upwards: the roof tip at -300 is the top of a
 * house that starts at -200. Its middle is 50, so the opening at -42 lies 92 below it, as do the
 * level's door and doorway. Both doors share a 170 by 320 frame, which keeps the open leaf at the
 * left edge.
 */
export const pictures = {
  night: placeCard('meadow', { ground: 0.35, colouring: 'night' }),
  ...states({
    girl2: woman({ face: 'sad', pose: 'clasp', look: 'up' }),
    womanPuzzled: woman({ face: 'puzzled' }),
    womanWishing: woman({ face: 'wow', pose: 'clasp', look: 'up' }),
    womanFeasting: woman({ face: 'yum', pose: 'carry' }),
  }),
  doorBG: group(
    rect(34, 90, 'crimson', 4).at(62, 250),
    rect(220, 400, 'tan', 8),
    fill('M-128 -186L0 -300L128 -186Z', 'red'),
    rect(160, 310, 'night', 6).at(0, -42),
  ),
  door1: frame(
    170,
    320,
    group(
      rect(150, 304, 'wood', 6),
      rect(104, 110, 'tan', 8).at(0, 70),
      rect(104, 110, 'tan', 8).at(0, -70),
      oval(20, 20, 'gold').at(56, 0),
    ).ink(),
  ),
  door2: frame(170, 320, rect(34, 304, 'wood', 6).ink().at(-60, 0)),
  girl1: person('grandpa', 270, { clothes: 'pyjamas', face: 'yawn' }),
  key: draw('🔑', 90),
  ...states({ moon: moon(150, 'smile'), moonDizzy: moon(150, 'dizzy') }),
  ...states({ star1: star('smile'), starShy: star('shy') }),
  star2: shootingStar(220),
  rocket: draw('🚀', 106),
  /** "That's a rocket!" */
  notThat: bubble('那是火箭呀！', 'right'),
  /** "Then, a drumstick!", and "It works!" */
  ...states({ newWish: bubble('那……来只鸡腿！', 'right'), granted: bubble('真灵！', 'right') }),
  drumstick: draw('🍗', 190),
  wish: bubble(shootingStar(80), 'right'),
  shower: group(shootingStar(90).at(-120, 10), shootingStar(70).at(60, 40), shootingStar(60).at(140, -70)),
};
