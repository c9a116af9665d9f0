import {
  animal,
  bubble,
  chest,
  draw,
  egg,
  type Face,
  fill,
  glow,
  group,
  hammer,
  melt,
  nest,
  oval,
  type Pose,
  person,
  placeCard,
  sparkles,
  states,
  stroke,
  withFace,
} from '#draw';

/** The elixir: a golden pill that glows. */
export const elixir = (size: number) =>
  group(
    glow(size * 1.7),
    melt(
      oval(size, size, 'gold'),
      oval(size * 0.3, size * 0.2, 'white')
        .turn(-35)
        .at(-size * 0.2, size * 0.24),
    ).ink(),
    sparkles(size * 0.6).at(size * 0.46, size * 0.4),
  );

const empress = (face: Face, pose: Pose = 'fold') => person('empress', 400, { face, pose });
const closed = chest(190);

export const pictures = {
  palace: placeCard('palace', { ground: 0.44 }),
  ...states({
    girl1: empress('calm'),
    empressWondering: empress('puzzled', 'think'),
    empressHappy: empress('happy', 'cheer'),
  }),
  /** The train of her robe, which spreads over the floor in front of her. */
  girl2: melt(
    fill(
      'M-62 -62C-110 -30 -168 6 -176 44Q-140 66 -100 52Q-60 72 -20 56Q20 72 60 56Q104 70 140 50Q166 62 178 42C168 4 108 -30 62 -62Z',
      'crimson',
      6,
    ),
    stroke('M-174 42Q-138 62 -100 48Q-60 68 -20 52Q20 68 60 52Q104 66 140 46Q162 58 176 40', 9, 'gold'),
    stroke('M-36 -44Q-70 0 -112 30M0 -46V36M36 -44Q70 0 112 30', 4, 'red'),
  ),
  ...states({
    box1: closed,
    chestSmug: withFace(closed, 'smug', { width: 90, at: [0, 22] }),
    box2: chest(190, { open: true, content: elixir(72) }),
  }),
  key: draw('🗝️', 100),
  hammer: hammer(104),
  ...states({
    egg: group(nest(120, 46, { content: egg(76) })),
    chick: group(nest(120, 46, { content: animal('chick', 80, { face: 'happy' }) })),
  }),
  wand: draw('🪄', 100),
  wing: group(draw('🪽', 170).flip().at(-120, 0), draw('🪽', 170).at(120, 0)),
  /** "The key? It was at my feet just now." */
  lost: bubble('钥匙？刚才\n还在脚边呢', 'right'),
  /** "Don't tug! Lift it!" */
  lift: bubble('别拽呀，\n要提起来！', 'right'),
};
