import {
  bubble,
  bucket,
  card,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  smoke,
  states,
  stroke,
  table,
  withFace,
  word,
} from '#draw';

/** A heap of thirteen small lumps, row by row from the top. */
const heap = [1, 3, 4, 5].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => {
    const lump = oval(72, 58, 'paper');
    const face = (['happy', 'smug', 'wow'] as const)[(i + row) % 3]!;
    return withFace(lump, face, { width: 50 }).at(66 * (i - (count - 1) / 2), -44 * row);
  }),
);

const cook = (face: Face) => person('auntie', 400, { face, hat: 'chef', pose: 'hips' });

export const pictures = {
  kitchen: card(place('kitchen', 510, 590, { colouring: 'mint' })),
  ...states({ cook: cook('smile'), cookSneezing: cook('sneeze'), cookOverrun: cook('shock') }),
  cookRiding: person('auntie', 262, { face: 'wow', hat: 'chef', pose: 'sit' }).hovering(),
  table: table(470, 130, 'tan'),
  icon: group(
    melt(
      oval(108, 56, 'white').at(0, 74),
      fill('M-56 -66H56Q78 0 68 76H-68Q-78 0 -56 -66Z', 'sand', 6),
      stroke('M-58 -62H58', 16, 'sandDeep'),
    ).ink(),
    word('面粉\n10斤', 38).at(0, -12),
  ),
  water: group(bucket(130, { level: 0.9, colour: 'blue' }), word('水3斤', 30, { colour: 'white' }).at(0, -34)),
  basin: melt(fill('M-84 -28H84Q76 32 40 32H-40Q-76 32 -84 -28Z', 'red', 4), oval(172, 26, 'paper').at(0, 28)),
  /** It hangs over the rim of the basin on all sides. */
  dough: withFace(
    fill(
      'M-84 66Q-110 92 -128 62Q-196 50 -186 -20Q-170 -104 0 -110Q170 -104 186 -20Q196 50 128 62Q112 96 84 66Q40 88 0 70Q-46 90 -84 66Z',
      'paper',
    ),
    'happy',
    { width: 150 },
  ),
  thirteen: group(...heap).centre(),
  /** "Thirteen? They stick together again!" */
  stuckAgain: bubble('13团？\n又粘到一块啦！', 'left'),
  flourCloud: smoke(170),
  /** "I've made it!", which in Chinese is said of risen dough and of the newly rich. */
  risen: bubble('哈，\n我发啦！', 'middle'),
  /** "Just me!" */
  justMe: bubble('就我一个！', 'middle'),
  /** "Atishoo!" */
  atishoo: bubble('阿嚏！', 'left'),
};
