import { animal, bubble, bust, draw, type Face, fill, group, oval, person, placeCard, states, stroke } from '#draw';

const ripple = stroke('M-66 0q11 12 22 0q11 12 22 0q11 12 22 0q11 12 22 0q11 12 22 0q11 12 22 0', 7, 'white').plain();

/** A dolphin that heads left. */
const dolphin = (width: number) =>
  group(
    fill('M-6 -36Q10 -70 34 -68Q24 -50 30 -28Z', 'blue'),
    fill(
      'M-100 8Q-100 -2 -78 -4Q-66 -44 -10 -42Q56 -38 78 8L104 -4Q102 18 88 22Q98 34 92 48L68 24Q20 26 -10 30Q-60 32 -100 8Z',
      'blue',
    ),
    fill('M-92 12Q-40 6 30 24Q-50 40 -92 12Z', 'ice'),
    fill('M-26 14Q-18 46 6 48Q2 28 -2 14Z', 'navy'),
    oval(11, 13, 'ink').at(-56, 14),
    oval(14, 8, 'blush').at(-42, 2),
    stroke('M-92 9Q-72 14 -62 4', 3, 'ink'),
  ).fit({ width });

/** In a rubber ring, up to the chest in the water. */
const afloat = (face: Face) =>
  group(
    bust('dad', 96, { face, clothes: 'trunks' }).at(0, 46).ink(),
    stroke('M-62 52Q0 90 62 52', 44, 'yellow'),
    ripple.scale(1.3).at(0, -92),
  );

export const pictures = {
  bg: placeCard('sea', { ground: 0.76 }),
  ...states({
    boy: afloat('scared'),
    boyPuzzled: afloat('puzzled'),
    boy1: group(
      dolphin(300).flip().at(0, -50),
      person('dad', 250, { pose: 'seated', face: 'happy', clothes: 'trunks', reach: { right: [75, 60] } })
        .pin('seat', [-14, 0])
        .ink(),
    ),
  }),
  fin: group(fill('M-50 40Q-30 -34 38 -52Q22 -4 50 40Z', '#7C9FC6'), ripple.at(0, -42)),
  /** A little bluer and rounder than the sharks'. */
  dolphinFin: group(fill('M-50 40Q-40 -36 24 -46Q46 -48 34 -26Q26 0 50 40Z', '#6FA6E0'), ripple.at(0, -42)),
  ...states({
    shark: animal('shark', 100, { face: 'sly', open: true }),
    sharkBeaten: animal('shark', 100, { face: 'cry' }),
    sharkGlad: animal('shark', 100, { face: 'happy' }),
  }),
  dolphin: dolphin(170),
  shadow: dolphin(170).shape('navy').fade(0.55).plain(),
  ball: draw('🏐', 56),
  /** "Words can't swim!" */
  onlyAWord: bubble('字可不会游泳！', 'middle'),
  /** "Who'd play ball now?" */
  whoPlays: bubble('这时候谁想玩球？', 'middle'),
  /** "I can only dog-paddle!" */
  slow: bubble('我只会狗刨！', 'middle'),
  /** "To that one I look like a snack!" */
  snack: bubble('它看我像点心！', 'middle'),
  /** The dolphin: "Take me to him!" */
  takeMe: bubble('带我去找他！', 'middle'),
  /** "We only came for the ball!" */
  justTheBall: bubble('我们只是\n来捡球的！', 'right'),
  /** "I can't outswim you. But he can!" */
  cheer: bubble('我游不过，\n它游得过！', 'middle'),
};
