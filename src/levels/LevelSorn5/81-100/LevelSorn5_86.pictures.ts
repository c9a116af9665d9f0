/*
 * Draws the art for the level with the hungry puppy, the sleepless kitten and the moon. Small
 * helpers build each animal at one fixed size, so its states differ in face and extras alone. The
 * level picks the finished pictures by their keys, so a renamed key must change there too.
 */
import {
  animal,
  bubble,
  cardShade,
  draw,
  type Face,
  ghost,
  group,
  inBed,
  moon,
  oval,
  pillow,
  placeCard,
  rect,
  states,
  withFace,
  zzz,
} from '#draw';

/**
 * Shared by the window pane and the bite: the bite is paint, not a hole, and passes for sky only
 * while both colours match.
 */
const NIGHT = 'dusk';
const kitten = (face: Face) => inBed('cat', 390, { face, quilt: 'rose' });
/**
 * Only the barking state passes true for open.
 */
const puppy = (face: Face, open = false) => animal('dog', 230, { pose: 'sit', face, open }).flip();
/** A bite out of the moon, in the colour of the night sky. */
const bite = () =>
  group(oval(52, 52, NIGHT).at(52, 40), oval(46, 46, NIGHT).at(72, 8), oval(40, 40, NIGHT).at(26, 64)).plain();

/**
 * The bitten moon must hang before the pane: at home, x -75, its bite reaches x 20, inside the
 * pane's edge at 39.
 */
export const pictures = {
  room: placeCard('room', { colouring: 'lilac', ground: 0.45 }),
  /** An open window with the night sky. */
  window: group(
    rect(290, 250, 'white', 12).ink(),
    rect(258, 218, NIGHT, 4).ink(),
    ...(
      [
        [-100, 80, 9],
        [100, 86, 11],
        [108, -10, 8],
        [-104, -70, 10],
        [84, -84, 8],
        [-30, 92, 7],
      ] as const
    ).map(([x, y, size]) => oval(size, size, 'lemon').plain().at(x, y)),
    rect(326, 24, 'white', 8).ink().at(0, -132),
  ),
  ghost: ghost(170, { pose: 'boo', face: 'happy' }),
  ...states({
    sleeper: kitten('bored'),
    sleeperCovering: group(kitten('angry'), pillow(120).turn(-20).at(-128, 96)),
    sleeperAsleep: kitten('sleep'),
    /** It sleeps in sunglasses. */
    sleeperShaded: group(kitten('sleep').ink(), draw('🕶️', 120).at(...kitten('sleep').spot('eyes'))),
  }),
  ...states({ dog: puppy('cry', true), dogGrowling: puppy('angry'), dogChewing: puppy('yum') }),
  /** The puppy with the moon in its belly. */
  shining: group(
    oval(256, 256, 'lemon').fade(0.35).plain(),
    oval(214, 214, 'lemon').fade(0.45).plain(),
    puppy('happy').ink(),
    withFace(oval(86, 86, 'lemon'), 'smile', { width: 52 })
      .ink()
      .at(10, -58),
  ),
  /** The puppy dreams of a mooncake. */
  wish: bubble(draw('🥮', 74), 'left'),
  pillow: pillow(170),
  shade: cardShade('night', 0.35),
  snores: zzz(90, { colour: 'white' }),
  ...states({ moon1: moon(150, 'smile'), moon2: group(moon(150, 'shock').ink(), bite()) }),
};
