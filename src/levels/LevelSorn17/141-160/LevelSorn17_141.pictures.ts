/*
 * Draws the pictures for a web puzzle: a farmer caught in a net that hangs by five corners, two
 * spiders and their speech bubbles. The level looks each entry up by its key, so a renamed key has
 * to change there too. The helpers above the exported table share one polar layout, and the
 * `states` groups gather the pictures that a single figure switches between.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  group,
  line,
  melt,
  oval,
  type Point,
  person,
  placeCard,
  poly,
  states,
  stroke,
} from '#draw';

/**
 * The face is the one thing that varies, so a spider keeps its size when the level swaps its
 * picture.
 */
const spider = (face: Face) => animal('spider', 88.5, { face });

const silk = (points: readonly Point[], width: number) => line(points, width, 'white');
/**
 * Ten directions, 36 degrees apart. The rings append another 0 after 324, without which their last
 * segment would stay open.
 */
const spokes = [0, 36, 72, 108, 144, 180, 216, 252, 288, 324];
/**
 * Sine gives x and cosine gives y, so 0 degrees points straight up and angles grow clockwise: 72
 * degrees at radius 146 lands near (139, 45). The level turns its corners by the same kind of
 * angle.
 */
const onSpoke = (degrees: number, radius: number): Point => [
  radius * Math.sin((degrees * Math.PI) / 180),
  radius * Math.cos((degrees * Math.PI) / 180),
];

/** One of the five corners by which the web hangs, pointing up, with a knot at its far end. */
const corner = (length: number) => {
  // The drawing is centred on its origin: a length of 160 runs from -80 to 80, with the knot at
  // 74. The level places corners by their middle, so a new length also shifts where the foot meets
  // the net.
  const end = length / 2;
  return melt(
    line(
      [
        [-62, -end],
        [-14, -10],
        [0, end],
      ],
      6,
      'white',
      { curve: true },
    ),
    line(
      [
        [62, -end],
        [14, -10],
        [0, end],
      ],
      6,
      'white',
      { curve: true },
    ),
    silk(
      [
        [-38, 34 - end],
        [0, 26 - end],
        [38, 34 - end],
      ],
      4,
    ),
    silk(
      [
        [0, -end],
        [0, end],
      ],
      12,
    ),
    oval(34, 24, 'white').at(0, end - 6),
  ).ink('stone', 2.5);
};

/**
 * Its poses leave out 'carry', so `manGiving` calls `person` directly and repeats the 270.
 */
const farmer = (face: Face, pose: 'jump' | 'stand' | 'cheer') => person('farmer', 270, { face, pose });

export const pictures = {
  forest: placeCard('forest', 0.24),
  thread: silk(
    [
      [0, 0],
      [0, 80],
    ],
    4,
  ).ink('stone', 2),
  net: group(
    poly(
      spokes.map((spoke) => onSpoke(spoke, 146)),
      'teal',
    )
      .plain()
      .fade(0.25),
    melt(
      ...spokes.map((spoke) => silk([[0, 0], onSpoke(spoke, 146)], 4)),
      ...[50, 82, 114, 146].map((radius) =>
        silk(
          [...spokes, 0].map((spoke) => onSpoke(spoke, radius)),
          4,
        ),
      ),
    ).ink('stone', 2),
  ),
  net1: corner(160),
  net2: corner(120),
  net3: corner(200),
  net4: corner(200),
  net5: corner(120),
  ...states({
    man1: farmer('strain', 'jump'),
    // Wrapped up like a rice dumpling, with a bow.
    man2: group(
      farmer('bored', 'stand').ink(),
      melt(oval(124, 170, 'white'), stroke('M-52 -40L56 -18M-60 4L58 -30M-58 14L52 40M-44 56L58 16', 4, 'lilac')).at(
        0,
        -56,
      ),
      draw('🎀', 70).at(0, -10),
    ),
    manFree: farmer('happy', 'cheer'),
    manGiving: group(person('farmer', 270, { face: 'happy', pose: 'carry' }).ink(), draw('🧶', 104).ink().at(0, -42)),
  }),
  ...states({
    spider: spider('yum'),
    spiderWorried: spider('shock'),
    spiderDizzy: spider('dizzy'),
    spiderGlad: spider('happy'),
  }),
  /** "The middle is too sticky to tear!" */
  sticky: bubble('中间太黏，扯不动！', 'middle'),
  /** "We spent all night on that!" */
  ...states({
    lament: bubble('我们织了一整晚！', 'right'),
    /** "A woollen one? Cosy!" */
    woollen: bubble('毛线的？真暖和！', 'right'),
  }),
};
