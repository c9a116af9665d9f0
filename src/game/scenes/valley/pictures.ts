/*
 * Draws the pictures of the start scene's valley from simple shapes and offers them as recipes
 * under two groups of names. The landscape and the title are built by functions that the closing
 * table calls once, as the module loads. The face is drawn apart from the title, with its looks in
 * boxes of one size, so the scene can change the face while the word stays still. The animals are
 * cropped below, and the scene lists the bush after them to cover the cut.
 */
import {
  type Art,
  type Colour,
  cloud,
  draw,
  frame,
  group,
  line,
  melt,
  mix,
  mound,
  oval,
  path,
  person,
  rect,
  ring,
  shade,
  states,
  type Who,
  word,
} from '#draw';
import { giftsInStartImage } from '#level/gifts/pictures';
import type { Recipes } from '../../../../pictures/recipes';

/**
 * The middle of the picture is the origin, so x runs from -426 to 426. Path strings count y
 * downwards, as SVG does, while `at` counts it upwards.
 */
const W = 852;
const H = 1136;

/** The valley's background: pale, so that everything that can be tapped stands out. */
function ground(): Art {
  // `top` is the height of the hill's upper edge, so the middle goes half a hill lower: 190 - 420
  // / 2 = -20 for the first one.
  const hill = (width: number, height: number, x: number, top: number, haze: number) =>
    mound(width, height, mix('meadow', 'sky', haze)).at(x, top - height / 2);
  const tuft = ([x, y]: readonly [number, number]) =>
    line(
      [
        [x - 9, y + 9],
        [x, y],
        [x + 2, y + 13],
        [x + 4, y],
        [x + 13, y + 8],
      ],
      4,
      'meadowDeep',
    );
  // Each petal is moved 8 units out before it is turned, which spreads the five round the middle.
  // Turned first, they would all lie on one spot.
  const flower = (x: number, y: number, colour: Colour, size: number) =>
    group(...[0, 72, 144, 216, 288].map((degrees) => oval(11, 11, colour).at(0, 8).turn(degrees)), oval(8, 8, 'amber'))
      .scale(size)
      .at(x, y);
  // The order is the depth: sky, hills with haze falling from 0.62 to 0.16, meadow, sandy way,
  // then tufts and flowers.
  return frame(
    W,
    H,
    shade(W, H, '#9FDCFA', '#F4FCFF'),
    hill(620, 420, -300, 190, 0.62),
    hill(560, 330, 250, 150, 0.5),
    hill(760, 300, -160, 70, 0.28),
    hill(900, 260, 260, 30, 0.16),
    path('M-426 -10C-250 -60 -60 -50 90 -20S330 10 426 -30V560H-426Z', W, H, 'meadow').at(0, -20),
    path(
      'M-20 -35C60 20 -120 70 -60 150C-10 220 60 240 40 330C20 420 -60 480 -130 560H170C190 470 210 400 190 320C170 240 60 200 40 140C20 90 70 30 20 -35Z',
      W,
      H,
      '#FBEFCB',
    ).at(0, -20),
    ...(
      [
        [-330, -60],
        [-210, -150],
        [-390, -230],
        [-260, -330],
        [300, -110],
        [380, -200],
        [240, -260],
        [340, -380],
        [-340, -460],
        [260, -500],
      ] as const
    ).map(tuft),
    flower(-310, -190, 'white', 1),
    flower(-220, -260, 'pink', 0.9),
    flower(330, -160, 'white', 0.9),
    flower(280, -320, 'white', 1.1),
    flower(-370, -380, 'white', 1.2),
    flower(225, -430, 'pink', 1.2),
    flower(-235, -505, 'white', 1.2),
  );
}

