import {
  type Art,
  bubble,
  type Colour,
  card,
  cloud,
  darker,
  draw,
  fill,
  flower,
  frame,
  group,
  lighter,
  melt,
  oval,
  person,
  place,
  shade,
  states,
  stroke,
  table,
  word,
} from '#draw';

const heart = 'M0 38C-54 4 -46 -36 -20 -36C-8 -36 0 -28 0 -19C0 -28 8 -36 20 -36C46 -36 54 4 0 38Z';
/** Of cloth, sewn on. */
const patch = group(fill(heart, 'rose', 6), stroke(heart, 3.5, 'white', { dash: [8, 8] })).plain();

/** From the head down to the chest, as at the doctor's. */
const bust = (face: 'smile' | 'shy') =>
  card(
    frame(
      510,
      690,
      shade(510, 690, 'wallBlue', 'smoke'),
      person('man', 900, { face, colour: 'teal' }).at(0, -125),
      patch.at(-64, -185),
    ),
  );

/** Of glass, so that everyone can see what is in it. */
function vase(colour: Colour, water = false): Art {
  const outline = 'M-34 -88H34C30 -52 52 -28 50 20C50 62 36 86 22 88H-22C-36 86 -50 62 -50 20C-52 -28 -30 -52 -34 -88Z';
  return group(
    fill(outline, lighter(colour, 0.6)).plain().fade(0.45),
    ...(water
      ? [fill('M-48 -4Q-24 -14 0 -4T48 -4L50 20C50 62 36 86 22 88H-22C-36 86 -50 62 -50 20Z', 'cyan').plain().fade(0.6)]
      : []),
    stroke(`${outline}M-26 -2Q-34 26 -26 54`, 4, darker(colour, 0.2)).plain(),
  ).scale(1.06, 0.9);
}

const moss = '#62BE5A';
const tooth = (x: number, y: number, turn = 0) => fill('M-7 -2H7L0 14Z', 'white', 3).turn(turn).at(x, y);

/** It takes whatever it is given, and weeps over the bone that is left. */
const crocodile = (weeps: boolean) =>
  melt(
    fill('M-90 176C-170 190 -214 130 -196 62C-180 104 -150 116 -96 96Z', moss, 6),
    ...[-70, 16].map((x) => oval(86, 38, darker(moss)).at(x, -178)),
    fill('M-112 176C-132 90 -110 -20 -40 -24C40 -20 62 90 50 176Z', moss, 8),
    fill('M-44 178C-50 100 -30 44 2 40C40 50 52 110 46 178Z', '#E5F2A8', 4),
    ...(weeps
      ? [
          draw('🦴', 130).at(16, -92),
          fill(
            'M-106 -60C-112 -130 -60 -160 -14 -142C30 -120 90 -112 140 -112C180 -110 190 -76 170 -60C176 -30 160 -12 130 -14C80 -10 40 16 -30 22C-80 18 -104 -10 -106 -60Z',
            moss,
            6,
          ),
          stroke('M168 -62Q110 -40 60 -50T6 -74', 6, 'ink'),
          ...[40, 86, 130].map((x) => tooth(x, 46)),
        ]
      : [
          fill('M-30 -40L110 -150Q90 -60 120 -8L-10 6Z', 'crimson', 4),
          fill('M0 -8Q50 -46 96 -20L90 4L0 8Z', 'pink', 4),
          ...[0, 1, 2].flatMap((i) => [tooth(60 + i * 30, 92 + i * 22, -42), tooth(70 + i * 30, 18 + i * 3, 172)]),
          fill(
            'M-106 -60C-112 -130 -70 -164 -24 -156C30 -150 70 -190 130 -210C170 -220 186 -180 160 -160C110 -140 60 -100 -6 -46L-60 -10Z',
            moss,
            6,
          ),
          fill(
            'M-106 -60C-104 -10 -70 30 -10 30C50 30 90 26 140 16C172 8 168 -26 140 -22C90 -10 40 -10 -6 -30Z',
            moss,
            6,
          ),
        ]),
    stroke('M-66 64Q-50 104 -8 96', 26, darker(moss)),
    oval(10, 8, 'ink').at(148, weeps ? 94 : 190),
    oval(64, 66, moss).at(-40, 160),
    ...(weeps
      ? [
          stroke('M-58 -156Q-40 -140 -22 -156', 7, 'ink'),
          stroke('M-52 -138Q-62 -70 -56 12M-28 -138Q-16 -70 -24 12', 13, 'cyan'),
        ]
      : [oval(44, 46, 'white').at(-38, 160), oval(18, 24, 'ink').at(-32, 158), oval(34, 20, 'blush').at(-30, 76)]),
  );

