/*
 * Draws the cast, the furniture and the speech bubbles of a bedroom scene with a girl in a red
 * hood and a wolf in a gown. Shared pieces are built once round their own origin, and two helpers
 * turn a face and a pose into a finished figure. Everything ends up in `pictures`, whose keys are
 * the strings that the level's scene hands to `picture`, so a renamed key has to change there too.
 */
import {
  bubble,
  clock,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  ring,
  states,
  stroke,
} from '#draw';

const hood = melt(
  oval(215, 200, 'red'),
  poly(
    [
      [-60, 70],
      [60, 70],
      [0, 122],
    ],
    'red',
    10,
  ),
);
const brim = fill('M-100 10Q-104 -96 0 -98Q104 -96 100 10Q84 -58 0 -60Q-84 -58 -100 10Z', 'red').ink();

function girl(options: PersonOptions) {
  const figure = person('girl', 290, { hair: 'bob', colour: 'red', hold: '🧺', ...options });
  // The order makes the hood: its back goes in before the figure and the brim after it, so the
  // head sits between the two. Both are placed by the figure's own head spot and follow the head
  // if its options move it.
  return group(hood.ink().at(...figure.spot('head')), figure.ink(), brim.at(...figure.spot('head')));
}

const wolf = (options: PersonOptions) =>
  person('wolf', 380, { clothes: 'gown', colour: 'lilac', extra: ['apron'], ...options });

/**
 * Used twice in `grass`, at x -36 and 36. Rings 64 wide leave a gap from -4 to 4 there, which the
 * bridge from -8 to 8 spans with 4 units to spare on each side.
 */
const lens = group(oval(62, 58, 'ice').plain().fade(0.35), ring(64, 60, 7, 'navy').plain());

const tallClock = group(
  rect(96, 330, 'wood', 8).at(0, -130),
  rect(56, 170, 'bark', 24).ink().at(0, -160),
  rect(6, 110, 'gold').plain().at(0, -135),
  oval(38, 38, 'gold').ink().at(0, -200),
  clock(125, { colour: 'bark' }).at(0, 30),
);

export const pictures = {
  cottage: placeCard('bedroom', { colouring: 'pink' }),
  clock: tallClock,
  ...states({
    girl: girl({ face: 'blink', turned: true }).flip(),
    girlPuzzled: girl({ face: 'puzzled' }).flip(),
    girlShocked: girl({ face: 'shock' }).flip(),
  }),
  ...states({
    wolf: wolf({ face: 'sly', pose: 'hips' }),
    wolfInnocent: wolf({ face: 'whistle', pose: 'back' }),
    wolfCharmed: wolf({ face: 'love', pose: 'clasp', look: 'left', lean: -6 }),
    wolfBlurry: wolf({ face: 'dizzy', pose: 'carry' }),
  }),
  /** The glasses, as the catalogue spells them. */
  grass: group(lens.at(-36, 0), lens.at(36, 0), stroke('M-8 -6Q0 -12 8 -6', 6, 'navy').plain()).pad(8, 24),
  greeting: bubble('外婆，\n你长高啦！', 'middle'),
  chime: bubble('外婆，你怎么\n当当响？', 'middle'),
  fluffy: bubble('外婆还养了\n大狗呀！', 'middle'),
  alarm: bubble('哇！\n是大灰狼！', 'middle'),
  groping: bubble('人呢？', 'middle'),
  longSighted: bubble('别摘，\n外婆老花！', 'middle'),
  /** "Little Red Riding Hood, how tall you have grown!" */
  tall: bubble('小红帽，\n你长高啦！', 'middle'),
};