/** The game's name. The Q is round and empty: somebody looks out of it. */
function name(): Art {
  const letter = (text: string, colour: Colour) => word(text, 104, { colour, rim: 'white', weight: 1.4 });
  // The wider white shapes lie under the red ones and show as a rim, (42 - 23) / 2 = 9.5 units on
  // each side of the tail.
  const q = group(
    oval(136, 136, 'white'),
    line(
      [
        [28, -28],
        [58, -60],
      ],
      42,
      'white',
    ),
    ring(118, 118, 22, 'red'),
    line(
      [
        [30, -30],
        [56, -58],
      ],
      23,
      'red',
    ),
  );
  // Both y and turn change sign from letter to letter, which makes the word dance. Each x is set
  // by hand.
  const letters: readonly (readonly [string, Colour, x: number, y: number, turn: number])[] = [
    ['u', 'orange', -118, -8, 5],
    ['o', 'yellow', -60, 2, -4],
    ['r', 'lime', -8, -6, 6],
    ['v', 'green', 41, 3, -5],
    ['a', 'blue', 97, -5, 4],
    ['n', 'purple', 156, 3, -5],
    ['e', 'pink', 213, -4, 6],
  ];
  // Letters are turned before they are moved, so each tilts on its own spot. The scene puts the
  // face at x -190 as well, so the Q and the face must move together.
  return melt(q.at(-190, 6), ...letters.map(([text, colour, x, y, turn]) => letter(text, colour).turn(turn).at(x, y)));
}

/** The face that looks out of the Q. */
function faceInQ(face: 'open' | 'shut' | 'laugh'): Art {
  const eye = (x: number) =>
    face === 'open'
      ? group(oval(13, 19, 'ink').at(x, 8), oval(5, 6, 'white').at(x + 2, 13))
      : line(
          [
            [x - 8, 5],
            [x, 14],
            [x + 8, 5],
          ],
          5,
          'ink',
          { curve: true },
        );
  // Only the laugh opens the mouth. 'open' and 'shut' differ in the eyes alone, so a blink leaves
  // the smile as it is.
  const mouth =
    face === 'laugh'
      ? path('M-13 -4H13C13 12 6 18 0 18S-13 12 -13 -4Z', 26, 36, 'crimson').at(0, -10)
      : line(
          [
            [-9, -10],
            [0, -18],
            [9, -10],
          ],
          5,
          'ink',
          { curve: true },
        );
  // The fixed box holds all three looks, so the face neither jumps nor changes size when they are
  // swapped.
  return group(eye(-15), eye(15), ...[-27, 27].map((x) => oval(12, 8, 'blush').at(x, -6)), mouth)
    .boxed({ left: -36, right: 36, bottom: -30, top: 30 })
    .plain();
}

/**
 * The rectangle gives the three ovals a common flat foot: its lower edge is at -34 - 22 = -56,
 * just below theirs at -52 and -53.
 */
const bush = group(
  ...(
    [
      [100, 84, -62, -10],
      [120, 118, -2, 6],
      [96, 80, 62, -12],
    ] as const
  ).map(([width, height, x, y]) => oval(width, height, 'leaf').at(x, y)),
  rect(200, 44, 'leaf', 22).at(0, -34),
  ...(
    [
      [-70, -18],
      [-28, 22],
      [20, -12],
      [66, -22],
    ] as const
  ).map(([x, y]) =>
    line(
      [
        [x - 12, y],
        [x, y + 9],
        [x + 12, y],
      ],
      5,
      '#6DB33F',
      { curve: true },
    ),
  ),
  oval(13, 13, 'red').at(-44, -2),
  oval(13, 13, 'red').at(44, 12),
  oval(13, 13, 'red').at(2, -30),
);

/** The head of an animal that peeks over the bush, which hides the cut. */
const guest = (who: Who) => person(who, 190, { face: 'happy' }).ink().crop(170, 140, 0, 78).plain().endsAt('bottom');

/**
 * `valley.ts` asks for these pictures by name, so a new or renamed animal has to be entered there
 * too.
 */
export const pictures = {
  startImage: {
    bg: ground(),
    title: name(),
    ...giftsInStartImage,
  },
  Valley: {
    ...states({ face: faceInQ('open'), faceShut: faceInQ('shut'), faceLaugh: faceInQ('laugh') }),
    ...states({
      fox: guest('fox'),
      rabbit: guest('rabbit'),
      monkey: guest('monkey'),
      sheep: guest('sheep'),
      pig: guest('pig'),
    }),
    tree: draw('🌳', 190),
    bush: bush.scale(1.08),
    cloud1: cloud(150),
    cloud2: cloud(104),
  },
} satisfies Readonly<Record<string, Recipes>>;
