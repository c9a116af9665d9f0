/*
 * Draws a pig painting a garden wall, the duck that hands out the pink, and the tiles, bubbles and
 * button of a spelling puzzle. One brush is shared by all the pig's pictures, and small functions
 * vary the face of pig and duck.
 */
import {
  animal,
  brickWall,
  bubble,
  bucket,
  button,
  type Colour,
  card,
  column,
  type Face,
  frame,
  group,
  panel,
  person,
  place,
  rect,
  splash,
  states,
  stroke,
  word,
} from '#draw';

/**
 * The grip is set on the upright brush, 14 below the middle of its handle, before the whole is
 * turned by 55.
 */
const brush = group(
  rect(12, 60, 'tan', 5).ink(),
  rect(44, 14, 'silver', 3).ink().at(0, 32),
  rect(46, 30, 'pink', 6).ink().at(0, 53),
)
  .withSpots({ grip: [0, -14] })
  .turn(55);

/**
 * Only the face varies here; the pig in pink is drawn apart, since its colours differ too.
 */
const pig = (face: Face) =>
  person('pig', 240, { face, clothes: 'dungarees', colour: 'white', pose: 'point', hold: brush });

/** All that can be told from the pink wall: its face, and the brush. */
const pinkPig = person('pig', 240, {
  face: 'happy',
  clothes: 'dungarees',
  colour: 'pink',
  second: 'pink',
  pose: 'point',
  hold: brush,
});

/** A duck behind the bucket of pink that it hands out. */
const duck = (face: Face, colour?: Colour) =>
  group(
    animal('duck', 130, {
      face,
      ...(colour && { colour }),
      pose: face === 'happy' ? 'fly' : 'stand',
      open: face === 'happy',
    }).at(0, 34),
    bucket(92, { colour: 'pink' }).at(-4, -48),
    word('粉', 40, { colour: 'white', rim: 'crimson' }).at(-4, -60),
  );

/**
 * `pinkWall` has the size of the wall in `bg`, 320 by 215, to cover it exactly: that wall is 5
 * above the middle of a yard at y 205, and the scene puts the pink one at 210, both at x 85.
 */
export const pictures = {
  bg: card(
    frame(
      510,
      330,
      place('garden', 510, 330, 0.25),
      brickWall(320, 215, '#EFE6DC').at(85, 5),
      stroke('M-20 0L30 -80L15 0L85 -85L70 5L140 -80L120 10', 34, 'pink').plain(),
      stroke('M18 10v36M72 5v44M124 10v28', 9, 'pink').plain(),
    ),
  ),
  ...states({
    pig: pig('strain'),
    pigSplashed: group(pig('dizzy'), splash(80, 'rose').at(-25, 92)),
    pigProud: pinkPig,
  }),
  ...states({ duck: duck('smile'), duckLaughing: duck('happy'), duckPainted: duck('shock', 'pink') }),
  pinkWall: brickWall(320, 215, 'pink'),
  pun: group(panel(150, 140, 'lemon'), column([word('发粉', 56), word('涂墙！', 46)], 6)),
  /** "I'm not a wall!" */
  notAWall: bubble('我不是墙！', 'right'),
  /** "The characters are right. Read their order again." */
  rightTiles: bubble('字都对，顺序再念念', 'right'),
  box: panel(84, 84, 'white', 16),
  button: button(108, 80, 'amber', '重置'),
};
