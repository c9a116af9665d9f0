import {
  type Art,
  animal,
  bubble,
  button,
  dizzyStars,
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
  word,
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
  ...states({
    tortoise: animal('tortoise', 40),
    tortoiseAddressed: animal('tortoise', 40, { face: 'shock' }),
  }),
  ...states({ fish: animal('fish', 36), fishAddressed: animal('fish', 36, { face: 'shock' }) }),
  /** "I'm not your mum!" */
  notMe: bubble('我不是你妈！', 'right'),
  /** "Wrong again, I'm a fish!" */
  norMe: bubble('找错啦，我是鱼！', 'left'),
  button_1: arrow(0),
  button_2: arrow(180),
  button_3: arrow(-90),
  button_4: arrow(90),
  /** "Dress up": a video, and a crown for it. */
  button_5: button(110, 90, 'rose', group(draw('👑', 48).at(0, 16), word('打扮', 30, { colour: 'white' }).at(0, -24))),
  stars: dizzyStars(54),
  /** The frog with her child, which has grown legs, but still has its tail. */
  reunion: group(
    rect(494, 434, 'ice', 16),
    oval(440, 120, 'leaf').at(0, -130),
    oval(380, 84, 'lime').at(0, -126).plain(),
    animal('frog', 210, { face: 'happy' }).at(75, -20),
    stroke('M-130 112Q-176 130 -186 96', 16, 'green').ink(),
    animal('frog', 110, { face: 'happy' }).flip().at(-92, -66),
    hearts(110).at(-40, 130),
  ),
  crown: draw('👑', 60),
  ...states({ croak: bubble('呱！', 'middle'), /** "My little prince!" */ myPrince: bubble('我的小王子！', 'middle') }),
};
