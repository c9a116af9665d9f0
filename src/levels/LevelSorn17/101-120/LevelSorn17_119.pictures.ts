import {
  animal,
  bubble,
  burst,
  dizzyStars,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  word,
} from '#draw';

/** All looks have one size, since the pages of a flip-book are fitted to the look that they replace. */
const master = (options: PersonOptions) => person('monk', 400, options).ink().crop(360, 430);

const frond = group(
  fill('M0 0Q-80 -66 -150 30L-116 8L-104 24L-76 2L-58 18Z', 'leaf', 6),
  stroke('M-8 -4Q-80 -36 -134 14', 4, 'lime'),
);

const half = group(
  group(fill('M-56 0Q-54 54 0 54Q54 54 56 0Z', 'bark'), oval(112, 44, 'white'), oval(84, 26, 'sky')).ink(),
  stroke('M10 0L-6 -66L-34 -74', 8, 'rose').ink(),
);

const thirsty = animal('monkey', 195, { pose: 'sit', face: 'yum' });
const [mouthX, mouthY] = thirsty.spot('mouth');

export const pictures = {
  desert: placeCard('beach', { ground: 0.5 }),
  tree: group(
    group(
      fill('M-14 -170Q80 0 70 280H126Q120 0 18 -176Z', 'tan'),
      stroke('M26 -90L56 -100M50 -20L84 -28M66 60L104 54M72 140L116 138M72 214L122 214', 5, 'wood'),
    ).ink(),
    fill('M44 292Q96 246 144 292Q96 304 44 292Z', 'sandDeep').plain().at(0, 4),
    ...[
      frond.turn(-14),
      frond.turn(34),
      frond.scale(0.8).turn(84),
      frond.scale(0.9).flip().turn(-34),
      frond.scale(0.9).flip().turn(14),
    ].map((one) => one.at(0, 172).ink()),
  ).crop(324, 600),
  stone: group(
    fill('M-100 56L-84 -36L-50 -56H56L88 -30L102 56Z', 'grey', 12),
    stroke('M-60 -24L-70 20M40 10L66 26', 5, 'stone'),
  ),
  ...states({
    coconut1: group(
      oval(104, 112, 'bark'),
      stroke('M-10 -52L-16 -64M0 -54V-68M10 -52L16 -63', 5, 'bark'),
      stroke('M-40 -12Q-38 -32 -24 -40M40 -8Q40 -28 28 -38M-2 22V44', 3, 'tan'),
      stroke('M-36 6Q-30 30 -14 38M30 12Q26 30 14 38', 4, 'wood'),
      ...(
        [
          [-12, 22],
          [12, 22],
          [0, 4],
        ] as const
      ).map(([x, y]) => oval(11, 13, 'ink').at(x, y)),
    ),
    coconut2: half,
  }),
  /** A monkey, whose mouth is at the straw of the opened coconut. */
  monkey: thirsty.at(-34 - mouthX, 76 - mouthY).crop(420, 420),
  ...states({
    manStand: master({ face: 'smug', pose: 'hips' }),
    man2: master({ face: 'angry', reach: { right: [110, 170] } }),
    man1: master({ face: 'strain', reach: { right: [150, 6] } }),
    masterSore: master({ face: 'cry', pose: 'wave' }),
    masterRinging: group(master({ face: 'dizzy', pose: 'coverEars' }), dizzyStars(150).at(0, 172)).crop(360, 430),
    masterGlad: group(master({ face: 'yum', reach: { left: [-84, -22], right: [14, -26] } }), half.flip().at(-34, -6)),
  }),
  /** "Ow! What could be as hard as that?" */
  ouch: bubble('哎哟，比手硬多了！', 'middle'),
  /** "Not me! It's harder than I am!" */
  notMe: bubble('别碰我，它比我硬！', 'middle'),
  /** The sound of a temple bell. */
  dong: burst(170, { colour: 'yellow', content: word('咚～', 50, { rim: 'white' }) }),
  /** "Ahem. Just what I was going to do." */
  asPlanned: bubble('咳，我也正想这么干', 'middle'),
};
