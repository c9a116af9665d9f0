/*
 * Draws a man in separate pieces, body, jacket and four heads, with feathers, a cabin and a speech
 * bubble. Keeping the pieces apart lets a level narrow the jacket or change the face without
 * redrawing the rest. The body is built first, because the jacket's place is read from its neck.
 */
import {
  bubble,
  darker,
  draw,
  type Face,
  fill,
  group,
  hammer,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
} from '#draw';

/**
 * Shared by the body and the heads: with different heights a head would no longer fit its body.
 */
const HEIGHT = 540;
const wearer = person('neighbour', HEIGHT, { pose: 'back', colour: 'orange', clothes: 'jumper' });
const head = (face: Face) => person('neighbour', HEIGHT, { face, only: 'head' });

/** A down jacket that is mostly air, with no zip to pull. Its collar lies at the origin. */
const jacket = group(
  ...[-1, 1].map((side) =>
    group(
      oval(46, 50, 'navy').at(196, -168),
      ...[
        [176, -130],
        [154, -92],
        [122, -56],
      ].map(([x, y]) => oval(92, 84, darker('orange', 0.08)).ink().at(x!, y!)),
    ).scale(side, 1),
  ),
  ...[
    [290, -208],
    [340, -156],
    [330, -100],
    [270, -44],
  ].map(([width, y]) =>
    melt(rect(width!, 74, 'orange', 37), rect(60, 10, 'amber', 5).at(-width! / 2 + 60, 8))
      .ink()
      .at(0, y!),
  ),
  rect(150, 40, 'navy', 20).at(0, -8),
);

/**
 * The shaft ends at 34 while the vane ends at 26, so 8 units of bare quill stick out.
 */
const feather = melt(fill('M0 26Q-22 -4 0 -30Q22 -4 0 26Z', 'white'), stroke('M0 -14V34', 3, 'lilac')).ink();

/** The open door of a warm log cabin, too narrow for the jacket. */
const cabin = group(
  rect(506, 620, 'tan').plain().at(0, 110),
  ...steps(-170, 400, 50).map((y) => rect(506, 5, 'wood').plain().at(0, y)),
  rect(266, 560, 'bark', 8).ink().at(0, 66),
  rect(222, 540, 'lemon').plain().at(0, 56),
  rect(222, 90, 'amber').plain().at(0, -170),
  rect(520, 240, 'snow').plain().at(0, -310),
  oval(560, 60, 'snow').plain().at(0, -200),
);

/**
 * The collar is the jacket's origin, so moving it to the neck spot is enough to dress him. Three
 * of the loose feathers lie at each side.
 */
export const pictures = {
  snow: placeCard('snow', { ground: 0.42 }, cabin),
  ...states({
    wearer,
    man1: jacket.at(...wearer.spot('neck')),
    head: head('smile'),
    headHot: head('hot'),
    headTickled: head('happy'),
    headSqueezed: head('whistle'),
  }),
  feather: feather.turn(40),
  feathers: group(
    feather.turn(-50).at(-190, 30),
    feather.turn(-20).at(-200, 190),
    feather.turn(-110).at(-165, -100),
    feather.turn(60).at(190, 10),
    feather.turn(25).at(195, 200),
    feather.turn(120).at(150, -110),
  ),
  barbell: draw('🔑', 100),
  baseball: draw('🧼', 100),
  basketball: hammer(125),
  /** "The door is open! I just don't fit." */
  tooSlow: bubble('门开着，就是挤不进！', 'right'),
};
