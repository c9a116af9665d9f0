/*
 * Draws the loose parts of a tree made of triangles: the pieces, a trunk in three moods, the
 * bubbles and the number badges. Nothing is assembled here; the scene stacks the pieces and looks
 * the badges up by keys such as `count3`.
 */
import {
  badge,
  bubble,
  type Colour,
  card,
  draw,
  type Face,
  group,
  numbered,
  place,
  poly,
  rect,
  states,
  withFace,
} from '#draw';

/**
 * The origin is halfway up, with the base below it and the tip above. The face sits low, where the
 * triangle is wide enough: at 330 by 200 it is 99 wide and 48 below the middle.
 */
const triangle = (width: number, height: number, colour: Colour, face: Face) =>
  withFace(
    poly(
      [
        [-width / 2, -height / 2],
        [width / 2, -height / 2],
        [0, height / 2],
      ],
      colour,
      6,
    ),
    face,
    {
      width: width * 0.3,
      at: [0, -height * 0.24],
    },
  );

export const pictures = {
  night: card(place('night', 510, 590, 0.3)),
  ...states({
    trunk: rect(64, 90, 'wood', 6).ink(),
    trunkLeftOut: withFace(rect(72, 96, 'wood', 6), 'cry', { width: 58, at: [0, 6] }).ink(),
    trunkCounting: group(
      withFace(rect(72, 96, 'wood', 6), 'happy', { width: 58, at: [0, 6] }).ink(),
      draw('📣', 56).ink().at(56, 4),
    ),
  }),
  /** "All five are here!" */
  allFive: bubble('五块，全到齐！', 'middle'),
  /** "Have you finished counting?" */
  doneCounting: bubble('数完了没？', 'middle'),
  /** "And what about me?" */
  andMe: bubble('那我呢？', 'middle'),
  // The two that hide behind the tree, and its three tiers.
  graph_1: triangle(150, 115, 'pink', 'shy'),
  graph_2: triangle(130, 100, 'yellow', 'wink'),
  graph_3: triangle(330, 200, 'teal', 'whistle'),
  graph_4: triangle(260, 170, 'green', 'sly'),
  graph_5: triangle(180, 135, 'lime', 'smile'),
  graph_6: triangle(130, 100, 'cyan', 'smile'),
  ...numbered(
    'count',
    [1, 2, 3, 4, 5].map((count) => badge(46, count)),
  ),
};
