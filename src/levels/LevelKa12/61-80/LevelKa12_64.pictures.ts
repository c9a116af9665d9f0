import {
  type Art,
  animal,
  button,
  draw,
  group,
  hearts,
  melt,
  oval,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';
import { WALLS } from './tadpoleMaze';

/** Seen from above, swimming to the right. */
const tadpole = (...extras: readonly Art[]) =>
  group(
    melt(
      stroke('M-30 0Q-22 -10 -14 0T2 0', 9, 'coal'),
      oval(32, 28, 'coal').at(10, 0),
      ...[-8, 8].map((y) => oval(9, 9, 'white').at(16, y)),
      ...[-8, 8].map((y) => oval(4, 4, 'ink').at(17, y)),
    ).ink('white', 3),
    ...extras,
  );
const arrow = (turn: number) =>
  button(
    96,
    90,
    'cyan',
    poly(
      [
        [-22, -18],
        [0, 22],
        [22, -18],
      ],
      'white',
      5,
    )
      .turn(turn)
      .plain(),
  );

export const pictures = {
  pond: placeCard('underwater'),
  /** Rows of water plants. */
  maze: group(
    rect(494, 434, 'ice', 16),
    ...WALLS.map(({ x, y, width, height }) => rect(width, height, 'leaf', 4).at(x, y).plain()),
  ),
  ...states({
    ovum: animal('frog', 50),
    motherGlad: animal('frog', 50, { face: 'happy' }),
  }),
  ...states({ sperm: tadpole(), sperm_2: tadpole(draw('👑', 36).ink().at(8, 22)) }),
  button_1: arrow(0),
  button_2: arrow(180),
  button_3: arrow(-90),
  button_4: arrow(90),
  /** A video, and a crown for it. */
  button_5: button(110, 90, 'rose', group(draw('🎬', 44).at(-24, 0), draw('👑', 44).at(24, 0))),
  hearts: hearts(100),
};
