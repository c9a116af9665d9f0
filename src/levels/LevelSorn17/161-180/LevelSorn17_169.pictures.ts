import {
  type AnimalOptions,
  animal,
  bubble,
  fill,
  frame,
  group,
  placeCard,
  sparkles,
  states,
  stroke,
  sweat,
  tears,
} from '#draw';

const SHORE =
  'M-380 20C-400 -80 -270 -110 -190 -120C-110 -200 70 -200 150 -140C290 -160 400 -70 370 20C410 130 230 170 130 160C30 220 -150 200 -210 140C-320 140 -370 90 -380 20Z';

const elephant = (options: AnimalOptions, height = 230) => animal('elephant', height, options).flip();

/** Drops that fly off to both sides where the jet hits. */
const drops = group(
  ...[-100, -62, 62, 100].map((angle) =>
    sweat(36)
      .at(0, -60)
      .turn(angle + 180),
  ),
);

export const pictures = {
  playground: placeCard('playground', { ground: 0.56 }),
  // Drawn large: a puddle is shown at about a quarter of this size, so that each gain in scale is plain to see.
  water: group(
    fill(SHORE, 'navy', 26),
    fill(SHORE, 'seaDeep'),
    fill(SHORE, 'sea').scale(0.8).at(-10, 8),
    stroke('M-230 -10Q-190 -70 -100 -80M-40 -100H10M90 80Q170 80 220 30', 22, 'white'),
  ).plain(),
  ...states({
    cat: animal('cat', 140, { pose: 'sit', face: 'sleep' }),
    catSoaked: group(
      animal('cat', 175, { pose: 'sit', face: 'bored', colour: '#8FB4CC' }).ink().at(0, 30),
      tears(185).at(-13, 80),
    ),
  }),
  /** All that was dirt. */
  catClean: group(
    animal('cat', 190, { pose: 'sit', face: 'shock', colour: 'white' }).ink(),
    sparkles(90).at(-96, 84),
    sparkles(60).at(66, 80),
  ),
  ...states({
    elephant: elephant({ face: 'smile' }),
    elephantSulking: elephant({ face: 'pout' }),
    elephantEager: elephant({ face: 'wow' }),
    elephantSplashing: elephant({ face: 'happy', pose: 'sit' }, 260),
  }),
  // From the trunk to the cat
  fountain: frame(
    260,
    280,
    stroke('M-58 58Q16 62 30 -42', 24, 'sea').plain(),
    stroke('M-52 55Q14 54 29 -34', 7, 'white', { dash: [30, 22] }).plain(),
    drops.at(20, 36),
  ),
  splash: group(
    ...[
      [190, 70, -25],
      [228, 15, -50],
      [145, 30, -10],
      [-212, -55, 45],
      [-160, -100, 20],
      [196, -75, -35],
    ].map(([x = 0, y = 0, angle = 0]) => sweat(50).turn(angle).at(x, y)),
  ),
  /** "Where has the puddle gone?" */
  whereIsIt: bubble('咦，水坑呢？', 'left'),
  /** "It has grown! Is there more?" */
  more: bubble('变大了！还有吗？', 'left'),
  /** "A single one can't be stretched!" */
  stretched: bubble('一个撑不大呀！', 'left'),
  /** "That one! Quick, tap it!" */
  enough: bubble('就是它，快点它！', 'left'),
  /** "I'm a white cat?!" */
  iAmWhite: bubble('我是白猫？！', 'right'),
  /** "I was only passing..." */
  protest: bubble('我只是路过啊', 'right'),
};
