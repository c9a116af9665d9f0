import {
  bubble,
  campFire,
  draw,
  type Face,
  flame,
  group,
  melt,
  oval,
  placeCard,
  smoke,
  snowman,
  states,
  stroke,
  sweat,
  zzz,
} from '#draw';

/** The little snowman with a cup of cocoa, thawing. */
const snowmanBy = (face: Face, tilt: number) =>
  group(
    snowman(360, { face }).turn(tilt).ink(),
    ...(face === 'shock' ? [] : [sweat(30).at(-92, 40), sweat(24).at(98, -60), sweat(34).at(-104, -90)]),
    draw('☕️', 74).ink().at(66, -46),
  );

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
  snow: melt(oval(90, 50, 'white').at(-44, 4), oval(110, 70, 'white').at(14, 8), oval(76, 44, 'white').at(62, 0)).ink(),
  smoke: smoke(110, { colour: 'smoke' }),
  snore: zzz(90),
  // "Five more minutes…"
  mumble: bubble('再睡五分钟……', 'middle'),
  // "But the fire is still burning."
  stillHot: bubble('可火还烤着呢……', 'middle'),
  // "Who turned the heating off?"
  complaint: bubble('谁把暖气关了？', 'middle'),
};
