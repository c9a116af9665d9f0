import {
  animal,
  bubble,
  draw,
  type Face,
  fence,
  fill,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sign,
  states,
  stroke,
} from '#draw';

/** The height of the lamb, and of the wolf that copies it. */
const HEIGHT = 180;

/** The left side of the pen, from its far corner to the near one. */
const side = melt(
  stroke('M-180 -92L-216 58M-180 -60L-216 90', 12, 'tan'),
  ...[0.3, 0.65].map((way) => rect(20, 84, 'tan', 8).at(-180 - 36 * way, 78 - 150 * way)),
);

const lamb = (face: Face) => animal('lamb', HEIGHT, { face });

const costume = animal('lamb', HEIGHT, { face: 'wink', tailless: true });
/** The wolf has thought of everything but his tail. */
const wolfTail = melt(
  fill('M-4 -6C20 -20 46 -8 54 20L46 19L51 33C23 36 10 18 -4 8Z', '#8F93AD', 3),
  fill('M49 8L54 20L46 19L51 33Q38 34 29 29L36 22L33 14Z', '#E4E6F0', 2),
);
const fleece = melt(
  ...[-26, 0, 26].flatMap((x) => [oval(44, 42, 'white').at(x, x ? 0 : 8), oval(38, 34, 'white').at(x, -16)]),
).scale(0.85);
/** The wolf without his mask, the fleece still on his back. */
function wolf(face: Face) {
  const bare = animal('wolf', HEIGHT + 20, { face }).at(0, 10);
  return group(bare.ink(), fleece.at(...bare.spot('back')).at(30, -6));
}

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.64, colouring: 'evening' }),
  /** The pen without its front fence. */
  sheep_2: group(fill('M-180 -40H180L220 110H-220Z', 'sand').plain(), fence(380, 90).at(0, 80), side, side.flip()),
  frontFence: group(fence(460, 90).ink(), sign('羊圈').fit({ height: 60 }).at(-110, -4)),
  ...states({ sheep_1: lamb('smile'), lambScared: lamb('shock'), lambSafe: lamb('happy') }),
  ...states({
    ewe: animal('sheep', 170, { face: 'worry' }).flip(),
    eweScared: animal('sheep', 170, { face: 'shock' }).flip(),
    eweGlad: animal('sheep', 170, { face: 'happy' }).flip(),
  }),
  ...states({
    wolfDisguised: group(wolfTail.at(...costume.spot('tail')), costume).flip(),
    wolfExposed: group(wolf('worry').flip(), bubble('咩……嗷呜！').ink().at(30, 160)),
    wolfCrying: wolf('cry').flip(),
  }),
  wolfMum: group(
    person('wolf', 300, { pose: 'hips', face: 'angry', clothes: 'dungarees', colour: 'rose' }).ink(),
    draw('🌸', 62).at(-46, 118).ink(),
  ),
  /** "Home with you, dinner's ready!" */
  dinner: bubble('回家吃饭！', 'middle'),
  hearts: hearts(90),
};
