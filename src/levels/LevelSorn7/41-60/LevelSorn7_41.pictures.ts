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
  rect,
  sparkles,
  states,
  stroke,
  withFace,
} from '#draw';

/** The elixir: a golden pill that glows. */
const elixir = (size: number) =>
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
    empressHappy: person('empress', 400, { face: 'happy', pose: 'give', hold: elixir(72) }),
  }),
  /** A red carpet in front of the empress, with a bump in it. */
  girl2: group(
    fill('M-92 -52H92L142 48H-142Z', 'crimson', 6).ink(),
    stroke('M-82 -43H82L123 39H-123Z', 7, 'gold').plain(),
    fill('M-64 24Q-44 20 -36 0Q-20 -22 4 -20T42 4Q48 20 66 24Q0 38 -64 24Z', '#A80A3C').plain(),
    fill('M-48 14Q-38 8 -32 -2Q-18 -20 4 -18T36 2Q12 -8 -8 -4T-48 14Z', '#E0245C').plain(),
    stroke('M-78 30Q-66 30 -58 24M60 24Q68 30 80 30', 4, '#A80A3C').plain(),
  ),
  carpetRoll: group(
    rect(196, 44, 'crimson', 20),
    ...[-1, 1].map((side) =>
      rect(12, 44, 'gold')
        .plain()
        .at(70 * side, 0),
    ),
    oval(30, 42, 'red').ink().at(90, 0),
    stroke('M90 -8A9 10 0 1 0 98 4', 4, 'ink').plain(),
  ),
  ...states({
    box1: closed,
    box2: chest(190, { open: true, content: group(elixir(64).at(-38, 0), elixir(64).at(38, 0)) }),
    chestOneLeft: chest(190, { open: true, content: elixir(64).at(-38, 0) }),
    chestEmptied: chest(190, { open: true }),
  }),
  key: draw('🗝️', 100),
  /** The chest's face when force doesn't open it, and while it eats the golden key. */
  sneering: withFace(oval(2, 2, 'wood').plain(), 'smug', { width: 90 }),
  chewing: withFace(oval(2, 2, 'wood').plain(), 'chew', { width: 90 }),
  goldenKey: draw('🔑', 96),
  /** "Burp! A biscuit!" */
  biscuit: bubble('嗝！饼干做的！', 'middle'),
  hammer: hammer(104),
  ...states({
    egg: group(nest(120, 46, { content: egg(76) })),
    chick: group(nest(120, 46, { content: animal('chick', 80, { face: 'happy' }) })),
  }),
  emptyNest: nest(120, 46),
  ...states({
    hungryChick: animal('chick', 80, { face: 'happy', open: true }),
    phoenix: animal('phoenix', 200, { pose: 'fly', face: 'happy' }),
  }),
  wand: draw('🪄', 100),
  wing: group(draw('🪽', 170).flip().at(-120, 0), draw('🪽', 170).at(120, 0)),
  /** "The key? I put it down here just now." */
  lost: bubble('钥匙？刚才\n还在地上呢', 'right'),
  /** "Don't tug! Roll it up!" */
  rollIt: bubble('别拽呀，\n要卷起来！', 'right'),
  /** "A hairpin won't open it." */
  hairpin: bubble('簪子太细，\n开不了锁', 'right'),
};
