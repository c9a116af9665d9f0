import {
  bubble,
  bust,
  draw,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  smoke,
  states,
  stroke,
  zzz,
} from '#draw';

const SMOKE = '#B9F0D5';

/** The genie, got out of bed. His tail of smoke ends at the spout. */
const genie = group(
  fill('M-62 -170C-70 -90 10 -90 -20 -50S-80 -30 -88 0C-50 -22 30 -20 50 -70S70 -130 62 -170Z', SMOKE).ink(),
  bust('grandpa', 150, { skin: SMOKE, clothes: 'pyjamas', colour: 'pink', face: 'happy', pose: 'hug' }).pin(
    'bottom',
    [0, 140],
  ),
  melt(...[-60, -20, 22, 62].map((x) => oval(62, 48, SMOKE).at(x, 136))),
);

const slab = melt(
  fill('M-140 0L-156 130H156L136 0Z', 'stone', 14),
  rect(300, 26, 'lilac', 13),
  stroke('M-90 50L-50 64M30 84L90 70', 6, 'coal'),
);

export const pictures = {
  cave: placeCard('cave', { ground: 0.36 }, slab.scale(0.9).at(82, -222)),
  light: melt(
    stroke('M85 -20C160 -60 170 40 80 36', 15, 'amber'),
    fill('M-30 80Q10 66 4 40H36Q30 66 70 80Z', 'amber', 6),
    fill(
      'M-150 -52Q-120 -56 -96 -36Q-70 -18 -40 -30H84Q118 -10 96 28Q74 58 20 58Q-50 58 -84 18Q-110 -26 -150 -52Z',
      'gold',
      6,
    ),
    fill('M-26 -32Q20 -92 68 -32Z', 'amber', 6),
    oval(24, 24, 'red').at(21, 72),
    stroke('M-40 4Q20 26 84 2', 7, 'orange'),
    stroke('M-46 26Q-24 42 0 44', 6, 'lemon'),
  ),
  dust: group(
    oval(62, 30, 'grey').at(-38, 4),
    oval(44, 34, 'grey').at(38, -10),
    oval(40, 20, 'grey').at(-2, -28),
    oval(26, 16, 'grey').at(20, 40),
  )
    .fade(0.7)
    .plain(),
  man: genie,
  wisp: smoke(130, { colour: SMOKE }),
  bat: draw('🦇', 110),
  snore: zzz(90),
  ...states({
    monkey: person('monkey', 250, { face: 'puzzled', pose: 'think' }),
    monkeyStartled: person('monkey', 250, { face: 'shock', pose: 'coverMouth' }),
    monkeyAmazed: person('monkey', 250, { face: 'wow', pose: 'cheer' }),
  }),
  /** "Stop knocking, nobody's home!" */
  refusal: bubble('别敲了，家里没人！', 'left'),
  /** "Don't stop, I was nearly out!" */
  plea: bubble('别松手呀，\n差点就出来了！', 'left'),
  /** "Coming, coming, that tickles!" */
  giggle: bubble('来啦来啦，\n好痒！', 'right'),
};
