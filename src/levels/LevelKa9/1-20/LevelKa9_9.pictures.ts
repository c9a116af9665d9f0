import {
  bubble,
  campFire,
  draw,
  type Face,
  fill,
  flame,
  group,
  melt,
  oval,
  placeCard,
  rect,
  smoke,
  snowman,
  states,
  stroke,
  sweat,
  withFace,
  zzz,
} from '#draw';

/** The little snowman with a cup of cocoa, thawing. */
const snowmanBy = (face: Face, tilt: number) =>
  group(
    snowman(360, { face }).turn(tilt).ink(),
    ...(face === 'shock' ? [] : [sweat(30).at(-92, 40), sweat(24).at(98, -60), sweat(34).at(-104, -90)]),
    draw('☕️', 74).ink().at(66, -46),
  );

const heap = melt(
  fill(
    'M-94 10C-94 -8 -72 -14 -54 -12C-40 -32 -12 -32 4 -22C20 -38 54 -34 64 -16C82 -18 96 -6 94 12Q88 32 76 16Q64 12 58 22Q50 46 40 20Q24 12 12 20Q4 34 -8 18Q-26 12 -36 20Q-46 48 -58 20Q-84 30 -94 10Z',
    'white',
  ),
  stroke('M-80 6Q-64 -2 -48 2M-8 -6Q14 -14 30 -6M54 2Q68 -4 80 4', 6, 'ice'),
).ink();

export const pictures = {
  clearing: placeCard('snow', 0.42),
  puddle: melt(oval(250, 46, 'seaDeep'), oval(110, 30, 'seaDeep').at(110, -12), oval(190, 22, 'ice').at(-14, 4)).ink(),
  ...states({
    role: snowmanBy('sleep', 8),
    snowmanYawning: snowmanBy('yawn', -6),
    snowmanAwake: snowmanBy('shock', 0),
  }),
  logs: campFire(190, { on: false }),
  fire: flame(170, { wild: true }),
  /** A bare bough that reaches in from the right, laden with snow. */
  bough: melt(stroke('M100 -6Q20 10 -96 2M30 6L-10 34M-30 6L-62 -22', 18, 'wood')).ink(),
  /** It hangs over the bough, and drips freeze along its edge. */
  ...states({
    snow: heap,
    /** Landed on the logs, it has a face and a hat. */
    snowChild: group(
      oval(128, 116, 'white').at(0, 48).ink(),
      heap,
      withFace(oval(120, 100, 'white').fade(0), 'freeze')
        .at(0, 46)
        .plain(),
      group(rect(70, 10, 'navy', 4).at(0, -18), rect(46, 34, 'navy', 4))
        .ink()
        .turn(10)
        .at(12, 118),
    ),
  }),
  /** "That fire is too fierce for me!" */
  tooHot: bubble('火太旺，\n我怕烫！', 'top'),
  /** "Dad, I'm cold too!" */
  meToo: bubble('爸爸，我也冷！', 'middle'),
  smoke: smoke(110, { colour: 'smoke' }),
  alarm: draw('⏰', 112).standing(),
  snore: zzz(90),
  // "Five more minutes…"
  mumble: bubble('再睡五分钟……', 'middle'),
  // "By this warm fire, cocoa makes me even sleepier…"
  sleepier: bubble('火边好暖和，\n越喝越困……', 'middle'),
  // "Who turned the heating off?"
  complaint: bubble('谁把暖气关了？', 'middle'),
};
