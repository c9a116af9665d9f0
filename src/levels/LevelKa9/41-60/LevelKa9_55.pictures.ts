/*
 * Draws what the level of LevelKa9_55.ts shows: a park, a noisy sparrow, a suffering grandpa,
 * their bubbles, a cup of tea and a quilt. Bigger drawings such as the table and the two quilts
 * are built first, from plain shapes, and then placed in the exported record. The scene finds each
 * drawing by its key as a string, so a renamed key has to change there too.
 */
import {
  animal,
  bubble,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  mug,
  musicNotes,
  oval,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  steam,
  word,
  zzz,
} from '#draw';

/**
 * He looks right because the scene puts him at x -145 and the sparrow at x 95, to his right.
 */
const grandpa = (face: Face, pose: 'coverEars' | 'fold') => person('grandpa', 380, { face, pose, look: 'right' });

/** A round park table on one foot. */
const parkTable = group(
  groundShadow(200).at(0, -140),
  rect(80, 135, 'lilac', 10).ink().at(0, -72),
  rect(250, 30, 'smoke', 14).ink(),
);

/** The quilt as it lies in a cupboard: its layers in front, its pattern on top. */
const foldedQuilt = group(
  ...[-44, -18].map((y) =>
    melt(rect(168, 30, 'rose', 15), rect(120, 6, 'white', 3).at(20, 0))
      .ink()
      .at(0, y),
  ),
  melt(
    fill('M-84 16Q-84 2 -74 -6L-46 -46Q-40 -54 -30 -54H54Q66 -54 70 -44L84 2Q86 16 70 16Z', 'rose', 4),
    ...[
      [-52, 4],
      [-14, 4],
      [24, 4],
      [60, 4],
      [-30, 28],
      [6, 28],
      [42, 28],
    ].map(([x, y]) => oval(14, 10, 'lemon').at(x!, y!)),
  )
    .ink()
    .at(0, 8),
);
/** The quilt over the sparrow, its left edge turned down. */
const quilt = melt(
  fill('M-72 46Q-84 -30 -22 -50Q66 -62 80 44Q4 60 -72 46Z', 'rose', 4),
  ...[
    [-8, 20],
    [26, 28],
    [58, 4],
    [-8, -18],
    [24, -8],
    [54, -30],
  ].map(([x, y]) => oval(13, 13, 'lemon').at(x!, y!)),
  fill('M-78 48Q-92 -34 -22 -54L0 -42Q-52 -20 -44 54Z', 'white', 4),
);

/**
 * The table belongs to the background, at x 110, to stand under the sparrow at x 95; neither can
 * be moved alone. The sparrow's beak is open only in the two singing pictures. `stone` is the key
 * of the folded quilt, and `quiltSpread` shows the same quilt laid out, at 0.85 of its drawn size.
 */
export const pictures = {
  park: placeCard('park', { ground: 0.45 }, parkTable.at(110, -70)),
  ...states({
    grandpa: grandpa('strain', 'coverEars'),
    grandpaDeafened: grandpa('dizzy', 'coverEars'),
    grandpaDozing: grandpa('sleep', 'fold'),
  }),
  ...states({
    bird: animal('sparrow', 175, { face: 'happy', open: true }),
    birdBelting: animal('sparrow', 175, { pose: 'fly', face: 'strain', open: true }),
    birdTuckedIn: group(animal('sparrow', 175, { pose: 'sit', face: 'sleep' }), zzz(64).at(-108, 62)),
    birdAwake: animal('sparrow', 175, { pose: 'sit', face: 'shock' }),
  }),
  music: frame(244, 133, musicNotes(112, { count: 4 })),
  thanks: bubble('润润嗓，再来一首！', 'middle'),
  /** "I'm not sleepy!" */
  notSleepy: bubble('我才不困呢！', 'middle'),
  /** "That word is too light!" */
  tooLight: bubble('这俩字太轻啦！', 'middle'),
  tooBig: bubble('塞不进耳朵呀！', 'middle'),
  motto: group(panel(340, 110, 'paper'), row([word('压', 76, { colour: 'red' }), word('雀无声', 64)], 4)),
  snore: group(zzz(90).at(-135, 0), word('呼噜噜！', 60, { colour: 'crimson', rim: 'white' }).at(40, 0)),
  cup: group(
    groundShadow(140).at(0, -56),
    steam(44).at(-12, 72),
    mug(115, { level: 0.8, liquid: 'amber', content: word('茶', 40, { colour: 'white' }) }),
  ),
  ...states({ stone: foldedQuilt, quiltSpread: quilt.scale(0.85) }),
};
