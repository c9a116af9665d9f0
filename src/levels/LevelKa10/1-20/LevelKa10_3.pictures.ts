/*
 * Draws the cave, the stones with what they hide, and the miner in his four moods. A whole stone
 * and its two shards are separate pictures, which the level exchanges when the pick strikes.
 */
import {
  animal,
  bubble,
  draw,
  fill,
  glow,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
  stroke,
} from '#draw';

const miner = (options: PersonOptions) => person('worker', 380, { pose: 'seated', ...options });

/** A piece of a split stone, on its left. */
const shard = melt(
  fill('M-84 52L-88 10L-62 -14L-46 14L-56 30L-40 52Z', 'grey', 6),
  stroke('M-74 14L-64 4', 6, 'silver'),
);

/**
 * The right shard is the left one mirrored. Their inner feet stand at x -40 and 40, which leaves a
 * gap of 80 for the find to show in. Both diamond states have the same glow of 210, so the light
 * doesn't jump when the snail appears.
 */
export const pictures = {
  cave: placeCard('cave', { ground: 0.56 }),
  ...states({
    stone_1: melt(
      fill('M-78 52L-80 -10L-46 -50L30 -54L74 -20L80 52Z', 'grey', 8),
      fill('M30 52L50 0L30 -54L74 -20L80 52Z', 'stone', 4),
      stroke('M-56 -8L-36 -30', 7, 'silver'),
    ),
    stone_2: shard,
    stone_3: shard.flip(),
  }),
  glitter: sparkles(80),
  boot: draw('🥾', 90),
  bone: draw('🦴', 80),
  mole: animal('mole', 115, { face: 'angry' }),
  ...states({
    diamond: group(glow(210), draw('💎', 120)),
    diamondWalks: group(
      glow(210),
      animal('snail', 130, { face: 'calm' }).ink().at(-10, -25),
      draw('💎', 120).tint('pink').ink().at(12, 8),
    ),
  }),
  /** The miner: "I've only just warmed it up!", and the snail: "Excuse me, I'm moving house." */
  ...states({ mySeat: bubble('刚坐热，不让！', 'middle'), moving: bubble('让一让，搬家！', 'left') }),
  axe: draw('⛏️', 112),
  glove: draw('🧤', 100),
  ...states({
    role: miner({ face: 'puzzled', pose: 'sit' }),
    minerGlum: miner({ face: 'bored', pose: 'sit' }),
    minerAmazed: miner({ face: 'wow', pose: 'cheer' }),
    minerRich: miner({ face: 'happy', pose: 'lift', hold: draw('💎', 120) }),
  }),
};
