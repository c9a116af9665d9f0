/*
 * Draws the forest camp with the tent fixed in its background, four states each of the camper and
 * the snake, the cabin, the things to drag and the speech bubbles. Small helpers keep each
 * character's size and colours the same, so that its states differ only in face or pose. The level
 * picks the drawings by key, and its cabin is the one under `fire`.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  hammer,
  log,
  oval,
  type Pose,
  person,
  placeCard,
  poly,
  rect,
  states,
  zzz,
} from '#draw';

const snake = (face: Face) => animal('snake', 230, { face, colour: 'purple' });
const camper = (face: Face, pose: Pose) =>
  person('fox', 270, { face, pose, clothes: 'pyjamas', colour: 'cyan', second: 'cyan' });

/**
 * The opening comes second so that it lies over the canvas. The tent ends up inside the `camp`
 * card and can't move by itself, so IN_THE_TENT in the level must follow if it is shifted.
 */
const tent = group(
  fill('M-150 110L0 -120L150 110Z', 'amber', 8).ink(),
  fill('M-86 108L0 -50L86 108Z', 'bark', 4).ink(),
);

export const pictures = {
  camp: placeCard('forest', { ground: 0.46 }, tent.at(118, -40)),
  ...states({
    camper: camper('yawn', 'carry'),
    camperHappy: camper('happy', 'hug'),
    camperStartled: camper('shock', 'cheer'),
    camperSleeps: camper('sleep', 'sit'),
  }),
  ...states({
    snake: snake('smile'),
    snakeSmug: snake('smug'),
    snakeCurious: snake('wow'),
    snakeMoving: snake('happy'),
  }),
  /** The snake's own log cabin. */
  fire: group(
    ...[0, 1, 2, 3].map((row) => rect(230, 40, row % 2 ? 'tan' : 'wood', 18).at(0, -80 + 36 * row)),
    oval(150, 140, 'night').at(0, -34),
    poly(
      [
        [-140, 44],
        [0, 130],
        [140, 44],
      ],
      'crimson',
      10,
    ),
  ).scale(0.85),
  snore: zzz(90),
  wood: log(118).pad(0, 14),
  stone: draw('🪨', 90),
  hammer: hammer(100),
  /** "My own house is too small." */
  tooSmall: bubble('我家太小，住不下呀', 'middle'),
  /** "I don't need that." */
  notThat: bubble('这个我可用不上～', 'middle'),
  /** "Bigger! Go on!" */
  better: bubble('大了点！再大点！', 'middle'),
  /** "A new home!" */
  home: bubble('搬新家喽！', 'middle'),
  /** "Lucky that I've moved out!" */
  lucky: bubble('幸亏我搬走了！', 'middle'),
};
