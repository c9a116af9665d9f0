import {
  type Art,
  banknote,
  barbell,
  bubble,
  draw,
  fill,
  group,
  melt,
  numbered,
  oval,
  person,
  placeCard,
  rect,
  states,
  table,
  withFace,
  word,
} from '#draw';

/** A piece of brand-new gear, with the price tag still on. */
const priced = (gear: Art, price: number, x: number, y: number) =>
  group(
    gear.ink(),
    melt(rect(68, 30, 'white', 7), word(`¥${price}`, 22, { colour: 'crimson' }))
      .turn(-12)
      .ink('ink', 3)
      .at(x, y),
  );

/** The wallet's clasp. */
const clasp = melt(rect(38, 24, 'wood', 11), oval(11, 11, 'gold').at(-7, 0));
/** The wallet after all the shopping, sagging like an old hammock. */
const slimWallet = melt(fill('M-62 -14Q-30 0 0 0T62 -14L58 32H-58Z', 'tan', 8), clasp.scale(0.7).at(52, -14));

export const pictures = {
  gym: placeCard('gym', 0.46, table(280, 86).at(100, -262).ink()),
  ...states({
    girl: person('jogger', 420, { pose: 'sideRun' }),
    ...numbered(
      'stride',
      [1, 2, 3].map((step) => person('jogger', 420, { pose: 'sideRun', step })),
    ),
    girlPanting: person('jogger', 420, { pose: 'hips', face: 'happy' }),
    girlShocked: person('jogger', 420, { pose: 'shrug', face: 'shock' }),
  }),
  protest: bubble('我跑步\n图开心！'),
  ball: priced(draw('🏀', 124), 199, 36, -36),
  /** A table tennis paddle with its ball. */
  balls: priced(draw('🏓', 110), 299, 32, -30),
  barbell: priced(barbell(250, 'purple'), 899, 0, -8),
  baseball: priced(draw('⚾', 80), 99, 34, -22),
  ...states({
    wallet: group(banknote(78, 100).turn(-7).at(-4, 28), melt(rect(112, 72, 'tan', 14), clasp.at(40, 0)).ink()),
    walletEmpty: withFace(slimWallet, 'worry', { width: 52, at: [-4, -16] }).ink(),
    walletPouting: withFace(slimWallet, 'pout', { width: 60, at: [-4, -16] }).ink(),
  }),
  /** The wallet: "You run, and I lose the weight?" */
  unfair: bubble('你跑步，\n我掉肉？', 'middle'),
  banknote: banknote(80, 100),
};