/** Full of ice, while a towel lies ready in the sun. */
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

/** Five peaks like five fingers. */
const fivePeaks = group(
  melt(
    fill(
      'M-120 110C-118 50 -112 4 -96 -18C-86 -34 -76 -30 -70 -10C-66 -50 -58 -84 -44 -84C-32 -84 -26 -64 -23 -42C-18 -86 -10 -112 4 -112C18 -112 23 -84 26 -50C32 -76 40 -90 52 -88C64 -86 68 -52 70 -24C76 -42 88 -44 96 -26C112 4 118 50 120 110Q0 122 -120 110Z',
      'leaf',
    ),
    ...['M-70 -10Q-73 4 -70 16', 'M-23 -42Q-27 -24 -24 -10', 'M26 -50Q23 -28 26 -10', 'M70 -24Q67 0 70 16'].map((d) =>
      stroke(d, 7, darker('leaf', 0.35)),
    ),
  )
    .scale(0.9, 0.94)
    .ink(),
  word('五行山', 42, { colour: 'white', weight: 1 }).at(0, -21),
);

/** Only its head and its hands look out. */
const pressed = group(
  person('monkey', 200, { only: 'head', face: 'cry' }).centre().at(0, -46).ink(),
  ...[-1, 1].map((side) =>
    oval(40, 30, 'bark')
      .at(side * 78, -78)
      .ink(),
  ),
);

export const pictures = {
  LevelKa9_61: {
    role_1: bust('smile'),
    shy: bust('shy'),
    verb: draw('💓', 115),
    beats: bubble(word('扑通！', 36)),
  },
  LevelKa9_69: {
    shore: card(place('beach', 510, 690, 0.42)),
    ...states({ dinosaur_1: crocodile(false), dinosaur_2: crocodile(true) }),
    vegetable_1: draw('🧅', 125),
    vegetable_2: draw('🌶️', 125),
    vegetable_3: draw('🥬', 165),
    vegetable_4: draw('🍖', 130).flip(),
  },
  LevelKa9_71: {
    cave,
    sun: draw('🌞', 150),
    could: cloud(150),
    ...states({
      role_2: person('uncle', 270, { face: 'strain' }).tint('blue'),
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
  },
  LevelKa9_73: {
    room: card(frame(510, 690, place('room', 510, 690, 0.3), table(490, 130).ink().at(0, -270))),
    flower_1_1: flower(290, 'pink', { petals: 7 }),
    ...states({
      flower_2_1: flower(290, 'red'),
      flower_2_3: flower(290, 'red', { mood: 'wilts' }),
      refreshed: group(flower(420, 'red', { mood: 'beams', petals: 12 }), draw('✨', 80).at(100, 390).ink()),
    }),
    flower_3_1: flower(290, 'cyan', { petals: 6 }),
    flower_4_1: flower(290, 'orange', { petals: 9 }),
    flower_1_2: vase('pink'),
    flower_2_2: vase('lime', true),
    flower_3_2: vase('cyan'),
    flower_4_2: vase('purple'),
  },
  LevelKa9_78: {
    hills: card(place('hills', 510, 690, 0.62)),
    mountain: fivePeaks,
    ...states({
      orang_utan_1: person('monkey', 200),
      orang_utan_2: pressed,
      laughing: person('monkey', 200, { face: 'happy', pose: 'hips' }),
    }),
    words: bubble('师父……', 'middle'),
  },
};
