/*
 * Draws the pictures for the puzzle of the stuck ant, which the level's scene fetches by key: the
 * savannah and its tree, the wolf and the ant in several moods, and the things that can be
 * dragged. `resin2` serves twice, as the puddle under the ant and as what the dragged lump turns
 * into.
 */
import {
  animal,
  bubble,
  chequers,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';

/**
 * The level gives him a touch body of 210 by 372 that leaves out the tip of his tail, so a new
 * size here needs a new body there.
 */
const wolf = (options: PersonOptions) => person('wolf', 340, options);

/**
 * The keys that start with `bear` draw the wolf. In `tree`, the tiers span 10 to 130, 90 to 190
 * and 160 to 240, so each overlaps the one below and no trunk shows between them. On `board`,
 * squares of 26 put their centres at odd multiples of 13, which is why the pieces stand at values
 * such as 13, 39 and 65.
 */
export const pictures = {
  savannah: placeCard('savannah', { ground: 0.56 }),
  tree: group(
    fill('M-34 -40L-42 210L-62 232H62L42 210L34 -40Z', 'wood').ink(),
    poly(
      [
        [-92, 10],
        [92, 10],
        [0, 130],
      ],
      'teal',
      12,
    ).ink(),
    poly(
      [
        [-74, 90],
        [74, 90],
        [0, 190],
      ],
      'teal',
      12,
    ).ink(),
    poly(
      [
        [-52, 160],
        [52, 160],
        [0, 240],
      ],
      'teal',
      12,
    ).ink(),
  ),
  ...states({
    bear: wolf({ pose: 'run', face: 'sly' }),
    bearPlaying: wolf({ pose: 'hips', face: 'happy' }),
    bearStuck: wolf({ pose: 'shrug', face: 'cry' }),
    bearPondering: wolf({ pose: 'think', face: 'sly', look: 'down', lean: -7 }),
  }),
  ...states({ ant: animal('ant', 150, { face: 'strain' }), antLaughing: animal('ant', 150, { face: 'happy' }) }),
  resin1: group(
    fill('M0 -46Q16 -22 34 -4Q48 24 22 36Q22 58 10 56Q2 54 0 40Q-44 40 -38 4Q-20 -20 0 -46Z', 'amber'),
    stroke('M-20 4Q-24 16 -14 22', 6, 'lemon'),
  )
    .ink()
    .pad(10),
  resin2: group(
    fill(
      'M-104 6Q-96 -14 -62 -12L-46 -34L-30 -12H16L34 -36L50 -12Q100 -14 104 6Q92 30 0 28Q-92 30 -104 6Z',
      'amber',
      4,
    ),
    stroke('M-70 8Q-50 16 -24 14', 6, 'lemon'),
  ),
  baseball: group(
    fill('M-8 86L-9 20Q-24 -30 -22 -72Q0 -100 22 -72Q24 -30 9 20L8 86Z', 'red'),
    rect(20, 46, 'coal', 4).at(0, -62),
    oval(32, 14, 'red').at(0, -88),
  ).turn(72),
  stone: draw('🪨', 100),
  /** "Ha, that only tickles!" */
  fetch: bubble('哈哈，不疼不痒！', 'left'),
  // A draughts board that lies on the ground.
  board: group(
    rect(224, 124, 'wood', 10).ink(),
    chequers(26, 8, 4).plain(),
    ...[-65, -13, 39].map((x) => oval(28, 22, 'red').at(x, 39).ink()),
    ...[-39, 13, 91].map((x) => oval(28, 22, 'amber').at(x, -39).ink()),
  ),
  /** "Stop pulling, I'm no radish!" */
  noRadish: bubble('别拔，我不是萝卜！', 'left'),
  /** "Then how about a game?" */
  antSays: bubble('那就下盘棋吧！', 'left'),
  /** "I've won. Again!" */
  again: bubble('我赢了，再来！', 'left'),
  /** "Why am I stuck too?" */
  gluey: bubble('我怎么也粘住了！', 'left'),
};
