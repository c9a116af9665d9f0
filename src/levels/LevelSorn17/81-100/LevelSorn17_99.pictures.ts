import {
  animal,
  bubble,
  draw,
  fill,
  group,
  hole,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** Half of the question, set beside the gap that "宝" fills. */
const half = (text: string, side: 1 | -1) => {
  const words = word(text, 44);
  return words.at(side * (words.width / 2 + 22), 0);
};

export const pictures = {
  text1: group(half('请点出藏', -1), half('图的中间', 1)),
  /** White, since the level tints it. */
  text2: word('宝', 44, { colour: 'white' }).pad(2, 18),
  beach: placeCard('beach', { ground: 0.55 }),
  posts: group(...[-185, 185].map((x) => rect(22, 580, 'wood', 8).at(x, 0))),
  map: group(
    melt(
      fill(
        'M-212 -180L-90 -172L-76 -154L-62 -176L212 -182L204 -40L186 -26L208 -12L214 180L60 172L-210 182L-202 70L-184 56L-208 40Z',
        'sand',
        8,
      ),
      rect(360, 296, 'sea', 40),
      fill('M-150 20C-170 -70 -90 -130 -10 -112S150 -140 158 -40S130 120 30 116S-140 130 -150 20Z', 'meadow'),
      stroke('M-110 84Q-60 110 -20 76T70 66T96 -20T30 -10', 5, 'bark'),
      stroke('M-26 -26L26 26M26 -26L-26 26', 15, 'red'),
      ...[-185, 185].map((x) => oval(16, 16, 'stone').at(x, 160)),
    ).ink(),
    draw('🌴', 84).at(-92, 42),
    draw('⛰️', 70).at(62, 82),
    draw('⛵', 62).at(-138, -104),
    draw('🦀', 44).at(116, -92),
  ),
  hole: hole(190),
  ...states({
    fox: person('fox', 300, { face: 'puzzled', pose: 'think' }),
    foxDizzy: person('fox', 300, { face: 'dizzy', pose: 'shrug' }),
    foxRich: person('fox', 300, { face: 'wow', pose: 'cheer' }),
  }),
  /** It looks out of its hole, in its helmet. */
  mole: group(
    animal('mole', 200, { face: 'cry' }).ink().crop(230, 165, 0, 17).endsAt('bottom'),
    draw('⛑️', 112).at(0, 96),
    hole(190, { only: 'front' }).at(0, -36),
  ),
  /** "I've dug for three years!" */
  threeYears: bubble('我挖了三年啊！', 'middle'),
  boot: draw('🥾', 100),
  crown: draw('👑', 90),
  gem: draw('💎', 76),
  ring: draw('💍', 70),
  purse: draw('💰', 115),
};
