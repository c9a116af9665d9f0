import {
  type Art,
  bubble,
  type Colour,
  card,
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

/** From the head down to the chest, as at the doctor's. */
const bust = (face: 'smile' | 'shy') =>
  card(
    frame(
      510,
      690,
      shade(510, 690, 'wallBlue', 'smoke'),
      person('man', 900, { face, colour: 'teal' }).at(0, -125),
      draw('❤️', 80).at(-64, -185).plain(),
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
  ).scale(1.06, 1.2);
}

// >>LevelKa9_78
/** Five peaks like five fingers. */
const fivePeaks = group(
  melt(
    fill(
      'M-120 110C-118 50 -112 4 -96 -18C-86 -34 -76 -30 -70 -10C-66 -50 -58 -84 -44 -84C-32 -84 -26 -64 -23 -42C-18 -86 -10 -112 4 -112C18 -112 23 -84 26 -50C32 -76 40 -90 52 -88C64 -86 68 -52 70 -24C76 -42 88 -44 96 -26C112 4 118 50 120 110Z',
      'leaf',
    ),
    ...['M-70 -10Q-74 20 -64 46', 'M-23 -42Q-28 0 -22 30', 'M26 -50Q22 -4 28 30', 'M70 -24Q66 14 74 46'].map((d) =>
      stroke(d, 7, darker('leaf', 0.35)),
    ),
  ).ink(),
  word('五行山', 46, { colour: 'white', weight: 1 }).at(0, -72),
);

/** Only its head and its hands look out. */
const pressed = group(
  person('monkey', 200, { only: 'head', face: 'cry' }).centre().at(0, -46).ink(),
  ...[-1, 1].map((side) =>
    oval(40, 30, 'bark')
      .at(side * 88, -88)
      .ink(),
  ),
);
// <<LevelKa9_78

export const pictures = {
  LevelKa9_61: {
    role_1: bust('smile'),
    shy: bust('shy'),
    verb: draw('💓', 115),
  },
  LevelKa9_73: {
    room: card(frame(510, 690, place('room', 510, 690, 0.3), table(490, 170).ink().at(0, -245))),
    flower_1_1: flower(290, 'pink', { petals: 7 }),
    ...states({ flower_2_1: flower(290, 'red'), flower_2_3: flower(290, 'red', { wilted: true }) }),
    flower_3_1: flower(290, 'cyan', { petals: 6 }),
    flower_4_1: flower(290, 'orange', { petals: 9 }),
    flower_1_2: vase('pink'),
    flower_2_2: vase('lime', true),
    flower_3_2: vase('cyan'),
    flower_4_2: vase('purple'),
  },
  LevelKa9_78: {
    hills: card(place('hills', 510, 690, 0.5)),
    mountain: fivePeaks,
    ...states({
      orang_utan_1: person('monkey', 200),
      orang_utan_2: pressed,
      laughing: person('monkey', 200, { face: 'happy', pose: 'hips' }),
    }),
    words: bubble('师父……', 'middle'),
  },
};
