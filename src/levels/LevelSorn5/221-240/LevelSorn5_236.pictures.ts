/*
 * Draws the pictures of the fox level and exports them by the keys that its scene passes to
 * `picture`; poses that replace each other come from one helper at one size.
 */
import {
  brickWall,
  bubble,
  bush,
  card,
  crack,
  draw,
  type Face,
  frame,
  group,
  type PersonOptions,
  type Pose,
  person,
  rect,
  row,
  states,
  window,
  withFace,
} from '#draw';

const fox = (face: Face, pose: Pose, more: PersonOptions = {}) => person('fox', 320, { face, pose, ...more });
/**
 * Both glasses are built on this pane, so only the crack appears when `glass1` gives way to
 * `glass2`.
 */
const pane = group(rect(150, 270, '#BFE9FF').fade(0.75), rect(14, 150, 'white').turn(25).at(-20, 30).plain());

export const pictures = {
  house: card(
    frame(510, 820, brickWall(560, 840, '#F3CFAF').fade(0.8).plain(), rect(510, 150, 'meadow').at(0, -340).plain()),
  ),
  window: group(window(350, 300, 'wallPink'), rect(390, 26, 'wood', 8).at(0, -150)),
  glass1: pane,
  glass2: group(pane, crack(140)),
  ...states({ pie: draw('🥧', 110), pieLaughing: withFace(draw('🥧', 110), 'happy') }),
  feather: draw('🪶', 96),
  ...states({
    man1: fox('sly', 'lift'),
    manGiggling: fox('happy', 'lift'),
    manClinging: fox('yum', 'lift'),
    /** The bush hides its tail. */
    man2: fox('happy', 'fall', { without: ['tail'] }),
    manFleeing: fox('happy', 'sideRun').flip(),
  }),
  /** "Hee hee, only once?" */
  tickled: bubble('嘻嘻，就挠一下？', 'right'),
  bush: row([bush(175), bush(195), bush(170)], -45),
};
