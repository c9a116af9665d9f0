import { type AnimalOptions, animal, bubble, fill, group, placeCard, states, stroke, sweat, tears } from '#draw';

const SHORE =
  'M-380 20C-400 -80 -270 -110 -190 -120C-110 -200 70 -200 150 -140C290 -160 400 -70 370 20C410 130 230 170 130 160C30 220 -150 200 -210 140C-320 140 -370 90 -380 20Z';

const elephant = (options: AnimalOptions) => animal('elephant', 230, options).flip();
const drops = group(
  ...[
    [150, 0, -110],
    [178, 62, -130],
    [150, 125, -150],
    [205, -20, -100],
  ].map(([x = 0, y = 0, angle = 0]) => sweat(44).turn(angle).at(x, y)),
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
      animal('cat', 140, { pose: 'sit', face: 'bored', colour: '#8FB4CC' }).ink(),
      tears(150).at(-10, 40),
    ),
  }),
  ...states({
    elephant: elephant({ face: 'smile' }),
    elephantSulking: elephant({ face: 'pout' }),
    elephantEager: elephant({ face: 'wow' }),
    elephantSplashing: elephant({ face: 'happy', pose: 'sit' }),
  }),
  splash: group(drops, drops.flip()),
  /** "Where has the puddle gone?" */
  whereIsIt: bubble('咦，水坑呢？', 'left'),
  /** "It has grown! Is there more?" */
  more: bubble('变大了！还有吗？', 'left'),
  /** "That one! Quick, tap it!" */
  enough: bubble('就是它，快点它！', 'left'),
  /** "I was only passing..." */
  protest: bubble('我只是路过啊', 'right'),
};
