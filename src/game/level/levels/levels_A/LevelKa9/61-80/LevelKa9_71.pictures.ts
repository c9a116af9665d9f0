import { card, cloud, darker, draw, fill, frame, group, melt, oval, person, place, states, stroke } from '#draw';

/** The cave is full of ice, while a towel lies ready in the sun. */
const cave = card(
  frame(
    510,
    690,
    place('meadow', 510, 690, 0.36),
    melt(
      fill(
        'M-300 306V-150C-236 -170 -200 -300 -142 -312C-84 -312 -66 -216 -24 -160S16 -30 40 40S50 220 78 306Z',
        'lilac',
      ),
      fill(
        'M-222 -226C-200 -266 -176 -306 -142 -312C-100 -312 -78 -260 -54 -210Q-72 -184 -92 -212Q-112 -166 -136 -204Q-160 -172 -178 -214Q-198 -190 -222 -226Z',
        'white',
        3,
      ),
      ...['M-36 -110L-54 -84L-40 -62L-52 -38', 'M-216 -140L-200 -118L-210 -96', 'M34 110L22 134L36 156'].map((d) =>
        stroke(d, 5, darker('lilac', 0.3)),
      ),
    ),
    fill('M-230 292C-240 40 -190 -70 -106 -70C-26 -70 20 50 16 292Z', 'duskLow').plain(),
    fill('M-230 292L-231 222Q-110 196 18 222L16 292Z', 'ice').plain(),
    ...[30, 52, 38, 60, 32].map((length, i) =>
      fill(`M-12 0H12L0 ${length}Z`, 'ice', 5)
        .plain()
        .at(34 * i - 174, 68 - 9 * (i - 2) ** 2),
    ),
    stroke('M-206 -6Q-168 -70 -106 -72T-6 -6', 20, 'lilac').plain(),
    melt(
      fill('M92 236H210L240 300H62Z', 'white', 8),
      ...[0, 1, 2].map((i) =>
        fill(`M${92 + 48 * i} 236H${114 + 48 * i}L${96 + 72 * i} 300H${62 + 72 * i}Z`, 'rose', 8),
      ),
    ).ink(),
  ),
);

export const pictures = {
  cave,
  sun: draw('🌞', 150),
  /** The cloud, as the catalogue spells it. */
  could: cloud(150),
  ...states({
    /** Lao Wang, blue with cold. */
    role_2: person('uncle', 270, { face: 'strain' }).tint('blue'),
    /** Lao Wang, so warm that he needs an ice cream. */
    role_1: group(
      person('uncle', 270, { pose: 'sit', face: 'happy' }).ink(),
      draw('🕶️', 92).at(0, 17).ink(),
      draw('🍦', 96, { swap: { '#ffdea7': '#8FE8C8' } })
        .turn(10)
        .at(68, -58)
        .ink(),
      oval(24, 22, 'skin').at(60, -98).ink(),
    ),
  }),
};
